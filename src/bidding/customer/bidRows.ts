import type { OrderBid } from '@/core/records/bid';

/**
 * An invitation as a row: where its writer has answered, it is his bid that counts. The row's `id`
 * is then the bid's; `invite_id` stays that of the invitation.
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
