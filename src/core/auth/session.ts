import { Subject } from '../live/subject';
import type { User, UserRole } from '../records/user';

/** Who is signed in, and the role that a new account is created with. */
export const session = {
  user: null as User | null,
  role: 'customer' as UserRole,
  /** Grows whenever a session ends; `sameSessionLater` compares it. */
  ended: 0,
  /**
   * The server has ended the session. The user's screens stay open, and nothing is sent for them
   * until the same user has signed in again.
   */
  isInterrupted: false,
};

/** Fires when a request needs the user to sign in again first. */
export const signInNeeded = new Subject<void>();

const ask = () => signInNeeded.next();
let react = ask;

export const needSignIn = () => react();

/**
 * Runs work that may show that the session has ended, without asking the user to sign in again.
 * Until it is done, `instead` is called in place of that question.
 */
export async function withoutSignInPrompt<Result>(work: () => Promise<Result>, instead = () => {}) {
  react = instead;
  try {
    return await work();
  } finally {
    react = ask;
  }
}

/** The user has signed in again, and goes on where they were. */
export const resumed = new Subject<void>();

/** The current user was replaced, or has changed. */
export const userChanged = new Subject<void>();

/** The session has ended: whatever keeps something of its user subscribes to this and drops it. */
export const signedOut = new Subject<void>();

/** Creates something once for each session, so that it outlives the screen that uses it. */
export function oncePerSession<Given extends unknown[], Made>(make: (...given: Given) => Made) {
  let made: Made | undefined;
  signedOut.subscribe(() => (made = undefined));
  return (...given: Given) => (made ??= make(...given));
}

/** The user's id for the paths of the own account. */
export function ownId() {
  if (!session.user) throw new Error('Nobody is signed in');
  return session.user.id;
}

/** Returns a function that checks later whether the session is still the same. */
export function sameSessionLater() {
  const asked = session.ended;
  return () => session.ended === asked;
}
