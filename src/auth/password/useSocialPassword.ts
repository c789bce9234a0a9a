import { useState } from 'react';
import { Keyboard } from 'react-native';
import { Auth } from '@/core/auth';
import { later } from '@/core/later';
import { FormControl } from '@/ui/forms/formControl';
import { useWork } from '@/ui/useWork';
import { EMAIL_RULES, PASSWORD_RULES } from '../credentialFields';
import { askSecondFactor, needsCode, enterApp } from '../enterApp';
import type { NetSocialParams } from '../params';

const ENTER_DELAY_MS = 500;

/** The fields of the form, and the exchange of the provider's account for a session. */
export function useSocialPassword({ socialData, provider }: NetSocialParams) {
  const [email, setEmail] = useState(() =>
    FormControl.control(socialData.userInfo?.user?.email ?? '', EMAIL_RULES),
  );
  const [password, setPassword] = useState(() => FormControl.control('', PASSWORD_RULES));
  const [confirmation, setConfirmation] = useState(() => FormControl.control('', PASSWORD_RULES));
  const [isSubmitted, setSubmitted] = useState(false);
  const { isBusy, run } = useWork();

  const isSame = password.value === confirmation.value;
  const isFormValid = email.valid && password.valid && confirmation.valid && isSame;

  const enter = async () => {
    const credentials = {
      ...socialData,
      remember_me: true,
      email: email.value,
      password: password.value,
      confirmPassword: confirmation.value,
    };
    const reply = await Auth.socAuth(credentials, provider);
    if (needsCode(reply)) return askSecondFactor(reply);
    const user = await Auth.getUser();
    await later(ENTER_DELAY_MS);
    enterApp(user);
  };

  const submit = async () => {
    Keyboard.dismiss();
    setSubmitted(true);
    if (!isFormValid) return;
    await run(enter);
  };

  return {
    email,
    password,
    confirmation,
    changeEmail: (text: string) => setEmail((field) => FormControl.setValue(text, field)),
    changePassword: (text: string) => setPassword((field) => FormControl.setValue(text, field)),
    changeConfirmation: (text: string) =>
      setConfirmation((field) => FormControl.setValue(text, field)),
    isSubmitted,
    isBusy,
    submit,
  };
}
