import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { PaymentMethod } from '@/core/records/billing';
import { AppConfig } from '@/core/settings/config';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { TextLink } from '@/ui/button/TextLink';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { useHaptic } from '@/ui/motion/useHaptic';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { MethodPicture } from './MethodPicture';
import { PaymentMethodCard } from './PaymentMethodCard';
import type { useGateway } from './useGateway';
import { paymentMethods, type usePaymentMethods } from './usePaymentMethods';

interface MethodListProps {
  choice: ReturnType<typeof usePaymentMethods>;
  cards: ReturnType<typeof useGateway>;
}

/** The ways to pay; a card needs a gateway as well. */
export function MethodList({ choice, cards }: MethodListProps) {
  const { methods, selected, select, isFailed, load } = choice;
  const { gateway, isAsking, ask, askForAnother } = cards;
  const { baseStyles, colors } = useThemeStyles();
  const tap = useHaptic('light');
  const isCard = selected === 'bank_card';

  const choose = (method: PaymentMethod) => {
    easeOnIOS();
    select(method);
    tap();
  };
  return (
    <View style={[styles.box, baseStyles.bgUI7]}>
      <AppText heading weight="semibold">
        {translate('ADD_FUNDS.PAYMENT_METHOD')}:
      </AppText>
      {!methods && !isFailed && (
        <ActivityIndicator accessibilityLabel="Loading" color={colors.primary} />
      )}
      {isFailed && <Missing text="Payment methods could not be loaded." retry={load} />}
      {methods?.length === 0 && (
        <Missing text="No payment method is available at the moment." retry={load} />
      )}
      {methods && methods.length > 0 && (
        <View role="radiogroup" aria-label={translate('ADD_FUNDS.PAYMENT_METHOD')}>
          {methods.map((method, index) => (
            <PaymentMethodCard
              key={method}
              item={{ value: method, title: paymentMethods[method].title }}
              selected={method === selected}
              onPress={() => choose(method)}
              lastItem={index === methods.length - 1}
              renderCardIcon={() => <MethodPicture method={method} />}
            />
          ))}
        </View>
      )}
      {isCard && !isAsking && !gateway && (
        <Missing text="Card payment is not available at the moment." retry={ask} />
      )}
      {isCard && AppConfig.mode === 'dev' && (
        <View style={styles.gateway}>
          <AppText size={12} tone="second">
            {translate('ADD_FUNDS.VIA_GATEWAY')}: ({gateway?.title ?? translate('LOADING')})
          </AppText>
          <TextLink text={translate('ADD_FUNDS.CHANGE')} press={() => void askForAnother()} />
        </View>
      )}
    </View>
  );
}

function Missing({ text, retry }: { text: string; retry: () => unknown }) {
  return (
    <View style={styles.missing}>
      <AppText tone="second" accessibilityRole="alert">
        {text}
      </AppText>
      <Button size={40} color="neutral9" txt={translate('DEPOSIT.TRY_AGAIN')} pressed={retry} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginTop: 16, marginHorizontal: 16, padding: 16, borderRadius: 12, gap: 12 },
  missing: { gap: 8 },
  gateway: { flexDirection: 'row', justifyContent: 'space-between' },
});
