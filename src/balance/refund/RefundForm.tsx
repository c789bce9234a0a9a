import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Billing } from '@/core/billing';
import { isIOS } from '@/core/isIOS';
import { translate } from '@/core/texts';
import { PressableScale } from '@/ui/button/PressableScale';
import { ReadFirstButton } from '@/ui/button/ReadFirstButton';
import { FadedFoot } from '@/ui/FadedFoot';
import { FormControl } from '@/ui/forms/formControl';
import { InfoCircleIcon } from '@/ui/icons';
import { Input } from '@/ui/input/Input';
import { KeyboardPage } from '@/ui/KeyboardPage';
import { KeyboardSpace } from '@/ui/KeyboardSpace';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { useMoneyRequest } from '../useMoneyRequest';
import { RefundPolicy } from './RefundPolicy';

const LEAST = 1;
const POLICY_HEIGHT = isIOS ? 420 : 380;

/** Takes an amount up to the balance in cents, as it was when the screen opened. */
export function RefundForm({ balance: latest }: { balance: number }) {
  const navigation = useNavigation();
  const { baseStyles, colors } = useThemeStyles();
  const policy = useRef<SheetHandle>(null);
  const [balance] = useState(latest);
  const most = Billing.unAmount(balance);
  const [amount, setAmount] = useState(() =>
    FormControl.control('', { minAmount: LEAST, maxAmount: most, isRequired: true }),
  );
  const { isBusy, ask } = useMoneyRequest('refund');
  const isTooMuch = Number(amount.value) > most;

  useLayoutEffect(
    () =>
      navigation.setOptions({
        headerRight: () => (
          <PressableScale
            accessibilityLabel={translate('REFUND_POLICY.REFUND_POLICY_TXT')}
            hitSlop={10}
            style={styles.info}
            handlePress={() => policy.current?.present()}
          >
            <InfoCircleIcon size={20} color={colors.ui1} />
          </PressableScale>
        ),
      }),
    [navigation, colors],
  );

  return (
    <KeyboardSpace style={baseStyles.background}>
      <LoadingOverlay shown={isBusy} />
      <KeyboardPage contentStyle={styles.content}>
        <Input
          type="money"
          autoFocus
          caption={translate('PAYMENT_BAR.AMOUNT_USD')}
          placeholder="0.00"
          value={amount.value}
          isInvalid={amount.touched && amount.value !== '' && !amount.valid}
          changeInput={(text) => setAmount(FormControl.setValue(text, amount))}
        />
        <AppText tone={isTooMuch ? 'danger' : 'second'} style={styles.text}>
          {translate('PAYMENT_BAR.MAX_AMOUNT')}:{' '}
          <AppText weight="semibold" tone={isTooMuch ? 'inherit' : 'main'}>
            {Billing.inDollars(balance)}
          </AppText>
        </AppText>
      </KeyboardPage>
      <FadedFoot>
        <ReadFirstButton
          size={48}
          color="green"
          txt={translate('DEPOSIT.PROCEED')}
          disabled={!amount.valid}
          pressed={() => void ask(amount.value)}
        />
      </FadedFoot>
      <AppBottomSheet bottomSheetRef={policy} snap={POLICY_HEIGHT}>
        <RefundPolicy closePolicy={() => policy.current?.dismiss()} />
      </AppBottomSheet>
    </KeyboardSpace>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 16, gap: 8 },
  text: { paddingHorizontal: 16 },
  info: { marginEnd: 16 },
});
