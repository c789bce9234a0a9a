import { Billing } from '@/core/billing';
import { isRefusal } from '@/core/http/apiError';
import { Orders } from '@/core/orders';
import { type DepositAim, orderIdOf } from './depositAim';

const extraChecks = { funds: Orders.checkFunds, bonus: Orders.checkBonus };

/** Asks the server what the purpose of a deposit costs; nothing for one that only tops up the balance. */
function readCosts({ order_type: type, order, bid, editSize, extraPrice = 0, extra }: DepositAim) {
  const id = orderIdOf(order);
  if (!type || !id) return undefined;
  if (type !== 'bid') return extra ? extraChecks[type](id, extra) : undefined;
  if (editSize) return Orders.checkQuantity(id, { amount: Billing.toAmount(extraPrice) });
  return bid && Orders.getApproveData((bid.bid ?? bid).id);
}

/**
 * What the balance lacks for the purpose of a deposit; cents, and nothing without a purpose. A purpose
 * that the server refuses by now needs no money.
 */
export async function missingMoney(aim: DepositAim): Promise<number | undefined> {
  const costs = readCosts(aim);
  if (!costs) return undefined;
  try {
    return (await costs)?.amount_to_deposit ?? 0;
  } catch (failure) {
    if (isRefusal(failure)) return 0;
    throw failure;
  }
}
