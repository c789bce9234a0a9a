import type { FastifyRequest } from 'fastify';
import { z } from 'zod';
import { balanceOf } from '../money/balance';
import { notify } from '../notifications/notify';
import type { OrderRow } from '../records/order';
import { me } from '../server/access';
import type { Endpoints } from '../server/endpoints';
import { cents } from '../server/fields';
import { refuse, refuseField, validate } from '../server/refusal';
import { accountById } from '../server/world';
import { ownOrder } from './access';
import { announceOrder } from './announce';
import { moveMoney } from './moveMoney';
import { orderView } from './orderView';
import { typeOf, workPrice } from './rules/price';

const MOST_UNITS = 400;

const size = z.object({ quantity: z.number().positive('Add at least a part of a page.') });
const amount = z.object({ amount: cents });

/** Kept with one decimal. */
const rounded = (value: number) => Math.round(value * 10) / 10;

/** More pages, slides or tasks for an order that a writer works on. */
export const extraSizeRoutes: Endpoints = (api, world) => {
  const running = (request: FastifyRequest): OrderRow => {
    const row = ownOrder(world, request);
    if (row.status !== 'IN_PROGRESS') refuse('not_in_progress', 'This order is not in progress.');
    return row;
  };

  /** Priced as on the day of the order, so that the price stays while the customer decides. */
  const extra = (request: FastifyRequest, row: OrderRow) => {
    const { quantity } = validate(size, request.body);
    if (row.quantity + quantity > MOST_UNITS) {
      refuseField('quantity', `The largest size is ${MOST_UNITS}.`);
    }
    const from = Date.parse(row.placed?.date ?? row.created);
    return { quantity, price: workPrice({ ...row, quantity }, row.deadline, from) };
  };

  api.post('/order/:id/extra-quantity/get-price/', async (request) => ({
    price: extra(request, running(request)).price,
  }));

  api.post('/order/:id/contract/add-quantity/check/', async (request) => {
    running(request);
    const customer_balance = balanceOf(me(request));
    const missing = validate(amount, request.body).amount - customer_balance;
    return { amount_to_deposit: Math.max(0, missing), customer_balance };
  });

  api.post('/order/:id/contract/add-quantity/', async (request) => {
    const row = running(request);
    const { quantity, price } = extra(request, row);
    const former = row.quantity;
    moveMoney(world, row, 'quantity', price);
    row.quantity = rounded(former + quantity);
    // With speaker notes, `words_count` is the number of words for each slide.
    if (typeOf(row)?.quantity_type_key !== 'slides_with_notes') {
      row.words_count = Math.round((row.words_count / former) * row.quantity);
    }
    const writer = row.contract && accountById(world, row.contract.writerId);
    if (writer) {
      notify(world, writer, 'UPDATE_ORDER_QUANTITY', {
        order_id: row.id,
        previous_value: former,
        new_value: row.quantity,
        quantity_type: typeOf(row)?.quantity_type_key ?? 'pages',
      });
    }
    announceOrder(world, row);
    return orderView(world, me(request), row);
  });
};
