import * as firebase from '@react-native-firebase/remote-config';
import { type ConfigRecord, configTexts, ConfigValues, type RemoteKey } from './configValues';
import { hasFirebase } from './firebaseApp';

const service = hasFirebase ? firebase.getRemoteConfig() : undefined;

// Stands in for the service in a build without it.
const values = new ConfigValues();

export const remoteConfig = {
  /** Asks for new values, which wait to be activated. */
  async fetch(cacheSeconds: number) {
    if (!service) return;
    service.settings = { ...service.settings, minimumFetchIntervalMillis: cacheSeconds * 1000 };
    await firebase.fetchConfig(service);
  },

  /** The defaults apply at once. Once it resolves, values from an earlier run override them. */
  async setDefaults(defaults: ConfigRecord) {
    values.setDefaults(defaults);
    if (!service) return;
    service.defaultConfig = configTexts(defaults);
    await firebase.activate(service);
  },

  /** True when new values became active. */
  async fetchAndActivate() {
    return service ? firebase.fetchAndActivate(service) : false;
  },

  getBoolean: (key: RemoteKey) =>
    service ? firebase.getBoolean(service, key) : values.getBoolean(key),
  getString: (key: RemoteKey) =>
    service ? firebase.getString(service, key) : values.getString(key),
};
