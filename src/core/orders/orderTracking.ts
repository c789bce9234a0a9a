import dayjs from 'dayjs';
import * as attribution from '@/platform/measuring/attribution';
import { remoteConfig } from '@/platform/settings/remoteConfig';
import { Auth } from '../auth';
import { Billing } from '../billing';
import { isIOS } from '../isIOS';
import { log } from '../log';
import type { HireResult } from '../records/bid';
import type { Order } from '../records/order';
import { AppConfig } from '../settings/config';
import { push } from '../tracking/analytics';
import { customerId } from '../tracking/customerId';
import { sendEvent } from '../tracking/sendEvent';
import { directoryTitles } from './directoryTitles';

const { selectTitles } = directoryTitles;

const SCREENS: Partial<Record<string, string>> = {
  remove_from_cart: 'Bidding',
  add_to_cart: 'Draft',
};

/** These events must never delay or stop what the user does. */
async function quietly(name: string, send: () => unknown) {
  try {
    await send();
  } catch (failure) {
    log(`Event ${name}`, failure);
  }
}

function cartOf(name: string, hired: HireResult | null | undefined, order: Order) {
  const screen = SCREENS[name];
  const dollars = Billing.unAmount(order.price);
  const type = selectTitles('types', order.product);
  const price = (dollars / order.quantity).toFixed(2);
  return {
    affiliation: isIOS ? 'Apple Store' : 'Google Play Market',
    coupon: order.promocode,
    currency: 'USD',
    tax: '0',
    shipping: '0',
    transaction_id: order.id,
    value: dollars,
    ...(screen && { screen_name: screen, screen_class: screen }),
    order_type: hired ? (hired.first_order ? 'first_order' : 'next_order') : null,
    service_type: selectTitles('services', order.service),
    type_of_work: type,
    work_level: selectTitles('levels', order.level),
    subject: selectTitles('subjects', order.category),
    deadline: String(dayjs(order.deadline).diff(dayjs(), 'day')),
    items: [{ item_name: type, price, quantity: order.quantity }],
  };
}

function reportHire({ order, price, first_order }: HireResult) {
  const { id, state } = Auth.currentUserValue ?? {};
  const customer_id = String(id);
  sendEvent(first_order ? 'FirstSale' : 'Rebill', {
    content_id: `OrderId - ${order}`,
    value: Billing.unAmount(price),
    currency: 'USD',
    customer_id,
  });
  if (remoteConfig.getBoolean('short_order_form')) {
    sendEvent('order_in_progress', { customer_id, user_status: String(state), order_id: order });
  }
}

/** The analytics and attribution events about purchases. */
export const orderTracking = {
  orderAnalytics: (
    name: string,
    hired: HireResult | null | undefined,
    order: Order,
    gateway?: string | null,
  ) =>
    quietly(name, () =>
      push(name, {
        ...cartOf(name, hired, order),
        customer_id: customerId(),
        payment_gateway: gateway || 'deposit',
      }),
    ),

  /** After a successful hire. */
  async hireOrderAnalytics(hired: HireResult, order: Order, gateway?: string | null) {
    if (AppConfig.mode !== 'prod') return;
    void orderTracking.orderAnalytics('purchase', hired, order, gateway);
    void orderTracking.appFlyersPurchase(order, hired.first_order);
    reportHire(hired);
  },

  appFlyersAddCart: (name: string, order: Order) =>
    quietly(name, () =>
      attribution.logEvent(name, {
        af_currency: 'USD',
        af_content_id: String(order.id),
        af_price: Billing.unAmount(order.price),
        af_quantity: order.quantity,
        af_content: selectTitles('types', order.product),
      }),
    ),

  appFlyersPurchase(order: Order, first = false) {
    const name = first ? 'first_purchase' : 'af_purchase';
    return quietly(name, () =>
      attribution.logEvent(name, {
        af_currency: 'USD',
        af_order_id: String(order.id),
        af_price: Billing.unAmount(order.price),
        af_revenue: Billing.unAmount(order.price),
        af_quantity: order.quantity,
        af_content: selectTitles('types', order.product),
      }),
    );
  },
};
