import { Billing } from '@/core/billing';
import { onStream } from '@/core/live/onStream';
import { Ws } from '@/core/live/socket';
import type { DepositGateway, DepositOutcome } from '@/core/records/billing';

export interface FollowedDeposit {
  /** The transaction's. */
  id: number;
  /** Outcomes of another one do not count. */
  gateway?: DepositGateway;
}

const ENDED = ['success', 'error'];

/** How the user's list of transactions shows a deposit, once it has ended. */
async function listedOutcome(id: number): Promise<DepositOutcome | undefined> {
  const transactions = await Billing.latest('transactions');
  return transactions.find(
    (row) => row.id === id && row.transaction_type === 'deposit' && ENDED.includes(row.state),
  );
}

/**
 * Hears each outcome of a deposit; returns the way to stop. What the stream told while it was away is
 * read afterwards.
 */
export function followOutcome(
  { id, gateway }: FollowedDeposit,
  hear: (outcome: DepositOutcome) => void,
) {
  let isFollowed = true;
  const endStream = onStream('deposit_callback', (outcome) => {
    const isOurs = Number(outcome.id) === Number(id);
    if (isOurs && (!gateway || outcome.gateway === gateway)) hear(outcome);
  });
  const endGaps = Ws.reopened.subscribe(() => {
    listedOutcome(id).then(
      (outcome) => isFollowed && outcome && hear(outcome),
      // The stream may still tell.
      () => undefined,
    );
  });
  return () => {
    isFollowed = false;
    endStream();
    endGaps();
  };
}
