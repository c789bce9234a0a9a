import { Auth } from '@/core/auth';
import { dropSession } from '@/core/auth/signOut';
import { Ws } from '@/core/live/socket';
import { navigate, resetRoot, resetRoute, restartWith, returnToPages } from '@/core/navigation';
import type { SignInReply, TwoFactorChallenge } from '@/core/records/session';
import type { User } from '@/core/records/user';

/** Whose address must be confirmed before the app opens. */
type EmailNotice = 'unverified' | 'everybody' | 'nobody';

interface HandOverOptions {
  /** Applicants with an unconfirmed address unless given. */
  notice?: EmailNotice;
  /** The address that the notice names; the user's own unless given. */
  email?: string;
}

const waitsForEmail = ({ role, state }: User) => role === 'applicant' && state === 'unverified';

/** Opens the signed-in shell for the current user. */
export function openShell() {
  resetRoute('App', Auth.isCustomer ? 'Orders' : 'Jobs');
}

/** Where the app opens for somebody who is signed in already. */
export function startRoute(user: User) {
  const params = { email: user.email, user };
  const notice = { routes: [{ name: 'VerifyEmail', params }] };
  return waitsForEmail(user) ? { name: 'Auth' as const, state: notice } : { name: 'App' as const };
}

/** Whether the pages that were opened for the user before are still the right ones. */
const isOpenFor = (user: User, former?: User | null) =>
  former?.role === user.role && waitsForEmail(former) === waitsForEmail(user);

/** Opens the app anew for the current user, unless it stands open for them as it should. */
export function reopenFor(user: User, stored?: User | null) {
  if (isOpenFor(user, stored)) return;
  if (waitsForEmail(user)) resetRoot(startRoute(user));
  else openShell();
}

/**
 * What every sign-in ends in: the user that was read becomes the current one and leaves the sign-in
 * screens. A suspended account reads no user; it has been told, and its session is dropped again.
 */
export function signInHandOver(user: User | undefined, options: HandOverOptions = {}) {
  if (!user) return void dropSession();
  const { notice = 'unverified', email = user.email } = options;
  const former = Auth.currentUserValue;
  Auth.setCurrentUserValue(user);
  // The same user has signed in again, and goes on where they were.
  if (isOpenFor(user, former) && returnToPages()) return Ws.start();
  const isNoticed = notice === 'everybody' || (notice === 'unverified' && waitsForEmail(user));
  if (isNoticed) restartWith('VerifyEmail', { email, user });
  else openShell();
}

/** Whether a sign-in still needs a code; a server may send an empty token in place of none. */
export const needsCode = (reply: SignInReply): reply is TwoFactorChallenge =>
  Boolean(reply && 'token' in reply && reply.token);

/** Goes on with a sign-in that still needs a code. */
export function askSecondFactor({ token, is_sms_otp_allow }: TwoFactorChallenge) {
  navigate('ConfirmLoginTwoFactor', { type: 'login', token, is_sms_otp_allow });
}
