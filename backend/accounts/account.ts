import { createHash } from 'node:crypto';
import type { AccountInfo, PublicProfile, UserBlock } from '@/core/records/account';
import type { Account } from '../records/account';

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
    is_experience_bidding: user.role === 'writer' && !user.probation?.is_probation,
    is_2fa_enabled: account.twoFactor !== null,
    user_hash: createHash('sha256').update(`messenger ${user.id}`).digest('hex'),
    time_format: info.time_format,
    position_in_rating: profile.stats?.position ?? null,
    is_online: true,
    is_online_date_modified: new Date().toISOString(),
    member_since: profile.member_since,
  };
}

export function infoOf({ info, password, user }: Account): AccountInfo {
  const phone = info.phone.length > 0 ? info.phone : null;
  return { ...info, phone, set_password: password === null, night_mode: user.night_mode };
}

export function profileOf({ profile, user }: Account): PublicProfile {
  return { ...profile, id: user.id, role: user.role, state: user.state };
}
