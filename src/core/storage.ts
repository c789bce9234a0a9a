import { plainStore, secureStore } from '@/platform/storage';
import { CREDENTIALS } from '@/platform/textStore';

function storeOf(key: string) {
  return CREDENTIALS.includes(key) ? secureStore : plainStore;
}

/** The phone's lasting store for texts. No operation rejects. */
export const Storage = {
  async storeData(key: string, value: string) {
    try {
      await storeOf(key).set(key, value);
    } catch (error) {
      console.log('Saving storage err', error);
    }
  },

  /** Null when the key is absent, nothing when the store fails. */
  async getData(key: string): Promise<string | null | undefined> {
    try {
      return await storeOf(key).get(key);
    } catch {
      return undefined;
    }
  },

  async removeData(key: string) {
    await Promise.allSettled([storeOf(key).remove(key)]);
  },

  async clear() {
    const credentials = CREDENTIALS.map((key) => secureStore.remove(key));
    await Promise.allSettled([...credentials, plainStore.clear()]);
  },
};
