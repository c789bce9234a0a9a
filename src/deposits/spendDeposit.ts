import { CommonActions } from '@react-navigation/native';
import { handleError } from '@/core/failures/errorHandler';
import { showFlash } from '@/core/failures/flash';
import { appEvents } from '@/core/live/appEvents';
import { navigationRef, returnTo, type RouteName } from '@/core/navigation';
import { enlargeOrder } from '@/core/orders/size/enlargeOrder';
import { customerId } from '@/core/tracking/customerId';
import { sendEvent } from '@/core/tracking/sendEvent';
import { type DepositAim, orderIdOf } from './depositAim';
import { missingMoney } from './missingMoney';

const PAYMENT_SCREENS: readonly string[] = [
  'AmountScreen',
  'McbWebViewScreen',
  'SolidWebViewScreen',
  'McbHsViewScreen',
  'ApplePayScreen',
  'GooglePayScreen',
  'NmiScreen',
  'NmiCallback',
  'DepositStatusScreen',
] satisfies RouteName[];

/** Removes the payment's screens, so that "Back" does not open a payment that is over. */
function forgetPayment() {
  navigationRef.dispatch((state) => {
    const routes = state.routes.filter(({ name }) => !PAYMENT_SCREENS.includes(name));
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  });
}

/** Buys the extra size that the money was for; tells whether it is bought. */
async function buySize({ order, editSize = 0, extraPrice }: DepositAim) {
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

/** Uses the money on the balance for what it was deposited for. */
export async function spendDeposit(aim: DepositAim) {
  const { order_type: type, order, bid, editSize, extra } = aim;
  const id = orderIdOf(order);
  if (!type || !id) return;
  if (type !== 'bid') {
    if (typeof order === 'object') returnTo('OrderAddFundsScreen', { order, type, paidIn: extra });
  } else if (editSize) {
    const shouldOpenDetachModal = await buySize(aim);
    returnTo('OrderScreen', { id, back: 'orders', shouldOpenDetachModal });
    appEvents.emit('updateOrder', id);
  } else {
    returnTo('OrderScreen', { id, back: 'orders', bid });
  }
  forgetPayment();
}

/**
 * Whether a deposit is still needed, to be asked right before it is posted. The money may have come
 * in another way since the user was told of the costs. Then it is spent at once, and no card charged.
 */
export async function isStillNeeded(aim: DepositAim, isStillHere: () => boolean) {
  const missing = await missingMoney(aim);
  if (!isStillHere()) return false;
  if (missing !== 0) return true;
  showFlash('Your card was not charged', 'info');
  await spendDeposit(aim);
  return false;
}
