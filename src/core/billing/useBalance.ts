import { useEffect, useEffectEvent, useState } from 'react';
import { onStream } from '../live/onStream';
import { useAppEvents } from '../live/useAppEvents';
import { useLive } from '../live/useLive';
import { Profile } from '../profile';

/** The user's balance in cents. It is read again whenever money moves. */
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
  useLive((moved) => onStream('wallet', moved), refresh);
  useAppEvents(['updateOrder'], refresh);
  return { balance, refresh };
}
