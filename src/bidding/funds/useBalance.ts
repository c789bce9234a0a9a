import { useEffect, useEffectEvent, useState } from 'react';
import { onStream } from '@/core/live/onStream';
import { Profile } from '@/core/profile';
import { useLive } from '@/ui/reading/useLive';

/** The user's balance in cents, as the server last told it. */
export function useBalance() {
  const [balance, setBalance] = useState(() => Profile.currentUserBlock?.balance);

  // The last balance known serves when the new one cannot be read.
  const refresh = () =>
    Profile.getUserBlock().then(
      () => setBalance(Profile.currentUserBlock?.balance),
      () => undefined,
    );
  const open = useEffectEvent(() => void refresh());
  useEffect(() => open(), []);
  useLive<{ balance: number }>(
    (listener) => onStream('wallet', listener),
    (wallet) => setBalance(wallet.balance),
  );
  return { balance, refresh };
}
