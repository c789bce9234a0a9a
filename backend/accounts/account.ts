import { createHash } from 'node:crypto';
import type { AccountInfo, PublicProfile, UserBlock } from '@/core/records/account';
import { balanceOf } from '../money/balance';
import type { Account } from '../records/account';
import type { World } from '../server/world';
import { customerStats, positionOf, satisfactionOf, workOf } from './stats';

export function blockOf(world: World, account: Account): UserBlock {
  const { user, info, profile } = account;
  const { notifications } = world.state;
  return {
    id: user.id,
    nickname: profile.nickname,
    avatar: profile.avatar,
    email: user.email,
    balance: balanceOf(account),
    notifications: notifications.filter(({ userId, read }) => userId === user.id && !read).length,
    country: account.country,
    is_experience_bidding: user.role === 'writer' && !user.probation?.is_probation,
    is_2fa_enabled: account.twoFactor !== null,
    user_hash: createHash('sha256').update(`messenger ${user.id}`).digest('hex'),
    time_format: info.time_format,
    position_in_rating: positionOf(world, account),
    is_online: true,
    is_online_date_modified: new Date().toISOString(),
    member_since: profile.member_since,
  };
}

export function infoOf({ info, password, user }: Account): AccountInfo {
  const phone = info.phone.length > 0 ? info.phone : null;
  return { ...info, phone, set_password: password === null, night_mode: user.night_mode };
}

export function profileOf(world: World, account: Account): PublicProfile {
  const { profile, user } = account;
  const done =
    user.role === 'customer'
      ? { stats: customerStats(world, account) }
      : { ...workOf(world, account), customer_satisfaction: satisfactionOf(world, account) };
  return { ...profile, ...done, id: user.id, role: user.role, state: user.state };
}
