import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import appsFlyer from 'react-native-appsflyer';
import { settings } from '../settings/settings';
import type { AttributionOptions } from './attributionOptions';

// How long the SDK waits on iOS for the user's answer about tracking before it starts.
const CONSENT_WAIT_SECONDS = 10;

const available = Boolean(settings.APPSFLYER_DEV_KEY);

export async function startAttribution({ devKey, appId, debug }: AttributionOptions) {
  if (!available) return;
  await appsFlyer.initSdk({
    devKey,
    appId,
    isDebug: debug,
    onInstallConversionDataListener: true,
    onDeepLinkListener: true,
    timeToWaitForATTUserAuthorization: CONSENT_WAIT_SECONDS,
  });
}

/** Never fails: what the service refuses is lost. */
export function logEvent(name: string, params: Record<string, unknown> = {}) {
  const ignore = () => {};
  if (available) appsFlyer.logEvent(name, params, ignore, ignore);
}

export function setCustomerUserId(id: string) {
  if (available) appsFlyer.setCustomerUserId(id);
}

/** Asks whether the app may follow the user across apps. */
export async function askTrackingPermission() {
  await requestTrackingPermissionsAsync();
}
