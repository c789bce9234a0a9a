import type { PublicProfile } from './account';
import type { Writer } from './writer';

export type BidStatus = 'OPENED' | 'DECLINED' | 'CANCELED';

export type BidCancelStatus =
  | 'BID_CANCELED'
  | 'BID_DECLINED'
  | 'WRITER_BLOCKED'
  | 'ORDER_CANCELED'
  | 'DECLINED'
  | 'CANCELED';

/** A writer's bid on an order. */
export interface OrderBid {
  id: number;
  order_id?: number;
  executor: Writer;
  /** Cents; none while an invitation has no bid. */
  price?: number;
  /** The writer's share of the price. */
  percent?: number;
  status: BidStatus;
  cancel_status?: BidCancelStatus | null;
  /** The same under the name that a writer's profile uses. */
  canceled_status?: BidCancelStatus | null;
  decline_reason_code?: string | null;
  confirmed?: boolean;
  notify_sent?: boolean;
  shortlisted?: boolean;
  read?: boolean;
  create_date?: string;
  chat_info?: { id: number; unread_messages: number } | null;
  invite_state?: string | null;
  /** The customer has invited the writer. */
  is_invitation?: boolean;
  /** How the invitation stands. */
  state?: 'OPENED' | 'DECLINED' | 'CANCELED' | 'APPROVED' | 'UNINVITED';
}

/** A writer's profile seen from an order that he bid on. */
export interface BidProfile extends PublicProfile {
  bid: OrderBid;
}
