import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useUser } from '@/core/contexts/user';
import { navigate } from '@/core/navigation';
import { translate } from '@/core/texts';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { useParams } from '@/ui/navigation/routes';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { useWork } from '@/ui/useWork';
import { DeactivationSheet } from '../deletion/DeactivationSheet';
import { MenuRow } from '../MenuRow';
import { OnOffBadge } from '../twoFactor/OnOffBadge';
import { useTwoFactorState } from '../twoFactor/useTwoFactorState';
import { LinkedAccounts } from './LinkedAccounts';
import { openTwoFactor } from './openTwoFactor';

/** The password, the devices, the second factor, linked accounts and the deletion of the account. */
export default function SettingsScreen() {
  const token = useParams<'SettingsScreen'>()?.token;
  const { baseStyles } = useThemeStyles();
  const { user } = useUser();
  const isTwoFactorOn = useTwoFactorState();
  const { isBusy, run } = useWork();
  const deletion = useRef<SheetHandle>(null);

  useEffect(() => {
    if (token) deletion.current?.present();
  }, [token]);

  return (
    <ScrollView style={baseStyles.background} contentContainerStyle={styles.page}>
      <View>
        <View style={[styles.login, baseStyles.bgUI7]}>
          <AppText size={16}>{translate('LOGIN')}:</AppText>
          <AppText size={16} style={styles.address}>
            {user?.email}
          </AppText>
        </View>
        <MenuRow
          name={translate('CHANGE_PASSWORD.CHANGE')}
          press={() => navigate('CheckUserPasswordScreen', { type: 'change_password' })}
        />
        <MenuRow name={translate('WEB_SESSION.SESSIONS')} press={() => navigate('WebSessions')} />
        <MenuRow
          name={translate('TWO_FACTOR.TITLE')}
          extraIcon={<OnOffBadge isOn={isTwoFactorOn} />}
          press={() => void openTwoFactor(run)}
        />
        <MenuRow
          name={translate('DEACTIVATE_ACC.DEACTIVATE_ACC_TITLE')}
          press={() => navigate('CheckUserPasswordScreen', { type: 'deactivate_account' })}
        />
      </View>
      <LinkedAccounts />
      <LoadingOverlay shown={isBusy} />
      <AppBottomSheet bottomSheetRef={deletion}>
        {token && (
          <DeactivationSheet
            key={token}
            token={token}
            closeSheet={() => deletion.current?.dismiss()}
          />
        )}
      </AppBottomSheet>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: 16, gap: 24 },
  // A long address goes below its name.
  login: {
    minHeight: 52,
    paddingVertical: 8,
    paddingHorizontal: 16,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  address: { maxWidth: '100%' },
});
