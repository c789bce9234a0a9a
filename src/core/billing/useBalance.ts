import { useEffect } from 'react';
import { useAppEvents } from '../live/useAppEvents';
import { useValue } from '../live/useValue';
import { logged } from '../log';
import { Profile } from '../profile';
import { useMoneyMoves } from './useMoneyMoves';

/** If the balance cannot be read, the last known one stays. */
const refresh = () => Profile.getUserBlock().then(() => undefined, logged('Read the balance'));

/** The user's balance in cents. It is read again whenever money moves. */
export function useBalance() {
  useEffect(() => void refresh(), []);
  useMoneyMoves(() => void refresh());
  useAppEvents(['updateOrder'], refresh);
  return { balance: useValue(Profile.userBlock)?.balance, refresh };
}
