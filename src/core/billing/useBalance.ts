import { useEffect } from 'react';
import { onStream } from '../live/onStream';
import { useAppEvents } from '../live/useAppEvents';
import { useLive } from '../live/useLive';
import { useStream } from '../live/useStream';
import { Profile } from '../profile';

/** The last balance known serves when the new one cannot be read. */
const refresh = () =>
  Profile.getUserBlock().then(
    () => undefined,
    () => undefined,
  );

/** The user's balance in cents. It is read again whenever money moves. */
export function useBalance() {
  useEffect(() => void refresh(), []);
  useLive(
    (moved) => onStream('wallet', moved),
    () => void refresh(),
  );
  useAppEvents(['updateOrder'], refresh);
  return { balance: useStream(Profile.userBlock)?.balance, refresh };
}
