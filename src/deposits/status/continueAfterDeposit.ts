import { CommonActions } from '@react-navigation/native';
import { Billing } from '@/core/billing';
import { handleError } from '@/core/failures/errorHandler';
import { showFailure } from '@/core/failures/showFailure';
import { appEvents } from '@/core/live/appEvents';
import { navigate, navigationRef, returnTo } from '@/core/navigation';
import { enlargeOrder } from '@/core/orders/size/enlargeOrder';
import { Profile } from '@/core/profile';
import type { DepositOutcome } from '@/core/records/billing';
import { customerId } from '@/core/tracking/customerId';
import { sendEvent } from '@/core/tracking/sendEvent';
import { orderIdOf } from '../depositAim';
import type { AmountParams, DepositEnd } from '../params';

/** The contract's screen is there again by then. */
const TELL_CONTRACT_MS = 1000;

/** Nothing leads back from the order into a payment that is over. */
function forgetPayment() {
  const over = ['AmountScreen', 'DepositStatusScreen'];
  navigationRef.dispatch((state) => {
    const routes = state.routes.filter(({ name }) => !over.includes(name));
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  });
}

/** Buys the extra size that the money was for; tells whether it is bought. */
async function buySize({ order, editSize = 0, extraPrice }: DepositEnd) {
  if (typeof order !== 'object') return false;
  const { id, quantity } = order;
  try {
    await enlargeOrder(id, quantity, editSize);
  } catch (failure) {
    handleError(failure);
    return false;
  }
  sendEvent('progress_order_increase_pages_paid', {
    screen_name: 'Increase Number Page Success',
    screen_class: 'Order In Progress',
    order_id: id,
    customer_id: customerId(),
    value: extraPrice,
  });
  return true;
}

/** Goes on with what the money was for, or back to where it can be paid again. */
export async function continueAfterDeposit(end: DepositEnd, outcome?: Partial<DepositOutcome>) {
  const { type, order, bid, editSize, extraPrice, isAimKept = true } = end;
  try {
    await Profile.getUserBlock();
  } catch (failure) {
    return showFailure(failure);
  }
  const isPaid = outcome?.state === 'success';
  const id = orderIdOf(order);
  if (!type || !id || !(isPaid || isAimKept)) return navigate('BalanceScreen');

  if (type !== 'bid') {
    if (typeof order !== 'object') return navigate('BalanceScreen');
    returnTo('OrderAddFundsScreen', { order, type });
    const tell = () => appEvents.emit(type === 'funds' ? 'addFunds' : 'addBonus', id);
    // It pays by itself then, which nobody expects after a failure.
    if (isPaid) setTimeout(tell, TELL_CONTRACT_MS);
    return undefined;
  }
  if (!isPaid) {
    const amount = outcome?.amount === undefined ? undefined : Billing.unAmount(outcome.amount);
    const again = { type, order, bid, editSize, extraPrice, amount, earlier: end };
    return returnTo('AmountScreen', again as AmountParams);
  }
  if (editSize) {
    const shouldOpenDetachModal = await buySize(end);
    returnTo('OrderScreen', { id, back: 'orders', shouldOpenDetachModal });
    appEvents.emit('updateOrder', id);
  } else {
    returnTo('OrderScreen', { id, back: 'orders', bid });
  }
  return forgetPayment();
}
