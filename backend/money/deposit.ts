import type { DepositOutcome, PaymentCallbackStatus } from '@/core/records/billing';
import type { Account } from '../records/account';
import type { Deposit } from '../records/deposit';
import { settle } from './changes';
import type { World } from '../server/world';

export function outcomeOf({ transaction, gateway }: Deposit): DepositOutcome {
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

/** Ends a deposit once; a later report of its end changes nothing. */
export function finish(
  world: World,
  account: Account,
  deposit: Deposit,
  status: PaymentCallbackStatus,
): DepositOutcome {
  const { transaction } = deposit;
  if (transaction.state === 'pending') {
    if (status === 'done') {
      settle(world, account, transaction);
    } else {
      transaction.state = 'error';
      transaction.reason =
        status === 'cancel' ? 'Cancelled by the customer' : 'Declined by the bank';
      transaction.tips = 'Check the details of your card or try another one.';
    }
    transaction.can_get_receipt = status === 'done';
  }
  const outcome = outcomeOf(deposit);
  world.stream.send(account.user.id, { stream: 'deposit_callback', payload: outcome });
  return outcome;
}
