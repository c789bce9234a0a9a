import { Auth } from '../auth';
import { signedOut } from '../auth/session';
import { Constants } from '../constants';
import { handleError } from '../failures/errorHandler';
import { FileUpload } from '../files/FileUpload';
import { FileUploaderService } from '../files/FileUploaderService';
import { later } from '../later';
import { appEvents } from '../live/appEvents';
import { changeShownLate } from '../live/changeShownLate';
import { onFrames } from '../live/onFrames';
import { ValueSubject } from '../live/subject';
import { Profile } from '../profile';
import type { ChatMessage } from '../records/chat';
import type { User } from '../records/user';
import { canSend, storedFiles } from './canSend';
import { type ChatFrame, ChatSocketService, isMessage } from './ChatSocketService';
import {
  answeredIn,
  type ChatScreenAction,
  newChatState,
  oldestStored,
  waitingIn,
} from './ChatState';
import { LatestReading } from './LatestReading';
import { Outbox } from './Outbox';
import { readHistory } from './readHistory';
import { reducer } from './reducer';
import { isSameMessage, isStored, type ShownMessage, type ShownQuote } from './ShownMessage';
import { quotedText } from './toShownMessages';
import { Typing } from './Typing';
import { attachAgain, keepUnsent, readUnsent } from './unsent';
import { Chats } from '.';

declare module '@/core/live/appEvents' {
  interface AppEvents {
    /** The user has left a chat, or what waited there has arrived. */
    chatList: [];
  }
}

const CLIENT_ID_LENGTH = 20;
/** Some networks let no socket through: then the messages are read without it. */
const JOIN_PATIENCE_MS = 10_000;
const NEWEST = 30;
const EARLIER = 50;

/** The chats that are in use, by id. */
const chats = new Map<number, LiveChat>();

/** The state and the connection of a chat; all screens that show it share them. */
export const liveChat = (id: number) => chats.get(id) ?? new LiveChat(id);

signedOut.subscribe(() => chats.forEach((chat) => chat.close()));

/** A chat in use. It is closed when no screen shows it and no message is unconfirmed. */
export class LiveChat {
  readonly state = new ValueSubject(newChatState);
  private readonly user = Auth.currentUserValue as User;
  private readonly socket: ChatSocketService;
  private readonly outbox: Outbox;
  private readonly typing: Typing;
  private screens = 0;
  /** The number of screens on which the user is looking at it. */
  private watchers = 0;
  private disconnect?: () => void;

  private readonly failed = (failure: unknown) =>
    this.dispatch({ type: 'LOAD_FAILED', payload: failure });

  private readonly record = new LatestReading({
    read: () => Chats.getChat(this.id),
    take: (crmChat) => this.dispatch({ type: 'SET_CRM_CHAT', payload: crmChat }),
    failed: this.failed,
  });

  /** Reads all shown messages again, so that none is missing after a gap, however long it was. */
  private readonly newest = new LatestReading({
    read: () => {
      const size = this.state.value.messages.filter(isStored).length + NEWEST;
      const backTo = oldestStored(this.state.value);
      return readHistory(this.id, this.user, { size, backTo });
    },
    take: ({ firstUnread, ...page }) => {
      const isFirst = !this.state.value.isReady;
      this.dispatch({ type: 'LOAD_MESSAGES', payload: page });
      if (isFirst || firstUnread) this.dispatch({ type: 'SET_FIRST_UNREAD', payload: firstUnread });
      this.markSeen();
    },
    failed: this.failed,
  });

  constructor(readonly id: number) {
    this.socket = new ChatSocketService(id);
    const line = {
      chatId: id,
      user: this.user,
      socket: this.socket,
      state: this.state,
      dispatch: (action: ChatScreenAction) => this.dispatch(action),
    };
    this.outbox = new Outbox(line);
    this.typing = new Typing(line);
  }

  /** Every frame of the chat's socket. */
  get frames() {
    return this.socket.message;
  }

  /** Applies all actions, then calls the listeners once. */
  dispatch(...actions: ChatScreenAction[]) {
    this.state.next(actions.reduce(reducer, this.state.value));
    this.closeWhenDone();
  }

  /** Opens the chat for a screen. Returns the function that leaves it. */
  open() {
    this.screens += 1;
    if (chats.get(this.id) !== this) void this.connect();
    return () => {
      this.screens -= 1;
      this.closeWhenDone();
      // If the chat has just been closed, `disconnect` has emitted this already.
      if (this.disconnect) appEvents.emit('chatList');
    };
  }

  close() {
    chats.delete(this.id);
    this.disconnect?.();
    this.disconnect = undefined;
  }

  private closeWhenDone() {
    const isDone = this.screens === 0 && waitingIn(this.state.value).length === 0;
    if (this.disconnect && isDone) this.close();
  }

  /** Joins the chat, again after each lost connection. */
  private async connect() {
    chats.set(this.id, this);
    const unsent = await readUnsent(this.id);
    // The user may have signed out.
    if (chats.get(this.id) !== this) return;
    const files = unsent.files.map(attachAgain);
    this.dispatch({ type: 'RESTORE_UNSENT', payload: { ...unsent, files } });
    unsent.messages.forEach((message) => this.outbox.begin(message));
    const ends = [
      keepUnsent(this.id, this.state),
      this.socket.message.subscribe((frame) => this.take(frame)),
      // Each new connection has to join the chat first.
      this.socket.opened.subscribe(() => this.outbox.close()),
      // The chat may have been closed or reopened meanwhile.
      this.socket.reopened.subscribe(() => void this.record.begin()),
      changeShownLate.subscribe(() => void this.record.begin()),
      // A writer may attach files as soon as the order begins.
      onFrames('order', ({ object }) => {
        if (object?.id === this.state.value.crmChat?.order_id) void this.record.begin();
      }),
      this.socket.keepOpen(),
    ];
    this.newest.beginIn(JOIN_PATIENCE_MS);
    void this.record.begin();
    this.disconnect = () => {
      ends.forEach((end) => end());
      this.socket.close();
      this.outbox.end();
      this.newest.end();
      this.record.end();
      appEvents.emit('chatList');
    };
    this.closeWhenDone();
  }

  readRecord() {
    return this.record.begin();
  }

  readNewest() {
    return this.newest.begin();
  }

  async loadEarlier(delayMs = 0) {
    const { isReady, loadEarlier, isLoadingEarlier } = this.state.value;
    const oldest = oldestStored(this.state.value);
    if (!isReady || !loadEarlier || isLoadingEarlier || !oldest) return;
    this.dispatch({ type: 'LOAD_EARLIER_START' });
    try {
      if (delayMs) await later(delayMs);
      const { firstUnread, ...page } = await readHistory(this.id, this.user, {
        size: EARLIER,
        before: oldest,
      });
      this.dispatch(
        { type: 'LOAD_EARLIER_MESSAGES', payload: page },
        { type: 'SET_FIRST_UNREAD', payload: firstUnread },
      );
    } catch (failure) {
      handleError(failure);
      this.dispatch({ type: 'LOAD_EARLIER_FAILED' });
    }
  }

  /** The user has typed. */
  write(text: string) {
    this.dispatch({ type: 'SET_TEXT', payload: text });
    this.typing.tell();
  }

  /** Sends what is in the composer, as an answer if the user has chosen a message for that. */
  send() {
    const { txt, files } = this.state.value;
    if (!canSend(this.state.value)) return;
    const answered = answeredIn(this.state.value);
    const own = Profile.currentUserBlock;
    this.outbox.post({
      _id: Constants.makeid(CLIENT_ID_LENGTH),
      text: txt.trim() ? txt : ' ',
      createdAt: new Date().toISOString(),
      user: { _id: this.user.id, name: own?.nickname ?? '', avatar: own?.avatar },
      sent: true,
      received: false,
      is_pending: true,
      files: files.length > 0 ? storedFiles(files) : undefined,
      replyMessage: answered && quoteOf(answered),
    });
    this.dispatch(
      { type: 'SET_TEXT', payload: '' },
      { type: 'CLEAR_FILES' },
      { type: 'SET_REPLY_MESSAGE', payload: undefined },
    );
    FileUploaderService.remove(files.filter((file) => file instanceof FileUpload));
  }

  resend(message: ShownMessage) {
    this.outbox.resend(message);
  }

  /** Takes back a message that waits. If it has arrived after all, the next reading brings it. */
  remove({ _id }: ShownMessage) {
    this.dispatch({ type: 'DELETE_MESSAGE', payload: _id });
  }

  private take(frame: ChatFrame | ChatMessage[]) {
    if (Array.isArray(frame)) return frame.forEach((message) => this.takeListed(message));
    if ('join' in frame) {
      this.outbox.open();
      void this.newest.begin();
    }
    if (isMessage(frame)) {
      if (!frame.message_changed) this.takeMessage(frame);
      else
        this.dispatch({ type: 'ON_CHANGED_MESSAGE', payload: { message: frame, user: this.user } });
    }
    if (frame.nickname) this.typing.show(frame.nickname);
    if (frame.lock || frame.unlock) void this.record.begin();
  }

  private takeListed(message: ChatMessage) {
    if (!isMessage(message)) return;
    if (this.state.value.messages.some((held) => isSameMessage(held, message))) this.merge(message);
    else if (message.id > this.newestId) this.takeMessage(message);
  }

  private takeMessage(message: ChatMessage) {
    this.merge(message);
    this.markSeen();
    // This is the message that they were typing.
    if (message.user?.nickname === this.state.value.isTypingNickname) this.typing.hide();
  }

  private merge(message: ChatMessage) {
    this.dispatch({ type: 'ON_NEW_MESSAGE', payload: { message, user: this.user } });
  }

  private get newestId() {
    return this.state.value.messages.find(isStored)?.id ?? 0;
  }

  /** Marks messages as read until the returned function is called. */
  watch() {
    this.watchers += 1;
    this.markSeen();
    return () => {
      this.watchers -= 1;
    };
  }

  private markSeen() {
    const message_id = this.newestId;
    if (this.watchers === 0 || message_id === 0) return;
    this.socket.sendMessage({ command: 'last_seen_message', message_id, chat: this.id });
  }
}

const quoteOf = ({ id, text, user, files, hidden, removed }: ShownMessage): ShownQuote => ({
  id,
  text: quotedText(text),
  user,
  files,
  hidden,
  removed,
});
