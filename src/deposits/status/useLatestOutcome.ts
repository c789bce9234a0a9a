import { useEffect, useEffectEvent, useState } from 'react';
import type { DepositOutcome } from '@/core/records/billing';
import type { DepositEnd } from '../params';
import { sendLateEnd } from '../payment/depositEvents';
import { followOutcome } from '../payment/followOutcome';

/** The outcome that the screen was opened with, until a later one is known. */
export function useLatestOutcome({ data, followed }: DepositEnd) {
  const [outcome, setOutcome] = useState(data);
  const follow = useEffectEvent(() => {
    if (!followed) return undefined;
    let isOpen = data?.state === 'pending';
    const hear = (latest: DepositOutcome) => {
      setOutcome(latest);
      if (isOpen && latest.state !== 'pending') sendLateEnd(followed, latest);
      isOpen = latest.state === 'pending';
    };
    return followOutcome(followed, hear, isOpen);
  });
  useEffect(() => follow(), []);
  return outcome;
}
