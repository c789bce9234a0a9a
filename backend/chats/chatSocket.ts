import { z } from 'zod';
import { orderPlace } from '../files/orderFiles';
import type { Account } from '../records/account';
import type { ChatRow } from '../records/talk';
import { me } from '../server/access';
import type { Endpoints } from '../server/endpoints';
import { Refusal, refuse, validate } from '../server/refusal';
import type { World } from '../server/world';
import { ownChat } from './chatRoutes';
import { isClosed } from './chats';
import { readUpTo, say, showTyping } from './messages';
import { messageFor } from './messageView';

const MOST_FILES = 10;

const ids = z.array(z.int()).default([]);
const commands = z.discriminatedUnion('command', [
  z.object({ command: z.literal('join'), chat: z.int() }),
  z.object({ command: z.literal('typing'), chat: z.int() }),
  z.object({ command: z.literal('last_seen_message'), chat: z.int(), message_id: z.int() }),
  z.object({
    command: z.literal('send'),
    chat: z.int(),
    front_id: z.string().regex(/^[\w-]{7,64}$/, 'This is no id of a message.'),
    text: z.string().trim().max(10_000, 'This message is too long.'),
    files_ids: ids,
    customer_files_ids: ids,
    executor_files_ids: ids,
    reply_message_id: z.int().optional(),
  }),
]);

type Command = z.output<typeof commands>;
type Message = Extract<Command, { command: 'send' }>;

/**
 * The ids of a message's files. Refuses unless each one is where the message says: among the files
 * that the sender, the customer or the writer has added to the order.
 */
function attached(world: World, { user }: Account, { orderId }: ChatRow, message: Message) {
  const { files_ids, customer_files_ids, executor_files_ids } = message;
  const isStored = (id: number, isMeant: (place: string, userId: number) => boolean) =>
    world.state.uploads.some(
      ({ file, place, userId }) => file.id === id && !file.is_deleted && isMeant(place, userId),
    );
  const places = (['customer', 'executor'] as const).map((owner) =>
    orderPlace(orderId ?? 0, owner),
  );
  const areThere =
    files_ids.every((id) =>
      isStored(id, (place, userId) => places.includes(place) && userId === user.id),
    ) &&
    customer_files_ids.every((id) => isStored(id, (place) => place === places[0])) &&
    executor_files_ids.every((id) => isStored(id, (place) => place === places[1]));
  const all = [...files_ids, ...customer_files_ids, ...executor_files_ids];
  if (!areThere) refuse('file_not_found', 'A file of this message was not found.');
  if (all.length > MOST_FILES) refuse('too_many_files', 'Attach total of max. 10 files');
  return all;
}

function post(world: World, person: Account, chat: ChatRow, message: Message) {
  const { front_id, text, reply_message_id } = message;
  const { id, state } = person.user;
  if (state === 'suspended') refuse('ACCOUNT_SUSPENDED', 'Your account was suspended');
  if (isClosed(world, chat)) refuse('chat_closed', 'This chat is closed.');
  const fileIds = attached(world, person, chat, message);
  if (!text && fileIds.length === 0) refuse('empty_message', 'Write something first.');
  if (reply_message_id && !chat.messages.some((one) => one.id === reply_message_id)) {
    refuse('reply_not_found', 'The message that you answer was not found.');
  }
  say(world, chat, { senderId: id, frontId: front_id, text, fileIds, answers: reply_message_id });
}

/**
 * The socket of an open chat. A refusal is sent as an `error` frame, which the app ignores: it asks
 * the REST API whether a message has arrived.
 */
export const chatSocketRoutes: Endpoints = (api, world) => {
  api.get('/stream/chat/', { websocket: true }, (socket, request) => {
    const person = me(request);
    const { id } = person.user;

    function take(frame: unknown) {
      const command = validate(commands, frame);
      const chat = ownChat(world, person, command.chat);
      if (command.command === 'join') {
        world.chatSockets.join(socket, chat.id);
        return world.chatSockets.answer(socket, { join: true, chat: chat.id });
      }
      if (world.chatSockets.chatOf(socket) !== chat.id)
        refuse('not_joined', 'Join this chat first.');
      if (command.command === 'typing') return showTyping(world, chat, person.profile.nickname);
      if (command.command === 'last_seen_message') {
        return readUpTo(world, chat, id, command.message_id);
      }
      const known = chat.messages.find(
        ({ senderId, frontId }) => senderId === id && frontId === command.front_id,
      );
      // The phone has sent it again because the first answer was lost.
      if (known) return world.chatSockets.answer(socket, messageFor(world, id, chat, known));
      post(world, person, chat, command);
    }

    world.chatSockets.add(id, socket, (frame) => {
      try {
        take(frame);
      } catch (failure) {
        if (!(failure instanceof Refusal)) throw failure;
        world.chatSockets.answer(socket, { error: failure.body });
      }
    });
  });
};
