import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';
import { NativeModulesProxy } from 'expo-modules-core';
import { NativeModules } from 'react-native';
import { WebSocket } from 'ws';
import { ExpoFetchModule } from './network';

Object.assign(process.env, parseEnv(readFileSync('.env', 'utf8')));
globalThis.WebSocket = WebSocket as unknown as typeof globalThis.WebSocket;

// Timers that still run when a test is over must not keep Jest from ending.
const { setTimeout: start } = globalThis;
globalThis.setTimeout = ((...wait: Parameters<typeof start>) =>
  start(...wait).unref()) as typeof start;

// The SDKs of outside services are there without their keys, and must not be called then.
const silentEmitter = { addListener() {}, removeListeners() {} };
Object.assign(NativeModules, {
  RNAppsFlyer: silentEmitter,
  PCAppsFlyer: silentEmitter,
  IntercomModule: {},
  IntercomEventEmitter: silentEmitter,
  RNCWebViewModule: {},
  NativePdfUtil: {},
  FileViewerTurbo: {},
  RNShare: { getConstants: () => ({}) },
  ActionSheetManager: { showActionSheetWithOptions() {} },
  RNCDatePicker: { dismiss: async () => true },
  RNCTimePicker: { dismiss: async () => true },
  RNCMaterialDatePicker: {},
  RNCMaterialTimePicker: {},
  RNGoogleSignin: { getConstants: () => ({}) },
  NativeRNFBTurboApp: { ...silentEmitter, NATIVE_FIREBASE_APPS: [], FIREBASE_RAW_JSON: '{}' },
});

const secrets = new Map<string, string>();
Object.assign(globalThis.expo.modules, {
  ExpoFetchModule,
  ExpoIntentLauncher: {},
  // The app asks for these some time after its start, which a slow run reaches.
  ExpoNotificationChannelManager: { setNotificationChannelAsync: async () => null },
  ExpoNotificationChannelGroupManager: {},
  ExpoTopicSubscriptionModule: {},
  ExpoNotificationPermissionsModule: {
    requestPermissionsAsync: async () => ({ granted: false }),
  },
  ExpoNotificationsEmitter: { ...silentEmitter, getLastNotificationResponse: () => null },
  ExpoSecureStore: {
    getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
    setValueWithKeyAsync: async (value: string, key: string) => void secrets.set(key, value),
    deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
  },
});
delete NativeModulesProxy.ExpoGo;

jest.mock('react-native-gesture-handler/lib/commonjs/RNGestureHandlerModule', () =>
  jest.requireActual('react-native-gesture-handler/lib/commonjs/mocks/mocks'),
);
jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.mock('react-native-keyboard-controller', () =>
  jest.requireActual('react-native-keyboard-controller/jest'),
);
