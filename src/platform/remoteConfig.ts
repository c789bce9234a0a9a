import { type ConfigRecord, configTexts, ConfigValues } from './configValues';
import { serverOrigin } from './serverOrigin';
import { plainStore } from './storage';
import { SERVICE_PREFIX } from './textStore';

const ACTIVE = `${SERVICE_PREFIX}remote_config`;

// Read at once: a screen may ask for a value before anything was awaited.
const stored = typeof window === 'undefined' ? null : window.localStorage.getItem(ACTIVE);
const values = new ConfigValues(stored ? JSON.parse(stored) : {});

let fetched: Record<string, string> | undefined;

async function fetchValues() {
  const reply = await fetch(`${serverOrigin}/dev/remote-config`);
  if (!reply.ok) throw new Error(`Remote configuration: ${reply.status}`);
  fetched = configTexts((await reply.json()) as ConfigRecord);
  return fetched;
}

/** Values that the local server hands out; those of the last run stand until new ones are active. */
export const remoteConfig = {
  /** Asks for new values, which wait to be activated. */
  async fetch(_cacheSeconds: number) {
    await fetchValues();
  },

  async setDefaults(defaults: ConfigRecord) {
    values.setDefaults(defaults);
  },

  /** True when new values became active. */
  async fetchAndActivate() {
    const next = fetched ?? (await fetchValues());
    const text = JSON.stringify(next);
    const changed = text !== (await plainStore.get(ACTIVE));
    values.activate(next);
    await plainStore.set(ACTIVE, text);
    return changed;
  },

  getBoolean: (key: string) => values.getBoolean(key),
  getString: (key: string) => values.getString(key),
};
