import type { FastifyRequest } from 'fastify';
import { z } from 'zod';
import { me } from '../server/access';
import type { Endpoints } from '../server/endpoints';
import { refuse, refuseField, validate } from '../server/refusal';
import { ownOrder, visibleOrder } from './access';
import { announceOrder } from './announce';
import {
  BIDDING_REASONS,
  CUSTOMER_REASONS,
  readCancellation,
  WRITER_REASONS,
} from './cancellation';
import { closeBids, setStatus } from './changes';
import { newDraft } from './newOrder';
import { orderView } from './orderView';
import { checkDeadline } from './rules/deadline';

const RUNNING = ['DRAFT', 'BIDDING', 'IN_PROGRESS'];

const locking = z.object({ locked: z.literal(true) });
const password = z.object({ password: z.string() });
const resubmission = z.object({
  deadline: z.iso.datetime({ offset: true }),
  for_final_date: z.string().nullish(),
});

/** Makes an order private or public, and locks, archives, cancels or resubmits it. */
export const orderStateRoutes: Endpoints = (api, world) => {
  const inBidding = (request: FastifyRequest) => {
    const row = ownOrder(world, request);
    if (row.status !== 'BIDDING') refuse('not_in_bidding', 'Writers no longer bid on this order.');
    return row;
  };

  api.post('/order/:id/to-public/', async (request) => {
    const row = inBidding(request);
    const isNew = row.is_private;
    row.is_private = false;
    if (isNew) announceOrder(world, row, 'begins');
    return orderView(world, me(request), row);
  });

  api.post('/order/:id/to-private/', async (request) => {
    const row = inBidding(request);
    if (!me(request).settings.available_private_order) {
      refuse('no_private_orders', 'Private orders are not available to you yet.');
    }
    row.is_private = true;
    announceOrder(world, row, 'ends');
    return orderView(world, me(request), row);
  });

  api.post('/order/customer/:id/lock/', async (request) => {
    const row = ownOrder(world, request);
    validate(locking, request.body);
    if (RUNNING.includes(row.status)) {
      refuse('order_is_open', 'Only an order that is over can be locked.');
    }
    row.locked = true;
    announceOrder(world, row);
    return { locked: true };
  });

  api.put('/order/:id/archive/', async (request) => {
    const row = ownOrder(world, request);
    if (!row.locked) refuse('order_not_locked', 'Lock the order before you archive it.');
    row.archived = true;
    announceOrder(world, row);
    return { archived: true };
  });

  api.put('/order/:id/unzip/', async (request) => {
    const row = ownOrder(world, request);
    if (validate(password, request.body).password !== me(request).password) {
      refuseField('password', 'The password is incorrect. Please try again.');
    }
    row.archived = false;
    announceOrder(world, row);
    return { archived: false };
  });

  api.get('/order/:id/canceled-types/', async (request) => {
    const account = me(request);
    const row = visibleOrder(world, account, (request.params as { id: string }).id);
    if (account.user.role !== 'customer') return WRITER_REASONS;
    return row.status === 'BIDDING' ? BIDDING_REASONS : CUSTOMER_REASONS;
  });

  api.post('/order/bid/:id/cancel_order/', async (request) => {
    const row = inBidding(request);
    row.cancellation = readCancellation(me(request), request.body, BIDDING_REASONS);
    setStatus(row, me(request), 'CANCELED');
    closeBids(world, row);
    announceOrder(world, row, 'ends');
    return orderView(world, me(request), row);
  });

  /** Places a canceled order again for other writers; its price stays. */
  api.post('/order/:id/resubmit/', async (request) => {
    const row = ownOrder(world, request);
    const { deadline, for_final_date = null } = validate(resubmission, request.body);
    if (row.status !== 'CANCELED' || !row.placed || row.resubmittedAs !== null) {
      refuse('not_resubmittable', 'This order cannot be placed again.');
    }
    checkDeadline(deadline);
    const customer = me(request);
    const paper = { ...row, deadline: new Date(deadline).toISOString(), for_final_date };
    const fresh = newDraft(world.state.newId(), customer.user.id, paper);
    fresh.placed = { ...row.placed, date: fresh.created };
    fresh.budget = row.budget;
    row.resubmittedAs = fresh.id;
    world.state.orders.unshift(fresh);
    setStatus(fresh, customer, 'BIDDING');
    announceOrder(world, row);
    announceOrder(world, fresh, 'begins');
    return orderView(world, customer, fresh);
  });
};
