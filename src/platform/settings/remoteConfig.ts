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
    // Not even a record.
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

/** Values that the local server hands out. They come as late as those of the phone's service. */
export const remoteConfig = {
  /** Asks for new values, which wait to be activated. */
  async fetch(_cacheSeconds: number) {
    await fetchValues();
  },

  /** The defaults hold at once. When it resolves, the values of an earlier run stand above them. */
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
