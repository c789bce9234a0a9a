/** An order as lists show it; money is cents. */
export interface OrderRow {
  id: number;
  customerId: number;
  topic: string;
  status: 'BIDDING' | 'IN_PROGRESS' | 'COMPLETED' | 'CANCELED';
  deadline: string;
  status_change_date: string;
  /** Values of the directory. */
  product: number;
  category: number;
  level: number;
  service: number;
  language: number;
  total: number;
  /** Per cent. */
  paid: number;
  review?: { rate_value: number };
}
