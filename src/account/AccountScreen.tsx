import { useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { Auth } from '@/core/auth';
import { useUser } from '@/core/contexts/user';
import { navigate } from '@/core/navigation';
import { signOut } from '@/core/auth/signOut';
import { translate } from '@/core/texts';
import { appVersion, buildNumber } from '@/platform/device';
import { useRemoteSwitch } from '@/core/settings/remoteSwitch';
import { Avatar } from '@/ui/avatar/Avatar';
import { RowButton } from '@/ui/button/RowButton';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { IconCard } from './IconCard';

function WhoIsSignedIn() {
  const { baseStyles } = useThemeStyles();
  const { user } = useUser();
  if (!user) return null;
  return (
    <View style={[styles.card, baseStyles.bgUI7]}>
      <Avatar size={48} name={user.email} />
      <View style={styles.name}>
        <AppText size={16} weight="semibold" lines={1}>
          {user.email}
        </AppText>
        <AppText tone="second" style={styles.role}>
          {user.role}
        </AppText>
      </View>
    </View>
  );
}

/** The first screen of the Account tab. */
export default function AccountScreen() {
  const { baseStyles, colors } = useThemeStyles();
  const [isExecutor] = useState(() => Auth.isExecutor);
  const { isCustomer, isWriter } = useUser();
  const isAppCut = useRemoteSwitch('app_cut');
  const [leaving, setLeaving] = useState(false);

  const logout = () => {
    if (leaving) return;
    setLeaving(true);
    void signOut().finally(() => setLeaving(false));
  };

  return (
    <ScrollView style={baseStyles.background} contentContainerStyle={styles.page}>
      <WhoIsSignedIn />
      {isExecutor && (
        <View>
          <RowButton
            role="button"
            onPress={() => navigate('ProfileWriterScreen', { type: 'profile' })}
          >
            <IconCard withoutBorderTop imageName="user" name={translate('PROFILE')} />
          </RowButton>
          <RowButton role="button" onPress={() => navigate('ApplicationScreen')}>
            <IconCard imageName="book" name={translate('SIDEBAR.MY_APPLICATION')} />
          </RowButton>
          {isWriter && (
            <RowButton
              role="button"
              onPress={() => navigate('WriterPosition', { type: 'position' })}
            >
              <IconCard imageName="star" name={translate('SIDEBAR.POSITION')} />
            </RowButton>
          )}
          <RowButton role="button" onPress={() => navigate('PaymentAccountList')}>
            <IconCard imageName="wallet" name={translate('ADD_FUNDS.PAYMENT_ACCOUNTS')} />
          </RowButton>
          {!isAppCut && (
            <RowButton role="button" onPress={() => navigate('RulesTipsScreen')}>
              <IconCard imageName="rulestips" name={translate('SIDEBAR.RULES')} />
            </RowButton>
          )}
        </View>
      )}
      {isCustomer && (
        <RowButton role="button" onPress={() => navigate('PromocodesScreen')}>
          <IconCard
            withoutBorderTop
            imageName="promocodes"
            name={translate('SIDEBAR.MY_PROMO_CODES')}
          />
        </RowButton>
      )}
      <RowButton role="button" busy={leaving} onPress={logout}>
        <IconCard
          withoutBorderTop
          disableNav
          imageName="logout"
          name={translate('SIDEBAR.LOGOUT')}
          leftContent={leaving && <ActivityIndicator color={colors.primary} />}
        />
      </RowButton>
      <AppText size={12} tone="second" center>
        Version: {appVersion} ({buildNumber})
      </AppText>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: 16, gap: 16 },
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  name: { flex: 1 },
  role: { textTransform: 'capitalize' },
});
