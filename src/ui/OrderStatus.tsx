import { StyleSheet, View } from 'react-native';
import { Orders } from '@/core/orders';
import type { Order, OrderListItem, OrderListStatus } from '@/core/records/order';
import { AppText } from '@/ui/text/AppText';
import { toneOn } from '@/ui/text/toneOn';
import { useThemeStyles } from '@/ui/theme';

interface OrderStatusProps {
  order: Pick<Order, 'status'> & Pick<OrderListItem, 'bid'>;
  /** The list that the order is shown in. */
  status?: OrderListStatus;
}

/** The coloured pill that says how an order stands, or the writer's own bid on it. */
export function OrderStatus({ order, status }: OrderStatusProps) {
  const { baseStyles, colors } = useThemeStyles();
  const label = Orders.orderStatuses(order, undefined, status);
  if (!label) return null;
  const state = Orders.orderStatuses(order, undefined, status, true).toUpperCase();
  const fill = baseStyles[state as 'BIDDING'];
  const tone = colors.pick('white', toneOn(fill?.backgroundColor));
  return (
    <View style={[baseStyles.orderCardStatus, fill, styles.pill]}>
      <AppText size={12} tone={state === 'CLOSED' ? 'strong' : tone} lines={1}>
        {label}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({ pill: { paddingHorizontal: 8 } });
