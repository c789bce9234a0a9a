import type { ChatMessage, QuotedMessage } from '@/core/records/chat';
import type { OrderFile } from '@/core/records/file';
import { fileFor } from '../files/orderFiles';
import type { ChatRow, MessageRow } from '../records/talk';
import { accountById, type World } from '../server/world';
import { memberIds, memberOf, orderOf } from './members';

/** The files of a message as one member sees them. */
function filesFor(world: World, viewerId: number, chat: ChatRow, row: MessageRow): OrderFile[] {
  const viewer = accountById(world, viewerId);
  const order = orderOf(world, chat);
  if (!viewer || !order) return [];
  return (row.fileIds ?? []).flatMap((id) => {
    const upload = world.state.uploads.find(({ file }) => file.id === id);
    return upload ? fileFor(viewer, order, upload) : [];
  });
}

function coreOf(world: World, viewerId: number, chat: ChatRow, row: MessageRow): QuotedMessage {
  return {
    id: row.id,
    text: row.text,
    user: memberOf(world, row.senderId),
    files: filesFor(world, viewerId, chat, row),
    hidden: row.hidden ?? false,
    removed: row.removed ? { by_admin: true } : null,
  };
}

/** A message as one member gets it. */
export function messageFor(
  world: World,
  viewerId: number,
  chat: ChatRow,
  row: MessageRow,
): ChatMessage {
  const answered = chat.messages.find(({ id }) => id === row.answers);
  const readers = memberIds(world, chat).filter((id) => id !== row.senderId);
  return {
    ...coreOf(world, viewerId, chat, row),
    front_id: row.frontId ?? null,
    theme: row.senderId === null ? 'SYSTEM' : 'DEFAULT',
    create_date: row.date,
    info: readers.map((id) => ({
      status: row.readBy.includes(id) ? 'READ' : 'DELIVERED',
      reader: { id },
    })),
    reply_message: answered ? coreOf(world, viewerId, chat, answered) : null,
  };
}
