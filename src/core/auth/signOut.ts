import { dropKeptFiles } from '@/platform/files/keptFiles';
import { signOutFromMessenger } from '@/platform/messenger/messenger';
import { removeAllNotices } from '@/platform/notices/notices';
import { signOutFromFacebook } from '@/platform/signIn/facebookSignIn';
import { signOutFromGoogle } from '@/platform/signIn/googleSignIn';
import { plainStore } from '@/platform/storage/storage';
import { CREDENTIALS } from '@/platform/storage/textStore';
import { endFormerSession, leaveSession } from '../http/formerSession';
import { hasSessionKeys, inTurn } from '../http/sessionStore';
import { atMost } from '../later';
import { appEvents } from '../live/appEvents';
import { log } from '../log';
import { keepOnly, resetRoute } from '../navigation';
import { isOfPhone, Storage } from '../storage';
import { forgetUser } from './identify';
import { session, signedOut } from './session';
import { setUser } from './sessionUser';
import { outlastsSession, noteOwner } from './storeOwner';

/** How long signing out waits for the server. The user is on the welcome screen by then. */
const SERVER_PATIENCE_MS = 3000;

let signingOut: Promise<void> | undefined;

const openWelcome = () => resetRoute('Auth', 'Welcome');

/**
 * Ends everything that belongs to the user, on the phone and on the server, and opens the welcome
 * screen. It always gets there, whatever fails on the way.
 */
export const signOut = () => endOnce(openWelcome);

/** The same when the server has ended the session: unsent texts stay on the phone for this user. */
export const signOutByServer = () => endOnce(openWelcome, outlastsSession);

function endOnce(closeScreens: () => void, isKept = isOfPhone) {
  signingOut ??= endSession(closeScreens, isKept).finally(() => {
    signingOut = undefined;
  });
  return signingOut;
}

/** The server has ended the session. Its pages stay open until somebody has signed in over them. */
export function interruptSession() {
  session.isInterrupted = true;
  return allOf(leaveProviders());
}

const closePages = () => keepOnly('Auth');

/**
 * Ends whatever session the phone holds, but leaves the sign-in screens as they are. The pages of
 * an interrupted one wait: their own user may be the one who signs in.
 */
export async function endHeldSession() {
  if (session.isInterrupted) return;
  // A link can open the sign-in screens over the app of somebody who is signed in.
  if (session.user) await endOnce(closePages, outlastsSession);
  // The tokens may be there though their user could never be read.
  else if (await hasSessionKeys()) await dropSession();
}

/** Closes the pages of an interrupted session, because somebody else has signed in over them. */
export async function giveUpInterrupted() {
  // The server is not told: it has ended this session, and the cookies are those of the new one.
  await inTurn(() => emptyStore(outlastsSession));
  forgetSession(closePages);
  await allOf(emptyPhone(outlastsSession));
}

async function endSession(closeScreens: () => void, isKept: typeof isOfPhone) {
  await leaveSession(() => emptyStore(isKept));
  forgetSession(closeScreens);
  await allOf([tellServer(), ...emptyPhone(isKept), ...leaveProviders()]);
}

async function emptyStore(isKept: typeof isOfPhone) {
  await Storage.clear(isKept);
  // A full phone has room for it only now.
  if (isKept === outlastsSession) await noteOwner();
}

/** In one go, so that no signed-in screen is drawn without its user. */
function forgetSession(closeScreens: () => void) {
  closeScreens();
  appEvents.clear();
  setUser(null);
  forgetUser();
  signedOut.next();
}

const emptyPhone = (isKept: typeof isOfPhone) => [
  // Open screens may have stored something while the store was emptied.
  plainStore.clear(isKept),
  dropKeptFiles(),
  removeAllNotices(),
  signOutFromMessenger(),
];

/** Another account can be chosen there the next time. */
const leaveProviders = () => [signOutFromGoogle(), signOutFromFacebook()];

async function allOf(departures: Promise<unknown>[]) {
  for (const result of await Promise.allSettled(departures)) {
    if (result.status === 'rejected') log('Sign out', result.reason);
  }
}

/** If this fails, it is tried again before the next request. */
const tellServer = () => atMost(SERVER_PATIENCE_MS, endFormerSession());

/** Ends a session that was opened for somebody who may not enter. The screen stays. */
export async function dropSession() {
  await leaveSession(async () => {
    await Promise.all(CREDENTIALS.map(Storage.removeData));
  });
  await allOf([tellServer(), ...leaveProviders()]);
}
