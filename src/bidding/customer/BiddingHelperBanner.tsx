import X from 'lucide-react-native/icons/x';
import { Image, StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { customerId } from '@/core/tracking/customerId';
import { sendEvent } from '@/core/tracking/sendEvent';
import { openMessenger } from '@/platform/messenger/messenger';
import { Button } from '@/ui/button/Button';
import { PressableScale } from '@/ui/button/PressableScale';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface BiddingHelperBannerProps {
  order_id: number;
  closed: () => void;
}

/** Offers the help of support to a customer who finds it hard to choose. */
export function BiddingHelperBanner({ order_id, closed }: BiddingHelperBannerProps) {
  const { baseStyles, colors } = useThemeStyles();
  const about = { order_id, user_id: customerId() };
  const close = () => {
    easeOnIOS();
    closed();
    sendEvent('close_chat_with_support_button', about);
  };
  const button_text = translate('CHAT_WITH_SUPPORT');
  const chatWithSupport = () => {
    void openMessenger();
    close();
    sendEvent('chat_with_support_button', { button_text, ...about });
  };

  return (
    <View style={[styles.card, baseStyles.bgUI7]}>
      <Image
        source={require('../../../assets/imgs/bidding/supports.png')}
        style={styles.picture}
        accessible={false}
      />
      <View style={styles.texts}>
        <AppText heading size={20} weight="bold" center>
          Can’t Pick the Right Writer?
        </AppText>
        <AppText size={12} tone="second" center>
          Our customer support team could help you!
        </AppText>
      </View>
      <Button size={48} color="primary" txt={button_text} pressed={chatWithSupport} />
      <PressableScale
        accessibilityLabel="Close"
        hitSlop={16}
        handlePress={close}
        style={styles.close}
      >
        <X size={16} color={colors.pick('#D9DADD', '#47505E')} />
      </PressableScale>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, gap: 16, marginHorizontal: 16, marginBottom: 12, borderRadius: 12 },
  picture: { width: 130, height: 54, alignSelf: 'center' },
  texts: { gap: 4 },
  close: { position: 'absolute', top: 16, right: 16 },
});
