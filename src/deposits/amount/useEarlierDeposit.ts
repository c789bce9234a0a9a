import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { navigate } from '@/core/navigation';
import type { DepositEnd } from '../params';
import { sendDepositEnded } from '../payment/depositEvents';
import { followOutcome } from '../payment/followOutcome';

/**
 * The money of an earlier payment may come in while the user is about to pay again: then he is told,
 * and led on to what it was for.
 */
export function useEarlierDeposit(earlier?: DepositEnd) {
  const navigation = useNavigation();
  const paid = useRef<DepositEnd>(undefined);
  const followed = earlier?.followed;

  const tell = () => {
    const end = paid.current;
    // Another payment that is under way is not disturbed.
    if (!end || !navigation.isFocused()) return;
    paid.current = undefined;
    navigate('DepositStatusScreen', end);
  };
  const follow = useEffectEvent(() => {
    if (!followed) return undefined;
    return followOutcome(followed, (data) => {
      if (data.state !== 'success') return;
      paid.current = { ...earlier, data };
      sendDepositEnded(data);
      tell();
    });
  });
  useEffect(() => follow(), [followed?.id]);

  const returned = useEffectEvent(tell);
  useEffect(() => navigation.addListener('focus', () => returned()), [navigation]);
}
