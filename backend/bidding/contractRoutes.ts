import { z } from 'zod';
import { readCancellation, CUSTOMER_REASONS, WRITER_REASONS } from '../orders/cancellation';
import { announceOrder } from '../orders/announce';
import { orderView } from '../orders/orderView';
import { contractFigures } from '../orders/rules/contract';
import { me } from '../server/access';
import type { Family } from '../server/family';
import { read, refuse, refuseField } from '../server/refusal';
import { checkDelivery, endContract, notifyOther, releaseUpTo, reopen } from './contract';
import { handOver } from './evidence';
import { checkRunning, customerOf, hiredOrder } from './hiredOrder';

/** From here on an early end counts as a completed order. */
const COMPLETED_FROM = 70;

const percent = z.int('Choose a whole percentage.').min(0).max(100);
const payment = z.object({ percent, confirmed: z.boolean().default(false) });
const CLOSED = 'COMPENSATION_AND_CLOSED_FOR_ORDER';

/** How a contract is paid out, ended and taken up again. Percentages count from the beginning. */
export const contractRoutes: Family = (api, world) => {
  api.post('/order/:id/contract/pay/', async (request) => {
    const sent = read(payment, request.body);
    const customer = customerOf(request);
    const order = hiredOrder(world, request);
    checkRunning(order);
    const isEnd = sent.percent === 100;
    if (!isEnd && sent.percent <= contractFigures(order.contract).paid_percent) {
      refuseField('percent', 'Release more than you have released already.');
    }
    checkDelivery(world, order, isEnd, sent.confirmed);
    releaseUpTo(world, order, sent.percent);
    if (isEnd) {
      endContract(world, order, { by: customer, status: 'COMPLETED', cancellation: null });
    } else {
      announceOrder(world, order);
    }
    const template = isEnd ? CLOSED : 'COMPENSATION_FOR_ORDER';
    notifyOther(world, order, customer, template, { percent: sent.percent });
    return orderView(world, customer, order);
  });

  api.post('/order/:id/contract/complete/', async (request) => {
    const sent = read(payment, request.body);
    const customer = customerOf(request);
    const order = hiredOrder(world, request);
    checkRunning(order);
    if (sent.percent < COMPLETED_FROM) {
      refuseField('percent', `Release at least ${COMPLETED_FROM}% to complete the order.`);
    }
    const cancellation =
      sent.percent < 100 ? readCancellation(customer, request.body, CUSTOMER_REASONS) : null;
    checkDelivery(world, order, true, sent.confirmed);
    handOver(world, request, order);
    releaseUpTo(world, order, sent.percent);
    endContract(world, order, { by: customer, status: 'COMPLETED', cancellation });
    notifyOther(world, order, customer, CLOSED, { percent: sent.percent });
    return orderView(world, customer, order);
  });

  api.post('/order/:id/contract/cancel/', async (request) => {
    const account = me(request);
    const isCustomer = account.user.role === 'customer';
    const order = hiredOrder(world, request);
    checkRunning(order);
    const reasons = isCustomer ? CUSTOMER_REASONS : WRITER_REASONS;
    const cancellation = readCancellation(account, request.body, reasons);
    if (isCustomer) {
      const sent = read(payment, request.body);
      if (sent.percent >= COMPLETED_FROM) {
        refuseField('percent', `An order with ${COMPLETED_FROM}% released is completed.`);
      }
      checkDelivery(world, order, true, sent.confirmed);
      handOver(world, request, order);
      releaseUpTo(world, order, sent.percent);
    }
    endContract(world, order, { by: account, status: 'CANCELED', cancellation });
    const reason = reasons.find(({ id }) => id === cancellation.reason)?.name ?? '';
    const template = isCustomer ? 'CUSTOMER_CONTRACT_CANCELED' : 'WRITER_CONTRACT_CANCELED';
    const role = isCustomer ? 'customer' : 'writer';
    notifyOther(world, order, account, template, { role, reason });
    return orderView(world, account, order);
  });

  for (const [what, status] of [
    ['cancel', 'CANCELED'],
    ['complete', 'COMPLETED'],
  ] as const) {
    api.get(`/order/:id/contract/undo-${what}/`, async (request) => {
      const account = me(request);
      // It moves money though it is a GET, which the suspended may send.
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
