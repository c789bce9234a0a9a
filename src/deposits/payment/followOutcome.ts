import { Billing } from '@/core/billing';
import { onFrames } from '@/core/live/onFrames';
import { Ws } from '@/core/live/socket';
import { logged } from '@/core/log';
import type { DepositGateway, DepositOutcome } from '@/core/records/billing';

export interface FollowedDeposit {
  /** The id of the transaction. */
  id: number;
  /** When given, outcomes of other gateways do not count. */
  gateway?: DepositGateway;
  /** The gateway's name in analytics; `false` when they do not count its deposits. */
  countedAs: string | false;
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
 * Hears each outcome of a deposit; returns the way to stop. What the stream has told before that
 * (`isLate`), or while it was away, is read from the server.
 */
export function followOutcome(
  { id, gateway }: FollowedDeposit,
  hear: (outcome: DepositOutcome) => void,
  isLate = false,
) {
  let isFollowed = true;
  const read = () => {
    listedOutcome(id).then(
      (outcome) => isFollowed && outcome && hear(outcome),
      logged('Read how a deposit ended'),
    );
  };
  if (isLate) read();
  const endStream = onFrames('deposit_callback', (outcome) => {
    const isOurs = Number(outcome.id) === Number(id);
    if (isOurs && (!gateway || outcome.gateway === gateway)) hear(outcome);
  });
  const endGaps = Ws.reopened.subscribe(read);
  return () => {
    isFollowed = false;
    endStream();
    endGaps();
  };
}
