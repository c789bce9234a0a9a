import { fileIdentity } from '../files/listedFile';
import type { ChatMessage } from '../records/chat';
import type { User } from '../records/user';
import {
  type ChatPayloads,
  type ChatScreenAction,
  type ChatState,
  oldestStored,
} from './ChatState';
import { isSameMessage, type ShownMessage } from './ShownMessage';
import { authorOf, checkMessageRead, toShownMessages, quoteOf, textOf } from './toShownMessages';

type Effects = {
  [Type in keyof ChatPayloads]: (
    state: ChatState,
    payload: ChatPayloads[Type],
  ) => Partial<ChatState>;
};

/** What each action changes. */
const effects: Effects = {
  LOAD_MESSAGES(state, { messages: read, hasMoreMessages }) {
    // Starts no further back than before: otherwise the list would grow with each reading.
    const start = (state.isReady && oldestStored(state)?.id) || 0;
    const shown = read.filter(({ id = 0 }) => id >= start);
    const known = new Set(shown.map(({ _id }) => _id));
    const [newest, oldest] = [read[0]?.id ?? 0, read.at(-1)?.id ?? 0];
    // What waits to be sent, and what came meanwhile: newer messages, and earlier pages of an open chat.
    const isBeyond = ({ id = Infinity }: ShownMessage) =>
      id > newest || (state.isReady && id < oldest);
    const others = state.messages.filter((held) => isBeyond(held) && !known.has(held._id));
    return {
      isReady: true,
      failure: undefined,
      messages: inOrder([...others, ...shown]),
      loadEarlier: start > 0 ? state.loadEarlier : hasMoreMessages,
    };
  },
  LOAD_FAILED: ({ isReady }, failure) => (isReady ? {} : { failure }),
  LOAD_EARLIER_START: () => ({ isLoadingEarlier: true }),
  LOAD_EARLIER_MESSAGES: (state, page) => ({
    messages: [...state.messages, ...page.messages],
    loadEarlier: page.hasMoreMessages,
    isLoadingEarlier: false,
  }),
  LOAD_EARLIER_FAILED: () => ({ isLoadingEarlier: false }),
  SET_FIRST_UNREAD: (_, firstUnreadMessage) => ({ firstUnreadMessage }),

  RESTORE_UNSENT: (state, { messages, ...next }) => ({
    ...next,
    messages: [...messages, ...state.messages],
  }),
  SEND_MESSAGE: ({ messages }, message) => ({ messages: [message, ...messages] }),
  ON_NEW_MESSAGE(state, { message, user }) {
    const { messages } = state;
    const isHeld = (held: ShownMessage) => isSameMessage(held, message);
    const next = messages.some(isHeld)
      ? changeWhere(messages, isHeld, confirmed(message, user)).messages
      : [...toShownMessages([message], user), ...messages];
    // What is older belongs to a page that is not loaded yet.
    const start = oldestStored(state)?.id ?? 0;
    return { messages: inOrder(next).filter(({ id = Infinity }) => id >= start) };
  },
  ON_CHANGED_MESSAGE({ messages }, { message, user }) {
    const isQuoted = ({ replyMessage }: ShownMessage) => replyMessage?.id === message.id;
    const quoted = changeWhere(messages, isQuoted, () => ({ replyMessage: quoteOf(message) }));
    const isHeld = (held: ShownMessage) => isSameMessage(held, message);
    return changeWhere(quoted.messages, isHeld, confirmed(message, user));
  },
  DELETE_MESSAGE: ({ messages }, id) => ({
    messages: messages.filter(({ _id, is_pending }) => _id !== id || !is_pending),
  }),
  SET_OVERDUE: ({ messages }, { msg, value }) =>
    changeWhere(
      messages,
      (held) => held._id === msg && held.is_pending === true,
      () => ({ showError: value }),
    ),
  HIGHLIGHT_MESSAGE: ({ messages }, { msg, value }) =>
    changeWhere(
      messages,
      (held) => held._id === msg,
      () => ({ isHighlighted: value }),
    ),

  ADD_FILES: ({ files }, added) => ({ files: [...added, ...files] }),
  DELETE_FILES: ({ files }, identity) => ({
    files: files.filter((file) => fileIdentity(file) !== identity),
  }),
  CLEAR_FILES: () => ({ files: [] }),

  SET_IS_TYPING: (_, { state, nickname }) => ({ isTyping: state, isTypingNickname: nickname }),
  SET_TEXT: (_, txt) => ({ txt }),
  SET_REPLY_MESSAGE: (_, replyMessage) => ({ replyMessage }),
  SET_CRM_CHAT: (_, crmChat) => ({ crmChat }),
};

export function reducer(state: ChatState, { type, payload }: ChatScreenAction): ChatState {
  const effect = effects[type] as Effects[keyof Effects] | undefined;
  return effect ? { ...state, ...effect(state, payload as never) } : state;
}

/** Messages can arrive out of order: they are sorted by id, and unsent ones are the newest. */
const inOrder = (messages: ChatState['messages']) =>
  [...messages].sort((one, other) => {
    const [id, otherId] = [one.id ?? Infinity, other.id ?? Infinity];
    return id === otherId ? 0 : otherId - id;
  });

/** The fields of a held message that the server's copy replaces. */
const confirmed = (message: ChatMessage, user: Pick<User, 'id'>) => (held: ShownMessage) => ({
  id: message.id,
  // The phone's clock may be wrong, and the message may have waited for the connection.
  createdAt: message.create_date || held.createdAt,
  hidden: message.hidden,
  removed: message.removed,
  text: textOf(message, held.text),
  user: message.user && message.user.role !== 'System' ? authorOf(message.user) : held.user,
  info: message.info,
  received: checkMessageRead(message.info, user),
  sent: true,
  is_pending: false,
  showError: false,
});

/** Changes the matching messages. The others keep their records and are not drawn again. */
const changeWhere = (
  messages: ChatState['messages'],
  isMeant: (message: ShownMessage) => boolean,
  change: (message: ShownMessage) => Partial<ShownMessage>,
) => ({
  messages: messages.map((held) => (isMeant(held) ? { ...held, ...change(held) } : held)),
});
