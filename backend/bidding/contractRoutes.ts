import { z } from 'zod';
import { COMPLETED_FROM, contractFigures } from '../money/contractFigures';
import { readCancellation, CUSTOMER_REASONS, WRITER_REASONS } from '../orders/cancellation';
import { orderView } from '../orders/orderView';
import { me } from '../server/access';
import type { Endpoints } from '../server/endpoints';
import { refuse, refuseField, validate } from '../server/refusal';
import { cancel, checkDelivery, checkPercent, complete, release, reopen } from './contract';
import { giveToSupport } from './evidence';
import { checkRunning, customerOf, hiredOrder } from './hiredOrder';

const percent = z.int('Choose a whole percentage.').min(0).max(100);
const payment = z.object({ percent, confirmed: z.boolean().default(false) });

/** Pays out, ends and reopens contracts. A percentage includes what was released before. */
export const contractRoutes: Endpoints = (api, world) => {
  api.post('/order/:id/contract/pay/', async (request) => {
    const sent = validate(payment, request.body);
    const customer = customerOf(request);
    const order = hiredOrder(world, request);
    checkRunning(order);
    const isEnd = sent.percent === 100;
    if (!isEnd && sent.percent <= contractFigures(order.contract).paid_percent) {
      refuseField('percent', 'Release more than you have released already.');
    }
    checkDelivery(world, order, isEnd, sent.confirmed);
    const pay = isEnd ? complete : release;
    pay(world, order, customer, sent.percent);
    return orderView(world, customer, order);
  });

  api.post('/order/:id/contract/complete/', async (request) => {
    const sent = validate(payment, request.body);
    const customer = customerOf(request);
    const order = hiredOrder(world, request);
    checkRunning(order);
    if (sent.percent < COMPLETED_FROM) {
      refuseField('percent', `Release at least ${COMPLETED_FROM}% to complete the order.`);
    }
    const cancellation =
      sent.percent < 100 ? readCancellation(customer, request.body, CUSTOMER_REASONS) : null;
    checkPercent(order, sent.percent);
    checkDelivery(world, order, true, sent.confirmed);
    giveToSupport(world, request, order);
    complete(world, order, customer, sent.percent, cancellation);
    return orderView(world, customer, order);
  });

  api.post('/order/:id/contract/cancel/', async (request) => {
    const account = me(request);
    const isCustomer = account.user.role === 'customer';
    const order = hiredOrder(world, request);
    checkRunning(order);
    const reasons = isCustomer ? CUSTOMER_REASONS : WRITER_REASONS;
    const cancellation = readCancellation(account, request.body, reasons);
    if (!isCustomer) {
      cancel(world, order, account, cancellation);
      return orderView(world, account, order);
    }
    const sent = validate(payment, request.body);
    if (sent.percent >= COMPLETED_FROM) {
      refuseField('percent', `An order with ${COMPLETED_FROM}% released is completed.`);
    }
    checkPercent(order, sent.percent);
    checkDelivery(world, order, true, sent.confirmed);
    giveToSupport(world, request, order);
    cancel(world, order, account, cancellation, sent.percent);
    return orderView(world, account, order);
  });

  for (const [what, status] of [
    ['cancel', 'CANCELED'],
    ['complete', 'COMPLETED'],
  ] as const) {
    api.get(`/order/:id/contract/undo-${what}/`, async (request) => {
      const account = me(request);
      // Suspended users may send GET requests, but this one moves money.
      if (account.user.state === 'suspended') {
        refuse('ACCOUNT_SUSPENDED', 'Your account was suspended');
      }
      const order = hiredOrder(world, request);
      if (order.status !== status) refuse('cannot_undo', 'This order is open or ended otherwise.');
      const decided = order.cancellation?.by ?? order.customerId;
      if (decided !== account.user.id) {
        refuse('permission_denied', 'Only the side that ended the contract can undo it.');
      }
      reopen(world, order, account);
      return orderView(world, account, order);
    });
  }
};
