import Archive from 'lucide-react-native/icons/archive';
import EyeOff from 'lucide-react-native/icons/eye-off';
import Lock from 'lucide-react-native/icons/lock';
import { StyleSheet, View } from 'react-native';
import { useUser } from '@/core/contexts/user';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { Orders } from '../Orders';

const FILLS = {
  BIDDING: 'orderBiddingBut',
  COMPLETED: 'orderCompleteBut',
  CANCELED: 'orderCanceledBut',
} as const;

function fillOf({ status, bid }: Order, isWriter: boolean) {
  const hasLost = isWriter && status === 'BIDDING' && bid && bid.status !== 'OPENED';
  return hasLost ? FILLS.CANCELED : FILLS[status as keyof typeof FILLS];
}

/** The number of an order, how it stands, and who can see it. */
export function OrderTitle({ order }: { order: Order }) {
  const { id, status, is_private, locked, archived } = order;
  const { baseStyles, colors } = useThemeStyles();
  const { isWriter } = useUser();
  const fill = fillOf(order, isWriter);
  // A locked order has its icon alone.
  const label = Orders.orderStatuses(order);
  const icon = { size: 16, color: colors.ui2 };
  return (
    <View style={styles.row}>
      <AppText heading size={16} weight="semibold" lines={1}>
        {translate('ORDER.ORDER')} {id}
      </AppText>
      {label && (
        <View style={[baseStyles.orderHeaderStatus, fill && baseStyles[fill], styles.pill]}>
          <AppText size={12} weight="semibold" tone="white" lines={1}>
            {label}
          </AppText>
        </View>
      )}
      {is_private && status === 'BIDDING' && <EyeOff accessibilityLabel="Private" {...icon} />}
      {locked && !archived && <Lock accessibilityLabel="Locked" {...icon} />}
      {archived && <Archive accessibilityLabel="Archived" {...icon} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  pill: { marginLeft: 0, paddingVertical: 1, paddingHorizontal: 8 },
});
