import type { FastifyRequest } from 'fastify';
import { z } from 'zod';
import type { SpamType } from '@/core/records/contract';
import type { OrderMark } from '../records/mark';
import { me } from '../server/access';
import type { Endpoints } from '../server/endpoints';
import { refuse, refuseField, validate } from '../server/refusal';
import { visibleOrder } from './access';
import { markOf, setMark } from './marks';

const SPAM_REASONS: SpamType[] = [
  { id: 1, title: 'Advertising' },
  { id: 2, title: 'The same order was placed several times' },
  { id: 4, title: 'Contact details in the description' },
  { id: 5, title: 'This is no order' },
  { id: 3, title: 'Other' },
];
const OTHER = 3;

const spam = z.object({
  spam_reason_type: z.coerce.number('Choose a reason.'),
  spam_reason_text: z.string().trim().max(5_000).nullish(),
});

const ACTIONS: Record<string, Partial<OrderMark>> = {
  save: { saved: true },
  unsave: { saved: false },
  hide: { hidden: true },
  unhide: { hidden: false },
};

/** The writer's own marks on orders: saved, hidden, spam. */
export const writerMarkRoutes: Endpoints = (api, world) => {
  const place = (request: FastifyRequest) => {
    const account = me(request);
    if (account.user.role !== 'writer') refuse('permission_denied', 'Only writers can do this.');
    const row = visibleOrder(world, account, (request.params as { id: string }).id);
    return [account.user.id, row.id] as const;
  };

  for (const [action, changes] of Object.entries(ACTIONS)) {
    api.post(`/order/writer/:id/${action}/`, async (request) => {
      setMark(world, ...place(request), changes);
      return {};
    });
  }

  api.get('/order/spam/reasons/', async () => SPAM_REASONS);

  api.post('/order/:id/spam/', async (request) => {
    const { spam_reason_type: reason, spam_reason_text: said } = validate(spam, request.body);
    if (!SPAM_REASONS.some(({ id }) => id === reason)) {
      refuseField('spam_reason_type', 'Choose one of the reasons.');
    }
    if (reason === OTHER && !said) refuseField('spam_reason_text', 'Please tell us the reason.');
    const where = place(request);
    if (markOf(world, ...where).spamCleared) {
      refuse('spam_was_checked', 'We have checked this order. It is no spam.');
    }
    setMark(world, ...where, { spam: { reason, text: said ?? '' } });
    return {};
  });

  api.delete('/order/:id/spam/', async (request) => {
    setMark(world, ...place(request), { spam: undefined });
    return {};
  });
};
