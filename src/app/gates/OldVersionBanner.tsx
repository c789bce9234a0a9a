import lt from 'semver/functions/lt';
import valid from 'semver/functions/valid';
import { AppConfig } from '@/core/config';
import { useUser } from '@/core/contexts/user';
import { appVersion } from '@/platform/device';
import { AppUpdate } from './AppUpdate';

/** The lists at the roots of the tabs. */
const BANNER_ROUTES = [
  'OrdersList',
  'WritersList',
  'NotificationsList',
  'ChatsScreen',
  'AccountScreen',
  'JobsList',
];

function isOutdated(newestVersion: string) {
  const areVersions = valid(appVersion) !== null && valid(newestVersion) !== null;
  return AppConfig.mode === 'prod' && areVersions && lt(appVersion, newestVersion);
}

interface OldVersionBannerProps {
  /** The screen on top. */
  route: string;
  newestVersion: string;
}

/** Asks signed-in users of an old version to update, on the lists that they start from. */
export function OldVersionBanner({ route, newestVersion }: OldVersionBannerProps) {
  const { user } = useUser();
  const isShown = user && BANNER_ROUTES.includes(route) && isOutdated(newestVersion);
  return isShown ? <AppUpdate /> : null;
}
