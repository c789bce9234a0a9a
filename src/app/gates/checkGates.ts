import { closeBy, navigate } from '@/core/navigation';
import { remoteValue } from '@/core/settings/remoteValue';
import { remoteConfig } from '@/platform/settings/remoteConfig';

/** Whether start-up waits for a gate instead of restoring the user. */
export function isGated() {
  return remoteConfig.getBoolean('app_updates') || remoteConfig.getBoolean('app_uworks');
}

/** The announcement that was last shown. It comes again only with other words. */
let announced = '';

function checkAppAvailable() {
  const announcement = remoteValue('app_available');
  const text = JSON.stringify(announcement);
  if (!announcement.show_page || text === announced) return;
  announced = text;
  navigate('AvailableApp', announcement);
}

/** Closes the app as the operators say, or opens it again; tells whether it is closed. */
export function checkGates() {
  const isOld = remoteConfig.getBoolean('app_updates');
  const isDown = remoteConfig.getBoolean('app_works');
  if (isDown) closeBy('WorksApp');
  else closeBy(isOld ? 'UpdateApp' : undefined);
  checkAppAvailable();
  return isOld || isDown;
}
