import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NEW_PASSWORD_RULES } from '@/auth/credentialFields';
import { CredentialInput } from '@/auth/CredentialInput';
import { signInHandOver } from '@/auth/signInHandOver';
import { Auth } from '@/core/auth';
import { returnTo } from '@/core/navigation';
import { translate } from '@/core/texts';
import { showAlert } from '@/platform/alert';
import { Button } from '@/ui/button/Button';
import { FormControl } from '@/ui/forms/formControl';
import type { TextFieldHandle } from '@/ui/input/TextField';
import { KeyboardPage } from '@/ui/KeyboardPage';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { useParams } from '@/ui/navigation/routes';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { useWork } from '@/ui/useWork';

const ALERT_DELAY_MS = 500;

/** A link works signed in and signed out, and changes nothing about that. */
async function checkUser() {
  try {
    signInHandOver(await Auth.getUser(), { notice: 'nobody' });
  } catch {
    returnTo('Auth', { screen: 'Login' });
  }
}

function showChanged() {
  showAlert(translate('CHANGE_PASSWORD.PASS_CHANGED'), translate('CHANGE_PASSWORD.CHANGED'), [
    { text: translate('GOT_IT'), onPress: () => void checkUser() },
  ]);
}

/** Sets a new password by the link from an e-mail. */
export default function PasswordChangeScreen() {
  const [token] = useState(useParams<'PasswordChangeScreen'>().email_token);
  const { baseStyles } = useThemeStyles();
  const { bottom } = useSafeAreaInsets();
  const repeatInput = useRef<TextFieldHandle>(null);
  const [newPassword, setNewPassword] = useState(() => FormControl.control('', NEW_PASSWORD_RULES));
  const [repeated, setRepeated] = useState(() => FormControl.control('', NEW_PASSWORD_RULES));
  const { isBusy, run } = useWork();

  const isSame = newPassword.value === repeated.value;
  const isFormValid = newPassword.valid && repeated.valid && isSame;

  const submit = async () => {
    Keyboard.dismiss();
    if (!isFormValid) return;
    await run(async () => {
      await Auth.changePasswordToken(newPassword.value, repeated.value, token);
      setTimeout(showChanged, ALERT_DELAY_MS);
    });
  };

  return (
    <KeyboardPage
      style={baseStyles.bgUI9}
      contentStyle={[styles.page, { paddingBottom: bottom + 16 }]}
    >
      <View style={styles.texts}>
        <AppText heading size={20} weight="semibold">
          {translate('CHANGE_PASSWORD.NEW_PASSWORD')}
        </AppText>
        <AppText>{translate('CHANGE_PASSWORD.NEW_PASSWORD_2')}</AppText>
      </View>
      <AppText weight="semibold" style={styles.label}>
        {translate('CHANGE_PASSWORD.NEW')}:
      </AppText>
      <CredentialInput
        type="password"
        field={newPassword}
        isChecked={newPassword.touched}
        placeholder={translate('CHANGE_PASSWORD.NEW')}
        newPassword
        topOffset={false}
        changeInput={(text) => setNewPassword((field) => FormControl.setValue(text, field))}
        returnKeyType="next"
        onSubmitEditing={() => repeatInput.current?.focus()}
      />
      <AppText weight="semibold" style={styles.label}>
        {translate('CHANGE_PASSWORD.RETYPE')}:
      </AppText>
      <CredentialInput
        type="password"
        field={repeated}
        isChecked={repeated.touched}
        repeats={newPassword.value}
        placeholder={translate('CHANGE_PASSWORD.RETYPE')}
        newPassword
        ref={repeatInput}
        topOffset={false}
        changeInput={(text) => setRepeated((field) => FormControl.setValue(text, field))}
        returnKeyType="go"
        onSubmitEditing={submit}
      />
      <View style={styles.button}>
        <Button
          size={48}
          color="primary"
          txt={translate('CONTINUE')}
          disabled={!isFormValid}
          loading={isBusy}
          pressed={() => void submit()}
        />
      </View>
      <LoadingOverlay quiet shown={isBusy} />
    </KeyboardPage>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 24 },
  texts: { gap: 8, marginHorizontal: 16 },
  label: { marginHorizontal: 16, marginTop: 24 },
  button: { flexGrow: 1, justifyContent: 'flex-end', marginHorizontal: 16, marginTop: 24 },
});
