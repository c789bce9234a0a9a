import { StyleSheet, Text, View } from 'react-native';
import { navigate } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { useThemeStyles } from '@/ui/theme';

/** Stands in the place of the phone numbers while there are none. */
export function NoPhones() {
  const { txtStyles } = useThemeStyles();
  return (
    <View style={styles.page}>
      <Text style={[txtStyles.fs16SemiBold, txtStyles.txtUI1, txtStyles.txtCenter]}>
        {translate('CONTACTS.NO_PHONES')}
      </Text>
      <Text style={[txtStyles.fs14Regular, txtStyles.txtUI2, txtStyles.txtCenter]}>
        {translate('CONTACTS.ADD_ANY_PHONE')}
      </Text>
      <Button
        size={48}
        color="primary"
        txt={translate('CONTACTS.ADD_PHONE')}
        pressed={() => navigate('CheckUserPasswordScreen', { type: 'phone' })}
        extraStyles={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', padding: 32, gap: 8 },
  button: { marginTop: 16 },
});
