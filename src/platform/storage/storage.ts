import { CREDENTIALS, type PlainStore, SERVICE_PREFIX, type TextStore } from './textStore';

const memory = new Map<string, string>();

// Tests in Node have no storage of a browser.
const area =
  typeof window === 'undefined'
    ? {
        getItem: (key: string) => memory.get(key) ?? null,
        setItem: (key: string, value: string) => void memory.set(key, value),
        removeItem: (key: string) => void memory.delete(key),
      }
    : window.localStorage;

/**
 * Excludes the keys of `src/platform` and the credentials, which a browser keeps in the same store.
 */
const isPlain = (key: string) => !key.startsWith(SERVICE_PREFIX) && !CREDENTIALS.includes(key);
const keys = () =>
  (area === globalThis.localStorage ? Object.keys(area) : [...memory.keys()]).filter(isPlain);

/** Texts that outlive the app's run. */
export const plainStore: PlainStore = {
  get: async (key) => area.getItem(key),
  set: async (key, value) => area.setItem(key, value),
  remove: async (key) => area.removeItem(key),
  keys: async () => keys(),
  async clear(isKept = () => false) {
    for (const key of keys()) if (!isKept(key)) area.removeItem(key);
  },
};

/** The phone's protected store; a browser has none, so here it is the same one. */
export const secureStore: TextStore = plainStore;
