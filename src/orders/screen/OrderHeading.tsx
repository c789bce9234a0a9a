import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Orders } from '@/core/orders';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { AppText } from '@/ui/text/AppText';
import { toneOn } from '@/ui/text/toneOn';
import { useThemeStyles } from '@/ui/theme';
import { scaled } from '@/ui/theme/txtStyle';

const FILLS = {
  BIDDING: 'orderBiddingBut',
  COMPLETED: 'orderCompleteBut',
  CANCELED: 'orderCanceledBut',
} as const;

const SIZE = 16;
/** In points. A narrower screen has no room for number and state side by side in its header. */
const NARROW = (360 / SIZE) * scaled(SIZE);

interface OrderHeadingProps {
  order: Pick<Order, 'id' | 'status' | 'bid'>;
  /** The state whose color the label gets; by default that of the order. */
  fillOf?: keyof typeof FILLS;
  /** Further marks of the order. */
  children?: ReactNode;
}

/** The number of an order and how it stands, in a header. */
export function OrderHeading({ order, fillOf, children }: OrderHeadingProps) {
  const { baseStyles, colors } = useThemeStyles();
  const { width } = useWindowDimensions();
  const isStacked = width < NARROW;
  const fill = FILLS[fillOf ?? (order.status as keyof typeof FILLS)];
  const filled = { ...baseStyles.orderHeaderStatus, ...baseStyles[fill] };
  // A locked order has its icon alone.
  const label = Orders.orderStatuses(order);
  return (
    <View style={[styles.row, isStacked && styles.stacked]}>
      <AppText heading size={SIZE} weight="semibold" lines={1} style={isStacked && styles.above}>
        {translate('ORDER.ORDER')} {order.id}
      </AppText>
      <View style={styles.row}>
        {label && (
          <View style={[filled, styles.pill]}>
            <AppText
              size={12}
              weight="semibold"
              tone={colors.pick('white', toneOn(filled.backgroundColor))}
              lines={1}
            >
              {label}
            </AppText>
          </View>
        )}
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  stacked: { flexDirection: 'column', gap: 0 },
  // Both lines stay within the lowest header, which is 44 points high.
  above: { lineHeight: 22 },
  pill: { marginLeft: 0, paddingVertical: 1, paddingHorizontal: 8 },
});
