import { CommonActions } from '@react-navigation/native';
import { showFlash } from '@/core/failures/flash';
import { isSessionOver, isUnanswered } from '@/core/http/apiError';
import { appEvents } from '@/core/live/appEvents';
import { navigationRef, returnTo } from '@/core/navigation';
import { Orders } from '@/core/orders';
import { isPreview } from '@/core/orders/hire/hireBy';
import { startContract } from '@/core/orders/hire/startContract';
import { startedText } from '@/core/orders/hire/startedText';
import { enlargeOrder } from '@/core/orders/size/enlargeOrder';
import { sendSizePaid } from '@/core/orders/size/sendSizePaid';
import type { OrderBid } from '@/core/records/bid';
import type { Order } from '@/core/records/order';
import { showAlert } from '@/platform/screen/alert';
import { type DepositAim, orderIdOf } from './depositAim';
import { missingMoney } from './missingMoney';
import type { depositRoutes } from './routes';
import { tellUnspent } from './tellUnspent';

const PAYMENT_SCREENS: Record<keyof typeof depositRoutes, true> = {
  AmountScreen: true,
  McbWebViewScreen: true,
  SolidWebViewScreen: true,
  McbHsViewScreen: true,
  ApplePayScreen: true,
  GooglePayScreen: true,
  NmiScreen: true,
  NmiCallback: true,
  DepositStatusScreen: true,
};

/** Removes the payment's screens, so that "Back" does not open a payment that is over. */
function forgetPayment() {
  navigationRef.dispatch((state) => {
    const routes = state.routes.filter(({ name }) => !(name in PAYMENT_SCREENS));
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  });
}

/** Hires the writer, unless the price is no longer the one that the user has seen. */
async function hire(orderId: number, bid: OrderBid) {
  const { price: agreed = 0 } = bid;
  const order = await Orders.getOrder(orderId);
  const reply = await startContract(bid, order, { contract_total_amount: agreed });
  if (isPreview(reply)) {
    return showAlert('The price has changed', 'Please look at the new costs before you hire.');
  }
  showAlert('Thank you!', startedText(reply, agreed), [{ text: 'Got It' }]);
}

/** Buys the extra size that the money was for. */
async function buySize({ id, quantity }: Order, { editSize = 0, extraPrice }: DepositAim) {
  await enlargeOrder(id, quantity, editSize);
  sendSizePaid(id, extraPrice);
}

/**
 * Hires the writer or buys the size that the deposit was for; for funds and bonuses it opens their
 * screen. Then the payment's screens close. Resolves with false when the request was unanswered or
 * the session is over: the screen stays open, and the user can press the same button again.
 */
export async function spendDeposit(aim: DepositAim) {
  const { order_type: type, order, bid, extra } = aim;
  const id = orderIdOf(order);
  if (!type || !id) return false;
  if (type !== 'bid') {
    if (typeof order === 'object') returnTo('OrderAddFundsScreen', { order, type, paidIn: extra });
    forgetPayment();
    return true;
  }
  let isEnlarged = false;
  try {
    if (bid) await hire(id, bid);
    else if (typeof order === 'object') {
      await buySize(order, aim);
      isEnlarged = true;
    }
  } catch (failure) {
    tellUnspent(aim, failure);
    if (isUnanswered(failure) || isSessionOver(failure)) return false;
  }
  returnTo('OrderScreen', { id, back: 'orders', shouldOpenDetachModal: isEnlarged });
  forgetPayment();
  appEvents.emit('updateOrder', id);
  appEvents.emit('orders:OPENED');
  return true;
}

/**
 * To be called right before a deposit is posted. If no money is missing any more, the balance is
 * used at once and no card is charged. Resolves with true when nothing may be deposited any more,
 * also because the user has left.
 */
export async function spendIfCovered(aim: DepositAim, isStillHere: () => boolean) {
  const missing = await missingMoney(aim);
  if (!isStillHere()) return true;
  if (missing !== 0) return false;
  showFlash('Your card was not charged', 'info');
  if (!(await spendDeposit(aim))) returnTo('AmountScreen');
  return true;
}
