import { type RefObject, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigate, returnTo } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { TextLink } from '@/ui/button/TextLink';
import type { TextFieldHandle } from '@/ui/input/TextField';
import { AppText } from '@/ui/text/AppText';
import { LegalConsent } from '../consent/LegalConsent';
import { CredentialInput } from '../CredentialInput';
import type { LockedAccountHandle } from '../LockedAccountSheet';
import { SocialButtons } from '../social/SocialButtons';
import type { AuthFormType, useAuthForm } from './useAuthForm';

const texts = {
  login: {
    title: 'AUTH.SIGN_IN_FOR_FREE',
    submit: 'AUTH.SIGN_IN',
    question: 'AUTH.DONT_HAVE_ACCOUNT',
    other: 'AUTH.REGISTER_HERE',
  },
  register: {
    title: 'AUTH.SIGN_UP_FOR_FREE',
    submit: 'AUTH.CREATE_ACCOUNT',
    question: 'AUTH.ALREADY_HAVE_ACCOUNT',
    other: 'AUTH.LOGIN',
  },
} as const;

interface AuthCardProps {
  type: AuthFormType;
  form: ReturnType<typeof useAuthForm>;
  lockedSheet: RefObject<LockedAccountHandle | null>;
}

/** The e-mail form, and the other ways to sign in. */
export function AuthCard({ type, form, lockedSheet }: AuthCardProps) {
  const passwordInput = useRef<TextFieldHandle>(null);

  const isLogin = type === 'login';
  const text = texts[type];

  return (
    <>
      <AppText heading size={24} weight="bold" center style={styles.title}>
        {translate(text.title)}
      </AppText>
      <CredentialInput
        type="email"
        field={form.email}
        isChecked={form.isAttempted}
        authColor
        signUp
        changeInput={form.changeEmail}
        returnKeyType="next"
        onSubmitEditing={() => passwordInput.current?.focus()}
      />
      <CredentialInput
        type="password"
        field={form.password}
        isChecked={form.isAttempted}
        authColor
        signUp
        ref={passwordInput}
        newPassword={!isLogin}
        changeInput={form.changePassword}
        returnKeyType="go"
        onSubmitEditing={() => void form.submit()}
      />
      {isLogin && (
        <View style={styles.forgot}>
          <TextLink
            text={translate('CHANGE_PASSWORD.FORGOT')}
            press={() => navigate('ForgotPassword')}
          />
        </View>
      )}
      <View style={styles.submit}>
        <Button
          size={48}
          color="primary"
          txt={translate(text.submit)}
          disabled={form.isRefused}
          loading={form.isBusy}
          pressed={() => void form.submit()}
        />
      </View>
      <SocialButtons lockedSheet={lockedSheet} />
      <View style={styles.other}>
        <AppText>{translate(text.question)}?</AppText>
        <TextLink
          text={translate(text.other)}
          press={() => returnTo(isLogin ? 'Register' : 'Login')}
        />
      </View>
      <LegalConsent asLine type={type} />
    </>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 8 },
  forgot: { alignItems: 'flex-end', marginHorizontal: 16, marginTop: 8 },
  submit: { marginHorizontal: 16, marginTop: 16, marginBottom: 24 },
  other: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: 4,
    marginTop: 'auto',
    paddingVertical: 16,
    paddingHorizontal: 16,
  },
});
