export interface ApplePayRequest {
  label: string;
  /** Dollars. */
  amount: number;
}

/** What the sheet gives for a payment, to be handed to the server. */
export interface ApplePayToken {
  signature?: string;
  data?: string;
  header?: unknown;
}
