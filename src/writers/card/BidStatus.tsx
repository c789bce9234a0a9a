import CircleX from 'lucide-react-native/icons/circle-x';
import type { OrderBid } from '@/core/records/bid';
import { BadgedLine } from './BadgedLine';

const texts: Partial<Record<string, string>> = {
  DECLINED: 'Writer declined your invite',
  CANCELED: 'Invite canceled',
  BID_DECLINED: 'Bid was declined',
  WRITER_BLOCKED: 'Bid was canceled',
  ORDER_CANCELED: 'Bid was canceled',
  BID_CANCELED: 'Bid was canceled by the writer',
};

/** Why a bid is no longer open; `code` is its cancel status. */
export function getStatusText(code: string | null | undefined, suspended: boolean) {
  const known = code && texts[code];
  if (known) return known;
  return suspended
    ? 'Bid was canceled automatically: writer is no longer available'
    : 'Bid was canceled';
}

interface BidStatusProps {
  bid: OrderBid;
  suspended: boolean;
  /** The card heads the writer's profile, whose bid names its end in its own way. */
  writerScreen: boolean;
}

export function BidStatus({ bid, suspended, writerScreen }: BidStatusProps) {
  const code = writerScreen ? bid.canceled_status : bid.cancel_status;
  const { decline_reason_code: reason } = bid;
  if (bid.status === 'OPENED' || (bid.is_invitation && !code)) return null;
  return (
    <BadgedLine
      glyph={CircleX}
      color="danger"
      text={getStatusText(code, suspended)}
      detail={reason ? `Reason: ${reason}` : undefined}
    />
  );
}
