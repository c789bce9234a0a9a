import { StyleSheet, View } from 'react-native';
import { Orders } from '@/core/orders';
import type { Order, OrderListItem, OrderListStatus } from '@/core/records/order';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface OrderStatusProps {
  order: Pick<Order, 'status'> & Pick<OrderListItem, 'bid'>;
  /** The list that the order is shown in. */
  status?: OrderListStatus;
}

/** The coloured pill that says how an order stands, or the writer's own bid on it. */
export function OrderStatus({ order, status }: OrderStatusProps) {
  const { baseStyles } = useThemeStyles();
  const label = Orders.orderStatuses(order, undefined, status);
  if (!label) return null;
  const state = Orders.orderStatuses(order, undefined, status, true).toUpperCase();
  return (
    <View style={[baseStyles.orderCardStatus, baseStyles[state as 'BIDDING'], styles.pill]}>
      <AppText size={12} tone={state === 'CLOSED' ? 'strong' : 'white'} lines={1}>
        {label}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({ pill: { paddingHorizontal: 8 } });
