import { Auth } from '@/core/auth';
import { showFailure } from '@/core/failures/showFailure';
import { ApiError } from '@/core/http/apiError';
import { log } from '@/core/log';
import { sendEvent } from '@/core/tracking/sendEvent';
import {
  NoPlayServices,
  NoTrackingConsent,
  SignInUnderWay,
  type SocialAccount,
} from '@/platform/signIn/socialAccount';
import { askSecondFactor, needsCode, enterApp } from '../enterApp';
import { keepTheme } from '../keepTheme';
import { reportSignIn, reportSignUp } from '../signInTracking';
import type { Provider } from './providers';

/** What goes along with the account when it is exchanged for a session. */
interface ExchangeOptions {
  /** Takes a deactivated account into use again. */
  activate?: true;
  /** A visitor's order, which the account gets. */
  front_order_id?: string;
}

const ALLOW_TRACKING =
  'Facebook signs you in only when the app may track you. Allow that in the phone’s settings, or choose another way.';

function explain(failure: unknown, noPlayServices: string) {
  if (failure instanceof NoPlayServices) return noPlayServices;
  if (failure instanceof NoTrackingConsent) return ALLOW_TRACKING;
  if (failure instanceof SignInUnderWay) return 'Operation (e.g. sign in) is in progress already';
  return undefined;
}

/** Resolves to nothing when the user cancels, and after a failure, which has been shown. */
export async function askProvider(
  { title, signIn, failureText }: Provider,
  noPlayServices = 'Google Play Services not available',
) {
  try {
    return await signIn();
  } catch (failure) {
    log(title, failure);
    const message = explain(failure, noPlayServices) ?? failureText;
    await showFailure(new ApiError('refused', { message }));
  }
}

/** Signs in with what the provider said of its user, and opens what comes next. */
export async function exchangeAccount(
  { name, event }: Provider,
  { accessToken, firstName, lastName }: SocialAccount,
  options: ExchangeOptions,
) {
  const credentials = {
    access_token: accessToken,
    remember_me: true,
    userInfo: null,
    ...(firstName && lastName && { first_name: firstName, last_name: lastName }),
    ...options,
  };
  const exchange = Auth.socAuth(credentials, name);
  sendEvent(event);

  const reply = await exchange;
  if (needsCode(reply)) return askSecondFactor(reply);
  const user = await Auth.getUser();
  const isNew = reply && reply.is_new;
  await (isNew ? reportSignUp(name) : reportSignIn(name));
  enterApp(isNew ? keepTheme(user) : user, { notice: 'nobody' });
}
