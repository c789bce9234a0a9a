import { rereadAccount } from '@/account/contacts/rereadAccount';
import { enterApp } from '@/auth/enterApp';
import { Auth } from '@/core/auth';
import { dropSession, tellServer } from '@/core/auth/signOut';
import { Constants } from '@/core/constants';
import { handleError } from '@/core/failures/errorHandler';
import { isSessionOver } from '@/core/http/apiError';
import { idFrom } from '@/core/http/idFrom';
import { logged } from '@/core/log';
import { isAppClosed, navigate } from '@/core/navigation';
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
  const user = await Auth.getUser();
  enterApp(user, { notice: 'nobody' });
  void rereadAccount();
  emailVerified.next();
}

/** If the session has ended, the link is followed after the user has signed in again. */
function followEmailLink(token: string) {
  verifyEmail(token).catch((failure: unknown) => {
    if (isSessionOver(failure)) tryAgain(() => followEmailLink(token), 0);
    else handleError(failure);
  });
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
    setTimeout(() => followEmailLink(token), VERIFICATION_DELAY);
  }
  if (url.includes('auth/change-password?email_token')) {
    navigate('PasswordChangeScreen', { email_token: token });
  }
  if (url.includes(SWITCH_TO_OPEN) || url.includes('customer/order')) openOrder(url).catch(failed);
}
