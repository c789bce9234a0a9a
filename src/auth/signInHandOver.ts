import { Auth } from '@/core/auth';
import { navigate, resetRoute, restartWith } from '@/core/navigation';
import type { TwoFactorChallenge } from '@/core/records/session';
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

/**
 * What every sign-in ends in: the user that was read becomes the current one and leaves the sign-in
 * screens. A suspended account reads no user; it has been told, and stays where it is.
 */
export function signInHandOver(user: User | undefined, options: HandOverOptions = {}) {
  if (!user) return;
  const { notice = 'unverified', email = user.email } = options;
  Auth.setCurrentUserValue(user);
  const isNoticed = notice === 'everybody' || (notice === 'unverified' && waitsForEmail(user));
  if (isNoticed) restartWith('VerifyEmail', { email, user });
  else openShell();
}

/** Goes on with a sign-in that still needs a code. */
export function askSecondFactor({ token, is_sms_otp_allow }: TwoFactorChallenge) {
  navigate('ConfirmLoginTwoFactor', { type: 'login', token, is_sms_otp_allow });
}
