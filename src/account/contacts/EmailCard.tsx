import { StyleSheet, Text, View } from 'react-native';
import { navigate } from '@/core/navigation';
import { Profile } from '@/core/profile';
import type { Contact } from '@/core/records/account';
import { translate } from '@/core/texts';
import { showAlert } from '@/platform/alert';
import { useThemeStyles } from '@/ui/theme';
import { ContactCard } from './ContactCard';
import { offer } from './offer';

interface EmailCardProps {
  contact: Contact;
  /** Another address waits to be confirmed too, so this one can go. */
  canBeDeleted: boolean;
  remove: () => void;
  /** Shows that something runs, and what went wrong. */
  run: (work: () => Promise<unknown>) => void;
}

export function EmailCard({ contact, canBeDeleted, remove, run }: EmailCardProps) {
  const { baseStyles, txtStyles } = useThemeStyles();
  const { value, confirmed } = contact;

  const resend = async () => {
    await Profile.resendLinkEmail(value);
    const text = translate('VERIFY.EMAIL_VERIFICATION_2');
    showAlert(translate('VERIFY.EMAIL_VERIFICATION'), text, [{ text: translate('GOT_IT') }]);
  };

  const change = {
    text: translate('VERIFY.CHANGE_EMAIL'),
    choose: () => navigate('CheckUserPasswordScreen', { type: 'email' }),
  };
  const again = { text: translate('VERIFY.RE_SEND'), choose: () => run(resend) };
  const drop = { text: translate('DELETE'), choose: remove, destructive: true };

  return (
    <ContactCard
      contact={contact}
      onPress={() => offer(confirmed ? [change] : [again, canBeDeleted ? drop : change])}
      note={
        !confirmed && (
          <View style={[styles.note, baseStyles.brUI6]}>
            <Text style={[txtStyles.fs14Regular, txtStyles.txtUI2]}>
              {translate('VERIFY.EMAIL_MSG')}
              <Text style={txtStyles.txtUI1}>{value}</Text>. Follow the confirmation link from mail
              to verify your address
            </Text>
          </View>
        )
      }
    />
  );
}

const styles = StyleSheet.create({ note: { borderTopWidth: 1, paddingTop: 12 } });
