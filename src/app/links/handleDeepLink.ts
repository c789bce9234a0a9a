import { rereadAccount } from '@/account/contacts/rereadAccount';
import { enterApp, waitsForEmail } from '@/auth/enterApp';
import { Auth } from '@/core/auth';
import { dropSession, tellServer } from '@/core/auth/signOut';
import { Constants } from '@/core/constants';
import { failureText, handleError, showProblem } from '@/core/failures/errorHandler';
import { showFlash } from '@/core/failures/flash';
import { isRefusal, isSessionOver } from '@/core/http/apiError';
import { idFrom } from '@/core/http/idFrom';
import { logged } from '@/core/log';
import { isAppClosed, navigate } from '@/core/navigation';
import { Profile } from '@/core/profile';
import { sendEvent } from '@/core/tracking/sendEvent';
import { tryAgain } from '@/core/tryAgain';
import { hideMessenger } from '@/platform/messenger/messenger';
import { emailVerified } from './EmailVerifiedSheet';
import { openDestination } from './openDestination';

const VERIFICATION_DELAY = 1000;
const SWITCH_TO_OPEN = '?switch_to_open=True';

async function verifyEmail(token: string) {
  // The phone may hold tokens of a user who was not restored. The link must not sign in with them.
  await dropSession();
  // Renews the user's session or fails: without a valid one, the server would begin a second
  // session beside that of the open pages.
  if (Auth.currentUserValue) await Auth.getUser();
  // The link's session comes as a cookie, and requests go without cookies until the former session
  // has ended on the server.
  else await tellServer();
  await Auth.verifyEmail(token);
}

async function openAppForUser() {
  const user = await Auth.getUser();
  enterApp(user, { notice: 'nobody' });
  void rereadAccount();
}

/**
 * Tells the user why a link was refused, or that the address is confirmed already. An applicant whose
 * address is not confirmed is sent a new link.
 */
async function tellRefusal(failure: unknown) {
  if (!Auth.currentUserValue) return handleError(failure);
  const user = await Auth.getUser();
  if (waitsForEmail(user)) {
    await Profile.resendLinkEmail(user.email);
    return showProblem(`${failureText(failure)}\nWe sent a new link to ${user.email}`);
  }
  // When Android starts the app again, it hands over the link of the first start, which is used up.
  const { email } = await Profile.getUserAccount();
  const isConfirmed = email?.every(({ confirmed }) => confirmed);
  if (isConfirmed) showFlash(`${user.email} is confirmed`, 'success');
  else handleError(failure);
}

async function followEmailLink(token: string) {
  try {
    await verifyEmail(token);
  } catch (failure) {
    // The link is followed after the user has signed in again.
    if (isSessionOver(failure)) tryAgain(() => void followEmailLink(token), 0);
    else if (isRefusal(failure)) tellRefusal(failure).catch(handleError);
    else handleError(failure);
    return;
  }
  // Fails for a user with two-factor sign-in: the link begins no session, but confirms the address.
  await openAppForUser().catch(logged('Open the app by a link'));
  emailVerified.next();
}

/** The segment that follows "order" in the link's path. */
function orderIdOf(url: string) {
  const [path = ''] = url.split(/[?#]/, 1);
  const segments = path.split('/');
  const place = segments.indexOf('order');
  return place < 0 ? undefined : segments[place + 1];
}

async function openOrder(url: string) {
  const id = orderIdOf(url);
  const user = Auth.currentUserValue;
  if (!user || !idFrom(id)) return;
  await hideMessenger();
  const showPrivateModal = url.includes(SWITCH_TO_OPEN);
  const isOpen = openDestination({ to: 'order', id, showPrivateModal });
  if (!isOpen || showPrivateModal) return;
  sendEvent('chat_deeplink_follow', { customer_id: String(user.id), order_id: id });
}

/** Acts on a link that reached the app. */
export function handleDeepLink(url: string | null) {
  if (!url || isAppClosed()) return;
  const failed = logged('Error:');
  const token = Constants.getUrlParameter(url, 'email_token');

  if (url.includes('auth/login?email_token')) {
    setTimeout(() => void followEmailLink(token), VERIFICATION_DELAY);
  }
  if (url.includes('auth/change-password?email_token')) {
    navigate('PasswordChangeScreen', { email_token: token });
  }
  if (url.includes(SWITCH_TO_OPEN) || url.includes('customer/order')) openOrder(url).catch(failed);
}
