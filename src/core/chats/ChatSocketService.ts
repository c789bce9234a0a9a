import { LiveSocket } from '../live/LiveSocket';
import type { ChatMessage } from '../records/chat';
import { AppConfig } from '../settings/config';

/** The commands that a phone sends in a chat. The server knows the user by the connection. */
export type ChatCommand = { chat: number } & (
  | { command: 'join' }
  | { command: 'typing'; nickname: string }
  | { command: 'last_seen_message'; message_id: number }
  | SendCommand
);

interface SendCommand {
  command: 'send';
  /** The client's id of the message. */
  front_id: string;
  text: string;
  /** Uploads that were made for this message. */
  files_ids?: number[];
  /** Files that the order holds already. */
  customer_files_ids?: number[];
  executor_files_ids?: number[];
  reply_message_id?: number;
}

/**
 * A frame that arrives. Its fields tell what it is, and it can be several things: a `theme` makes
 * it a message, a `nickname` a typing notice.
 */
export interface ChatFrame extends Partial<ChatMessage> {
  /** The server has let the socket into the chat. */
  join?: unknown;
  nickname?: string;
  lock?: boolean;
  unlock?: boolean;
  command?: 'pong';
}

export const isMessage = (frame: ChatFrame): frame is ChatFrame & ChatMessage =>
  Boolean(frame.theme) && typeof frame.id === 'number';

/** The user is looking at the chat, so it does not wait for the next ping to connect again. */
const RETRY_MS = 2000;

/** The websocket of one open chat. */
export class ChatSocketService extends LiveSocket<ChatFrame | ChatMessage[], ChatCommand> {
  constructor(chat: number) {
    super({
      name: 'Chat',
      address: AppConfig.SocketChat,
      greeting: { command: 'join', chat } satisfies ChatCommand,
      ping: { command: 'ping' },
      retryMs: RETRY_MS,
      isFrame: (value) => typeof value === 'object' && value !== null,
    });
  }
}
