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
function getStatusText(code: string | null | undefined, suspended: boolean) {
  const known = code && texts[code];
  if (known) return known;
  return suspended
    ? 'Bid was canceled automatically: writer is no longer available'
    : 'Bid was canceled';
}

/** Why the bid was closed; on a profile another field has it. */
const codeOf = ({ canceled_status, cancel_status }: OrderBid, writerScreen: boolean) =>
  writerScreen ? canceled_status : cancel_status;

/** Whether there is a reason to show; an invitation without a code has none. */
export const isOver = (bid: OrderBid, writerScreen: boolean) =>
  bid.status !== 'OPENED' && (!bid.is_invitation || Boolean(codeOf(bid, writerScreen)));

interface BidStatusProps {
  bid: OrderBid;
  suspended: boolean;
  /** The card heads the writer's profile. */
  writerScreen: boolean;
}

export function BidStatus({ bid, suspended, writerScreen }: BidStatusProps) {
  const { decline_reason_code: reason } = bid;
  if (!isOver(bid, writerScreen)) return null;
  return (
    <BadgedLine
      glyph={CircleX}
      color="danger"
      text={getStatusText(codeOf(bid, writerScreen), suspended)}
      detail={reason ? `Reason: ${reason}` : undefined}
    />
  );
}
