import type { Order } from '@/core/records/order';
import type { OrderState } from '@/core/records/orderState';
import type { OrderVasFeature } from '@/core/records/vasFeature';
import type { ContractRow } from './contract';

type PaperField =
  | 'topic'
  | 'description'
  | 'product'
  | 'category_other_description'
  | 'service'
  | 'level'
  | 'language'
  | 'subject'
  | 'quantity'
  | 'words_count'
  | 'space'
  | 'size_type'
  | 'number_of_sources'
  | 'style'
  | 'deadline'
  | 'for_final_date'
  | 'is_private';

/** What a customer asks for. */
export interface Paper extends Pick<Order, PaperField> {
  promocode: string | null;
  /** Ids of the chosen add-ons. */
  addOns: number[];
}

/** What the paper costs. Amounts are in cents. */
export interface PaperPrice {
  /** After the discount, without the add-ons. */
  order_price: number;
  /** Per cent. */
  discount: number;
  vas_features: OrderVasFeature[];
}

export interface OrderRow extends Paper {
  id: number;
  customerId: number;
  status: OrderState;
  status_change_date: string;
  /** The id of the user who changed the status. The change is news for the other side. */
  changedBy: number;
  created: string;
  /** When it was offered to the writers, and the price that was named then. */
  placed: (PaperPrice & { date: string }) | null;
  /** The price that the customer has set, in cents. */
  budget: number | null;
  extendedDeadline: string | null;
  locked: boolean;
  archived: boolean;
  contract: ContractRow | null;
  cancellation: CancellationRow | null;
  /** The order that took the place of this canceled one. */
  resubmittedAs: number | null;
}

export interface CancellationRow {
  by: number;
  /** The id of a reason from the lists in `orders/cancellation.ts`. */
  reason: number;
  description: string;
}
