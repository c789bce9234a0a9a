import { Auth } from '../auth';
import { Constants } from '../constants';
import { handleError } from '../failures/errorHandler';
import { FileUpload } from '../files/FileUpload';
import { FileUploaderService } from '../files/FileUploaderService';
import { isUnanswered } from '../http/apiError';
import { later } from '../later';
import { appEvents } from '../live/appEvents';
import { ValueSubject } from '../live/subject';
import { Profile } from '../profile';
import type { ChatMessage } from '../records/chat';
import type { User } from '../records/user';
import { canSend, storedFiles } from './canSend';
import { type ChatFrame, ChatSocketService, isMessage } from './ChatSocketService';
import {
  answeredIn,
  type ChatScreenAction,
  type ChatState,
  newChatState,
  oldestStored,
} from './ChatState';
import { Outbox } from './Outbox';
import { readHistory } from './readHistory';
import { reducer } from './reducer';
import { isStored, type ShownMessage, type ShownQuote } from './ShownMessage';
import { quotedText } from './toShownMessages';
import { Typing } from './Typing';
import { UnsentText } from './UnsentText';
import { isSameMessage } from './withNewestPage';
import { Chats } from '.';

declare module '@/core/live/appEvents' {
  interface AppEvents {
    /** The user has left a chat. */
    chatList: [];
  }
}

const CLIENT_ID_LENGTH = 20;
const TEXT_BACK_MS = 100;
const RETRY_MS = 5000;
/** Some networks let no socket through: then the messages are read without it. */
const JOIN_PATIENCE_MS = 10_000;

interface Habits {
  /** Milliseconds before an earlier page is read. */
  earlierDelayMs?: number;
  /** A frame with several messages only changes those that are shown. */
  listsOnlyUpdate?: boolean;
}

/** The state and the connection of one open chat. */
export class LiveChat {
  readonly state: ValueSubject<ChatState>;
  private readonly user = Auth.currentUserValue as User;
  private readonly socket: ChatSocketService;
  private readonly outbox: Outbox;
  private readonly typing: Typing;
  private readonly unsentText: UnsentText;
  private isOpen = false;
  /** The newest message before the connection was lost, until the missed ones are read. */
  private heardUpTo?: number;
  private isWatched = true;
  /** The newest message that arrived while the chat was covered. */
  private unseen?: number;
  private retry?: ReturnType<typeof setTimeout>;
  private recordRetry?: ReturnType<typeof setTimeout>;
  private recordReadings = 0;

  constructor(
    readonly id: number,
    private readonly habits: Habits = {},
  ) {
    this.state = new ValueSubject(newChatState);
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
    this.unsentText = new UnsentText(id);
  }

  /** Every frame of the chat's socket. */
  get frames() {
    return this.socket.message;
  }

  /** Listeners hear of several actions as one change. */
  dispatch(...actions: ChatScreenAction[]) {
    this.state.next(actions.reduce(reducer, this.state.value));
  }

  /** Joins the chat, again after each lost connection. Returns the function that leaves it. */
  open() {
    this.isOpen = true;
    this.outbox.start();
    const ends = [
      this.socket.message.subscribe((frame) => this.take(frame)),
      // Each new connection has to join the chat first.
      this.socket.opened.subscribe(() => this.outbox.left()),
      // The chat may have been closed or reopened meanwhile.
      this.socket.reopened.subscribe(() => void this.readRecord()),
      this.socket.keepOpen(),
    ];
    this.retry = setTimeout(() => void this.loadNewest(true), JOIN_PATIENCE_MS);
    void this.readRecord();
    return () => {
      this.isOpen = false;
      clearTimeout(this.retry);
      clearTimeout(this.recordRetry);
      ends.forEach((end) => end());
      this.socket.close();
      this.outbox.end();
      appEvents.emit('chatList');
    };
  }

  async readRecord(isQuiet = false): Promise<void> {
    clearTimeout(this.recordRetry);
    const turn = (this.recordReadings += 1);
    const isLatest = () => this.isOpen && turn === this.recordReadings;
    try {
      const crmChat = await Chats.getChat(this.id);
      if (crmChat && isLatest()) this.dispatch({ type: 'SET_CRM_CHAT', payload: crmChat });
    } catch (failure) {
      if (!isLatest()) return;
      if (!isQuiet) handleError(failure);
      this.dispatch({ type: 'LOAD_FAILED', payload: failure });
      if (!isUnanswered(failure)) return;
      this.recordRetry = setTimeout(() => void this.readRecord(true), RETRY_MS);
    }
  }

  async loadEarlier() {
    const { isReady, loadEarlier, isLoadingEarlier } = this.state.value;
    const oldest = oldestStored(this.state.value);
    if (!isReady || !loadEarlier || isLoadingEarlier || !oldest) return;
    this.dispatch({ type: 'LOAD_EARLIER_START' });
    try {
      if (this.habits.earlierDelayMs) await later(this.habits.earlierDelayMs);
      const { firstUnread, ...page } = await readHistory(this.id, this.user, oldest);
      // The list may have been read anew meanwhile.
      if (oldestStored(this.state.value)?.id !== oldest.id) {
        return this.dispatch({ type: 'LOAD_EARLIER_FAILED' });
      }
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
    this.unsentText.keep(text);
    this.typing.tell();
  }

  /** Sends what stands in the composer, with its attachments, as an answer if one is meant. */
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
    this.unsentText.keep('');
    FileUploaderService.remove(files.filter((file) => file instanceof FileUpload));
  }

  resend(message: ShownMessage) {
    return this.outbox.resend(message);
  }

  remove(message: ShownMessage) {
    return this.outbox.remove(message);
  }

  private take(frame: ChatFrame | ChatMessage[]) {
    if (Array.isArray(frame)) return frame.forEach((message) => this.takeListed(message));
    if ('join' in frame) {
      this.heardUpTo ??= this.newestId;
      this.outbox.joined();
      void this.loadNewest();
    }
    if (isMessage(frame)) {
      if (!frame.message_changed) this.takeMessage(frame);
      else
        this.dispatch({ type: 'ON_CHANGED_MESSAGE', payload: { message: frame, user: this.user } });
    }
    if (frame.nickname) this.typing.show(frame.nickname);
    if (frame.lock || frame.unlock) void this.readRecord();
  }

  private takeListed(message: ChatMessage) {
    if (!isMessage(message)) return;
    const isNews = message.id > this.newestId && !this.habits.listsOnlyUpdate;
    if (this.holds(message)) this.merge(message);
    else if (isNews) this.takeMessage(message);
  }

  private takeMessage(message: ChatMessage) {
    this.merge(message);
    this.markSeen(message.id);
    // This is the message that they were typing.
    if (message.user?.nickname === this.state.value.isTypingNickname) this.typing.hide();
  }

  private merge(message: ChatMessage) {
    this.dispatch({ type: 'ON_NEW_MESSAGE', payload: { message, user: this.user } });
  }

  private get newestId() {
    return this.state.value.messages.find(isStored)?.id ?? 0;
  }

  private holds(message: ChatMessage) {
    return this.state.value.messages.some((held) => isSameMessage(held, message));
  }

  /** While another page or app covers the chat, new messages do not count as read. */
  watch(isWatched: boolean) {
    this.isWatched = isWatched;
    if (isWatched && this.unseen) this.markSeen(this.unseen);
  }

  private markSeen(message_id: number) {
    this.unseen = this.isWatched ? undefined : message_id;
    if (this.unseen) return;
    this.socket.sendMessage({ command: 'last_seen_message', message_id, chat: this.id });
  }

  /** Reads the newest messages, which are also those that were missed during a gap. */
  async loadNewest(isQuiet = false): Promise<void> {
    clearTimeout(this.retry);
    const isFirst = !this.state.value.isReady;
    try {
      const { firstUnread, ...page } = await readHistory(this.id, this.user);
      this.dispatch({ type: 'LOAD_MESSAGES', payload: { ...page, heardUpTo: this.heardUpTo } });
      this.heardUpTo = undefined;
      if (isFirst || firstUnread) this.dispatch({ type: 'SET_FIRST_UNREAD', payload: firstUnread });
      const newest = page.messages.find(isStored);
      if (newest) this.markSeen(newest.id);
      if (isFirst) await this.restoreText();
    } catch (failure) {
      if (!this.isOpen) return;
      if (!isQuiet) handleError(failure);
      this.dispatch({ type: 'LOAD_FAILED', payload: failure });
      if (isUnanswered(failure))
        this.retry = setTimeout(() => void this.loadNewest(true), RETRY_MS);
    }
  }

  private async restoreText() {
    const text = await this.unsentText.restore();
    if (text) await later(TEXT_BACK_MS);
    // The user may have begun to write.
    if (text && !this.state.value.txt) this.dispatch({ type: 'SET_TEXT', payload: text });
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
