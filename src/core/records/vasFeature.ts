interface AddOn {
  id: number;
  name: string;
  description: string;
  /** Comes with every order; the customer does not choose it. */
  is_benefit: boolean;
}

/** An entry of the add-on catalogue. */
export interface VasFeature extends AddOn {
  /** Cents. */
  default_value: number;
}

/** An add-on of an order. */
export interface OrderVasFeature extends AddOn {
  /** Cents charged for it. */
  value: number;
}

/** Asks for an early draft of the paper. */
export const EARLY_DRAFT_ID = 68;
