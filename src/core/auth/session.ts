import { Subject } from '../live/subject';
import type { User, UserRole } from '../records/user';

/** Who is signed in, and the role that a new account is created with. */
export const session = {
  user: null as User | null,
  role: 'customer' as UserRole,
  /** How many sessions have ended since the start. */
  ended: 0,
  /** The server has ended the session. The user's pages stay open until somebody signs in. */
  isInterrupted: false,
};

/** Another user, or the same one with other fields. */
export const userChanged = new Subject<void>();

/**
 * The session is over. Whatever a feature keeps of the user, in memory or on the phone, hangs here
 * and goes with it.
 */
export const signedOut = new Subject<void>();

/** Makes something once for each session: a screen finds again what it was left with. */
export function oncePerSession<Given extends unknown[], Made>(make: (...given: Given) => Made) {
  let made: Made | undefined;
  signedOut.subscribe(() => (made = undefined));
  return (...given: Given) => (made ??= make(...given));
}

/**
 * What a sign-in does with the session that the phone still holds. The start of the app hands it
 * in: what all belongs to a session is known above.
 */
export const heldSession = {
  /** Ends it, unless it is interrupted: then its own user may be the one who signs in. */
  end: async () => {},
  /** Closes the pages of an interrupted session, because somebody else has signed in. */
  giveUpInterrupted: async () => {},
};

/** The user's id for the paths of the own account. */
export function ownId() {
  if (!session.user) throw new Error('Nobody is signed in');
  return session.user.id;
}

/** Tells later whether this session is still on: a reply may outlive it. */
export function sameSessionLater() {
  const asked = session.ended;
  return () => session.ended === asked;
}
