import type { OrderBid } from '@/core/records/bid';

/**
 * An invitation as a row. Once the writer has answered, the row shows the bid: its `id`
 * is the bid's, and `invite_id` stays that of the invitation.
 */
export const invitationRow = (invitation: OrderBid): OrderBid => ({
  ...invitation,
  is_invitation: true,
  ...invitation.bid,
  invite_id: invitation.id,
});

/** Bids that their writers took back come last; otherwise the order stays the server's. */
export function sortData(rows: OrderBid[]) {
  const isOver = ({ cancel_status }: OrderBid) => cancel_status === 'BID_CANCELED';
  return [...rows.filter((row) => !isOver(row)), ...rows.filter(isOver)];
}
