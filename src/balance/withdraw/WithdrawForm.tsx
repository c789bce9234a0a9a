import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Billing } from '@/core/billing';
import { Profile } from '@/core/profile';
import type { PrimaryPaymentAccount } from '@/core/records/billing';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { WeightyButton } from '@/ui/button/WeightyButton';
import { Input } from '@/ui/input/Input';
import { KeyboardPage } from '@/ui/KeyboardPage';
import { KeyboardSpace } from '@/ui/KeyboardSpace';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { MoneyRow } from '@/ui/MoneyRow';
import { PageFoot } from '@/ui/PageFoot';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { useMoneyRequest } from '../useMoneyRequest';
import { largestWithdrawal, withdrawCost } from './withdrawTerms';

interface WithdrawFormProps {
  info: PrimaryPaymentAccount;
  /** Rejects when the account or its fees are no longer those on the screen. */
  checkTerms: () => Promise<void>;
}

/** The amount, with what it costs while it is typed. */
export function WithdrawForm({ info, checkTerms }: WithdrawFormProps) {
  const { fees, system_title, payment_info } = info;
  const { baseStyles } = useThemeStyles();
  const [balance] = useState(() => Billing.unAmount(Profile.currentUserBlock?.balance ?? 0));
  const [typed, setTyped] = useState<string>();
  const { isBusy, ask } = useMoneyRequest('withdrawal');

  const largest = largestWithdrawal(balance, fees);
  const amount = typed ?? String(largest.amount);
  const dollars = Number(amount);
  const least = fees.min_amount ?? 0;
  const limit =
    dollars > largest.amount
      ? `Max. amount $${largest.amount}`
      : dollars < least
        ? `Min. amount $${least}`
        : undefined;
  const isReady = !limit && dollars > 0;
  const cost = typed === undefined ? largest : withdrawCost(dollars, fees);

  return (
    <KeyboardSpace style={baseStyles.background}>
      <LoadingOverlay shown={isBusy} />
      <KeyboardPage contentStyle={styles.content}>
        <AppText style={styles.text}>
          {translate('TO')} <AppText weight="bold">{system_title}</AppText>: {payment_info}
        </AppText>
        <Input
          type="money"
          caption={translate('PAYMENT_BAR.AMOUNT_USD')}
          placeholder="0.00"
          value={amount}
          isInvalid={amount === ''}
          changeInput={setTyped}
        />
        {isReady && (
          <View style={[styles.costs, baseStyles.bgUI7]}>
            <MoneyRow label="You receive:" cents={Billing.toAmount(dollars)} />
            {cost.fee > 0 && (
              <MoneyRow
                label={`${translate('PAYMENT_BAR.FEES')}:`}
                cents={Billing.toAmount(cost.fee)}
              />
            )}
            <MoneyRow
              tone="main"
              label={`${translate('PAYMENT_BAR.AMOUNT_DEBITED')}:`}
              cents={Billing.toAmount(cost.debited)}
            />
          </View>
        )}
      </KeyboardPage>
      <PageFoot>
        {limit ? (
          <Button disabled size={48} color="neutral7" txt={limit} />
        ) : (
          <WeightyButton
            size={48}
            color="primary"
            txt={translate('PAYMENT_BAR.WITHDRAW')}
            disabled={!isReady}
            pressed={() => void ask(amount, checkTerms)}
          />
        )}
      </PageFoot>
    </KeyboardSpace>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 16, gap: 12 },
  text: { paddingHorizontal: 16 },
  costs: { marginHorizontal: 16, padding: 16, gap: 8, borderRadius: 12 },
});
