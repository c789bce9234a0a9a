import { navigate, resetRoute } from '@/core/navigation';
import type { AvailabilityPage } from '@/core/settings/remoteConfigDefaults';
import { remoteConfig } from '@/platform/remoteConfig';

/** Whether start-up waits for a gate instead of restoring the user. */
export function isGated() {
  return remoteConfig.getBoolean('app_updates') || remoteConfig.getBoolean('app_uworks');
}

function checkAppAvailable() {
  const announcement = JSON.parse(
    remoteConfig.getString('app_available'),
  ) as AvailabilityPage | null;
  if (announcement?.show_page) navigate('AvailableApp', announcement);
}

/** Opens the pages with which the operators close the app; true when one took its place. */
export function checkGates() {
  const isOld = remoteConfig.getBoolean('app_updates');
  const isDown = remoteConfig.getBoolean('app_works');
  if (isOld) resetRoute('UpdateApp');
  if (isDown) resetRoute('WorksApp');
  try {
    checkAppAvailable();
  } catch (error) {
    console.log('Available err', error);
  }
  return isOld || isDown;
}
