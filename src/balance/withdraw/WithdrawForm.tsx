import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Billing } from '@/core/billing';
import type { PrimaryPaymentAccount } from '@/core/records/billing';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { ReadFirstButton } from '@/ui/button/ReadFirstButton';
import { FadedFoot } from '@/ui/FadedFoot';
import { Input } from '@/ui/input/Input';
import { KeyboardPage } from '@/ui/KeyboardPage';
import { KeyboardSpace } from '@/ui/KeyboardSpace';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { MoneyRow } from '@/ui/MoneyRow';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { shownInfo } from '../shownInfo';
import { useMoneyRequest } from '../useMoneyRequest';
import { largestWithdrawal, termsOf, withdrawFee } from './withdrawTerms';

interface WithdrawFormProps {
  info: PrimaryPaymentAccount;
  /** In cents. The proposed amount depends on the balance at the time when the screen opened. */
  balance: number;
  /** Rejects when the account or its fees are no longer those on the screen. */
  checkTerms: () => Promise<void>;
}

/** The amount, with what it costs while it is typed. */
export function WithdrawForm({ info, balance: latest, checkTerms }: WithdrawFormProps) {
  const { fees, system_title } = info;
  const { baseStyles } = useThemeStyles();
  const [balance] = useState(latest);
  const [typed, setTyped] = useState<string>();
  const { isBusy, ask } = useMoneyRequest('withdrawal');

  const largest = largestWithdrawal(balance, fees);
  const most = Billing.asTyped(Billing.unAmount(largest));
  const amount = typed ?? most;
  const cents = Billing.toAmount(amount);
  const fee = withdrawFee(cents, fees);
  const least = fees.min_amount ?? 0;
  const limit =
    cents > largest
      ? `Max. amount $${most}`
      : cents < Billing.toAmount(least)
        ? `Min. amount $${Billing.asTyped(least)}`
        : undefined;
  const isReady = !limit && cents > 0;

  return (
    <KeyboardSpace style={baseStyles.background}>
      <LoadingOverlay shown={isBusy} />
      <KeyboardPage contentStyle={styles.content}>
        <AppText style={styles.text}>
          {translate('TO')} <AppText weight="bold">{system_title}</AppText>: {shownInfo(info)}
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
            <MoneyRow label="You receive:" cents={cents} />
            {fee > 0 && <MoneyRow label={`${translate('PAYMENT_BAR.FEES')}:`} cents={fee} />}
            <MoneyRow
              tone="main"
              label={`${translate('PAYMENT_BAR.AMOUNT_DEBITED')}:`}
              cents={cents + fee}
            />
          </View>
        )}
      </KeyboardPage>
      <FadedFoot>
        {limit ? (
          <Button disabled size={48} color="neutral7" txt={limit} />
        ) : (
          <ReadFirstButton
            size={48}
            color="primary"
            txt={translate('PAYMENT_BAR.WITHDRAW')}
            about={termsOf(info)}
            disabled={!isReady}
            pressed={() => void ask(amount, checkTerms)}
          />
        )}
      </FadedFoot>
    </KeyboardSpace>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 16, gap: 12 },
  text: { paddingHorizontal: 16 },
  costs: { marginHorizontal: 16, padding: 16, gap: 8, borderRadius: 12 },
});
