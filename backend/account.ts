import type {
  AccountInfo,
  NotificationGroup,
  PublicProfile,
  SocialAccounts,
  UserBlock,
} from '@/core/records/account';
import type { BadgeCounts } from '@/core/records/badges';
import type { CustomerSettings } from '@/core/records/directory';
import type { User } from '@/core/records/user';

/** Why an account may not sign in. */
export type Lock =
  | { code: 'LOCKED_USER_ERROR'; reason: string }
  | { code: 'DEACTIVATED_USER_ERROR' }
  | { code: 'permission_denied' };

/** Everything that the server knows about one person; the replies are views of it. */
export interface Account {
  /** None while the account was only used through a social provider. */
  password: string | null;
  lock: Lock | null;
  twoFactor: { secret: string; smsAllowed: boolean } | null;
  user: User;
  info: Omit<AccountInfo, 'set_password' | 'night_mode'>;
  profile: PublicProfile;
  /** Cents. */
  balance: number;
  unreadNotifications: number;
  country: string;
  settings: CustomerSettings;
  badges: BadgeCounts;
  socials: SocialAccounts;
  notificationGroups: NotificationGroup[];
  deviceTokens: string[];
}

export function blockOf(account: Account): UserBlock {
  const { user, info, profile } = account;
  return {
    id: user.id,
    nickname: profile.nickname,
    avatar: profile.avatar,
    email: user.email,
    balance: account.balance,
    notifications: account.unreadNotifications,
    country: account.country,
    is_experience_bidding: user.role === 'writer',
    is_2fa_enabled: account.twoFactor !== null,
    user_hash: '',
    time_format: info.time_format,
    position_in_rating: profile.stats?.position ?? null,
    is_online: true,
    is_online_date_modified: new Date().toISOString(),
    member_since: profile.member_since,
  };
}

export function infoOf(account: Account): AccountInfo {
  return {
    ...account.info,
    set_password: account.password === null,
    night_mode: account.user.night_mode,
  };
}
