import Archive from 'lucide-react-native/icons/archive';
import EyeClosed from 'lucide-react-native/icons/eye-closed';
import Lock from 'lucide-react-native/icons/lock';
import { useUser } from '@/core/contexts/user';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { useThemeStyles } from '@/ui/theme';
import { OrderHeading } from './OrderHeading';

/** The number of an order, how it stands, and who can see it. */
export function OrderTitle({ order }: { order: Order }) {
  const { status, bid, is_private, locked, archived } = order;
  const { colors } = useThemeStyles();
  const { isWriter } = useUser();
  const hasLost = isWriter && status === 'BIDDING' && bid && bid.status !== 'OPENED';
  const icon = { size: 16, color: colors.ui2 };
  return (
    <OrderHeading order={order} fillOf={hasLost ? 'CANCELED' : undefined}>
      {is_private && status === 'BIDDING' && (
        <EyeClosed accessibilityLabel={translate('ORDER_DETAILS.PRIVATE')} {...icon} />
      )}
      {locked && !archived && <Lock accessibilityLabel="Locked" {...icon} />}
      {archived && <Archive accessibilityLabel="Archived" {...icon} />}
    </OrderHeading>
  );
}
