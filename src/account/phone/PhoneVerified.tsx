import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '@/core/texts';
import { onBackPress } from '@/platform/backPress';
import { Button } from '@/ui/button/Button';
import { CheckCircleIcon } from '@/ui/icons';
import { useParams } from '@/ui/navigation/routes';
import { formColumn, useThemeStyles } from '@/ui/theme';

/** Tells that the phone number is confirmed. */
export default function PhoneVerified() {
  const { phoneOnGoBack } = useParams<'PhoneVerified'>();
  const navigation = useNavigation();
  const { baseStyles, txtStyles, colors } = useThemeStyles();
  const { top, bottom } = useSafeAreaInsets();

  const leave = () => {
    navigation.goBack();
    phoneOnGoBack();
  };

  // Behind the notice lies the code, which has done its work.
  const leaveByKey = useEffectEvent(leave);
  useEffect(() => onBackPress(() => leaveByKey()), []);

  return (
    <View style={[styles.page, baseStyles.bgUI9, { paddingTop: top, paddingBottom: bottom + 16 }]}>
      <View style={styles.notice}>
        <CheckCircleIcon size={70} color={colors.success} />
        <Text accessibilityRole="header" style={[txtStyles.fs16SemiBold, txtStyles.txtUI1]}>
          {translate('VERIFY.PHONE')}
        </Text>
        <Text style={[txtStyles.fs14Regular, txtStyles.txtUI1, txtStyles.txtCenter]}>
          {translate('VERIFY.PHONE_VERIFICATION')}
        </Text>
      </View>
      <Button
        size={48}
        color="neutral7"
        txt={translate('GOT_IT')}
        pressed={leave}
        extraStyles={formColumn}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 16 },
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
});
