/*
 * Renders the breakdown of an order's price as rows that lead from the price before the discount
 * to the total, with a button that closes it. The amounts come ready from the order; here only the
 * price before the discount is derived, through fullPrice, and nothing is summed. The rows for the
 * discount and the add-ons show only when the order has them, while the total is always there.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Billing } from '@/core/billing';
import { Button } from '@/ui/button/Button';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import type { FormOrder } from '../model/stepInputs';
import { OffBadge } from './OffBadge';
import { fullPrice } from './fullPrice';

/**
 * An undefined amount prints as zero, but null does not take the default. The add-on rows compare
 * this text with '$0.00' to show FREE, so a change of the format has to reach that comparison too.
 */
const dollars = (cents = 0) => Billing.toMask(Billing.unAmount(cents));

function PriceRow({ label, children }: { label: string; children: ReactNode }) {
  return (
    <View style={styles.row}>
      <AppText style={styles.label}>{label}</AppText>
      {children}
    </View>
  );
}

/** What the price of an order is made of. */
export function VasPriceList({ order, close }: { order: FormOrder; close: () => void }) {
  const { colors } = useThemeStyles();
  const { order_price, discount = 0, price, vas_features = [] } = order;
  // Undefined means that there is no earlier price to strike through. With a discount the Price
  // row is then left out and Subtotal carries order_price; without one, Price shows order_price
  // plainly.
  const undiscounted = fullPrice(order_price ?? 0, discount);
  const line = [styles.part, { borderTopColor: colors.ui6 }];
  return (
    <View style={styles.list}>
      {(discount <= 0 || undiscounted !== undefined) && (
        <PriceRow label="Price">
          <AppText style={undiscounted !== undefined && styles.struck}>
            {dollars(undiscounted ?? order_price)}
          </AppText>
        </PriceRow>
      )}
      {discount > 0 && (
        <>
          <PriceRow label="Discount">
            <OffBadge discount={discount} />
          </PriceRow>
          <PriceRow label="Subtotal">
            <AppText>{dollars(order_price)}</AppText>
          </PriceRow>
        </>
      )}
      {vas_features.length > 0 && (
        <View style={line}>
          {vas_features.map(({ id, name, value }) => (
            <PriceRow key={id} label={name}>
              {dollars(value) === '$0.00' ? (
                <AppText tone="success">FREE</AppText>
              ) : (
                <AppText>+{dollars(value)}</AppText>
              )}
            </PriceRow>
          ))}
        </View>
      )}
      <View style={line}>
        <View style={styles.row}>
          <AppText size={18} weight="semibold" style={styles.label}>
            Total
          </AppText>
          <AppText size={18} weight="semibold">
            {dollars(price)}
          </AppText>
        </View>
      </View>
      <Button size={48} color="neutral9" txt="Got It!" pressed={close} />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingVertical: 12, gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  label: { flex: 1 },
  part: { gap: 12, paddingTop: 12, borderTopWidth: StyleSheet.hairlineWidth },
  struck: { textDecorationLine: 'line-through' },
});
