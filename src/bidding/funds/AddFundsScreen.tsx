import { CommonActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { Billing } from '@/core/billing';
import { useBalance } from '@/core/billing/useBalance';
import { navigate } from '@/core/navigation';
import { AppConfig } from '@/core/settings/config';
import { translate } from '@/core/texts';
import { showAlert } from '@/platform/screen/alert';
import { ReadFirstButton } from '@/ui/button/ReadFirstButton';
import { FadedFoot } from '@/ui/FadedFoot';
import { Input } from '@/ui/input/Input';
import { KeyboardPage } from '@/ui/KeyboardPage';
import { KeyboardSpace } from '@/ui/KeyboardSpace';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { MoneyRow } from '@/ui/MoneyRow';
import { useParams } from '@/ui/navigation/routes';
import { useLeave } from '@/ui/navigation/useLeave';
import { useTitle } from '@/ui/navigation/useTitle';
import { useThemeStyles } from '@/ui/theme';
import { WarningBar } from '@/ui/WarningBar';
import { useCloseWhenOver } from '../useCloseWhenOver';
import { useFunds } from './useFunds';

const MAX = AppConfig.maxAmount;
const WORDS = {
  funds: { title: translate('PAYMENT_BAR.ADD_FUNDS'), verb: 'Add' },
  bonus: { title: translate('ORDER.PAY_BONUS'), verb: 'Pay' },
};

/** Adds money to a running contract, or pays a bonus to the writer of a finished one. */
export default function AddFundsScreen() {
  const { order, type = 'funds', paidIn } = useParams<'OrderAddFundsScreen'>();
  const navigation = useNavigation();
  const { title, verb } = WORDS[type];
  const { baseStyles } = useThemeStyles();
  useTitle(title);

  const leave = useLeave();
  const { balance, refresh } = useBalance();
  const done = (dollars: string, isNew: boolean) => {
    const sum = `$${Billing.asTyped(dollars)}`;
    const text = isNew ? `Successfully added ${sum}.` : `${sum} was added once, and not again.`;
    showAlert(text, undefined, [{ text: 'Got It', onPress: () => leave() }]);
  };
  const closeWhenOver = useCloseWhenOver(order.id);
  const refused = () => void closeWhenOver(({ status }) => status !== order.status);
  const funds = useFunds({ order, type, refreshBalance: refresh, done, refused });
  const { amount, missing } = funds;
  const what = Number(amount) ? `$${Billing.asTyped(amount)}` : type;
  const payDeposited = useEffectEvent((dollars: string) => {
    navigation.dispatch(CommonActions.setParams({ paidIn: undefined }));
    void funds.payAmount(dollars);
  });
  useEffect(() => {
    if (paidIn) payDeposited(paidIn);
  }, [paidIn]);

  /** The money may have come in since the amount was checked. */
  const deposit = async () => {
    const stillMissing = await funds.askDeposit();
    if (!stillMissing) return;
    const shortfall = Billing.unAmount(stillMissing);
    navigate('AmountScreen', { amount: shortfall, type, order, extra: amount });
  };

  return (
    <KeyboardSpace style={baseStyles.background}>
      <LoadingOverlay shown={funds.isPaying} />
      <KeyboardPage>
        <Input
          type="money"
          autoFocus
          value={amount}
          placeholder={`Max amount: $${MAX}`}
          changeInput={funds.change}
        />
        <View style={styles.facts}>
          <MoneyRow label="Your balance:" cents={balance} />
          {missing ? <MoneyRow tone="danger" label="Amount to deposit:" cents={missing} /> : null}
        </View>
      </KeyboardPage>
      <FadedFoot>
        {Number(amount) >= MAX ? (
          <WarningBar text={`Max. amount $${MAX}`} />
        ) : (
          <ReadFirstButton
            size={48}
            color="primary"
            disabled={!funds.isReady}
            txt={missing ? `Deposit & add ${type}` : `${verb} ${what}`}
            pressed={missing ? deposit : funds.pay}
          />
        )}
      </FadedFoot>
    </KeyboardSpace>
  );
}

const styles = StyleSheet.create({
  facts: { marginTop: 16, paddingHorizontal: 16, gap: 8 },
});
