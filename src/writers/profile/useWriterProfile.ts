import { useEffect, useEffectEvent, useState } from 'react';
import { push } from '@/core/analytics';
import { appEvents } from '@/core/appEvents';
import { Auth } from '@/core/auth';
import { handleError } from '@/core/errorHandler';
import { Profile } from '@/core/profile';
import type { PublicProfile } from '@/core/records/account';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { Writers } from '../Writers';

/** A writer's profile; the own one follows what its owner changes. */
export function useWriterProfile(id: number) {
  const [profile, setProfile] = useState<PublicProfile>();
  const [hasFailed, setFailed] = useState(false);

  const show = (reply?: PublicProfile) => {
    easeOnIOS();
    setProfile((known) => (reply ? { ...known, ...reply } : known));
    setFailed(!reply);
  };
  const load = () =>
    Profile.getProfile(id, !Auth.currentUserValue).then(show, (failure: unknown) => {
      setFailed(true);
      handleError(failure);
    });

  const open = useEffectEvent(() => void load());
  const follow = useEffectEvent(() => {
    if (id === Auth.currentUserValue?.id) void load();
  });
  useEffect(() => {
    open();
    return appEvents.on('profileUpdate', () => follow());
  }, []);

  const setBlocked = (is_blocked: boolean) =>
    setProfile((known) => known && { ...known, is_blocked });

  /** Shuts the writer out, or lets him in again. */
  const toggleBlock = async () => {
    if (!profile) return;
    const isBlocked = profile.is_blocked ?? false;
    setBlocked(!isBlocked);
    void push(isBlocked ? 'button_unblock_expert' : 'button_block_expert', {
      customer_id: String(Auth.currentUserValue?.id),
      writer_expert: String(profile.id),
    });
    try {
      await Writers.blockWriter(profile.id, isBlocked ? 'unblock-executor' : 'block-executor');
      appEvents.emit('writers:BLOCKED');
    } catch (failure) {
      setBlocked(isBlocked);
      handleError(failure);
    }
  };

  return { profile, hasFailed, load, toggleBlock };
}
