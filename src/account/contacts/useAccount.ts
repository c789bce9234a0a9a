import { useEffect, useEffectEvent, useState } from 'react';
import { appEvents } from '@/core/live/appEvents';
import { Profile } from '@/core/profile';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { rereadAccount } from './rereadAccount';

/** The signed-in user's account: what is known of it, or else what the server answers. */
export function useAccount() {
  const [account, setAccount] = useState(() => Profile.currentAccountValue);
  const [hasFailed, setFailed] = useState(false);

  const load = () => rereadAccount().then((isRead) => setFailed(!isRead));

  const open = useEffectEvent(() => {
    if (!account) void load();
    return appEvents.on('account', () => {
      easeOnIOS();
      setAccount(Profile.currentAccountValue);
    });
  });
  useEffect(() => open(), []);

  return { account, hasFailed, load };
}
