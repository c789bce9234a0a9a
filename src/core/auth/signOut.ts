import { dropSessionFiles } from '@/platform/files/keptFiles';
import { signOutFromMessenger } from '@/platform/messenger/messenger';
import { removeAllNotices } from '@/platform/notices/notices';
import { signOutFromFacebook } from '@/platform/signIn/facebookSignIn';
import { signOutFromGoogle } from '@/platform/signIn/googleSignIn';
import { plainStore } from '@/platform/storage/storage';
import { SESSION_KEYS } from '@/platform/storage/textStore';
import { endFormerSession, leaveSession } from '../http/formerSession';
import { hasSessionKeys } from '../http/sessionStore';
import { withTimeout } from '../later';
import { appEvents } from '../live/appEvents';
import { log } from '../log';
import { keepOnly, resetRoute } from '../navigation';
import { isOfPhone, Storage } from '../storage';
import { forgetUser } from './identify';
import { session, signedOut } from './session';
import { setUser } from './sessionUser';

/** How long signing out waits for the server. The user is on the welcome screen by then. */
const SERVER_PATIENCE_MS = 3000;

let signingOut: Promise<void> | undefined;

/**
 * Ends everything that belongs to the user, on the phone and on the server, and opens the welcome
 * screen, even if some of that fails.
 */
export const signOut = () => endOnce(() => resetRoute('Auth', 'Welcome'));

/** The same, but the sign-in screens stay: somebody else has signed in above the user's screens. */
export const signOutFormer = () => endOnce(() => keepOnly('Auth'));

function endOnce(closeScreens: () => void) {
  signingOut ??= endSession(closeScreens).finally(() => {
    signingOut = undefined;
  });
  return signingOut;
}

async function endSession(closeScreens: () => void) {
  await leaveSession(() => Storage.clear(isOfPhone));
  forgetSession(closeScreens);
  await allOf([tellServer(), ...emptyPhone(), ...leaveProviders()]);
}

/** Removes tokens that belong to no signed-in user: the user could not be read, or is suspended. */
export async function dropSession() {
  if (session.user || !(await hasSessionKeys())) return;
  await leaveSession(async () => {
    await Promise.all(SESSION_KEYS.map(Storage.removeData));
  });
  await allOf([tellServer(), ...leaveProviders()]);
}

/** Runs synchronously, so that no signed-in screen is drawn without its user. */
function forgetSession(closeScreens: () => void) {
  closeScreens();
  appEvents.clear();
  setUser(null);
  forgetUser();
  signedOut.next();
}

const emptyPhone = () => [
  // Open screens may have stored something while the store was emptied.
  plainStore.clear(isOfPhone),
  dropSessionFiles(),
  removeAllNotices(),
  signOutFromMessenger(),
];

/** Signs out of Google and Facebook, so that another account can be chosen there the next time. */
const leaveProviders = () => [signOutFromGoogle(), signOutFromFacebook()];

async function allOf(departures: Promise<unknown>[]) {
  for (const result of await Promise.allSettled(departures)) {
    if (result.status === 'rejected') log('Sign out', result.reason);
  }
}

/** Asks the server to end the former session, and waits a moment for that. */
export const tellServer = () => withTimeout(SERVER_PATIENCE_MS, endFormerSession());
