import type { CompletedOrders, WriterFigures } from './account';
import type { UserState } from './user';

/** A writer as lists, bids and orders carry them. */
export interface Writer {
  id: number;
  nickname: string;
  avatar: string | null;
  is_online: boolean;
  is_online_date_modified: string | null;
  is_blocked: boolean;
  is_favourite: boolean;
  score: number | null;
  suspended: boolean;
  short_about: string;
  orders_by_subjects: CompletedOrders[];
  stats: WriterFigures;
  actions: { can_add_to_favourite: boolean };
  /** The state of the account; some replies lack it. */
  state?: UserState;
  invited?: boolean;
  /** Set by this app in lists: `hide` after an invitation, `disabled` after it was taken back. */
  hide?: boolean;
  disabled?: boolean;
}

/** The customer's review of the hired writer, as an order carries it. */
export interface OrderReview {
  id: number;
  /** From 1 to 5. */
  rate_value: number;
  /** May be empty. */
  review_comment: string;
  create_date: string;
}

/** A review in the list of all that customers wrote about a writer. */
export interface Review extends OrderReview {
  /** None once the account is deleted. */
  owner: { id: number; avatar: string | null } | null;
  /** The type of work that was reviewed, a value of the directory. */
  order: { product: number } | null;
}

/** How many of a writer's reviews give one rating. */
export interface ReviewRate {
  /** The rating. */
  value: number;
  title: string;
  qty: number;
  /** The share of all reviews. */
  percentage: number;
}
