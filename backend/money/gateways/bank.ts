import type { DepositOutcome, PaymentCallbackStatus } from '@/core/records/billing';
import type { CardOutcome, Deposit } from '../../records/deposit';
import { accountById, type World } from '../../server/world';
import { settle } from '../changes';

const PENDING_MS = 8000;
const SILENT_MS = 20_000;
/** The outcome is sent by then even if the phone has not reported the end of the page. */
const TOLD_AFTER_MS = 6000;

function outcomeOf({ transaction, gateway }: Deposit): DepositOutcome {
  const { id, amount, state, reason, tips, descriptor } = transaction;
  return {
    id,
    gateway,
    amount,
    state: state === 'new' ? 'pending' : state,
    reason,
    tips,
    descriptor,
  };
}

export function tell(world: World, deposit: Deposit): DepositOutcome {
  const outcome = outcomeOf(deposit);
  deposit.isTold = outcome.state !== 'pending';
  world.stream.send(deposit.userId, { stream: 'deposit_callback', payload: outcome });
  return outcome;
}

/** Calls `act` after a delay, unless the server has been reset since. */
function afterwards({ state }: World, deposit: Deposit, delay: number, act: () => void): void {
  setTimeout(() => {
    if (state.deposits.includes(deposit)) act();
  }, delay).unref();
}

/** Adds a pending deposit to the balance. A second call does nothing. */
export function approve(world: World, deposit: Deposit): void {
  const { transaction, userId } = deposit;
  const account = accountById(world, userId);
  if (!account || transaction.state !== 'pending') return;
  deposit.isUnsigned = false;
  transaction.can_get_receipt = true;
  settle(world, account, transaction);
  afterwards(world, deposit, TOLD_AFTER_MS, () => {
    if (!deposit.isTold) tell(world, deposit);
  });
}

export function decline(deposit: Deposit, reason = 'Insufficient funds'): void {
  const { transaction } = deposit;
  if (transaction.state !== 'pending') return;
  deposit.isUnsigned = false;
  transaction.state = 'error';
  transaction.reason = reason;
  transaction.tips = 'Check the details of your card or try another one.';
}

/** Asks the bank for the money. */
export function charge(world: World, deposit: Deposit, outcome: CardOutcome): void {
  if (deposit.isCharged) return;
  deposit.cardOutcome = outcome;
  deposit.isCharged = true;
  const comeLate = (delay: number) =>
    afterwards(world, deposit, delay, () => {
      approve(world, deposit);
      tell(world, deposit);
    });
  if (outcome === 'paid') approve(world, deposit);
  else if (outcome === 'declined') decline(deposit);
  else if (outcome === 'pending') comeLate(PENDING_MS);
  else if (outcome === 'silent') comeLate(SILENT_MS);
  else deposit.isUnsigned = true;
}

/**
 * The phone's report moves no money. It can only cancel a deposit that was not sent to the bank, or
 * that the customer has not signed.
 */
export function finish(
  world: World,
  deposit: Deposit,
  status: PaymentCallbackStatus,
): DepositOutcome {
  const isOpen = !deposit.isCharged || deposit.isUnsigned;
  if (isOpen && status !== 'done') decline(deposit, 'Cancelled by the customer');
  return tell(world, deposit);
}
