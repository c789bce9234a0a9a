import { StyleSheet, Text } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { translate } from '@/core/texts';
import { enterMessengerAsVisitor, openMessenger } from '@/platform/messenger';
import { Button } from '@/ui/button/Button';
import { useThemeStyles } from '@/ui/theme';
import type { useSmsCode } from './useSmsCode';

/** Sends the code by SMS, and again once that has had time to arrive. */
export function SmsOffer({
  wasSent,
  isSending,
  secondsLeft,
  sendSms,
}: ReturnType<typeof useSmsCode>) {
  const { txtStyles } = useThemeStyles();
  const question = translate('AUTH.TWO_AUTH.RECEIVE_CODE');
  return (
    <Animated.View entering={FadeIn} style={styles.offer}>
      {secondsLeft > 0 ? (
        <Text style={[txtStyles.fs14Regular, txtStyles.txtUI2, txtStyles.txtCenter]}>
          {question}
          {'\n'}
          {translate('AUTH.TWO_AUTH.SEND_ANOTHER')} {secondsLeft}{' '}
          {translate('AUTH.TWO_AUTH.SECONDS')}.
        </Text>
      ) : (
        <Button
          size={48}
          color="neutral7"
          txt={
            wasSent
              ? `${question} ${translate('AUTH.TWO_AUTH.SEND_AGAIN')}`
              : translate('AUTH.TWO_AUTH.BACKUP_CODE')
          }
          loading={isSending}
          pressed={() => void sendSms()}
        />
      )}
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
        pressed={() => contact().catch((failure: unknown) => console.log('Messenger', failure))}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ offer: { marginBottom: 16, minHeight: 48 } });
