import type { InvitationState, OrderBid } from '@/core/records/bid';

/** A stored bid. Replies to the customer also contain the writer's card. */
export interface BidRow extends Required<
  Pick<
    OrderBid,
    | 'id'
    | 'order_id'
    | 'price'
    | 'percent'
    | 'status'
    | 'cancel_status'
    | 'decline_reason_code'
    | 'confirmed'
    | 'notify_sent'
    | 'shortlisted'
    | 'read'
    | 'writer_read'
    | 'create_date'
  >
> {
  writerId: number;
}

/** A customer's invitation of a writer to an order. */
export interface InviteRow {
  id: number;
  order_id: number;
  writerId: number;
  state: InvitationState;
  /** The writer has seen it. */
  is_read: boolean;
  create_date: string;
  /** What the writer said when he declined. */
  reason?: { code: string; text: string };
}
