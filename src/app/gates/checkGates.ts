import { closeBy, navigate } from '@/core/navigation';
import { remoteValue } from '@/core/settings/remoteValue';
import { remoteConfig } from '@/platform/settings/remoteConfig';

/**
 * Whether the start waits for a gate instead of restoring the user. `app_uworks` is a switch of its
 * own: it holds the user back without a page, and `app_works` shows the maintenance page.
 */
export function holdsUserBack() {
  return remoteConfig.getBoolean('app_updates') || remoteConfig.getBoolean('app_uworks');
}

/** The announcement that was last shown, as JSON. It is shown again only after it has changed. */
let announced = '';

function checkAppAvailable() {
  const announcement = remoteValue('app_available');
  const text = JSON.stringify(announcement);
  if (!announcement.show_page || text === announced) return;
  announced = text;
  navigate('AvailableApp', announcement);
}

/**
 * Shows or removes the page that closes the app, as the remote configuration says, and shows a new
 * announcement. Returns whether the app is closed.
 */
export function checkGates() {
  const isOld = remoteConfig.getBoolean('app_updates');
  const isDown = remoteConfig.getBoolean('app_works');
  if (isDown) closeBy('WorksApp');
  else closeBy(isOld ? 'UpdateApp' : undefined);
  checkAppAvailable();
  return isOld || isDown;
}
