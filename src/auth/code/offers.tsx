import { StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { logged } from '@/core/log';
import { translate } from '@/core/texts';
import { enterMessengerAsVisitor, openMessenger } from '@/platform/messenger/messenger';
import { Button } from '@/ui/button/Button';
import { SendCodeButton } from '@/ui/code/SendCodeButton';
import type { useSmsCode } from './useSmsCode';

interface SmsOfferProps {
  sms: ReturnType<typeof useSmsCode>;
  onSent: () => void;
}

/** Sends the code by SMS. */
export function SmsOffer({ sms: { wasSent, secondsLeft, sendSms }, onSent }: SmsOfferProps) {
  return (
    <Animated.View entering={FadeIn} style={styles.offer}>
      <SendCodeButton
        first={translate('AUTH.TWO_AUTH.BACKUP_CODE')}
        wasSent={wasSent}
        secondsLeft={secondsLeft}
        send={() => sendSms(onSent)}
      />
    </Animated.View>
  );
}

export function SupportOffer() {
  const contact = async () => {
    await enterMessengerAsVisitor();
    await openMessenger();
  };
  return (
    <Animated.View entering={FadeIn} style={styles.offer}>
      <Button
        size={48}
        color="neutral7"
        txt={translate('AUTH.CONTACT_SUPPORT')}
        pressed={() => contact().catch(logged('Write to the support'))}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ offer: { marginBottom: 16, minHeight: 48 } });
