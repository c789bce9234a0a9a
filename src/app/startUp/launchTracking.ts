import { Storage } from '@/core/storage';
import { readableVersion } from '@/platform/device/device';
import { logEvent } from '@/platform/measuring/attribution';

export function logSessionStart() {
  logEvent('session_start');
}

/** Only the first version on this phone is stored: an updated app reports this at every start. */
export async function logAppUpdated() {
  const firstSeen = await Storage.getData('appVersion');
  if (firstSeen === null) await Storage.storeData('appVersion', readableVersion);
  else if (firstSeen && firstSeen !== readableVersion) logEvent('app_update');
}

export async function checkFirstOpen() {
  if ((await Storage.getData('first_open')) !== null) return;
  logEvent('first_open');
  await Storage.storeData('first_open', 'true');
}
