import { useNavigation } from '@react-navigation/native';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import QrCode from 'lucide-react-native/icons/qr-code';
import { useLayoutEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { appEvents } from '@/core/live/appEvents';
import { navigate } from '@/core/navigation';
import { Profile } from '@/core/profile';
import type { TwoFactorKey } from '@/core/records/account';
import { makeChange } from '@/core/saving/makeChange';
import { translate } from '@/core/texts';
import { RowButton } from '@/ui/button/RowButton';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { useParams } from '@/ui/navigation/routes';
import { useLeave } from '@/ui/navigation/useLeave';
import { chooseAction } from '@/ui/sheet/chooseAction';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { useWork } from '@/ui/useWork';
import { TwoFactorTitle } from './TwoFactorTitle';
import { useTwoFactorState } from './useTwoFactorState';

/** Turns the codes of an authenticator app on or off for signing in. */
export default function TwoFactor() {
  const token = useParams<'TwoFactor'>()?.check_password_token ?? '';
  const navigation = useNavigation();
  const leave = useLeave();
  const { baseStyles, colors } = useThemeStyles();
  const isOn = useTwoFactorState();
  const { isBusy, run } = useWork();

  useLayoutEffect(() => {
    navigation.setOptions({ headerTitle: () => <TwoFactorTitle isOn={isOn} /> });
  }, [navigation, isOn]);

  const setUp = (getKey: (token: string) => Promise<TwoFactorKey>) =>
    run(async () => {
      const data = await getKey(token);
      if (navigation.isFocused()) navigate('ActivateTwoFactor', { data });
    });

  const switchOff = async () => {
    const isDone = await run(() =>
      makeChange({
        send: () => Profile.disableTwoFactor(token),
        read: () => Profile.readUserBlock(),
        isDone: (block) => !block.is_2fa_enabled,
      }),
    );
    if (!isDone) return;
    appEvents.emit('twoFactorProfile');
    leave();
  };

  const press = async () => {
    // If another phone has turned it on, a new key would replace the one in use.
    if (!isOn && !(await run(() => Profile.getUserBlock()))) return;
    if (!Profile.currentUserBlock?.is_2fa_enabled) return setUp(Profile.enableTwoFactor);
    chooseAction([
      { text: translate('TWO_FACTOR.ADD_DEVICE'), choose: () => setUp(Profile.twoFaInfo) },
      { text: translate('TWO_FACTOR.DISABLE_DEVICE'), choose: switchOff, destructive: true },
    ]);
  };

  return (
    <ScrollView style={baseStyles.background} contentContainerStyle={styles.page}>
      <AppText style={styles.text}>
        {isOn
          ? translate('TWO_FACTOR.ASK_FOR_VC_TITLE')
          : 'Set up two factor authentication to add an extra layer of security to your account.'}
      </AppText>
      <RowButton role="button" onPress={() => void press()} style={[styles.row, baseStyles.bgUI7]}>
        <View style={[styles.holder, baseStyles.bgUI9]}>
          <QrCode size={35} strokeWidth={1.5} color={colors.ui1} />
        </View>
        <View style={styles.app}>
          <AppText size={16} weight="semibold">
            {translate('TWO_FACTOR.AUTH_APP_TITLE')}
          </AppText>
          <AppText tone="second">{translate('TWO_FACTOR.AUTH_APP_DESC')}</AppText>
        </View>
        <ChevronRight size={20} strokeWidth={1.5} color={colors.ui3} />
      </RowButton>
      <LoadingOverlay shown={isBusy} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: 16, gap: 16 },
  text: { paddingHorizontal: 16 },
  row: { padding: 16, flexDirection: 'row', alignItems: 'center', gap: 12 },
  holder: {
    width: 64,
    height: 64,
    borderRadius: 32,
    alignItems: 'center',
    justifyContent: 'center',
  },
  app: { flex: 1, gap: 4 },
});
