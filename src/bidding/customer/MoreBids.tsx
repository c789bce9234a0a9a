import type { StyleProp, ViewStyle } from 'react-native';
import type { OrderBid } from '@/core/records/bid';
import { Button } from '@/ui/button/Button';

interface MoreBidsProps {
  /** Those that are not among the rows yet. */
  bids: OrderBid[];
  load: () => Promise<unknown>;
  color: 'neutral6' | 'neutral7' | 'neutral9';
  style?: StyleProp<ViewStyle>;
}

/** Shows the bids that have come since the list was read. */
export function MoreBids({ bids, load, color, style }: MoreBidsProps) {
  return (
    <Button
      size={48}
      color={color}
      extraStyles={style}
      newBidsFlow
      chatBidsAvatars={bids}
      pressed={load}
    />
  );
}
