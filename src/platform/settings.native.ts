import { Platform } from 'react-native';
import { withAddresses } from './addresses';
import { builtSettings, type Settings } from './builtSettings';

export type { SettingName, Settings } from './builtSettings';

// An Android emulator reaches the machine it runs on under this address.
const EMULATOR_HOST = '10.0.2.2';

function localSettings(): Settings {
  const apiUrl = builtSettings.API_URL;
  return withAddresses({
    ...builtSettings,
    API_URL: Platform.OS === 'android' ? apiUrl?.replace('//localhost', `//${EMULATOR_HOST}`) : apiUrl,
  });
}

/** The deployment settings as texts, not checked. */
export const settings: Settings = builtSettings.MODE === 'local' ? localSettings() : builtSettings;
