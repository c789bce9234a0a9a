import { reopenFor } from '@/auth/enterApp';
import { Auth } from '@/core/auth';
import { withoutSignInPrompt } from '@/core/auth/session';
import { withTimeout } from '@/core/later';
import type { User } from '@/core/records/user';
import { Storage } from '@/core/storage';
import { openSignIn } from '../shell/askToSignIn';

/** How long the splash screen waits for the answer whether a visitor has a session. */
const ANSWER_PATIENCE_MS = 2500;

async function storedUser() {
  try {
    const user = JSON.parse((await Storage.getData('user')) ?? 'null') as User | null;
    return typeof user?.id === 'number' && user.role ? user : null;
  } catch {
    return null;
  }
}

/**
 * Asks the server who is signed in. If it does not reply, the stored user stays. If this or another
 * request finds that the session has ended, the sign-in form opens without a question: at the start
 * there is nothing that it could disturb.
 */
const checkUser = () => withoutSignInPrompt(Auth.getUser, openSignIn).catch(() => undefined);

/**
 * False in a browser tab whose user has signed out or was replaced in another tab. All tabs share
 * one session, so this one is then loaded again.
 */
export async function showsStoredUser() {
  const { currentUserValue } = Auth;
  return !currentUserValue || (await storedUser())?.id === currentUserValue.id;
}

/** Makes the user of the last run the current one, without waiting for the server. */
export async function restoreUser() {
  const stored = await storedUser();
  if (stored) Auth.setCurrentUserValue(stored);
  return stored;
}

/**
 * Takes over the user as the server knows them now, perhaps with another role. For a visitor, a
 * reply that comes after `ANSWER_PATIENCE_MS` is ignored: they are using the app by then.
 */
export async function confirmUser(stored: User | null) {
  const user = await (stored ? checkUser() : withTimeout(ANSWER_PATIENCE_MS, checkUser()));
  if (!user) return undefined;
  Auth.setCurrentUserValue(user);
  await reopenFor(user, stored);
  return user;
}
