import { plainStore } from '../storage/storage';
import { SERVICE_PREFIX } from '../storage/textStore';
import { type ConfigRecord, configTexts, ConfigValues, type RemoteKey } from './configValues';
import { serverOrigin } from './serverOrigin';

const ACTIVE = `${SERVICE_PREFIX}remote_config`;

const values = new ConfigValues();

let fetched: Record<string, string> | undefined;
let isActivated = false;

/** What an earlier run activated; damaged values are dropped. */
async function storedValues() {
  try {
    const stored: unknown = JSON.parse((await plainStore.get(ACTIVE)) ?? '{}');
    if (isTexts(stored)) return stored;
  } catch {
    // The stored text is not JSON.
  }
  await plainStore.remove(ACTIVE);
  return {};
}

const isTexts = (stored: unknown): stored is Record<string, string> =>
  typeof stored === 'object' &&
  stored !== null &&
  Object.values(stored).every((value) => typeof value === 'string');

async function fetchValues() {
  const reply = await fetch(`${serverOrigin}/dev/remote-config`);
  if (!reply.ok) throw new Error(`Remote configuration: ${reply.status}`);
  fetched = configTexts((await reply.json()) as ConfigRecord);
  return fetched;
}

/** Values from the local server. As on phones, new ones apply only when they are activated. */
export const remoteConfig = {
  /** Asks for new values, which wait to be activated. */
  async fetch(_cacheSeconds: number) {
    await fetchValues();
  },

  /** The defaults apply at once. Once it resolves, values from an earlier run override them. */
  async setDefaults(defaults: ConfigRecord) {
    values.setDefaults(defaults);
    const stored = await storedValues();
    if (!isActivated) values.activate(stored);
  },

  /** True when new values became active. */
  async fetchAndActivate() {
    const next = fetched ?? (await fetchValues());
    const text = JSON.stringify(next);
    const changed = text !== (await plainStore.get(ACTIVE));
    isActivated = true;
    values.activate(next);
    await plainStore.set(ACTIVE, text);
    return changed;
  },

  getBoolean: (key: RemoteKey) => values.getBoolean(key),
  getString: (key: RemoteKey) => values.getString(key),
};
