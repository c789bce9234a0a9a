import { StyleSheet, Text, View } from 'react-native';
import { navigate } from '@/core/navigation';
import { Profile } from '@/core/profile';
import type { Contact } from '@/core/records/account';
import { translate } from '@/core/texts';
import { showAlert } from '@/platform/screen/alert';
import { chooseAction } from '@/ui/sheet/chooseAction';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { useWork } from '@/ui/useWork';
import { ContactCard } from './ContactCard';
import { removeContact } from './removeContact';
import { rereadAccount } from './rereadAccount';

interface EmailCardProps {
  contact: Contact;
  /** The account has no other address. */
  isOnly: boolean;
}

function tellSent() {
  const text = translate('VERIFY.EMAIL_VERIFICATION_2');
  showAlert(translate('VERIFY.EMAIL_VERIFICATION'), text, [{ text: translate('GOT_IT') }]);
}

export function EmailCard({ contact, isOnly }: EmailCardProps) {
  const { baseStyles, txtStyles } = useThemeStyles();
  const { isBusy, run } = useWork();
  const { value, confirmed } = contact;

  const resend = async () => {
    // The address may have been deleted or confirmed elsewhere.
    if (
      await run(
        () => Profile.resendLinkEmail(value),
        () => void rereadAccount(),
      )
    )
      tellSent();
  };
  const remove = () => run(() => removeContact('email', value));

  const change = {
    text: translate('VERIFY.CHANGE_EMAIL'),
    choose: () => navigate('CheckUserPasswordScreen', { type: 'email' }),
  };
  const again = { text: translate('VERIFY.RE_SEND'), choose: resend };
  const drop = { text: translate('DELETE'), choose: remove, destructive: true };

  return (
    <ContactCard
      contact={contact}
      isBusy={isBusy}
      onPress={() => chooseAction(confirmed ? [change] : [again, isOnly ? change : drop])}
      note={
        !confirmed && (
          <View style={[styles.note, baseStyles.brUI6]}>
            <AppText tone="second">
              {translate('VERIFY.EMAIL_MSG')}
              <Text style={txtStyles.txtUI1}>{value}</Text>. Follow the confirmation link from mail
              to verify your address
            </AppText>
          </View>
        )
      }
    />
  );
}

const styles = StyleSheet.create({ note: { borderTopWidth: 1, paddingTop: 12 } });
