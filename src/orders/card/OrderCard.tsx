import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { OrderListItem, OrderListStatus } from '@/core/records/order';
import { Pressable } from '@/ui/button/Pressable';
import { DividedRow } from '@/ui/DividedRow';
import { OrderStatus } from '@/ui/OrderStatus';
import { CompactRating } from '@/ui/rating/CompactRating';
import { AppText } from '@/ui/text/AppText';
import { useTimeText } from '@/ui/text/useTimeText';
import { useThemeStyles } from '@/ui/theme';
import { CardDetails } from './CardDetails';
import { CardMarks } from './CardMarks';
import { CardMoney } from './CardMoney';
import { CardPaid } from './CardPaid';
import { checkTimeOrder, timeText } from './cardTime';
import { CardTitle } from './CardTitle';
import { hasNews } from './hasNews';
import { openOrder } from './openOrder';

interface OrderCardProps {
  order: OrderListItem;
  /** The list that the card stands in. */
  status?: OrderListStatus;
  /** The short card of a customer's public profile. */
  type?: 'profile';
  /** The card cannot be pressed. */
  isStatic?: boolean;
}

/** An order at a glance; a tap opens it. */
export function OrderCard({ order, status, type, isStatic = false }: OrderCardProps) {
  const { baseStyles } = useThemeStyles();
  // Lists reuse a card for other orders, so the state names its order.
  const [opening, setOpening] = useState<number>();
  const working = opening === order.id;
  const press = () => {
    const reading = openOrder(order, status);
    if (!reading) return;
    setOpening(order.id);
    void reading.finally(() => setOpening(undefined));
  };
  const { is_list_hidden: isHidden = false, review } = order;
  const isProfile = type === 'profile';
  const time = useTimeText(() => timeText(order));
  const tone = useTimeText(() => checkTimeOrder(order));
  return (
    <Pressable
      accessibilityRole={isStatic ? undefined : 'button'}
      aria-busy={working}
      disabled={isStatic || isHidden || working}
      onPress={press}
      style={({ pressed }) => [
        baseStyles.orderCard,
        styles.card,
        (pressed || working) && styles.pressed,
        isHidden && styles.hidden,
      ]}
    >
      <CardTitle topic={order.topic} isUnread={hasNews(order, status)}>
        {isProfile && review && (
          <CompactRating rate={review.rate_value} starSize={13} showTxt={false} />
        )}
      </CardTitle>
      {!isProfile && <CardDetails order={order} status={status} />}
      {!isHidden && (
        <DividedRow wraps style={[baseStyles.borderTopUI6, styles.bottom]}>
          <View style={styles.marks}>
            <OrderStatus order={order} status={status} />
            <CardMarks order={order} />
          </View>
          {isProfile ? <CardPaid paid={order.paid} /> : <CardMoney order={order} status={status} />}
          <AppText size={12} tone={tone} lines={1} style={styles.time}>
            {time}
          </AppText>
        </DividedRow>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { flex: 0, marginVertical: 4, paddingTop: 12, paddingHorizontal: 12, gap: 4 },
  pressed: { opacity: 0.6 },
  hidden: { opacity: 0.4, paddingBottom: 12 },
  bottom: { marginTop: 6, paddingVertical: 8, flexWrap: 'wrap' },
  marks: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  time: { flexShrink: 1 },
});
