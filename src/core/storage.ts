import { plainStore, secureStore } from '@/platform/storage/storage';
import { CREDENTIALS, FORMER_SESSION } from '@/platform/storage/textStore';
import { log } from './log';

function storeOf(key: string) {
  return CREDENTIALS.includes(key) ? secureStore : plainStore;
}

/**
 * Keys that stay when a session ends: they belong to the phone and not to its user, or hold what
 * only the phone knows of an order.
 */
const OF_PHONE =
  /^(first_open|appVersion|device_token|show_reviews|rateUs\w+|visitors_orders|writers_of_draft-\d+)$/;
export const isOfPhone = (key: string) => key === FORMER_SESSION || OF_PHONE.test(key);

/** What was written in chats and comments and has not been sent. */
const UNSENT = /^(chat-|unsent|typedComment)/;

/** Values that the phone has not stored yet. When it is full, they last until the app is closed. */
const untaken = new Map<string, string>();

/** Stores texts on the phone. No operation rejects. */
export const Storage = {
  async storeData(key: string, value: string) {
    untaken.set(key, value);
    try {
      await storeOf(key).set(key, value);
      if (untaken.get(key) === value) untaken.delete(key);
    } catch (error) {
      log('Saving storage err', error);
    }
  },

  /** Null when the key is absent, undefined when the store cannot be read. */
  async getData(key: string): Promise<string | null | undefined> {
    try {
      return untaken.get(key) ?? (await storeOf(key).get(key));
    } catch {
      return undefined;
    }
  },

  /** Whether signing out may lose something that was written and not sent. */
  async hasUnsent() {
    const stored = await plainStore.keys().catch(() => undefined);
    return !stored || [...stored, ...untaken.keys()].some((key) => UNSENT.test(key));
  },

  async removeData(key: string) {
    untaken.delete(key);
    await Promise.allSettled([storeOf(key).remove(key)]);
  },

  async clear(isKept = (_key: string) => false) {
    const isDropped = (key: string) => !isKept(key);
    [...untaken.keys()].filter(isDropped).forEach((key) => untaken.delete(key));
    const credentials = CREDENTIALS.filter(isDropped).map((key) => secureStore.remove(key));
    await Promise.allSettled([...credentials, plainStore.clear(isKept)]);
  },
};
