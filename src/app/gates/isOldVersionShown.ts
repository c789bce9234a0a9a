import lt from 'semver/functions/lt';
import valid from 'semver/functions/valid';
import { Auth } from '@/core/auth';
import { AppConfig } from '@/core/config';
import { appVersion } from '@/platform/device';

/** The lists at the roots of the tabs. */
const BANNER_ROUTES = [
  'OrdersList',
  'WritersList',
  'NotificationsList',
  'ChatsScreen',
  'AccountScreen',
  'JobsList',
];

/** Whether the banner for old versions belongs on this route. */
export function isOldVersionShown(route: string, newestVersion: string) {
  return (
    AppConfig.mode === 'prod' &&
    Auth.currentUserValue !== null &&
    BANNER_ROUTES.includes(route) &&
    valid(appVersion) !== null &&
    valid(newestVersion) !== null &&
    lt(appVersion, newestVersion)
  );
}
