import type { CustomerStats } from './account';
import type { InvitationState, OrderBid } from './bid';
import type { ChatInfo } from './chat';
import type { Cancellation, OrderContract } from './contract';
import type { QuantityTypeKey } from './directory';
import type { OrderState } from './orderState';
import type { OrderVasFeature } from './vasFeature';
import type { OrderReview, Writer } from './writer';

/** The lists of orders. All but `opened`, `draft` and `closed` are a writer's. */
export type OrderListStatus =
  | 'available'
  | 'bidding'
  | 'opened'
  | 'draft'
  | 'closed'
  | 'in_progress'
  | 'completed'
  | 'canceled';

/** An order, or a draft of one. Directory values are numbers, money is cents. */
export interface Order extends Paper, Deadlines, OrderMoney, WriterView {
  id: number;
  status: OrderState;
  /** Only invited writers see it. */
  is_private: boolean;
  /** Closed by its customer: no chat, no files of the writer, no undoing. */
  locked?: boolean;
  archived?: boolean;
  can_be_resubmitted?: boolean;
  status_change_date?: string;
  /** When the order was placed. */
  bid_creation_counter?: string | null;
  /** From when the customer may be offered help with the choice of a writer. */
  pick_right_expert_feature_date?: string | null;

  /** The hired writer. */
  executor?: Writer | null;
  bids_count?: number;
  contract?: OrderContract | null;
  last_cancellation?: Cancellation | null;
  /** "executor" when the writer canceled the contract. */
  canceled_by?: string | null;
  review?: OrderReview | null;
  /** The user may write, change or delete the review. */
  review_edit?: boolean;

  new_comments?: number;
  new_customer_files?: number;
  customer_files_count?: number;
  chat_info?: ChatInfo | null;
}

interface Paper {
  topic: string | null;
  description: string | null;
  /** The assignment type. */
  product: number;
  /** The customer's own words for the assignment type. */
  category_other_description?: string | null;
  service: number;
  level: number;
  language: number;
  /** The subject's title. */
  subject: string | null;
  /** The same subject as a directory value. */
  category?: number | null;
  subject_other_description?: string | null;
  /** In the unit of the assignment type. */
  quantity: number;
  words_count: number;
  /** 1 is double spacing, anything else single. */
  space: number;
  size_type?: SizeType | null;
  quantity_type_key?: QuantityTypeKey | null;
  number_of_sources: number | null;
  style: number | null;
}

/** How the size was given. */
export type SizeType = 'Pages' | 'Words';

interface Deadlines {
  deadline: string;
  /** The customer's deadline as it is shown and extended. */
  initial_deadline?: string;
  /** When an early draft of the paper is due. */
  draft_deadline?: string | null;
  for_final_date?: string | null;
}

interface OrderMoney {
  /** Paper and add-ons after the discount; for a writer the lowest price of a bid. */
  price: number;
  /** The paper alone, after the discount. */
  order_price?: number;
  /** Per cent. */
  discount?: number;
  promocode?: string | null;
  promocode_info?: { promocode: string; discount: number } | null;
  vas_features?: OrderVasFeature[];
}

/** What only writers get to see. */
interface WriterView {
  customer?: OrderCustomer | null;
  /** The writer's own bid. */
  bid?: OwnBid | null;
  /** The writer's share in per cent, before there is a bid. */
  offer?: number;
  has_invite?: boolean;
  invite_state?: InvitationState | null;
  invite_date?: string | null;
  /** Until then no bid can be placed. */
  time_counter?: string | null;
  /** The customer has blocked the writer. */
  blocked?: boolean;
  is_favourite?: boolean;
  hidden?: boolean;
  saved?: boolean;
  spam_info?: { is_spam: boolean; is_spam_admin_unmark: boolean };
}

export type OwnBid = Omit<OrderBid, 'executor'>;

export interface OrderCustomer {
  id: number;
  nickname: string;
  avatar: string | null;
  is_online: boolean;
  is_online_date_modified?: string | null;
  /** Two letters. */
  country?: string | null;
  timezone?: string | null;
  member_since?: string;
  stats?: Partial<CustomerStats>;
}

/** An order as a row of a list. Some fields that `Order` nests are on the top level here. */
export interface OrderListItem {
  id: number;
  topic: string | null;
  status: OrderState;
  read?: boolean;
  deadline: string;
  status_change_date?: string;
  language: number;
  product: number;
  category?: number | null;
  level: number;
  service: number;
  bids_count?: number;
  new_bids?: number;
  new_executor_files?: number;
  new_comments?: number;
  new_customer_files?: number;
  bid?: OwnBid | null;
  contract?: Pick<OrderContract, 'total'> | null;
  executor?: Writer | null;
  price?: number;
  /** Shown while there is no price. */
  total?: number;
  is_private?: boolean;
  invited?: boolean;
  marked_as_spam?: boolean;
  is_spam_admin_unmark?: boolean;
  locked?: boolean;
  archived?: boolean;
  /** Marks an order as hot from 1 on. */
  score?: number | null;
  is_list_hidden?: boolean;
  /** Per cent. */
  paid?: number;
  review?: Pick<OrderReview, 'rate_value'> | null;
}

/** What a customer has added to the description of an order. */
export interface DescriptionComment {
  id?: number;
  /** None once the account is deleted. */
  sender: { nickname: string } | null;
  /** Plain or HTML. */
  text: string;
  create_date?: string;
}
