import { StyleSheet, View } from 'react-native';
import { navigate } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';

/** The buttons for signing up and signing in. */
export function WelcomeButtons() {
  return (
    <View style={styles.buttons}>
      <Button
        size={48}
        color="primary"
        txt={translate('AUTH.NEW_ACCOUNT')}
        pressed={() => navigate('Register')}
      />
      <Button
        size={48}
        color="neutral7"
        txt={translate('AUTH.HAVE_ACCOUNT')}
        pressed={() => navigate('Login')}
      />
    </View>
  );
}

const styles = StyleSheet.create({ buttons: { marginHorizontal: 16, gap: 16 } });
