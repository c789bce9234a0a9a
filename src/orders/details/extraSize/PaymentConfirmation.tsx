import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Billing } from '@/core/billing';
import { useMoneyMoves } from '@/core/billing/useMoneyMoves';
import { appEvents } from '@/core/live/appEvents';
import { logged } from '@/core/log';
import { navigate, returnTo } from '@/core/navigation';
import { Orders } from '@/core/orders';
import { enlargeOrder, outdatedSize } from '@/core/orders/size/enlargeOrder';
import { sendSizePaid } from '@/core/orders/size/sendSizePaid';
import type { FundsCheck } from '@/core/records/contract';
import type { Order } from '@/core/records/order';
import { Button } from '@/ui/button/Button';
import { ReadFirstButton } from '@/ui/button/ReadFirstButton';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { MoneyRow } from '@/ui/MoneyRow';
import { AppText } from '@/ui/text/AppText';
import { useWork } from '@/ui/useWork';
import type { ExtraSize } from './ChooseExtraSize';

const RESERVED =
  "This amount will be withdrawn from your account balance and reserved for this order's contract.";

interface PaymentConfirmationProps {
  order: Order;
  extra: ExtraSize;
  /** Called with a new check of the balance, after money has moved. */
  checked: (funds: FundsCheck) => void;
  close: () => void;
}

/** Pays a larger size from the balance, or leads to where the missing money is added. */
export function PaymentConfirmation({ order, extra, checked, close }: PaymentConfirmationProps) {
  const { added, text, price, funds, former } = extra;
  const { isBusy, run } = useWork();
  const [isPaid, setPaid] = useState(false);
  // The size may have been bought already, by this phone or another one.
  const isOutdated = !isBusy && !isPaid && order.quantity !== former;
  const isShort = !isOutdated && funds.amount_to_deposit > 0;
  // A late deposit may cover the price now, or another phone may have spent the money.
  useMoneyMoves(() => {
    if (isBusy || isPaid || isOutdated) return;
    Orders.checkQuantity(order.id, { amount: price }).then(
      (reply) => reply && checked(reply),
      logged('Check the price again'),
    );
  });

  const addFunds = () => {
    close();
    navigate('AmountScreen', {
      amount: Billing.unAmount(funds.amount_to_deposit),
      type: 'bid',
      order,
      editSize: added,
      extraPrice: Billing.unAmount(price),
    });
  };
  const pay = () =>
    run(async () => {
      const changed = await enlargeOrder(order.id, former, added);
      if (!changed) return;
      setPaid(true);
      sendSizePaid(order.id, Billing.unAmount(price));
      close();
      returnTo('OrderScreen', { id: order.id, back: 'orders', shouldOpenDetachModal: true });
      appEvents.emit('handleChanges', { id: order.id, ...changed });
    });

  return (
    <View style={styles.sheet}>
      <LoadingOverlay shown={isBusy} />
      <AppText heading size={16} weight="semibold">
        Payment confirmation
      </AppText>
      <AppText>
        You are about to purchase additional <AppText weight="semibold">{text}</AppText> for this
        order.
      </AppText>
      <View style={styles.row}>
        <AppText size={24} weight="semibold">
          {Billing.inDollars(price)}
        </AppText>
        {isShort && (
          <Button
            size={40}
            color="green"
            txt="Add fund"
            extraStyles={styles.addFunds}
            pressed={addFunds}
          />
        )}
      </View>
      {isShort ? (
        <View style={styles.sums}>
          <MoneyRow label="Insufficient funds:" cents={funds.amount_to_deposit} tone="danger" />
          <MoneyRow label="Your Account balance:" cents={funds.customer_balance} />
        </View>
      ) : (
        <AppText tone="second">{isOutdated ? outdatedSize.message : RESERVED}</AppText>
      )}
      <View style={styles.foot}>
        <ReadFirstButton
          size={48}
          color="green"
          txt="Confirm & Pay"
          disabled={isShort || isOutdated}
          pressed={pay}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1, paddingHorizontal: 16, paddingBottom: 24, gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  addFunds: { width: 132 },
  sums: { gap: 8 },
  foot: { marginTop: 'auto' },
});
