import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';
import { CREDENTIALS, type PlainStore, SERVICE_PREFIX, type TextStore } from './textStore';

/** Texts that outlive the app's run. */
export const plainStore: PlainStore = {
  get: (key) => AsyncStorage.getItem(key),
  set: (key, value) => AsyncStorage.setItem(key, value),
  remove: (key) => AsyncStorage.removeItem(key),
  async keys() {
    return (await AsyncStorage.getAllKeys()).filter((key) => !key.startsWith(SERVICE_PREFIX));
  },
  async clear(isKept = () => false) {
    const keys = await plainStore.keys();
    await AsyncStorage.multiRemove(keys.filter((key) => !isKept(key)));
  },
};

const INSTALLED = `${SERVICE_PREFIX}installed`;

// Readable while the phone is locked, when a push can start the app; never part of a backup.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** The iOS keychain outlives the app: a new installation drops what the last one left there. */
async function dropLeftovers() {
  if (await AsyncStorage.getItem(INSTALLED)) return;
  await Promise.all(CREDENTIALS.map((key) => SecureStore.deleteItemAsync(key, options)));
  await AsyncStorage.setItem(INSTALLED, 'true');
}

let cleaning: Promise<void> | undefined;

async function ready() {
  cleaning ??= dropLeftovers();
  try {
    await cleaning;
  } catch (error) {
    cleaning = undefined;
    throw error;
  }
}

/** The phone's protected store: keychain or keystore. */
export const secureStore: TextStore = {
  async get(key) {
    await ready();
    return SecureStore.getItemAsync(key, options);
  },
  async set(key, value) {
    await ready();
    await SecureStore.setItemAsync(key, value, options);
  },
  async remove(key) {
    await ready();
    await SecureStore.deleteItemAsync(key, options);
  },
};
