import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { showFlash } from '@/core/failures/flash';
import { navigate } from '@/core/navigation';
import type { DepositOutcome } from '@/core/records/billing';
import type { DepositEnd } from '../params';
import { sendLateEnd } from '../payment/depositEvents';
import { followOutcome } from '../payment/followOutcome';

/**
 * The money of an earlier payment may come in while the user is about to pay again: then they are
 * told, and led on to what it was for.
 */
export function useEarlierDeposit(earlier?: DepositEnd) {
  const navigation = useNavigation();
  const paid = useRef<DepositEnd>(undefined);
  const followed = earlier?.followed;

  const tell = () => {
    const end = paid.current;
    if (!end || !navigation.isFocused()) return;
    paid.current = undefined;
    navigate('DepositStatusScreen', end);
  };
  const hear = useEffectEvent((data: DepositOutcome) => {
    if (!followed || paid.current || data.state !== 'success') return;
    paid.current = { ...earlier, data };
    sendLateEnd(followed, data);
    // Another payment may be under way on a screen above, which is left in peace.
    if (!navigation.isFocused()) showFlash('Your earlier payment has come in', 'success');
    tell();
  });
  const follow = useEffectEvent(() => followed && followOutcome(followed, hear, true));
  useEffect(() => follow(), [followed?.id]);

  const returned = useEffectEvent(tell);
  useEffect(() => navigation.addListener('focus', () => returned()), [navigation]);
}
