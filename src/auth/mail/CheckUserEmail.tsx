import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Auth } from '@/core/auth';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { CheckCircleIcon } from '@/ui/icons';
import { formColumn, useThemeStyles } from '@/ui/theme';

/** Tells a signed-in user that the link which resets the password is on its way. */
export default function CheckUserEmail() {
  const navigation = useNavigation();
  const [email] = useState(() => Auth.currentUserValue?.email);
  const { baseStyles, txtStyles, colors } = useThemeStyles();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, baseStyles.bgUI9, { paddingBottom: bottom + 16 }]}>
      <View style={styles.notice}>
        <CheckCircleIcon size={70} color={colors.success} />
        <Text accessibilityRole="header" style={[txtStyles.fs16SemiBold, txtStyles.txtUI1]}>
          {translate('ADD_EMAIL.CHECK')}
        </Text>
        <Text style={[txtStyles.fs14Regular, txtStyles.txtUI1, txtStyles.txtCenter]}>
          {translate('AUTH.CHECK')} <Text style={txtStyles.fs14SemiBold}>{email}</Text>{' '}
          {translate('AUTH.CHECK_EMAIL_TEXT')}
        </Text>
      </View>
      <Button
        size={48}
        color="neutral7"
        txt={translate('GOT_IT')}
        pressed={navigation.goBack}
        extraStyles={formColumn}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 16 },
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
});
