import type { FastifyRequest } from 'fastify';
import { z } from 'zod';
import type { Writer } from '@/core/records/writer';
import { experienceIn, subjectId } from '../accounts/stats';
import { writerFor } from '../accounts/writers';
import { bidOf, inviteOf, ownOrder } from '../orders/access';
import { tellOrder } from '../orders/announce';
import type { Account } from '../records/account';
import type { ReviewRow } from '../records/review';
import { me } from '../server/access';
import type { Endpoints } from '../server/endpoints';
import { page } from '../server/paging';
import { notFound, refuse, validate } from '../server/refusal';
import { accountById } from '../server/world';

const flag = z.enum(['true', 'false']).transform((text) => text === 'true');
const catalogue = z.object({
  list: z.enum(['all', 'my', 'blocked']).default('all'),
  ordering: z.enum(['rating', '-is_online', 'availability', 'mostrelevant']).default('rating'),
  filter: z.string().default('all'),
  search: z.string().trim().toLowerCase().default(''),
  is_online: flag.optional(),
  /** The phone's own time, without a zone. */
  last_seen_after: z
    .string()
    .transform((text) => Date.parse(text.replace(' ', 'T')))
    .optional(),
});
const reviewQuery = z.object({
  writer: z.coerce.number().int(),
  comments_on_top: flag.default(false),
  rate: z.coerce.number().int().min(1).max(5).optional(),
});
const favourite = z.object({ writer_id: z.int(), to_favourite: z.boolean() });
const blocking = z.object({ executor: z.int() });

const MARKS = [1, 2, 3, 4, 5];
const MARK_TITLES = ['1 star', '2 stars', '3 stars', '4 stars', '5 stars'];

const byRating = (one: Writer, other: Writer) =>
  (other.stats.rating ?? 0) - (one.stats.rating ?? 0) ||
  (other.stats.reviews ?? 0) - (one.stats.reviews ?? 0);
const lastSeen = ({ is_online, is_online_date_modified: date }: Writer) =>
  is_online ? Date.now() : Date.parse(date ?? '') || 0;
const byPresence = (one: Writer, other: Writer) => Number(other.is_online) - Number(one.is_online);

/** The list with an id added or removed. */
const marked = (ids: number[], id: number, isIn: boolean) =>
  isIn ? [...new Set([...ids, id])] : ids.filter((other) => other !== id);

/** The directory of writers, what customers wrote about them, and whom a customer likes. */
export const writerRoutes: Endpoints = (api, world) => {
  const guest = { config: { guest: true } };

  const listFor = (
    viewer: Account | null,
    query: unknown,
    isOffered: (writerId: number) => boolean = () => true,
    wanted?: number,
  ) => {
    const { list, ordering, filter, search, is_online, last_seen_after } = validate(
      catalogue,
      query,
    );
    const subject = Number(/^subjects=(\d+)$/.exec(filter)?.[1] ?? 0);
    const isWanted = ({ user, profile }: Account) =>
      user.role === 'writer' &&
      user.state === 'active' &&
      (!subject || profile.subjects?.some(({ value }) => value === subject)) &&
      profile.nickname.toLowerCase().includes(search);
    const isListed = (writer: Writer) =>
      isOffered(writer.id) &&
      (!is_online || writer.is_online) &&
      (!last_seen_after || lastSeen(writer) >= last_seen_after) &&
      (list === 'all' || (list === 'my' ? writer.is_favourite : writer.is_blocked));
    const writers = world.state.accounts
      .filter(isWanted)
      .map((account) => writerFor(world, viewer, account))
      .filter(isListed)
      .sort(byRating);
    if (ordering === '-is_online' || ordering === 'availability') writers.sort(byPresence);
    if (ordering === 'mostrelevant') {
      writers.sort((one, other) => experienceIn(other, wanted) - experienceIn(one, wanted));
    }
    return page(writers, query);
  };

  const reviews = async ({ query }: FastifyRequest) => {
    const { writer, comments_on_top, rate } = validate(reviewQuery, query);
    const isWanted = ({ writerId, rate_value }: ReviewRow) =>
      writerId === writer && (!rate || rate_value === rate);
    const rows = world.state.reviews.filter(isWanted);
    if (comments_on_top) {
      rows.sort((one, other) => Number(!one.review_comment) - Number(!other.review_comment));
    }
    return page(rows, query);
  };

  const writer = (id: number) => {
    const account = accountById(world, id);
    return account?.user.role === 'writer' ? account.user.id : notFound('This writer');
  };

  const customer = (request: FastifyRequest) => {
    const account = me(request);
    if (account.user.role === 'customer') return account;
    return refuse('permission_denied', 'Only customers can do this.');
  };

  api.get('/writers/', async (request) => listFor(me(request), request.query));
  api.get('/writers/external/app/', guest, async ({ query }) =>
    listFor(null, { ...(query as object), list: 'all' }),
  );

  /** Writers who can still be invited to an order, or have been. */
  const invitable = (request: FastifyRequest, list: string) => {
    const order = ownOrder(world, request);
    const query = { ...(request.query as object), list };
    const isFree = (id: number) => !bidOf(world, id, order.id);
    const { objects, total } = listFor(me(request), query, isFree, subjectId(order));
    const isInvited = (id: number) => inviteOf(world, id, order.id)?.state === 'OPENED';
    return { objects: objects.map((one) => ({ ...one, invited: isInvited(one.id) })), total };
  };
  api.get('/order/customer/:id/writers/', async (request) => invitable(request, 'all'));
  api.get('/order/customer/:id/writers/favourite/', async (request) => invitable(request, 'my'));

  api.get('/order/customer/not_invited/', async (request) => {
    const { writer: writerId } = validate(reviewQuery, request.query);
    const { profile } = accountById(world, writer(writerId)) ?? notFound('This writer');
    const open = world.state.orders.filter(
      ({ id, customerId, status }) =>
        customerId === me(request).user.id && status === 'BIDDING' && !bidOf(world, writerId, id),
    );
    return {
      objects: open.map(({ id, topic, language }) => ({
        id,
        topic,
        invited: inviteOf(world, writerId, id)?.state === 'OPENED',
        is_language_matched: profile.languages?.some(({ value }) => value === language) ?? false,
      })),
    };
  });

  api.get('/order/reviews/executor/', reviews);
  api.get('/writers/external/app/reviews/', guest, reviews);

  api.get('/order/reviews/executor/rates/', guest, async ({ query }) => {
    const { writer: writerId } = validate(reviewQuery, query);
    const all = world.state.reviews.filter((review) => review.writerId === writerId);
    const rates = MARKS.map((value, index) => {
      const qty = all.filter(({ rate_value }) => rate_value === value).length;
      const percentage = all.length > 0 ? Math.round((qty / all.length) * 100) : 0;
      return [value, { value, title: MARK_TITLES[index], qty, percentage }];
    });
    return { rates: Object.fromEntries(rates) };
  });

  api.put('/customers/favourite-executor/', async (request) => {
    const { writer_id, to_favourite } = validate(favourite, request.body);
    const account = customer(request);
    account.favouriteWriters = marked(account.favouriteWriters, writer(writer_id), to_favourite);
    return {};
  });

  for (const action of ['block', 'unblock']) {
    api.post(`/customers/${action}-executor/`, async (request) => {
      const { executor } = validate(blocking, request.body);
      const account = customer(request);
      const id = writer(executor);
      account.blockedWriters = marked(account.blockedWriters, id, action === 'block');
      const other = accountById(world, id);
      for (const order of world.state.orders) {
        // The customer's orders leave the writer's lists, or come back.
        if (!other || order.customerId !== account.user.id || order.status !== 'BIDDING') continue;
        tellOrder(world, other, order, action === 'block' ? 'ends' : 'begins');
      }
      return {};
    });
  }
};
