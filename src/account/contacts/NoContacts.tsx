import { StyleSheet, View } from 'react-native';
import { navigate } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { AppText } from '@/ui/text/AppText';

type ContactType = 'email' | 'phone';

const textsOf = (type: ContactType) =>
  type === 'email'
    ? {
        title: 'You have no email address',
        text: 'Add one to hear about your orders and to recover your password.',
        button: translate('VERIFY.ADD_EMAIL'),
      }
    : {
        title: translate('CONTACTS.NO_PHONES'),
        text: translate('CONTACTS.ADD_ANY_PHONE'),
        button: translate('CONTACTS.ADD_PHONE'),
      };

/** Stands in the place of the e-mail addresses or phone numbers while there are none. */
export function NoContacts({ type }: { type: ContactType }) {
  const { title, text, button } = textsOf(type);
  return (
    <View style={styles.page}>
      <AppText size={16} weight="semibold" center>
        {title}
      </AppText>
      <AppText tone="second" center>
        {text}
      </AppText>
      <Button
        size={48}
        color="primary"
        txt={button}
        pressed={() => navigate('CheckUserPasswordScreen', { type })}
        extraStyles={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', padding: 32, gap: 8 },
  button: { marginTop: 16 },
});
