import { isGateOpen, navigate, resetRoute } from '@/core/navigation';
import { remoteValuesActivated } from '@/core/settings/remoteSwitch';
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

/** Opens the pages with which the operators close the app; true when one took its place. */
export function checkGates() {
  const isOld = remoteConfig.getBoolean('app_updates');
  const isDown = remoteConfig.getBoolean('app_works');
  if (isOld) resetRoute('UpdateApp');
  if (isDown) resetRoute('WorksApp');
  checkAppAvailable();
  return isOld || isDown;
}

/** Opens them as well when the values come only later. */
export function followGates() {
  return remoteValuesActivated.subscribe(() => {
    if (!isGateOpen()) checkGates();
  });
}
