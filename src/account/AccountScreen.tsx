import { ScrollView, StyleSheet, View } from 'react-native';
import { signOut } from '@/core/auth/signOut';
import { useUser } from '@/core/contexts/user';
import { navigate } from '@/core/navigation';
import type { UserBlock } from '@/core/records/account';
import { translate } from '@/core/texts';
import { appVersion, buildNumber } from '@/platform/device/device';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { useWork } from '@/ui/useWork';
import { AccountCard } from './AccountCard';
import { AccountMenu } from './menu/AccountMenu';
import { MenuRow } from './MenuRow';
import { saveBeforeLogout } from './saveBeforeLogout';
import { AccountStatus } from './status/AccountStatus';
import { useOwnBlock } from './useOwnBlock';

function openOwnProfile(profile: UserBlock | null, isCustomer: boolean) {
  if (!profile) return;
  const own = { id: profile.id, type: 'profile' } as const;
  if (isCustomer) navigate('ProfileScreen', { profile, ...own });
  else navigate('ProfileWriterScreen', own);
}

/** The first screen of the Account tab. */
export default function AccountScreen() {
  const { baseStyles } = useThemeStyles();
  const { user, isCustomer } = useUser();
  const block = useOwnBlock();
  const { isBusy, run } = useWork();

  const logout = () => run(async () => (await saveBeforeLogout()) && signOut());

  if (!user) return null;
  return (
    <>
      <ScrollView style={baseStyles.background} contentContainerStyle={styles.page}>
        <View style={styles.who}>
          <AccountCard
            profileScreen
            profile={block}
            emitPress={() => openOwnProfile(block, isCustomer)}
          />
          <AccountStatus user={user} />
        </View>
        <AccountMenu user={user} block={block} />
        <MenuRow
          withoutBorderTop
          disableNav
          imageName="logout"
          name={translate('SIDEBAR.LOGOUT')}
          press={() => void logout()}
        />
        <AppText size={12} tone="second" center>
          Version: {appVersion} ({buildNumber})
        </AppText>
      </ScrollView>
      <LoadingOverlay shown={isBusy} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: 16, gap: 16 },
  who: { gap: 1 },
});
