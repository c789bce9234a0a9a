import { z } from 'zod';
import type { OrderListItem } from '@/core/records/order';
import { me } from '../server/access';
import type { Endpoints } from '../server/endpoints';
import { page } from '../server/paging';
import { notFound, refuse, validate } from '../server/refusal';
import { accountById } from '../server/world';
import { listItem } from './listItem';
import { listedOrders } from './lists';

const publicItem = ({ id, topic, status, paid, review, ...row }: OrderListItem): OrderListItem => {
  const { deadline, status_change_date, language, product, level, service } = row;
  const paper = { deadline, status_change_date, language, product, level, service };
  return { id, topic, status, paid, review, ...paper };
};

const profile = z.object({ customer__id: z.coerce.number() });

export const orderListRoutes: Endpoints = (api, world) => {
  for (const role of ['customer', 'writer', 'applicant'] as const) {
    api.get(`/order/${role}/list/`, async (request) => {
      const account = me(request);
      if (account.user.role !== role) {
        refuse('permission_denied', `These orders belong to a ${role}.`);
      }
      const { objects, total } = page(listedOrders(world, account, request.query), request.query);
      return { objects: objects.map((row) => listItem(world, account, row)), total };
    });
  }

  /** What everybody sees of a customer's past. */
  api.get('/order/customer/list/profile/', async (request) => {
    const { customer__id } = validate(profile, request.query);
    const finished = world.state.orders.filter(
      ({ customerId, status }) => customerId === customer__id && status === 'COMPLETED',
    );
    const { objects, total } = page(finished, request.query);
    const owner = accountById(world, customer__id) ?? notFound('This customer');
    return { objects: objects.map((row) => publicItem(listItem(world, owner, row))), total };
  });
};
