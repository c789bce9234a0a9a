import { z } from 'zod';
import { chatInfo, chatOf } from '../chats/chats';
import { notify } from '../notifications/notify';
import { me } from '../server/access';
import type { Endpoints } from '../server/endpoints';
import { text } from '../server/fields';
import { page } from '../server/paging';
import { notFound, refuse, validate } from '../server/refusal';
import { accountById } from '../server/world';
import { bidOf, inviteOf, ownOrder, visibleOrder } from './access';
import { announceOrder } from './announce';
import { sendBadges } from './badges';
import { addComment } from './comments';
import { announceInvite } from './invites';
import { setMark } from './marks';
import { dueDate, orderView } from './orderView';
import { checkExtension } from './rules/deadline';

const comment = z.object({ order: z.int(), text });
const extension = z.object({ initial_deadline: z.iso.datetime({ offset: true }) });

const isOpen = ({ status }: { status: string }) => ['BIDDING', 'IN_PROGRESS'].includes(status);

/** One order as its customer and its writers read it, and what the customer adds to it. */
export const orderRoutes: Endpoints = (api, world) => {
  api.get('/order/:id/', async (request) => {
    const account = me(request);
    const { id } = account.user;
    const row = visibleOrder(world, account, (request.params as { id: string }).id);
    const view = orderView(world, account, row);
    setMark(world, id, row.id, { seen: new Date().toISOString() });
    const bid = bidOf(world, id, row.id);
    const invite = inviteOf(world, id, row.id);
    if (bid) bid.writer_read = true;
    if (invite && !invite.is_read) {
      invite.is_read = true;
      announceInvite(world, row, invite);
    }
    sendBadges(world, account);
    return view;
  });

  api.get('/order/:id/chat/', async (request) => {
    const account = me(request);
    const row = visibleOrder(world, account, (request.params as { id: string }).id);
    const chat = chatOf(world, account, row) ?? notFound('This chat');
    return chatInfo(chat, account.user.id, row);
  });

  api.get('/comments/description/:id/list/', async (request) => {
    const account = me(request);
    const row = visibleOrder(world, account, (request.params as { id: string }).id);
    const comments = world.state.comments
      .filter(({ orderId }) => orderId === row.id)
      .map(({ id, senderId, text: said, create_date }) => {
        const nickname = accountById(world, senderId)?.profile.nickname ?? '';
        return { id, sender: { nickname }, text: said, create_date };
      });
    setMark(world, account.user.id, row.id, { commentsSeen: new Date().toISOString() });
    sendBadges(world, account);
    return page(comments, request.query);
  });

  api.post('/comments/description/create/', async (request) => {
    const { order, text: said } = validate(comment, request.body);
    const row = ownOrder(world, request, order);
    if (!isOpen(row)) refuse('order_closed', 'This order takes no more comments.');
    return { id: addComment(world, row, said).id };
  });

  api.post('/order/deadline/:id/', async (request) => {
    const row = ownOrder(world, request);
    const { initial_deadline } = validate(extension, request.body);
    if (!isOpen(row)) refuse('order_closed', 'The deadline of this order is final.');
    checkExtension(initial_deadline, dueDate(row));
    row.extendedDeadline = new Date(initial_deadline).toISOString();
    const writer = row.contract && accountById(world, row.contract.writerId);
    if (writer) {
      notify(world, writer, 'EXTEND_DEADLINE', {
        customer_id: row.customerId,
        order_id: row.id,
        order_topic: row.topic ?? '',
        order_deadline: row.extendedDeadline,
      });
    }
    announceOrder(world, row);
    return { initial_deadline: row.extendedDeadline };
  });
};
