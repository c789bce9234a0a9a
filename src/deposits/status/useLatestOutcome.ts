import { useEffect, useState } from 'react';
import { hearDeposit } from '../depositNews';
import type { DepositEnd } from '../params';

/** The outcome that the screen was opened with, until a later one is known. */
export function useLatestOutcome({ data, transactionId }: DepositEnd) {
  const [outcome, setOutcome] = useState(data);
  useEffect(
    () => (transactionId === undefined ? undefined : hearDeposit(transactionId, setOutcome)),
    [transactionId],
  );
  return outcome;
}
