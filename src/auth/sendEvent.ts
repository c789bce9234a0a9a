import { push } from '@/core/analytics';

/** Sends an analytics event that nothing waits for. */
export function sendEvent(name: string, params?: Record<string, string>) {
  push(name, params).catch((failure: unknown) => console.log('Error event', name, failure));
}

/** Somebody has chosen a way to sign up. */
export const sendSignUpPress = (method: string) =>
  sendEvent('click_sign_up_button', { screen_class: 'Sign Up', screen_name: 'Step 1', method });
