import { Billing } from '@/core/billing';
import { Constants } from '@/core/constants';
import { isIOS } from '@/core/isIOS';
import type { DirectoryEntry } from '@/core/records/directory';
import type { Order } from '@/core/records/order';
import { customerId } from '@/core/tracking/customerId';
import { sendEvent } from '@/core/tracking/sendEvent';
import type { OrderFormModel } from '../model/OrderFormModel';
import { openStepOf } from '../model/stepFlow';

const DAY_MS = 86_400_000;

/** Leaves out unknown members: analytics don't take empty values. */
function told<Fields extends object>(fields: Fields): Partial<Fields> {
  const known = Object.entries(fields).filter(
    ([, value]) => (value ?? null) !== null && !Number.isNaN(value),
  );
  return Object.fromEntries(known) as Partial<Fields>;
}

/** Reports that the form was closed, or its draft deleted. */
export function reportClose(
  name: 'of_close_click' | 'of_discard_draft_popup',
  { draft, stepsOf }: OrderFormModel,
) {
  const params = {
    screen_name: openStepOf(stepsOf())?.screen_name,
    screen_class: draft.isGuest ? 'Order Form Without Sign Up' : 'Order Form New',
    button_text: name === 'of_discard_draft_popup' ? 'Delete' : undefined,
    order_id: draft.id,
    customer_id: customerId(),
  };
  sendEvent(name, told(params));
}

const titleOf = (entries: DirectoryEntry[] | undefined, value: number) =>
  entries?.find((entry) => entry.value === value)?.title;

/** Reports that an order of this form was placed. */
export function reportPlaced(order: Order) {
  const { types, services, levels } = Constants.directoryValue ?? {};
  const { id, quantity, promocode, bid_creation_counter, deadline } = order;
  const value = Billing.unAmount(order.order_price);
  const price = value / quantity;
  const type_of_work = titleOf(types, order.product);
  const service_type = titleOf(services, order.service);
  const days = bid_creation_counter
    ? Math.trunc((Date.parse(deadline) - Date.parse(bid_creation_counter)) / DAY_MS)
    : undefined;
  const item = told({
    item_name: type_of_work,
    item_category: service_type,
    coupon: promocode,
    price,
    quantity,
  });
  const cart = {
    currency: 'USD',
    affiliation: isIOS ? 'Apple Store' : 'Google Play Market',
    value,
    coupon: promocode,
    items: [item],
    price,
    quantity,
    order_id: Number(id),
    type_of_work,
    service_type,
    work_level: titleOf(levels, order.level),
    deadline: days,
    screen_name: 'Order Form Eleventh Step',
    screen_class: 'Order Form New',
    customer_id: customerId(),
  };
  sendEvent('add_to_cart', told(cart));
  sendEvent('place_order', { content_id: `OrderId - ${id}` });
}
