import { remoteConfig } from '@/platform/settings/remoteConfig';
import { log } from '../log';
import { remoteConfigDefaults } from './remoteConfigDefaults';

type Defaults = typeof remoteConfigDefaults;

/** The keys whose values are lists or records. */
type StructuredKey = {
  [Key in keyof Defaults]: Defaults[Key] extends object ? Key : never;
}[keyof Defaults];

/** A structured remote value; the built-in default when what came cannot be read. */
export function remoteValue<Key extends StructuredKey>(key: Key): Defaults[Key] {
  try {
    const value: unknown = JSON.parse(remoteConfig.getString(key));
    if (typeof value === 'object' && value !== null) return value as Defaults[Key];
  } catch (error) {
    log(`Read the remote value ${key}`, error);
  }
  return remoteConfigDefaults[key];
}
