/** What was agreed with the hired writer. Money is cents, shares are whole per cents. */
export interface OrderContract {
  /** The price with added funds and pages; the writer gets `share` per cent of it. */
  total: number;
  share: number;
  /** Paid to the writer on top. */
  bonus: number;
  paid: number;
  paid_percent: number;
  /** Held and not yet released; after the end, what it costs to reopen the contract. */
  remaining: number;
  created: string | null;
  /** None while the contract runs. */
  completed_date: string | null;
  added_funds: number;
  /** For pages that were added after hiring. */
  added_quantity_price: number;
}

/** How the contract last ended before it was fully paid. */
export interface Cancellation {
  canceled_by_role_type: string;
  cancellation_type: { name: string };
  extra_data: { description?: string };
}

/** What is missing for a payment; cents. */
export interface FundsCheck {
  amount_to_deposit: number;
  customer_balance?: number;
}

/** Why a contract or an order in bidding ends. */
export interface CanceledType {
  id: number;
  /** "OTHER" wants a text. */
  code: string;
  name: string;
  description: string;
}

export interface DeclineType {
  value: number | string;
  title: string;
}

export interface SpamType {
  id: number;
  title: string;
}

/** Why a bid is changed or canceled. */
export interface BidReason {
  id: number;
  name: string;
}
