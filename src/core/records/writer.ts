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
