import type { PublicProfile } from './account';
import type { ChatInfo } from './chat';
import type { Writer } from './writer';

export type BidStatus = 'OPENED' | 'DECLINED' | 'CANCELED';

export type BidCancelStatus =
  'BID_CANCELED' | 'BID_DECLINED' | 'WRITER_BLOCKED' | 'ORDER_CANCELED' | 'DECLINED' | 'CANCELED';

export type InvitationState = 'OPENED' | 'DECLINED' | 'CANCELED' | 'APPROVED' | 'UNINVITED';

/** A writer's bid on an order, or the invitation of one. */
export interface OrderBid {
  /** The id of the bid or, while an invitation has no bid, of the invitation. */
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
  /** The customer has opened it. */
  read?: boolean;
  /** The writer has seen its latest change. */
  writer_read?: boolean;
  create_date?: string;
  chat_info?: (ChatInfo & { id: number }) | null;
  invite_state?: string | null;
  /** The customer has invited the writer. */
  is_invitation?: boolean;
  /** How the invitation stands. */
  state?: InvitationState;
  /** The writer has seen the invitation. */
  is_read?: boolean;
  /** The bid that answered the invitation. */
  bid?: Omit<OrderBid, 'executor'> | null;
  /** Set by this app: the customer has just hired the writer. */
  hired?: boolean;
  /** The invitation that a live change is about. */
  invite_id?: number;
}

/** The counters of an order's bids. */
export interface BidBadges {
  unread: number;
  shortlisted: number;
  invitations: number;
}

/** What hiring would cost; cents. */
export interface HirePreview {
  /** The balance covers the contract. */
  status: boolean;
  contract_total_amount: number;
  amount_to_deposit: number;
  customer_balance: number;
}

export interface HireResult {
  /** The order that is now in progress. */
  order: number;
  /** Cents. */
  price: number;
  /** The customer's first paid order. */
  first_order: boolean;
}

/** A writer's profile seen from an order that they bid on. */
export interface BidProfile extends PublicProfile {
  bid: OrderBid;
}
