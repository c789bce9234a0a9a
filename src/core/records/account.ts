import type { DirectoryEntry } from './directory';
import type { SocialProvider } from './session';
import type { NightMode, UserRole, UserState } from './user';

/** The signed-in user's block, as GET "/user/block-info/" answers. */
export interface UserBlock {
  id: number;
  nickname: string;
  /** Path of the picture below the address of stored files. */
  avatar: string | null;
  email: string;
  /** Cents, negative when the user owes money. */
  balance: number;
  /** Unread in-app notifications. */
  notifications: number;
  /** Two letters, upper or lower case. */
  country?: string | null;
  is_experience_bidding?: boolean;
  is_2fa_enabled: boolean;
  /** Proves the user to the support messenger. */
  user_hash?: string;
  time_format: string | number;
  position_in_rating?: number | null;
  is_online?: boolean;
  is_online_date_modified?: string | null;
  member_since?: string;
}

export interface Contact {
  value: string;
  confirmed: boolean;
}

/** The account, as GET "/user/account/" answers. */
export interface AccountInfo {
  /** None before the first phone was added. */
  phone: Contact[] | null;
  email: Contact[] | null;
  first_name: string;
  last_name: string;
  can_edit: boolean;
  /** "YYYY-MM-DD". */
  birthdate: string | null;
  birthdate_can_edit: boolean;
  /** "12" or "24": the clock that the user has chosen. */
  time_format: string;
  /** The account has no password yet. */
  set_password: boolean;
  night_mode?: NightMode;
}

export type AccountChanges = Partial<
  Pick<AccountInfo, 'first_name' | 'last_name' | 'birthdate' | 'time_format'>
>;

export interface CustomerStats {
  orders: number;
  acceptance_rate: number;
  pay_rate: number;
}

export interface WriterFigures {
  position?: number | null;
  rating?: number | null;
  reviews?: number;
  orders_completed_total: number;
  orders_completed_percent: number;
  category_completed?: { count: number; subject_name: string | null } | null;
}

export interface CompletedOrders {
  title: string;
  completed: number;
  subject_id?: number;
}

export interface CustomerSatisfaction {
  chats_rate_stats: {
    average_feedback: number;
    average_biding: number;
    bidding_num: number;
    average_workstream: number;
    workstream_num: number;
    workstream_reasons_stats: { percent: number; description: string }[];
  };
}

/** What others see of a user. Customers and writers each fill their own part. */
export interface PublicProfile {
  id: number;
  nickname: string;
  avatar: string | null;
  member_since?: string;
  role?: UserRole;
  state?: UserState;
  stats?: Partial<CustomerStats & WriterFigures>;
  orders_by_types?: CompletedOrders[];
  orders_by_subjects?: CompletedOrders[];
  customer_satisfaction?: CustomerSatisfaction | null;
  short_about?: string;
  long_about?: string;
  languages?: DirectoryEntry[];
  services?: DirectoryEntry[];
  types?: DirectoryEntry[];
  subjects?: DirectoryEntry[];
  academic_degree?: DirectoryEntry | null;
  is_online?: boolean;
  is_online_date_modified?: string | null;
  score?: number | null;
  suspended?: boolean;
  actions?: { can_add_to_favourite?: boolean };
  is_blocked?: boolean;
  blocked?: boolean;
  invited?: boolean;
  is_favourite?: boolean;
}

/** One changed field of the own profile; directory entries travel as their ids. */
export interface ProfileChanges {
  nickname?: string;
  short_about?: string;
  long_about?: string;
  academic_degree?: number;
  languages?: number[];
  services?: number[];
  types?: number[];
  subjects?: number[];
}

export interface SocialAccount {
  first_name?: string;
  last_name?: string;
  avatar?: string | null;
}

/** An unlinked provider has none or an empty record. */
export type SocialAccounts = Partial<Record<SocialProvider, SocialAccount | null>>;

export interface NotificationGroup {
  id: number;
  sms?: boolean;
  inapp?: boolean;
  email?: boolean;
  push?: boolean;
  pop_up?: boolean;
}

/** The sensitive changes that a password or an e-mailed code confirms. */
export type ConfirmedAction =
  | 'change_email'
  | 'add_phone'
  | 'change_password'
  | 'add_payment_account'
  | 'deactivate_account'
  | 'two_factor_auth';

/** What an authenticator app is set up with. */
export interface TwoFactorKey {
  secret_key: string;
  secret_key_link: string;
}

/** Where a file is posted to, with the form fields that go before it. */
export interface UploadTicket {
  url: string;
  data: Record<string, string>;
}
