import { signOutFromFacebook } from '@/platform/facebookSignIn';
import { signOutFromGoogle } from '@/platform/googleSignIn';
import { signOutFromMessenger } from '@/platform/messenger';
import { removeAllNotices } from '@/platform/notices';
import { unauthorized } from '../http/apiError';
import { appEvents } from '../live/appEvents';
import { Auth } from '.';
import { forgetUser } from './identify';
import { Constants } from '../constants';
import { resetRoute } from '../navigation';
import { Profile } from '../profile';
import { Ws } from '../live/socket';
import { Storage } from '../storage';
import { Subject } from '../live/stream';

/** The user goes even when the server has not answered by then. */
const SERVER_PATIENCE_MS = 3000;

/** Marks a session that may still be open on the server, where a cookie would find it again. */
const LEFT_OPEN = 'session_left_open';

/** Tells whoever remembers something of the user to forget it. */
export const signedOut = new Subject<void>();

let signingOut: Promise<void> | undefined;

/**
 * Ends everything that belongs to the user, on the server and on the phone, and opens the welcome
 * screen. It always gets there, whatever fails on the way.
 */
export function signOut() {
  signingOut ??= endSession().finally(() => {
    signingOut = undefined;
  });
  return signingOut;
}

async function endSession() {
  const isEnded = await endServerSession();
  Ws.close();
  await Storage.clear();
  if (!isEnded) await Storage.storeData(LEFT_OPEN, 'true');

  // In one go, so that no signed-in screen is drawn without its user.
  resetRoute('Auth', 'Welcome');
  appEvents.clear();
  Auth.setCurrentUserValue(null);
  Profile.clear();
  Constants.clearSettings();
  forgetUser();
  signedOut.next();

  const departures = [
    removeAllNotices(),
    signOutFromMessenger(),
    signOutFromGoogle(),
    signOutFromFacebook(),
  ];
  for (const result of await Promise.allSettled(departures)) {
    if (result.status === 'rejected') console.log('Error sign-out', result.reason);
  }
}

/**
 * For a start without a user: ends the session that the last sign-out had to leave open. Resolves
 * with whether the server can be asked for a session now without finding the former user's.
 */
export async function finishSignOut() {
  if (!(await Storage.getData(LEFT_OPEN))) return true;
  if (!(await endServerSession())) return false;
  await Storage.removeData(LEFT_OPEN);
  return true;
}

async function endServerSession() {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const patience = new Promise<false>((resolve) => {
    timer = setTimeout(() => resolve(false), SERVER_PATIENCE_MS);
  });
  const logout = Auth.logout().then(
    () => true,
    (failure: unknown) => failure === unauthorized,
  );
  const isEnded = await Promise.race([logout, patience]);
  clearTimeout(timer);
  return isEnded;
}
