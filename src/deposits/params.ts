import type { OrderBid } from '@/core/records/bid';
import type {
  DepositGateway,
  DepositOutcome,
  DepositRequest,
  DepositResult,
  SavedCard,
} from '@/core/records/billing';
import type { Order } from '@/core/records/order';
import type { ApplePayToken } from '@/platform/payments/applePay';
import type { DepositAim, DepositPurpose } from './depositAim';

/** What a deposit is spent on once it has arrived; no `type` when it only tops up the balance. */
type Purpose =
  /** Hires the writer of a bid. */
  | { type: 'bid'; order: number; bid: OrderBid }
  /** Adds `editSize` units to an order for `extraPrice` dollars. */
  | { type: 'bid'; order: Order; editSize: number; extraPrice: number }
  /** Adds `extra` dollars to a contract or pays them to its writer as a bonus. */
  | { type: 'funds' | 'bonus'; order: Order; extra: string }
  | { type?: undefined };

export type AmountParams = Purpose & {
  /** Dollars. */
  amount?: number;
  /** The user has agreed to pay although an earlier deposit is still pending. */
  force?: boolean;
};

/** A card deposit that its gateway's screen posts. */
export interface CardDeposit extends DepositAim {
  data: DepositRequest;
  /** Dollars, as typed. */
  amount: string;
  type: DepositGateway;
  force: boolean;
}

interface WalletDeposit extends DepositAim {
  /** Dollars, as typed. */
  amount: string;
  force: boolean;
}

export interface SecondStep extends DepositAim {
  data: DepositRequest;
  gateway: DepositGateway;
  /** The saved card to pay with. */
  selectedCard?: SavedCard;
  /** The query with which the gateway's page has ended, if the card is new. */
  url?: string;
}

export interface DepositEnd extends Omit<DepositAim, 'order_type'> {
  data?: Partial<DepositOutcome>;
  type?: DepositPurpose;
  /** Whether a payment that did not succeed can be tried again. If not, the balance opens. */
  canRetry?: boolean;
  /** The number of the deposit, whose outcome may still change. */
  transactionId?: number;
}

declare module '@/core/navigation' {
  interface Routes {
    AmountScreen: AmountParams | undefined;
    McbWebViewScreen: DepositAim & { data: DepositResult; amount: string };
    SolidWebViewScreen: CardDeposit;
    McbHsViewScreen: CardDeposit;
    ApplePayScreen: WalletDeposit & { applePayData: ApplePayToken };
    GooglePayScreen: WalletDeposit;
    NmiScreen: CardDeposit;
    NmiCallback: SecondStep;
    DepositStatusScreen: DepositEnd;
  }
}
