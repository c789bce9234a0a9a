import { isDevice } from 'expo-device';
import { Platform } from 'react-native';
import { withAddresses } from './addresses';
import { builtSettings, type Settings } from './builtSettings';

export type { SettingName, Settings } from './builtSettings';

// An Android emulator reaches the machine it runs on under this address, a real phone on its cable
// by `localhost`.
const EMULATOR_HOST = '10.0.2.2';
const isEmulator = Platform.OS === 'android' && !isDevice;

function localSettings(): Settings {
  const apiUrl = builtSettings.API_URL;
  return withAddresses({
    ...builtSettings,
    API_URL: isEmulator ? apiUrl?.replace('//localhost', `//${EMULATOR_HOST}`) : apiUrl,
  });
}

/** The deployment settings as texts, not checked. */
export const settings: Settings = builtSettings.MODE === 'local' ? localSettings() : builtSettings;
