import type { QuantityTypeKey } from './directory';
import type { Order, SizeType } from './order';
import type { OrderVasFeature } from './vasFeature';

/** What creates, changes and prices a draft. A value that is not chosen yet is absent. */
export interface OrderDraft {
  product?: number;
  category_other_description?: string;
  service?: number;
  level?: number;
  language?: number;
  quantity?: number;
  space?: number;
  words_count?: number;
  size_type?: SizeType;
  deadline?: string;
  for_final_date?: string | null;
  new_vas_features?: VasChoice[];
  topic?: string;
  subject?: string;
  /** The subject as a directory value, as the older forms choose it. */
  category?: number;
  subject_other_description?: string;
  description?: string;
  /** 0 means "any". */
  number_of_sources?: number;
  style?: number;
  /** 1 for a private order. */
  is_private?: 0 | 1 | boolean;
  promocode?: string;
}

/** The same values while they are being chosen; null stands for one that was removed again. */
export type DraftFields = { [Name in keyof OrderDraft]?: OrderDraft[Name] | null };

/** A draft as the server has it. A visitor's is only priced there and has no id. */
export type DraftOrder = Partial<Order>;

/** An add-on of the catalogue, chosen or not. */
export interface VasChoice {
  feature_id: number;
  is_selected: boolean;
}

/** The price of a draft; money is cents. */
export interface DraftPrice {
  /** After the discount, add-ons included. */
  price: number;
  /** The paper alone. */
  order_price?: number;
  /** Per cent. */
  discount?: number;
  vas_features?: OrderVasFeature[];
}

/** How the size of an assignment type is counted and which details it has. */
export interface AssignmentTypeDetails {
  quantity_type_key?: QuantityTypeKey | null;
  fields?: { key_field: string; is_visible: boolean }[];
}
