import type { OrderBid } from '@/core/records/bid';
import { Button } from '@/ui/button/Button';

interface MoreBidsProps {
  /** Those that are not among the rows yet. */
  bids: OrderBid[];
  load: () => Promise<unknown>;
}

/** Shows the bids that have come since the list was read. */
export function MoreBids({ bids, load }: MoreBidsProps) {
  return <Button size={48} color="neutral7" newBidsFlow chatBidsAvatars={bids} pressed={load} />;
}
