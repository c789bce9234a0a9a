import { reopenFor } from '@/auth/enterApp';
import { Auth } from '@/core/auth';
import { quietly } from '@/core/auth/session';
import { atMost } from '@/core/later';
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
 * Asks the server who is signed in. Without an answer the stored user stays. At the start nothing is
 * open that the sign-in form could disturb: it opens without a question, whichever request needs it.
 */
const checkUser = () => quietly(Auth.getUser, openSignIn).catch(() => undefined);

/** All tabs of a browser share one session: none stays open for a user who has left another. */
export async function isStoredUser() {
  const { currentUserValue } = Auth;
  return !currentUserValue || (await storedUser())?.id === currentUserValue.id;
}

/** Makes the user of the last run the current one, before the server knows of the start. */
export async function restoreUser() {
  const stored = await storedUser();
  if (stored) Auth.setCurrentUserValue(stored);
  return stored;
}

/**
 * Takes over what the server says about the user, who may have got another role meanwhile. A visitor
 * uses the app as soon as the splash screen has gone, and is not disturbed by a later answer.
 */
export async function confirmUser(stored: User | null) {
  const user = await (stored ? checkUser() : atMost(ANSWER_PATIENCE_MS, checkUser()));
  if (!user) return undefined;
  Auth.setCurrentUserValue(user);
  await reopenFor(user, stored);
  return user;
}
