export type PaymentMethod = 'bank_card' | 'apple_pay' | 'google_pay';
export type DepositGateway = 'mcb' | 'mcb_token' | 'solid' | 'nmi' | 'embgateway';
/** What a deposit is posted under: a card gateway or a phone wallet. */
export type DepositMethod = DepositGateway | 'a_pay' | 'google_pay';
type DepositDevice = 'app_ios' | 'app_android';
export type PaymentCallbackStatus = 'done' | 'error' | 'cancel';

export interface AllowedPaymentTypes {
  payment_system_types_allowed_to_user: {
    payment_system_types: Partial<Record<PaymentMethod, boolean>>;
    virtual_payment_services_types: Partial<Record<PaymentMethod, boolean>>;
  };
}

export interface ApplePayDetails {
  merchantIdentifier: string;
}

export type GooglePayDetails = Record<string, unknown>;

export interface GatewayList {
  gateways: { value: DepositGateway; title: string }[];
  is_limitation_logic?: boolean;
}

/** A deposit as the screens build it. */
export interface DepositRequest {
  /** Dollars, as typed or counted; the wire carries cents. */
  amount: number | string;
  deposit_method: DepositMethod;
  request_id: string;
  billing_id?: string | number;
  redirect_url?: string;
  signature?: string;
  data?: string;
  header?: unknown;
  signed_message?: string;
}

/** A deposit as the server gets it, with its amount in cents. */
export interface DepositBody extends Omit<DepositRequest, 'amount'> {
  amount: number;
  device: DepositDevice;
}

/** The result of a deposit, as a reply and on the stream "deposit_request". */
export interface DepositResult {
  success: boolean;
  state?: string;
  transaction_id?: number;
  session_id?: string;
  merchant?: string;
  /** A 3-D Secure page. */
  html_body?: string;
  data?: {
    merchant_id?: string;
    signature?: string;
    payment_intent?: string;
    resign_intent?: string;
    resign_url?: string;
    form_url?: string;
  };
  request_id?: string;
  gateway?: DepositGateway;
}

export interface SolidDepositStatus {
  state: 'new' | 'processing' | 'success' | 'error';
  data?: {
    resign_url?: string;
    merchant_id?: string;
    signature?: string;
    resign_intent?: string;
  };
}

/** How a deposit ended. */
export interface DepositOutcome {
  id: number;
  gateway?: string;
  /** "3ds" while the customer has to confirm the payment on the bank's page, `html_body`. */
  state: 'success' | 'error' | 'pending' | '3ds' | (string & {});
  html_body?: string;
  /** Cents. */
  amount: number;
  reason?: string;
  tips?: string;
  descriptor?: string;
}

/** A card that a gateway remembers. */
export interface SavedCard {
  id: number;
  billing_id: string | number;
  /** The masked number. */
  card: string;
  card_type: string;
  exp: string;
  need_avs_check?: boolean;
  need_add_phone?: boolean;
}

export interface Transaction {
  id: number;
  /** Cents, negative when money left the balance. */
  amount: number;
  date: string;
  description: string;
  state: 'new' | 'pending' | 'success' | 'error';
  transaction_type: 'debit' | 'credit' | 'withdraw' | 'deposit' | 'chargeback' | 'refund';
  /** Cents, after this transaction. */
  balance: number;
  reason?: string;
  tips?: string;
  order?: { order_id: number } | null;
  descriptor?: string;
  can_get_receipt: boolean;
}

export interface RefundRequest {
  id: number;
  state: string;
  /** Cents. */
  request_amount: number;
  /** Cents. */
  paid_amount: number;
  modified: string;
}

export interface WithdrawRequest {
  id: number;
  state: string;
  created: string;
  /** Cents. */
  request_amount: number;
  /** Cents. */
  fees: number;
  /** Cents, signed. */
  amount: number;
  /** None once the payout account is deleted. */
  user_payment_method: { title: string; info: string } | null;
}

export type PaymentAccountSystem =
  'bank_card' | 'm_pesa' | 'bank_account' | 'paypal' | 'payoneer' | 'payoneer_as' | 'epayments';

export interface PaymentAccount {
  id: number;
  /** The server may name kinds that this app does not know yet. */
  system_name: PaymentAccountSystem | (string & {});
  system_title: string;
  payment_info: string;
  state: string;
  state_title: string;
  primary: boolean;
  actions: { can_delete: boolean; can_edit: boolean };
  billing_info?: PaymentAccountDetails;
}

export interface PaymentAccountDetails {
  payment_info?: string;
  name?: string;
  country_code?: string;
  address_city?: string;
  address_first_line?: string;
  address_post_code?: string;
  exp_date?: string;
  holder_name?: string;
  billing_city?: string;
  billing_address?: string;
  bank_acc?: string;
}

/** Terms of a withdrawal, in dollars and per cent; one that is absent counts as 0. */
export interface WithdrawFees {
  fee?: number;
  mandatory_fee_amount?: number;
  min_fee_amount?: number;
  max_amount?: number;
  min_amount?: number;
}

export interface PrimaryPaymentAccount extends PaymentAccount {
  fees: WithdrawFees;
}

/** A kind of payout account that the user may add; its limits are in dollars. */
export interface PaymentAccountType {
  value: PaymentAccountSystem | (string & {});
  title: string;
  limits: { max_amount?: number; min_amount?: number; fee?: number; min_fee_amount?: number };
}
