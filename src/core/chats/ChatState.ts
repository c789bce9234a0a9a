import type { FileIdentity, ListedFile } from '../files/listedFile';
import type { ChatMessage, CrmChat } from '../records/chat';
import type { User } from '../records/user';
import { isStored, type ShownMessage } from './ShownMessage';

/** All that an open chat shows. */
export interface ChatState {
  /** The first page of the history is there. */
  isReady: boolean;
  /** Why nothing of the history could be read yet. */
  failure?: unknown;
  /** Newest first. */
  messages: readonly ShownMessage[];
  /** The oldest message that was unread when its page was read. */
  firstUnreadMessage?: ShownMessage;
  /** The server has earlier messages. */
  loadEarlier: boolean;
  isLoadingEarlier: boolean;
  isTyping: boolean;
  isTypingNickname?: string;
  crmChat?: CrmChat;
  /** The attachments of the next message. */
  files: readonly ListedFile[];
  /** The text in the composer. */
  txt: string;
  /** The message that the next one answers. */
  replyMessage?: ShownMessage;
}

export const newChatState: ChatState = {
  isReady: false,
  messages: [],
  loadEarlier: true,
  isLoadingEarlier: false,
  isTyping: false,
  files: [],
  txt: '',
};

/** The oldest message here that the server has; earlier pages end before it. */
export const oldestStored = ({ messages }: ChatState) => messages.findLast(isStored);

/** What the user has sent and the server has not confirmed, newest first. */
export const waitingIn = ({ messages }: ChatState) =>
  messages.filter(({ is_pending }) => is_pending);

/** The message that the next one answers, as it stands now. */
export const answeredIn = ({ messages, replyMessage }: ChatState) =>
  messages.find(({ _id }) => _id === replyMessage?._id) ?? replyMessage;

/** What was written in a chat and has not arrived: the next message, and those that wait. */
export type Unsent = Pick<ChatState, 'txt' | 'files' | 'replyMessage' | 'messages'>;

interface HistoryPage {
  /** Newest first. */
  messages: ShownMessage[];
  hasMoreMessages: boolean;
}

/** The payload of each action. */
export interface ChatPayloads {
  /** The newest messages. */
  LOAD_MESSAGES: HistoryPage;
  LOAD_EARLIER_MESSAGES: HistoryPage;
  LOAD_FAILED: unknown;
  LOAD_EARLIER_START: undefined;
  LOAD_EARLIER_FAILED: undefined;
  SET_FIRST_UNREAD: ShownMessage | undefined;
  /** What was left unsent on an earlier visit. */
  RESTORE_UNSENT: Unsent;
  SEND_MESSAGE: ShownMessage;
  ON_NEW_MESSAGE: { message: ChatMessage; user: Pick<User, 'id'> };
  /** A moderator has changed a message, and with it its quotes. */
  ON_CHANGED_MESSAGE: { message: ChatMessage; user: Pick<User, 'id'> };
  /** This action and the next two name a message by its `_id`. */
  DELETE_MESSAGE: ShownMessage['_id'];
  /** Shows or hides the question what to do with a message that the server has not confirmed. */
  SET_OVERDUE: { msg: ShownMessage['_id']; value: boolean };
  HIGHLIGHT_MESSAGE: { msg: ShownMessage['_id']; value: boolean };
  SET_IS_TYPING: { state: boolean; nickname?: string };
  ADD_FILES: readonly ListedFile[];
  DELETE_FILES: FileIdentity;
  CLEAR_FILES: undefined;
  SET_TEXT: string;
  SET_REPLY_MESSAGE: ShownMessage | undefined;
  SET_CRM_CHAT: CrmChat;
}

export type ChatScreenAction = {
  [Type in keyof ChatPayloads]: undefined extends ChatPayloads[Type]
    ? { type: Type; payload?: ChatPayloads[Type] }
    : { type: Type; payload: ChatPayloads[Type] };
}[keyof ChatPayloads];
