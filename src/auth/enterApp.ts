import { Auth } from '@/core/auth';
import { handleError } from '@/core/failures/errorHandler';
import {
  isSigningIn,
  navigate,
  resetRoot,
  resetRoute,
  restartWith,
  returnToPages,
} from '@/core/navigation';
import { visitorsOrders } from '@/core/orders/draft/visitorsOrders';
import { Profile } from '@/core/profile';
import type { SignInReply, TwoFactorChallenge } from '@/core/records/session';
import type { User } from '@/core/records/user';
import { Storage } from '@/core/storage';
import { translate } from '@/core/texts';
import { showAlert } from '@/platform/screen/alert';

/** Whose address must be confirmed before the app opens. */
type EmailNotice = 'unverified' | 'everybody' | 'nobody';

interface EnterAppOptions {
  /** By default, applicants whose address is not confirmed. */
  notice?: EmailNotice;
  /** The address that the notice names; the user's own unless given. */
  email?: string;
}

/** Whether the user is an applicant whose address is not confirmed. */
export const waitsForEmail = ({ role, state }: User) =>
  role === 'applicant' && state === 'unverified';

/** Opens the signed-in shell for the current user. */
export function openShell() {
  resetRoute('App', Auth.isCustomer ? 'Orders' : 'Jobs');
}

/** The storage key of the address that the user was asked to confirm before the app opens. */
const AWAITED_EMAIL = 'awaited_email';

/**
 * Where the app opens for somebody who is signed in already. Not every sign-in asks an applicant to
 * confirm the address first. So a start asks only those who were asked when they signed in.
 */
export async function startRoute(user: User) {
  const email = waitsForEmail(user) && (await Storage.getData(AWAITED_EMAIL));
  if (!email) return { name: 'App' as const };
  const notice = { name: 'VerifyEmail', params: { email, user } };
  return { name: 'Auth' as const, state: { routes: [notice] } };
}

/** Opens the app again for the current user, unless the right part of it is open already. */
export async function reopenFor(user: User, stored?: User | null) {
  const route = await startRoute(user);
  const isWaiting = route.name === 'Auth';
  if (stored?.role === user.role && isSigningIn() === isWaiting) return;
  if (isWaiting) resetRoot(route);
  else openShell();
}

const ONLY_CUSTOMERS =
  'Only customers can place orders, and you have signed in as a writer. We keep your order: sign in as a customer to place it.';

/** Ends every sign-in: makes the given user the current one and leaves the sign-in screens. */
export function enterApp(user: User, options: EnterAppOptions = {}) {
  const { notice = 'unverified', email = user.email } = options;
  const former = Auth.currentUserValue;
  Auth.setCurrentUserValue(user);
  // A user who signs in again returns to the pages that were open.
  if (former?.id === user.id && former.role === user.role && returnToPages()) return;
  if (visitorsOrders.submitted && !Auth.isCustomer) {
    showAlert('Your order is not placed', ONLY_CUSTOMERS, [{ text: translate('GOT_IT') }]);
  }
  const isNoticed = notice === 'everybody' || (notice === 'unverified' && waitsForEmail(user));
  if (!isNoticed) return openShell();
  // The link that was sent after the sign-up may have expired.
  if (notice === 'unverified') Profile.resendLinkEmail(email).catch(handleError);
  void Storage.storeData(AWAITED_EMAIL, email);
  restartWith('VerifyEmail', { email, user });
}

/** Whether a sign-in still needs a code; a server may send an empty token in place of none. */
export const needsCode = (reply: SignInReply): reply is TwoFactorChallenge =>
  Boolean(reply && 'token' in reply && reply.token);

/** Goes on with a sign-in that still needs a code. */
export function askSecondFactor({ token, is_sms_otp_allow }: TwoFactorChallenge) {
  navigate('ConfirmLoginTwoFactor', { type: 'login', token, is_sms_otp_allow });
}
