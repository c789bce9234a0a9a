import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { beginTry, showFailure } from '@/core/failures/showFailure';
import { isRefusal } from '@/core/http/apiError';
import { logged } from '@/core/log';
import { visitorsOrders } from '@/core/orders/draft/visitorsOrders';
import { askTrackingPermission } from '@/platform/measuring/attribution';
import { useAuthCaptcha } from '@/ui/captcha/useAuthCaptcha';
import { FormControl } from '@/ui/forms/formControl';
import { askReactivation } from '../askReactivation';
import { EMAIL_RULES, PASSWORD_RULES } from '../credentialFields';
import { isLockedAccount } from '../LockedAccountSheet';
import { continueSession, signInByEmail, signUpByEmail } from './emailSignIn';

export type AuthFormType = 'login' | 'register';

/**
 * The fields of the e-mail form and what its button does. `showLocked` is called if the account is
 * locked.
 */
export function useAuthForm(type: AuthFormType, showLocked: (failure: unknown) => void) {
  const [email, setEmail] = useState(() => FormControl.control('', EMAIL_RULES));
  const [password, setPassword] = useState(() => FormControl.control('', PASSWORD_RULES));
  const [isAttempted, setAttempted] = useState(false);
  const [isBusy, setBusy] = useState(false);
  /** The server has refused exactly what the fields hold. */
  const [isRefused, setRefused] = useState(false);
  const reactivates = useRef(false);
  const { passCaptcha, captcha } = useAuthCaptcha();

  useEffect(() => {
    askTrackingPermission().catch(logged('Ask for tracking'));
  }, []);

  const changeEmail = (text: string) => {
    setEmail((field) => FormControl.setValue(text, field));
    setRefused(false);
    // The user has agreed to reactivate the account of the former address only.
    reactivates.current = false;
  };

  const changePassword = (text: string) => {
    setPassword((field) => FormControl.setValue(text, field));
    setRefused(false);
  };

  const send = async (proof: { g_recaptcha_response?: string } = {}) => {
    const credentials = {
      email: email.value,
      password: password.value,
      remember_me: true,
      ...proof,
      ...(reactivates.current && { activate: true }),
    };
    beginTry();
    setBusy(true);
    const { submitted } = visitorsOrders;
    const entering =
      type === 'login'
        ? signInByEmail(credentials)
        : signUpByEmail({ ...credentials, ...(submitted && { front_order_id: submitted.id }) });
    await entering.catch(answerFailure);
    setBusy(false);
  };

  const answerFailure = async (failure: unknown) => {
    if (isLockedAccount(failure)) return showLocked(failure);
    if (isRefusal(failure, 'DEACTIVATED_USER_ERROR')) return askReactivation(reactivate);
    const isSignedIn = isRefusal(failure, 'permission_denied');
    if (isSignedIn && (await continueSession(email.value))) return;
    await showFailure(failure);
    setRefused(isRefusal(failure));
  };

  const reactivate = () => {
    reactivates.current = true;
    void send();
  };

  const submit = async () => {
    Keyboard.dismiss();
    setAttempted(true);
    if (isBusy || isRefused || !email.valid || !password.valid) return;
    const proof = reactivates.current ? {} : await passCaptcha();
    if (proof) await send(proof);
  };

  return {
    email,
    password,
    changeEmail,
    changePassword,
    isAttempted,
    isBusy,
    isRefused,
    submit,
    captcha,
  };
}
