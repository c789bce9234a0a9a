import type { KnownCustomer } from '@/account/profile/CustomerProfileCard';
import type { OrderBid } from '@/core/records/bid';
import type { Order, OrderListStatus } from '@/core/records/order';

export interface OrderScreenParams {
  id: number;
  /** The list that it was opened from. */
  status?: OrderListStatus;
  /** Leads back to the list of orders in place of the screen before. */
  back?: 'orders';
  /** Hires this bid at once: what it costs has just been deposited. */
  bid?: Pick<OrderBid, 'id' | 'bid' | 'price' | 'executor'>;
  /** Which gateway took that deposit. */
  gateway?: string;
  /** Asks whether all writers may see the order. */
  showPrivateModal?: boolean;
  is_private?: boolean;
  /** Tells that the larger size is paid. */
  shouldOpenDetachModal?: boolean;
}

export type SearchParams =
  | { type: 'orders'; status: OrderListStatus; filter?: string }
  /** With `isInvite` among the writers that can be invited to the order. */
  | { type: 'writers'; order?: Order; isInvite?: boolean }
  | { type: 'all_bids' | 'shortlisted_bids' | 'invitations_bids'; order: Order };

declare module '@/core/navigation' {
  interface Routes {
    Orders: undefined;
    OrdersList: undefined;
    Jobs: undefined;
    JobsList: undefined;
    OrderScreen: OrderScreenParams;
    DetailsScreen: { order: Pick<Order, 'id' | 'status' | 'bid'> };
    /** Hands the text back to its caller, with the name of the field that it was given. */
    DescriptionModal: {
      value?: string;
      field?: string;
      onGoBack: (field: string | undefined, text: string) => void;
      /** Hears each change, so that nothing is lost when the screen is left by another way. */
      changed?: (text: string) => void;
    };
    SearchScreen: SearchParams;
    /** The signed-in customer's own profile, and an order's customer as its writer sees him. */
    ProfileScreen: { profile: KnownCustomer; id: number; type: 'profile' };
    BiddingProfileScreen: { profile: KnownCustomer; id: number; hideEdit?: true };
  }
}
