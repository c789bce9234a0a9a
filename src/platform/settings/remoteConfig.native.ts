import * as firebase from '@react-native-firebase/remote-config';
import { type ConfigRecord, configTexts, ConfigValues } from './configValues';
import { hasFirebase } from './firebaseApp';

const service = hasFirebase ? firebase.getRemoteConfig() : undefined;

// What the app reads until the service has given its values, and all there is without it.
const values = new ConfigValues();

/** The service knows a key only once one of its calls has ended; it reads it as off until then. */
function serviceValue(key: string) {
  const value = service && firebase.getValue(service, key);
  return value && value.getSource() !== 'static' ? value : undefined;
}

export const remoteConfig = {
  /** Asks for new values, which wait to be activated. */
  async fetch(cacheSeconds: number) {
    if (service) await firebase.fetch(service, cacheSeconds);
  },

  /** The defaults hold at once, and when it resolves, what an earlier run activated over them. */
  async setDefaults(defaults: ConfigRecord) {
    values.setDefaults(defaults);
    if (service) await firebase.setDefaults(service, configTexts(defaults));
  },

  /** True when new values became active. */
  async fetchAndActivate() {
    return service ? firebase.fetchAndActivate(service) : false;
  },

  getBoolean: (key: string) => serviceValue(key)?.asBoolean() ?? values.getBoolean(key),
  getString: (key: string) => serviceValue(key)?.asString() ?? values.getString(key),
};
