import { StyleSheet, View } from 'react-native';
import { Billing } from '@/core/billing';
import type { DraftOrder } from '@/core/records/orderDraft';
import { Button } from '@/ui/button/Button';
import { MoneyRow } from '@/ui/MoneyRow';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { fullPrice } from './fullPrice';
import { OffBadge } from './OffBadge';

/** What the price of an order is made of. */
export function PriceBreakdown({ order, close }: { order: DraftOrder; close: () => void }) {
  const { colors } = useThemeStyles();
  const { order_price = 0, discount = 0, price } = order;
  const addOns = order.vas_features ?? [];
  const undiscounted = fullPrice({ price: order_price, discount });
  const line = [styles.part, { borderTopColor: colors.ui6 }];
  return (
    <View style={styles.list}>
      {undiscounted !== undefined && (
        <MoneyRow label="Price">
          <AppText style={styles.struck}>{Billing.inDollars(undiscounted)}</AppText>
        </MoneyRow>
      )}
      {discount <= 0 && <MoneyRow label="Price" cents={order_price} />}
      {discount > 0 && (
        <>
          <MoneyRow label="Discount">
            <OffBadge discount={discount} />
          </MoneyRow>
          <MoneyRow label="Subtotal" cents={order_price} />
        </>
      )}
      {addOns.length > 0 && (
        <View style={line}>
          {addOns.map(({ id, name, value }) => (
            <MoneyRow key={id} label={name}>
              {value ? (
                <AppText weight="semibold">+{Billing.inDollars(value)}</AppText>
              ) : (
                <AppText weight="semibold" tone="success">
                  FREE
                </AppText>
              )}
            </MoneyRow>
          ))}
        </View>
      )}
      <View style={line}>
        <MoneyRow size={18} tone="main" label="Total" cents={price ?? 0} />
      </View>
      <Button size={48} color="neutral9" txt="Got It!" pressed={close} />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingVertical: 12, gap: 12 },
  part: { gap: 12, paddingTop: 12, borderTopWidth: StyleSheet.hairlineWidth },
  struck: { textDecorationLine: 'line-through' },
});
