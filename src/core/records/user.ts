export type UserRole = 'customer' | 'writer' | 'applicant';
export type UserState = 'active' | 'unverified' | 'suspended' | 'locked';
export type NightMode = 'light' | 'dark';

/** The signed-in user, as GET "/auth/user/" answers. */
export interface User {
  id: number;
  role: UserRole;
  email: string;
  state: UserState;
  night_mode?: NightMode;
  allow_unverified_user?: boolean;
  actions?: UserActions;
  /** Writers only. */
  probation?: Probation | null;
  /** Writers only; none when their bids are not limited. */
  bidding_limit?: BiddingLimit | null;
  /** Cents; arrives with the live changes of the balance. */
  balance?: number;
}

interface UserActions {
  available_private_order?: boolean;
  available_first_survey?: boolean;
}

export interface Probation {
  is_probation: boolean;
  probation_date: string | null;
}

export interface BiddingLimit {
  bids_created: number;
  bids_limit: number;
  bids_next_recovery: string | null;
}
