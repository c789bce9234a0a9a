import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { NEW_PASSWORD_RULES } from '@/auth/credentialFields';
import { CredentialInput } from '@/auth/CredentialInput';
import { Profile } from '@/core/profile';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { FormControl } from '@/ui/forms/formControl';
import type { TextFieldHandle } from '@/ui/input/TextField';
import { KeyboardPage } from '@/ui/KeyboardPage';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { useParams } from '@/ui/navigation/routes';
import { PageFoot } from '@/ui/PageFoot';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { useWork } from '@/ui/useWork';
import { changePassword } from './changePassword';

/** Sets a new password, by the check of the present one or by the link from an e-mail. */
export default function PasswordChangeScreen() {
  const proof = useParams<'PasswordChangeScreen'>();
  const [isFirst] = useState(() => Profile.currentAccountValue?.set_password ?? false);
  const { baseStyles } = useThemeStyles();
  const repeatInput = useRef<TextFieldHandle>(null);
  const [newPassword, setNewPassword] = useState(() => FormControl.control('', NEW_PASSWORD_RULES));
  const [repeated, setRepeated] = useState(() => FormControl.control('', NEW_PASSWORD_RULES));
  const { isBusy, run } = useWork();
  const { goBack } = useNavigation();

  const isSame = newPassword.value === repeated.value;
  const isFormValid = newPassword.valid && repeated.valid && isSame;

  const submit = async () => {
    Keyboard.dismiss();
    if (isFormValid) {
      await run(() => changePassword(proof, newPassword.value, repeated.value, goBack));
    }
  };

  return (
    <KeyboardPage style={baseStyles.bgUI9} contentStyle={styles.page}>
      <View style={styles.texts}>
        <AppText heading size={20} weight="semibold">
          {translate('CHANGE_PASSWORD.NEW_PASSWORD')}
        </AppText>
        {isFirst && <AppText>{translate('CHANGE_PASSWORD.NEW_PASSWORD_2')}</AppText>}
      </View>
      <CredentialInput
        type="password"
        field={newPassword}
        isChecked={newPassword.touched}
        caption={`${translate('CHANGE_PASSWORD.NEW')}:`}
        placeholder={translate('CHANGE_PASSWORD.NEW')}
        newPassword
        changeInput={(text) => setNewPassword((field) => FormControl.setValue(text, field))}
        returnKeyType="next"
        onSubmitEditing={() => repeatInput.current?.focus()}
      />
      <CredentialInput
        type="password"
        field={repeated}
        isChecked={repeated.touched}
        repeats={newPassword.value}
        caption={`${translate('CHANGE_PASSWORD.RETYPE')}:`}
        placeholder={translate('CHANGE_PASSWORD.RETYPE')}
        newPassword
        ref={repeatInput}
        changeInput={(text) => setRepeated((field) => FormControl.setValue(text, field))}
        returnKeyType="go"
        onSubmitEditing={() => void submit()}
      />
      <PageFoot>
        <Button
          size={48}
          color="primary"
          txt={translate('CONTINUE')}
          disabled={!isFormValid}
          loading={isBusy}
          pressed={() => void submit()}
        />
      </PageFoot>
      <LoadingOverlay quiet shown={isBusy} />
    </KeyboardPage>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 24 },
  texts: { gap: 8, marginHorizontal: 16 },
});
