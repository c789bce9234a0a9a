import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import type { TextFieldHandle } from '@/ui/input/TextField';
import { KeyboardPage } from '@/ui/KeyboardPage';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { PageFoot } from '@/ui/PageFoot';
import { AppText } from '@/ui/text/AppText';
import { themeColors, useThemeStyles } from '@/ui/theme';
import { CredentialInput } from '../CredentialInput';
import type { NetSocialParams } from '../params';
import { apple, facebook, google } from '../social/providers';
import { SocialAvatar } from './SocialAvatar';
import { useSocialPassword } from './useSocialPassword';

const looks = {
  'google-oauth2': { provider: google, color: themeColors.google },
  facebook: { provider: facebook, color: themeColors.fb },
  'apple-id': { provider: apple, color: themeColors.primary },
};

export function SocialPasswordForm(params: NetSocialParams) {
  const { baseStyles } = useThemeStyles();
  const form = useSocialPassword(params);
  const passwordInput = useRef<TextFieldHandle>(null);
  const confirmationInput = useRef<TextFieldHandle>(null);

  const { provider, color } = looks[params.provider];
  const { name, avatar, email } = params.socialData.userInfo?.user ?? {};

  // Without an address from the provider the account still needs one.
  const asksEmail = provider === facebook || !email;
  return (
    <KeyboardPage style={baseStyles.bgUI9} contentStyle={styles.page}>
      <SocialAvatar picture={avatar} provider={provider} />
      <View style={styles.texts}>
        <AppText heading size={20} weight="semibold" center>
          {translate('AUTH.HELLO')}, {name || 'Dear user'}!
        </AppText>
        <AppText center>
          {translate('YOUR')}{' '}
          <Text style={{ color }}>
            {provider.title} {translate('AUTH.PROFILE')}
          </Text>{' '}
          {translate('AUTH.SOC_CREATE_PASSWORD')}
        </AppText>
        {!asksEmail && (
          <>
            <AppText center>With a password you can also sign in by email.</AppText>
            <AppText center>
              {translate('AUTH.SOC_SET_PASSWORD')}
              {'\n'}
              <AppText size={16} weight="semibold" tone="inherit">
                {email}
              </AppText>
            </AppText>
          </>
        )}
      </View>
      {asksEmail && (
        <CredentialInput
          type="email"
          field={form.email}
          isChecked={form.isSubmitted}
          changeInput={form.changeEmail}
          returnKeyType="next"
          onSubmitEditing={() => passwordInput.current?.focus()}
        />
      )}
      <CredentialInput
        type="password"
        field={form.password}
        isChecked={form.isSubmitted}
        placeholder={translate('AUTH.NEW_PASSWORD')}
        newPassword
        ref={passwordInput}
        changeInput={form.changePassword}
        returnKeyType="next"
        onSubmitEditing={() => confirmationInput.current?.focus()}
      />
      <CredentialInput
        type="password"
        field={form.confirmation}
        isChecked={form.isSubmitted}
        repeats={form.password.value}
        placeholder={translate('AUTH.CONFIRM_PASSWORD')}
        newPassword
        ref={confirmationInput}
        changeInput={form.changeConfirmation}
        returnKeyType="go"
        onSubmitEditing={() => void form.submit()}
      />
      <PageFoot>
        <Button
          size={48}
          color="green"
          txt={translate('AUTH.CREATE_MY_ACCOUNT')}
          loading={form.isBusy}
          pressed={() => void form.submit()}
        />
      </PageFoot>
      <LoadingOverlay quiet shown={form.isBusy} />
    </KeyboardPage>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 24 },
  texts: { gap: 8, marginHorizontal: 16, marginTop: 16 },
});
