import { useState } from 'react';
import { Keyboard, StyleSheet, Text, View } from 'react-native';
import { Auth } from '@/core/auth';
import { navigate } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { useAuthCaptcha } from '@/ui/captcha/useAuthCaptcha';
import { FormControl } from '@/ui/forms/formControl';
import { KeyboardPage } from '@/ui/KeyboardPage';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { useParams } from '@/ui/navigation/routes';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { useWork } from '@/ui/useWork';
import { EMAIL_RULES } from '../credentialFields';
import { CredentialInput } from '../CredentialInput';

/** Asks the server to mail a link that resets the password. */
export default function ForgotPasswordScreen() {
  const provider = useParams<'ForgotPassword'>()?.provider;
  const { baseStyles, txtStyles } = useThemeStyles();
  const { passCaptcha, captcha } = useAuthCaptcha();
  const [email, setEmail] = useState(() => FormControl.control('', EMAIL_RULES));
  const [isAttempted, setAttempted] = useState(false);
  const { isBusy, run } = useWork();

  const send = async () => {
    Keyboard.dismiss();
    setAttempted(true);
    if (!email.valid) return;
    const proof = await passCaptcha();
    if (!proof) return;
    await run(async () => {
      await Auth.sendResetLink({ email: email.value, ...proof });
      navigate('CheckEmail', { email: { value: email.value }, isPassword: true });
    });
  };

  const strong = txtStyles.fs14SemiBold;
  return (
    <KeyboardPage style={baseStyles.bgUI9}>
      <View style={styles.texts}>
        {provider && (
          <AppText weight="semibold">
            <Text style={txtStyles.capitalize}>{provider}</Text> authentication is not working
          </AppText>
        )}
        <AppText>
          Please enter the <Text style={strong}>email address</Text> associated with your account
          and we’ll send you a link to reset your password.
        </AppText>
      </View>
      <CredentialInput
        type="email"
        field={email}
        isChecked={isAttempted}
        changeInput={(text) => setEmail((field) => FormControl.setValue(text, field))}
        returnKeyType="send"
        onSubmitEditing={() => void send()}
      />
      <View style={styles.button}>
        <Button
          size={48}
          color="green"
          txt={translate('AUTH.RESET_LINK')}
          disabled={!email.valid}
          loading={isBusy}
          pressed={() => void send()}
        />
      </View>
      {captcha}
      <LoadingOverlay quiet shown={isBusy} />
    </KeyboardPage>
  );
}

const styles = StyleSheet.create({
  texts: { margin: 16, marginBottom: 0, gap: 16 },
  button: { margin: 16 },
});
