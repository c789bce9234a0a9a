import type { Order } from '@/core/records/order';

/** One reason to choose. Further fields that the server sends with it are kept. */
export interface ReasonOption {
  /** The key within its list; an empty one cannot be applied. */
  value: number | string;
  title: string;
  /** A smaller second line. */
  text?: string;
  id?: number;
}

export interface ReasonSelection {
  multi: false;
  /** None while the caller still reads them. */
  options?: ReasonOption[];
  title: string;
  value: ReasonOption['value'];
}

export interface ReasonReceiver {
  type: 'declineBid' | 'helpImprove' | 'reasonSelect';
  onSelectChange: (select: ReasonSelection, value: ReasonOption['value']) => void;
}

/** `percent` of the contract is released in total; a writer who ends it gives none. */
export interface ContractEnd {
  type: 'contract';
  order: Order;
  percent?: number;
}
