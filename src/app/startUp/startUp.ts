import { reopenFor } from '@/auth/enterApp';
import { Auth } from '@/core/auth';
import { later } from '@/core/later';
import { logged } from '@/core/log';
import type { User } from '@/core/records/user';
import { remoteValuesActivated } from '@/core/settings/remoteSwitch';
import { Storage } from '@/core/storage';
import { DataDog } from '@/core/tracking/monitoring';
import { launchNotice } from '@/platform/notices/notices';
import { launchPush } from '@/platform/notices/push';
import { hideSplash } from '@/platform/screen/splash';
import { initialLink } from '@/platform/web/links';
import { setScheme } from '../appTheme';
import { checkGates, holdsUserBack } from '../gates/checkGates';
import { takeLink } from '../links/takeLink';
import { openTappedNotice } from '../notices/NotificationsHandler';
import { reportPushToken } from '../notices/pushToken';
import { navigatePush } from '../notices/tappedPush';
import { askToSignIn } from '../shell/askToSignIn';
import { checkFirstOpen, logAppUpdated, logSessionStart } from './launchTracking';
import { confirmUser, restoreUser } from './restoreUser';

const FIRST_SCREEN_DELAY = 3000;
const LAUNCH_TAP_DELAY = 2000;

/** Resolves as soon as a stored user is in the app; the server's answer may take its time. */
async function openForUser() {
  const stored = await restoreUser();
  if (stored) await reopenFor(stored);
  void finishOpening(stored);
}

async function finishOpening(stored: User | null) {
  // The stored user's first screen is already drawn.
  if (stored) hideSplash();
  const user = await confirmUser(stored).catch(logged('Confirm the user'));
  // Another device may have changed it since the last run.
  if (user?.night_mode) setScheme(user.night_mode);
  if (!stored) return hideSplash();
  const pushToken = await Storage.getData('device_token');
  if (pushToken) await reportPushToken(pushToken).catch(logged('Report the push token'));
}

/** If a tap on a push or a notice has launched the app, opens what that is about. */
async function openLaunchTap() {
  const push = await launchPush();
  const notice = launchNotice();
  await later(LAUNCH_TAP_DELAY);
  if (push) navigatePush(push);
  else if (notice) openTappedNotice(notice);
}

/** Shows and removes the pages that close the app, and then lets in a user who was held back. */
async function followGates(isUserHeldBack: boolean) {
  let isHeldBack = isUserHeldBack;
  const look = async () => {
    const isClosed = checkGates() || (isHeldBack && holdsUserBack());
    if (isClosed) return hideSplash();
    if (!isHeldBack || Auth.currentUserValue) return;
    isHeldBack = false;
    await openForUser();
  };
  remoteValuesActivated.subscribe(() => void look());
  await look();
}

/** What can wait until the first screen is there. */
async function runAfterFirstScreen(isUserHeldBack: boolean) {
  await followGates(isUserHeldBack);
  logSessionStart();
  openLaunchTap().catch(logged('Open what was tapped'));
  initialLink().then(takeLink, logged('Link err'));
  await logAppUpdated();
  await checkFirstOpen();
}

/**
 * Runs once, when the navigation container is ready. For the user of the last run, if there is one,
 * the app has opened already.
 */
export function startUp(user: User | null) {
  void DataDog.initialize();
  askToSignIn();
  logSessionStart();
  // `user` is also null when a gate has kept the stored user from being restored.
  const isUserHeldBack = !user && holdsUserBack();
  if (!isUserHeldBack) void finishOpening(user);
  setTimeout(() => void runAfterFirstScreen(isUserHeldBack), FIRST_SCREEN_DELAY);
}
