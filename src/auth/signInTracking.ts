import { logged } from '@/core/log';
import { sendEvent } from '@/core/tracking/sendEvent';
import * as analytics from '@/platform/measuring/analytics';
import * as attribution from '@/platform/measuring/attribution';

/** "email", or how a social provider is named in paths. */
type Method = string;

// `sendEvent` sends nothing in development; these events are sent in every mode.
async function report(event: string, attributionEvent: string, method: Method) {
  await analytics.logEvent(event, { method }).catch(logged(`Event ${event}`));
  attribution.logEvent(attributionEvent, { af_registration_method: method });
}

/** Somebody with an account has signed in. Never fails. */
export const reportSignIn = (method: Method) => report('login', 'af_login', method);

/** A new account was made. Never fails. */
export const reportSignUp = (method: Method) =>
  report('sign_up', 'af_complete_registration', method);

/** Somebody has chosen a way to sign up. */
export const sendSignUpPress = (method: string) =>
  sendEvent('click_sign_up_button', { screen_class: 'Sign Up', screen_name: 'Step 1', method });
