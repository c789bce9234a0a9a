import type { FastifyRequest } from 'fastify';
import { z } from 'zod';
import type { ChatListItem, CrmChat } from '@/core/records/chat';
import { canAdd, orderPlace } from '../files/orderFiles';
import type { Account } from '../records/account';
import type { ChatRow } from '../records/talk';
import { me } from '../server/access';
import type { Endpoints } from '../server/endpoints';
import { page } from '../server/paging';
import { notFound, Refusal, validate } from '../server/refusal';
import type { World } from '../server/world';
import { chatsOf, isClosed, typeOf } from './chats';
import { chatRowFor } from './listItem';
import { memberIds, memberOf, orderOf } from './members';
import { messageFor } from './messageView';
import { rateChat, rateInfo } from './rates';

const MOST_FILES = 10;

const segment = z.object({ is_active: z.stringbool().default(true) });
const range = z.object({
  limit: z.coerce.number().int().min(1).max(500).default(100),
  message_id: z.coerce.number().int().optional(),
  direction: z.literal('top').optional(),
});

/**
 * The list of a user's chats. For a customer, the chats with all bidders on one order are one row.
 */
function listOf(world: World, person: Account, isActive: boolean): ChatListItem[] {
  const rows = chatsOf(world, person)
    .filter((chat) => isClosed(world, chat) !== isActive)
    .filter((chat) => chat.messages.length > 0 || typeOf(world, chat) === 'ORDER')
    .map((chat) => chatRowFor(world, person, chat))
    .sort((one, other) => timeOf(other) - timeOf(one));
  const isGrouped = ({ chat_type }: ChatListItem) =>
    person.user.role === 'customer' && ['BID', 'INVITEEXECUTOR'].includes(chat_type);
  return rows.flatMap((row, index) => {
    if (!isGrouped(row)) return row;
    const isSameOrder = (one: ChatListItem) => one.order_id === row.order_id && isGrouped(one);
    if (rows.findIndex(isSameOrder) < index) return [];
    const bids = rows.filter(isSameOrder);
    return { ...row, avatar: bids.flatMap(({ avatar }) => avatar), bids };
  });
}

const timeOf = ({ last_message_date }: ChatListItem) => Date.parse(last_message_date ?? 0) || 0;

function recordOf(world: World, person: Account, chat: ChatRow): CrmChat {
  const order = orderOf(world, chat);
  const closed = isClosed(world, chat);
  const side = person.user.role === 'customer' ? 'customer' : 'executor';
  const places = (['customer', 'executor'] as const).map((owner) =>
    orderPlace(chat.orderId ?? 0, owner),
  );
  return {
    id: chat.id,
    order_id: chat.orderId,
    status: closed ? 'CLOSED' : 'OPENED',
    modify_date:
      chat.moderated?.date ??
      (closed ? order?.status_change_date : chat.messages.at(-1)?.date) ??
      new Date().toISOString(),
    order_file_exists: world.state.uploads.some(
      ({ place, file }) => places.includes(place) && !file.is_deleted,
    ),
    files_config: {
      can_upload_file: order !== undefined && !closed && canAdd(person, order, side),
      max_files_number_in_message: MOST_FILES,
    },
    members: memberIds(world, chat).map((id) => memberOf(world, id)),
    user_rate_info: rateInfo(world, person, chat),
  };
}

/** A chat that the person belongs to; for anybody else there is none. */
export function ownChat(world: World, person: Account, id: unknown): ChatRow {
  const chat = chatsOf(world, person).find((one) => String(one.id) === String(id));
  return chat ?? notFound('This chat');
}

/**
 * The list of chats, their messages and ratings. New messages are sent over the chat's own socket.
 */
export const chatRoutes: Endpoints = (api, world) => {
  const named = (request: FastifyRequest) =>
    ownChat(world, me(request), (request.params as { id: string }).id);

  api.get('/chat/', async (request) => {
    const { is_active } = validate(segment, request.query);
    return page(listOf(world, me(request), is_active), request.query);
  });

  api.get('/crm_chat/:id/', async (request) => recordOf(world, me(request), named(request)));

  api.get('/crm_chat/:id/messages/', async (request) => {
    const chat = named(request);
    const { limit, message_id } = validate(range, request.query);
    const end = message_id ? chat.messages.findIndex(({ id }) => id === message_id) : undefined;
    if (end === -1) notFound('This message');
    const rows = chat.messages.slice(0, end).slice(-limit);
    const objects = rows.map((row) => messageFor(world, me(request).user.id, chat, row));
    return { objects, total: chat.messages.length };
  });

  api.get('/crm_chat/:id/messages/:front_id/', async (request) => {
    const chat = named(request);
    const { front_id } = request.params as { front_id: string };
    const { id } = me(request).user;
    const row = chat.messages.find(
      ({ senderId, frontId }) => senderId === id && frontId === front_id,
    );
    if (row) return messageFor(world, id, chat, row);
    throw new Refusal(404, { code: 'MESSAGE_NOT_FOUND', message: 'This message was not found.' });
  });

  api.put('/crm_chat/:id/rates/', async (request) => {
    rateChat(world, me(request), named(request), request.body);
    return {};
  });
};
