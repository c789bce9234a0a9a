import { useEffect } from 'react';
import { Badges } from '@/core/live/badges';
import { onOutdated } from '@/core/live/onOutdated';
import { useValue } from '@/core/live/useValue';
import { Profile } from '@/core/profile';
import type { UserRole } from '@/core/records/user';
import { untilRead } from '@/core/untilRead';
import { whenIdle } from '@/platform/device/whenIdle';
import { orderBadges, type TabBadges } from './TabBadges';

/** The counters are read after the first screen, but no later than this. */
const PATIENCE = 1000;

async function readCounters(role: UserRole) {
  await Profile.getUserBlock();
  if (role !== 'applicant') await Badges.getBadges();
}

/** The counters of the tab bar, which are read for a role and whenever they may be outdated. */
export function useTabBadges(role: UserRole): TabBadges {
  useEffect(() => {
    let stop = () => {};
    const begin = () => {
      stop();
      stop = untilRead(() => readCounters(role));
    };
    const ends = [() => stop(), whenIdle(begin, PATIENCE), onOutdated(begin)];
    return () => ends.forEach((end) => end());
  }, [role]);

  const orders = useValue(Badges.orders);
  const chats = useValue(Badges.chats).total_chats_with_new_messages;
  const notifications = useValue(Badges.notifications);
  return { ...orderBadges(orders, role === 'customer'), chats, notifications };
}
