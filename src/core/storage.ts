import { plainStore, secureStore } from '@/platform/storage';
import { CREDENTIALS } from '@/platform/textStore';

function storeOf(key: string) {
  return CREDENTIALS.includes(key) ? secureStore : plainStore;
}

/** What a full phone did not take: it is there for as long as the app runs. */
const untaken = new Map<string, string>();

/** The phone's lasting store for texts. No operation rejects. */
export const Storage = {
  async storeData(key: string, value: string) {
    try {
      await storeOf(key).set(key, value);
      untaken.delete(key);
    } catch (error) {
      untaken.set(key, value);
      console.log('Saving storage err', error);
    }
  },

  /** Null when the key is absent, nothing when the store fails. */
  async getData(key: string): Promise<string | null | undefined> {
    try {
      return untaken.get(key) ?? (await storeOf(key).get(key));
    } catch {
      return undefined;
    }
  },

  async removeData(key: string) {
    untaken.delete(key);
    await Promise.allSettled([storeOf(key).remove(key)]);
  },

  async clear(isKept?: (key: string) => boolean) {
    untaken.clear();
    const credentials = CREDENTIALS.map((key) => secureStore.remove(key));
    await Promise.allSettled([...credentials, plainStore.clear(isKept)]);
  },
};
