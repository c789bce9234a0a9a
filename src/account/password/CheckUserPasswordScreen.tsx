import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Auth } from '@/core/auth';
import { handleError } from '@/core/failures/errorHandler';
import { navigate } from '@/core/navigation';
import { Profile } from '@/core/profile';
import { translate } from '@/core/texts';
import { TextLink } from '@/ui/button/TextLink';
import { useMemberCaptcha } from '@/ui/captcha/useMemberCaptcha';
import { CodeField } from '@/ui/code/CodeField';
import { FormControl } from '@/ui/forms/formControl';
import { Input } from '@/ui/input/Input';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { useParams } from '@/ui/navigation/routes';
import { AppText } from '@/ui/text/AppText';
import { useWork } from '@/ui/useWork';
import { useTitle } from '@/ui/navigation/useTitle';
import { FormPage } from '../FormPage';
import { actionOf, passGate, titleOf } from './passwordGate';

const RULES = { isRequired: true, minLength: 6 };

/**
 * Stands before every sensitive change of the account: the user proves to be its owner with the
 * password or, while there is none, with a code from an e-mail.
 */
export default function CheckUserPasswordScreen() {
  const [gate] = useState(useParams<'CheckUserPasswordScreen'>());
  const [user] = useState(() => ({ id: 0, email: '', ...Auth.currentUserValue }));
  const [usesCode] = useState(() => Profile.currentAccountValue?.set_password ?? false);
  const { passCaptcha, captcha } = useMemberCaptcha();
  const check = useWork();
  const reset = useWork();
  const [secret, setSecret] = useState(() => FormControl.control('', RULES));
  const [isSubmitted, setSubmitted] = useState(false);
  const [isRefused, setRefused] = useState(false);

  useTitle(usesCode ? translate('TWO_FACTOR.ENTER_COFIRM_CODE') : titleOf(gate));

  useEffect(() => {
    if (usesCode) Profile.sendEmailPassCode(user.id).catch(handleError);
  }, [usesCode, user]);

  const change = (text: string) => {
    setSecret((field) => FormControl.setValue(text, field));
    setRefused(false);
  };

  const submit = async () => {
    setSubmitted(true);
    if (!secret.valid) return;
    const proof = await passCaptcha();
    if (!proof) return;
    const request = { action: actionOf[gate.type], ...proof };
    const ask = usesCode
      ? () => Profile.confirmCode(user.id, { email_otp: secret.value, ...request })
      : () => Profile.checkPassword({ password: secret.value, ...request });
    await check.run(
      async () => passGate(gate, (await ask()).check_password_token),
      () => setRefused(true),
    );
  };

  const sendLink = () =>
    reset.run(async () => {
      await Auth.sendResetLink({ email: user.email });
      navigate('CheckUserEmail');
    });

  return (
    <FormPage
      button={translate('DEPOSIT.PROCEED')}
      isReady={secret.valid}
      isBusy={check.isBusy}
      submit={() => void submit()}
    >
      {usesCode ? (
        <View style={styles.code}>
          <AppText>Please enter the confirmation code sent to your email</AppText>
          <CodeField
            label={translate('TWO_FACTOR.ENTER_COFIRM_CODE')}
            value={secret.value}
            change={change}
            isWrong={isRefused}
          />
        </View>
      ) : (
        <Input
          type="password"
          value={secret.value}
          changeInput={change}
          isInvalid={isSubmitted && !secret.valid}
          returnKeyType="go"
          onSubmitEditing={() => void submit()}
        />
      )}
      <View style={styles.link}>
        <TextLink text={translate('CHANGE_PASSWORD.FORGOT')} press={() => void sendLink()} />
      </View>
      {captcha}
      <LoadingOverlay shown={reset.isBusy} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  code: { padding: 16, paddingBottom: 0, gap: 16 },
  link: { alignSelf: 'flex-start', marginTop: 16, marginHorizontal: 16 },
});
