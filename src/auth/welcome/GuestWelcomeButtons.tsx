import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigate } from '@/core/navigation';
import { sendEvent } from '@/core/tracking/sendEvent';
import { Button } from '@/ui/button/Button';
import { LegalConsent } from '../consent/LegalConsent';
import { EmailSignUpLink } from '../social/EmailSignUpLink';
import { SocialButtons } from '../social/SocialButtons';
import { openGuestOrder, readDirectory } from './openGuestOrder';

const screen_name = 'Sign Up Step 1';

/** Lets a visitor look around and begin an order, and offers every way to sign up. */
export function GuestWelcomeButtons() {
  useEffect(() => {
    // A failure does not matter: the directory is read again when the visitor begins an order.
    readDirectory().catch(() => undefined);
  }, []);

  const findWriter = () => {
    sendEvent('click_button_find_writer', {
      screen_class: 'Sign Up',
      screen_name,
      button_text: 'Find writer',
    });
    navigate('WritersList');
  };
  const writePaper = () => {
    sendEvent('of_new_order_open', {
      screen_class: 'Order Form Without Sign Up',
      screen_name,
      button_text: 'Write my paper',
    });
    return openGuestOrder();
  };

  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <View style={styles.half}>
          <Button size={48} color="primary" txt="Find writer" pressed={findWriter} />
        </View>
        <View style={styles.half}>
          <Button size={48} color="neutral7" txt="Write paper" pressed={writePaper} />
        </View>
      </View>
      <SocialButtons forSignUp />
      <EmailSignUpLink pressed={() => navigate('Register')} />
      <LegalConsent asLine />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 16 },
  row: { flexDirection: 'row', marginHorizontal: 16, gap: 12 },
  half: { flex: 1 },
});
