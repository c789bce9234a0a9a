import type { CompletedOrders, WriterStats } from './account';

/** A writer as lists, bids and orders carry him. */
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
  stats: WriterStats;
  actions: { can_add_to_favourite: boolean };
  invited?: boolean;
}

/** A customer's review of a writer. */
export interface Review {
  id: number;
  /** From 1 to 5. */
  rate_value: number;
  /** May be empty. */
  review_comment: string;
  create_date: string;
  owner: { id: number; avatar: string | null };
  /** The type of work that was reviewed, a value of the directory. */
  order: { product: number };
}

/** How many of a writer's reviews give one mark. */
export interface ReviewRate {
  /** The mark. */
  value: number;
  title: string;
  qty: number;
  /** The share of all reviews. */
  percentage: number;
}
