import { StyleSheet, View } from 'react-native';
import { apple, facebook, google } from '@/auth/social/providers';
import { translate } from '@/core/texts';
import { hasAppleSignIn } from '@/platform/signIn/appleSignIn';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { RecordFrame } from '@/ui/reading/RecordFrame';
import { AppText } from '@/ui/text/AppText';
import { LinkedAccountRow } from './LinkedAccountRow';
import { useLinkedAccounts } from './useLinkedAccounts';

/** The other services with which the user can sign in. */
export function LinkedAccounts() {
  const { accounts, accountOf, press, isBusy } = useLinkedAccounts();
  const providers = hasAppleSignIn ? [google, apple, facebook] : [google, facebook];
  return (
    <View style={styles.part}>
      <AppText heading size={16} weight="semibold" style={styles.heading}>
        {translate('SECURITY.SOCIAL_TITLE')}:
      </AppText>
      <View style={styles.list}>
        <RecordFrame of={accounts} failed="Your linked accounts could not be loaded">
          {() =>
            providers.map((provider) => (
              <LinkedAccountRow
                key={provider.name}
                provider={provider}
                account={accountOf(provider)}
                press={() => press(provider)}
              />
            ))
          }
        </RecordFrame>
      </View>
      <LoadingOverlay shown={isBusy} />
    </View>
  );
}

const styles = StyleSheet.create({
  part: { gap: 12 },
  heading: { paddingHorizontal: 16 },
  list: { minHeight: 120 },
});
