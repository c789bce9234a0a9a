import type { KnownCustomer } from '@/account/profile/CustomerProfileCard';
import type { Order, OrderListStatus } from '@/core/records/order';

export interface OrderScreenParams {
  id: number;
  /** The list that it was opened from. */
  status?: OrderListStatus;
  /** The "Back" button opens the list of orders instead of the previous screen. */
  back?: 'orders';
  /** Asks whether all writers may see the order. */
  showPrivateModal?: boolean;
  is_private?: boolean;
  /** Shows once that the larger size has been paid. */
  shouldOpenDetachModal?: boolean;
}

export type SearchParams =
  | { type: 'orders'; status: OrderListStatus; filter?: string }
  /** With `isInvite` the search is among the writers who can be invited to the order. */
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
    /** Calls `onGoBack` with the text and the `field` that the caller has passed. */
    DescriptionModal: {
      value?: string;
      field?: string;
      onGoBack: (field: string | undefined, text: string) => void;
      /** Called on every change, so that the text is kept when the user leaves without applying. */
      changed?: (text: string) => void;
    };
    SearchScreen: SearchParams;
    /**
     * The signed-in customer's own profile, and the profile of an order's customer for its writer.
     */
    ProfileScreen: { profile: KnownCustomer; id: number; type: 'profile' };
    BiddingProfileScreen: { profile: KnownCustomer; id: number; hideEdit?: true };
  }
}
