import * as firebase from '@react-native-firebase/remote-config';
import { type ConfigRecord, configTexts, ConfigValues } from './configValues';
import { hasFirebase } from './firebaseApp';

const service = hasFirebase ? firebase.getRemoteConfig() : undefined;

// Without the service the defaults are all there is.
const values = new ConfigValues();

export const remoteConfig = {
  /** Asks for new values, which wait to be activated. */
  async fetch(cacheSeconds: number) {
    if (service) await firebase.fetch(service, cacheSeconds);
  },

  async setDefaults(defaults: ConfigRecord) {
    values.setDefaults(defaults);
    if (service) await firebase.setDefaults(service, configTexts(defaults));
  },

  /** True when new values became active. */
  async fetchAndActivate() {
    return service ? firebase.fetchAndActivate(service) : false;
  },

  getBoolean: (key: string) =>
    service ? firebase.getBoolean(service, key) : values.getBoolean(key),
  getString: (key: string) => (service ? firebase.getString(service, key) : values.getString(key)),
};
