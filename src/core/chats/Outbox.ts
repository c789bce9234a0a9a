import { handleError } from '../failures/errorHandler';
import { isRefusal, isUnanswered } from '../http/apiError';
import type { ValueSubject } from '../live/subject';
import type { User } from '../records/user';
import { tryAgain } from '../tryAgain';
import type { ChatSocketService } from './ChatSocketService';
import { type ChatScreenAction, type ChatState, oldestStored } from './ChatState';
import { sendCommand } from './sendCommand';
import type { ShownMessage } from './ShownMessage';
import { keepUnsent, readUnsent } from './unsentMessages';
import { Chats } from '.';

/** After so long without a confirmation the user is asked what to do. */
const OVERDUE_MS = 10_000;
const RETRY_MS = 5000;
/** With these codes the server says that it never received the message. */
const NEVER_RECEIVED = ['MESSAGE_NOT_FOUND', 'not_found'];

type Id = ShownMessage['_id'];

interface Line {
  chatId: number;
  user: User;
  socket: ChatSocketService;
  state: ValueSubject<ChatState>;
  dispatch: (action: ChatScreenAction) => void;
}

/**
 * Brings each message to the server once. What was not confirmed when the line broke is asked for
 * before it goes out again.
 */
export class Outbox {
  /** The present connection has joined the chat. */
  private isJoined = false;
  /** May have reached the server. */
  private readonly handedOver = new Set<Id>();
  /** Given up on an earlier visit: they are sent only when the user asks for it. */
  private readonly fromEarlier = new Set<Id>();
  private readonly overdue = new Map<Id, ReturnType<typeof setTimeout>>();
  private last = Promise.resolve();
  private isOn = false;
  private stopRetry?: () => void;
  private endKeeping?: () => void;

  constructor(private readonly line: Line) {}

  /** Something may still go out by itself; what is overdue does so with the next connection. */
  get isWaiting() {
    return this.waiting.some(({ showError }) => !showError || !this.isJoined);
  }

  start() {
    this.isOn = true;
    void this.inTurn(() => this.restore());
  }

  post(message: ShownMessage) {
    this.line.dispatch({ type: 'SEND_MESSAGE', payload: message });
    this.remind(message._id);
    if (this.isJoined) void this.inTurn(() => this.deliver(message._id));
  }

  /** The connection is lost, or another one. */
  left() {
    this.isJoined = false;
    this.stopRetry?.();
  }

  /** What is still unconfirmed goes out, oldest first. */
  joined() {
    this.isJoined = true;
    for (const { _id } of this.waiting) this.begin(_id);
    void this.inTurn(() => this.deliverAll());
  }

  /** The user wants the message to be sent after all. */
  resend({ _id }: ShownMessage) {
    this.fromEarlier.delete(_id);
    this.begin(_id);
    return this.inTurn(async () => {
      if (!this.pending(_id) || (await this.isStored(_id))) return;
      // The present connection did not deliver it, so a new one is opened.
      this.left();
      this.line.socket.start();
    }, _id);
  }

  /** Takes the message off the list, unless the server has it: then it counts as sent. */
  remove({ _id }: ShownMessage) {
    return this.inTurn(async () => {
      if (!this.pending(_id) || (await this.isStored(_id))) return;
      this.line.dispatch({ type: 'DELETE_MESSAGE', payload: _id });
    }, _id);
  }

  end() {
    this.isOn = false;
    this.left();
    this.overdue.forEach(clearTimeout);
    this.overdue.clear();
    this.endKeeping?.();
  }

  /** Brings back what an earlier visit left unconfirmed. */
  private async restore() {
    const { chatId, state, dispatch } = this.line;
    for (const message of (await readUnsent(chatId)).reverse()) {
      if (state.value.messages.some(({ _id }) => _id === message._id)) continue;
      this.handedOver.add(message._id);
      this.fromEarlier.add(message._id);
      dispatch({ type: 'SEND_MESSAGE', payload: { ...message, showError: true } });
    }
    this.endKeeping?.();
    this.endKeeping = keepUnsent(chatId, state);
  }

  private get waiting() {
    const { messages } = this.line.state.value;
    return messages.filter(({ _id, is_pending }) => is_pending && !this.fromEarlier.has(_id));
  }

  private pending(id: Id) {
    return this.line.state.value.messages.find(({ _id, is_pending }) => is_pending && _id === id);
  }

  /** Shows the message as on its way. */
  private begin(id: Id) {
    this.line.dispatch({ type: 'RESEND_MESSAGE', payload: id });
    this.remind(id);
  }

  private async deliverAll() {
    try {
      for (const { _id } of this.waiting.reverse()) await this.deliver(_id);
    } catch (failure) {
      if (!isUnanswered(failure)) throw failure;
      this.stopRetry = tryAgain(() => void this.inTurn(() => this.deliverAll()), RETRY_MS);
    }
  }

  private async deliver(id: Id) {
    if (!this.pending(id) || (await this.isStored(id))) return;
    const message = this.pending(id);
    if (!message || !this.isJoined) return;
    this.begin(id);
    this.handedOver.add(id);
    this.line.socket.sendMessage(sendCommand(this.line.chatId, message));
  }

  /** Asks whether the server has the message, and if so, shows it as sent. */
  private async isStored(id: Id) {
    if (!this.handedOver.has(id)) return false;
    const { chatId, user, state, dispatch } = this.line;
    try {
      const message = await Chats.getMessageStatus(chatId, String(id));
      // It belongs among earlier messages, which are not loaded yet.
      const isEarlier = message.id < (oldestStored(state.value)?.id ?? 0);
      if (isEarlier) dispatch({ type: 'DELETE_MESSAGE', payload: id });
      else if (this.pending(id)) dispatch({ type: 'ON_NEW_MESSAGE', payload: { message, user } });
      return true;
    } catch (failure) {
      if (!NEVER_RECEIVED.some((code) => isRefusal(failure, code))) throw failure;
      this.handedOver.delete(id);
      return false;
    }
  }

  private remind(id: Id) {
    clearTimeout(this.overdue.get(id));
    const ask = () => this.line.dispatch({ type: 'ADD_TO_PENDING_MESSAGES', payload: id });
    this.overdue.set(id, setTimeout(ask, OVERDUE_MS));
  }

  /** One task after the other: sending and deleting a message must not cross. */
  private inTurn(work: () => Promise<void>, asked?: Id) {
    this.last = this.last
      .then(() => (this.isOn ? work() : undefined))
      .catch((failure: unknown) => {
        handleError(failure);
        if (asked !== undefined)
          this.line.dispatch({ type: 'ADD_TO_PENDING_MESSAGES', payload: asked });
      });
    return this.last;
  }
}
