import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LegalConsent } from '@/auth/consent/LegalConsent';
import { Billing } from '@/core/billing';
import { Ws } from '@/core/live/socket';
import { useValue } from '@/core/live/useValue';
import { returnTo } from '@/core/navigation';
import { AppConfig } from '@/core/settings/config';
import { translate } from '@/core/texts';
import { ReadFirstButton } from '@/ui/button/ReadFirstButton';
import { FadedFoot } from '@/ui/FadedFoot';
import { Input } from '@/ui/input/Input';
import { KeyboardPage } from '@/ui/KeyboardPage';
import { KeyboardSpace } from '@/ui/KeyboardSpace';
import { HeaderBack } from '@/ui/navigation/HeaderBack';
import { useParams } from '@/ui/navigation/routes';
import { useThemeStyles } from '@/ui/theme';
import { WarningBar } from '@/ui/WarningBar';
import { orderIdOf } from '../depositAim';
import { PaymentSearch } from '../payment/PaymentSearch';
import { aimOfParams } from './aimOfParams';
import { MethodList } from './MethodList';
import { useDeposit } from './useDeposit';
import { useGateway } from './useGateway';
import { usePaymentMethods } from './usePaymentMethods';

const typed = (dollars?: number) => (dollars === undefined ? '' : Billing.asTyped(dollars));

/** The first screen of every deposit: the amount and the payment method. */
export default function AmountScreen() {
  const params = useParams<'AmountScreen'>();
  const aim = aimOfParams(params);
  const [amount, setAmount] = useState(() => typed(params?.amount));
  // The user was sent back here for another sum, such as what is still missing.
  const [wanted, setWanted] = useState(params?.amount);
  if (wanted !== params?.amount) {
    setWanted(params?.amount);
    setAmount(typed(params?.amount));
  }
  const [hasAgreed, setAgreed] = useState(false);
  const cards = useGateway();
  const choice = usePaymentMethods();
  const isOnline = useValue(Ws.opened);
  const { baseStyles } = useThemeStyles();
  useBackToOrder(aim);

  const { selected: method, details } = choice;
  const proceed = useDeposit({
    aim,
    amount,
    method,
    details,
    gateway: cards.gateway?.value,
    isForced: params?.force ?? false,
  });
  const isReady = method === 'bank_card' ? Boolean(cards.gateway) : !cards.isAsking;
  const isTooMuch = Number(amount) > AppConfig.maxAmount;

  return (
    <KeyboardSpace style={baseStyles.background}>
      <PaymentSearch />
      <KeyboardPage>
        <Input type="money" value={amount} changeInput={setAmount} />
        <MethodList choice={choice} cards={cards} />
        {choice.methods && (
          <View style={styles.consent}>
            <LegalConsent toggle={setAgreed} />
          </View>
        )}
      </KeyboardPage>
      <FadedFoot>
        <View style={styles.foot}>
          {!isOnline && (
            <WarningBar text={translate('ADD_FUNDS.CONNECTION_PROBLEMS').toUpperCase()} />
          )}
          {isTooMuch && (
            <WarningBar
              text={`${translate('ADD_FUNDS.MAX_AMOUNT')} $${AppConfig.maxAmount}`.toUpperCase()}
            />
          )}
          {isOnline && !isTooMuch && (
            <ReadFirstButton
              size={48}
              color="primary"
              txt={translate('ADD_FUNDS.PROCEED')}
              disabled={!hasAgreed || !Number(amount) || !method || !isReady}
              pressed={proceed}
            />
          )}
        </View>
      </FadedFoot>
    </KeyboardSpace>
  );
}

/** When the deposit is for a hire or a larger size, "Back" returns to its order. */
function useBackToOrder({ order_type, order, bid }: ReturnType<typeof aimOfParams>) {
  const navigation = useNavigation();
  const id = order_type === 'bid' ? orderIdOf(order) : undefined;
  const isHire = bid !== undefined;
  useLayoutEffect(() => {
    if (!id) return;
    const back = () =>
      returnTo('OrderScreen', { id, ...(isHire && { status: 'bidding' as const }) });
    navigation.setOptions({ headerLeft: () => <HeaderBack onPressBack={back} /> });
  }, [navigation, id, isHire]);
}

const styles = StyleSheet.create({
  consent: { margin: 16 },
  foot: { gap: 8 },
});
