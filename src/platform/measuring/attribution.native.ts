import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import appsFlyer from 'react-native-appsflyer';
import { settings } from '../settings/settings';

export interface AttributionOptions {
  devKey: string;
  /** The App Store's number of the app. */
  appId: string;
  debug: boolean;
}

// The SDK's start waits this long for the user's answer on iOS.
const CONSENT_WAIT_SECONDS = 10;

const available = Boolean(settings.APPSFLYER_DEV_KEY);

export async function startAttribution({ devKey, appId, debug }: AttributionOptions) {
  if (!available) return;
  const result = await appsFlyer.initSdk({
    devKey,
    appId,
    isDebug: debug,
    onInstallConversionDataListener: true,
    onDeepLinkListener: true,
    timeToWaitForATTUserAuthorization: CONSENT_WAIT_SECONDS,
  });
  console.log('APP FLYERS', result);
}

/** Never fails: a refusal is only logged. */
export function logEvent(name: string, params: Record<string, unknown> = {}) {
  if (!available) return;
  const refused = (error: unknown) => console.error('error event AppFlyers', error);
  appsFlyer.logEvent(name, params, () => {}, refused);
}

export function setCustomerUserId(id: string) {
  if (available) appsFlyer.setCustomerUserId(id);
}

/** Asks whether the app may follow the user across apps. */
export async function askTrackingPermission() {
  await requestTrackingPermissionsAsync();
}
