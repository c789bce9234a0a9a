import type {
  AccountInfo,
  Contact,
  NotificationGroup,
  PublicProfile,
  SocialAccount,
} from '@/core/records/account';
import type {
  PaymentAccount,
  RefundRequest,
  SavedCard,
  Transaction,
  WithdrawRequest,
} from '@/core/records/billing';
import type { CustomerSettings } from '@/core/records/directory';
import type { SocialProvider } from '@/core/records/session';
import type { User } from '@/core/records/user';

/** Why an account may not sign in. */
export type Lock =
  | { code: 'LOCKED_USER_ERROR'; reason: string }
  | { code: 'DEACTIVATED_USER_ERROR' }
  | { code: 'permission_denied' };

export interface LinkedAccount extends SocialAccount {
  email: string;
}

/** Numbers of completed orders by subject and by type of work, and of those that failed. */
export interface PastWork {
  subjects: Record<number, number>;
  types: Record<number, number>;
  canceled: number;
}

/** Everything that the server knows about one person; the replies are views of it. */
export interface Account {
  /** None while the account was only used through a social provider. */
  password: string | null;
  lock: Lock | null;
  twoFactor: { key: string; smsAllowed: boolean } | null;
  /** The keys of authenticator apps whose first code has not come yet, the newest last. */
  newTwoFactorKeys?: string[];
  user: User;
  info: Omit<AccountInfo, 'set_password' | 'night_mode' | 'email' | 'phone'> &
    Record<'email' | 'phone', Contact[]>;
  profile: PublicProfile;
  country: string | null;
  settings: CustomerSettings;
  socials: Partial<Record<SocialProvider, LinkedAccount>>;
  notificationGroups: NotificationGroup[];
  agreementConfirmed: boolean;
  /** Ids of subjects that the person ordered lately. */
  recentSubjects: number[];
  /** Ids of the writers whom a customer likes, and of those shut out. */
  favouriteWriters: number[];
  blockedWriters: number[];
  /** Work from before the oldest order in `state.orders`. */
  past: PastWork;
  /** Newest first, like the requests below; the balance follows from them. */
  transactions: Transaction[];
  refunds: RefundRequest[];
  withdrawals: WithdrawRequest[];
  payoutAccounts: PaymentAccount[];
  cards: (SavedCard & { gateway: string })[];
}
