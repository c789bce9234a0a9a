import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isRefusal } from '@/core/http/apiError';
import { navigate } from '@/core/navigation';
import type { CheckToken } from '@/core/profile/security';
import { translate } from '@/core/texts';
import { TextLink } from '@/ui/button/TextLink';
import { useMemberCaptcha } from '@/ui/captcha/useMemberCaptcha';
import { FormControl } from '@/ui/forms/formControl';
import type { Validators } from '@/ui/forms/validate';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { useWork } from '@/ui/useWork';
import { FormPage } from '../FormPage';
import { sendOwnResetLink } from './sendOwnResetLink';

interface SecretField {
  value: string;
  change: (text: string) => void;
  isInvalid: boolean;
  /** The server has refused this value. */
  isRefused: boolean;
  submit: () => void;
}

interface OwnerCheckProps {
  rules: Validators;
  /** Sends the password or code to the server, and resolves with the proof. */
  check: (secret: string, captcha: { g_recaptcha_response?: string }) => Promise<CheckToken>;
  /** Opens the screen that needed the proof. */
  passed: (proof: CheckToken) => void;
  children: (field: SecretField) => ReactNode;
}

/** Asks for proof that the user owns the account, or mails a link to reset the password. */
export function OwnerCheck({ rules, check, passed, children }: OwnerCheckProps) {
  const navigation = useNavigation();
  const { passCaptcha, captcha } = useMemberCaptcha();
  const checking = useWork();
  const reset = useWork();
  const [secret, setSecret] = useState(() => FormControl.control('', rules));
  const [isSubmitted, setSubmitted] = useState(false);
  const [isRefused, setRefused] = useState(false);
  /** Keeps a proof that arrived while another screen was open: a mailed code works only once. */
  const [unused, keepUnused] = useState<CheckToken>();

  const change = (text: string) => {
    setSecret((field) => FormControl.setValue(text, field));
    setRefused(false);
  };

  const submit = async () => {
    setSubmitted(true);
    if (!secret.valid) return;
    const captchaProof = unused ? {} : await passCaptcha();
    if (!captchaProof) return;
    await checking.run(
      async () => {
        const proof = unused ?? (await check(secret.value, captchaProof));
        const isHere = navigation.isFocused();
        keepUnused(isHere ? undefined : proof);
        if (isHere) passed(proof);
      },
      (failure) => setRefused(isRefusal(failure)),
    );
  };

  const sendLink = () =>
    reset.run(async () => {
      await sendOwnResetLink();
      if (navigation.isFocused()) navigate('CheckUserEmail');
    });

  return (
    <FormPage
      button={translate('DEPOSIT.PROCEED')}
      isReady={secret.valid}
      isBusy={checking.isBusy}
      submit={() => void submit()}
    >
      {children({
        value: secret.value,
        change,
        isInvalid: isSubmitted && !secret.valid,
        isRefused,
        submit: () => void submit(),
      })}
      <View style={styles.link}>
        <TextLink text={translate('CHANGE_PASSWORD.FORGOT')} press={() => void sendLink()} />
      </View>
      {captcha}
      <LoadingOverlay shown={reset.isBusy} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start', marginTop: 16, marginHorizontal: 16 },
});
