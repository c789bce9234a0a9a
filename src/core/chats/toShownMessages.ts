import type { ChatMember, ChatMessage, MessageReceipt, QuotedMessage } from '../records/chat';
import type { User } from '../records/user';
import { translate } from '../texts';
import type { ShownAuthor, ShownMessage, ShownQuote } from './ShownMessage';

type Reader = Pick<User, 'id'>;

/** Whether somebody else than the user has read the message. */
export const checkMessageRead = (info: MessageReceipt[] = [], user: Reader) =>
  info.some(({ status, reader }) => status === 'READ' && reader?.id !== user.id);

/** The text of a message, or a notice in its place if an administrator has removed it. */
export const textOf = ({ removed }: Pick<ChatMessage, 'removed'>, text: string) =>
  removed?.by_admin ? translate('CHAT_GENERAL.THIS_MESSAGE_REMOVED') : text;

export const authorOf = ({ id, nickname, role, avatar }: ChatMember): ShownAuthor => ({
  _id: String(id ?? ''),
  name: nickname ?? '',
  role: role ?? '',
  avatar,
});

/** The text of a quoted message. A message that only carries files has a blank text. */
export const quotedText = (text: string) => (text.trim() ? text : 'File(s) attached to order.');

export const quoteOf = (quoted: QuotedMessage): ShownQuote => ({
  ...quoted,
  text: textOf(quoted, quotedText(quoted.text ?? '')),
  files: quoted.files ?? [],
  user: quoted.user && authorOf(quoted.user),
});

/** Messages of the server as the user sees them. */
export const toShownMessages = (messages: ChatMessage[], user: Reader): ShownMessage[] =>
  messages.map((message) => {
    const { id, front_id, text, create_date, files, hidden, removed, reply_message } = message;
    const info = message.info ?? [];
    const system = message.user?.role === 'System';
    const isOwn = ({ reader }: MessageReceipt) => reader?.id === user.id;
    return {
      _id: front_id || id,
      id,
      front_id,
      text: textOf(message, text ?? ''),
      createdAt: create_date,
      user: system || !message.user ? undefined : authorOf(message.user),
      system,
      info,
      sent: info.some((one) => one.status === 'DELIVERED' || isOwn(one)),
      received: checkMessageRead(info, user),
      is_new: info.some((one) => one.status === 'DELIVERED' && isOwn(one)),
      files: files ?? [],
      hidden,
      removed,
      replyMessage: reply_message ? quoteOf(reply_message) : undefined,
    };
  });
