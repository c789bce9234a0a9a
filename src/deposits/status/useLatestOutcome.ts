import { useEffect, useEffectEvent, useState } from 'react';
import type { DepositEnd } from '../params';
import { sendDepositEnded } from '../payment/depositEvents';
import { followOutcome } from '../payment/followOutcome';

/** The outcome that the screen was opened with, until a later one is known. */
export function useLatestOutcome({ data, followed }: DepositEnd) {
  const [outcome, setOutcome] = useState(data);
  const follow = useEffectEvent(() => {
    if (!followed) return undefined;
    let isOpen = data?.state === 'pending';
    return followOutcome(followed, (latest) => {
      setOutcome(latest);
      if (isOpen && latest.state !== 'pending') sendDepositEnded(latest);
      isOpen = latest.state === 'pending';
    });
  });
  useEffect(() => follow(), []);
  return outcome;
}
