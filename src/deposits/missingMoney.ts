import { Billing } from '@/core/billing';
import { isRefusal } from '@/core/http/apiError';
import { Orders } from '@/core/orders';
import type { OrderBid } from '@/core/records/bid';
import type { Order } from '@/core/records/order';
import { type DepositAim, orderIdOf } from './depositAim';

const extraChecks = { funds: Orders.checkFunds, bonus: Orders.checkBonus };

/**
 * The costs of the hire. Nothing when the writer has changed the price: then no deposit is made,
 * and the hire itself stops and tells the user about the new price.
 */
async function readHire({ id, price: agreed }: Pick<OrderBid, 'id' | 'price'>) {
  const costs = await Orders.getApproveData(id);
  const isOther = agreed !== undefined && costs?.contract_total_amount !== agreed;
  return isOther ? undefined : costs;
}

/**
 * The costs of the larger size. Nothing when the size has changed since: then no deposit is made,
 * and the purchase itself checks whether the units were already bought.
 */
async function readSize({ id, quantity }: Order, extraPrice: number) {
  const latest = await Orders.getOrder(id);
  if (latest?.quantity !== quantity) return undefined;
  return Orders.checkQuantity(id, { amount: Billing.toAmount(extraPrice) });
}

/** Asks the server what the purpose of a deposit costs; nothing for a deposit without a purpose. */
function readCosts({ order_type: type, order, bid, editSize, extraPrice = 0, extra }: DepositAim) {
  const id = orderIdOf(order);
  if (!type || !id) return undefined;
  if (type !== 'bid') return extra ? extraChecks[type](id, extra) : undefined;
  if (editSize && typeof order === 'object') return readSize(order, extraPrice);
  return bid && readHire(bid);
}

/**
 * How many cents the balance lacks for what the deposit is for; undefined if it only tops up the
 * balance. 0 when the server refuses the purpose itself, for example after somebody else was hired.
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
