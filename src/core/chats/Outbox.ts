import { needSignIn, session } from '../auth/session';
import { isRefusal } from '../http/apiError';
import type { ValueSubject } from '../live/subject';
import type { ChatMessage } from '../records/chat';
import type { User } from '../records/user';
import type { ChatSocketService } from './ChatSocketService';
import { type ChatScreenAction, type ChatState, waitingIn } from './ChatState';
import { LatestReading } from './LatestReading';
import { sendCommand } from './sendCommand';
import type { ShownMessage } from './ShownMessage';
import { Chats } from '.';

/** If a message is not confirmed within this time, the user is asked what to do. */
const OVERDUE_MS = 10_000;

interface Line {
  chatId: number;
  user: User;
  socket: ChatSocketService;
  state: ValueSubject<ChatState>;
  dispatch: (action: ChatScreenAction) => void;
}

/**
 * Sends the user's messages. Each new connection first asks which waiting ones have arrived, then
 * sends the others in the order written.
 */
export class Outbox {
  /** All that waited has gone out on this connection, and new messages can follow. */
  private isOpen = false;
  private readonly reminders: ReturnType<typeof setTimeout>[] = [];

  private readonly search = new LatestReading({
    read: () => Promise.all(this.waiting.map((message) => this.find(message))),
    take: (found) => {
      const { user, dispatch } = this.line;
      for (const message of found) {
        if (message) dispatch({ type: 'ON_NEW_MESSAGE', payload: { message, user } });
      }
      this.isOpen = true;
      this.waiting.forEach((message) => this.send(message));
    },
  });

  constructor(private readonly line: Line) {}

  /** The connection has joined the chat. */
  open() {
    void this.search.begin();
  }

  /** The connection was lost or replaced. */
  close() {
    this.isOpen = false;
    this.search.end();
  }

  post(message: ShownMessage) {
    this.line.dispatch({ type: 'SEND_MESSAGE', payload: message });
    this.begin(message);
    if (this.isOpen) this.send(message);
  }

  /** The present connection did not deliver it, so a new one is opened. */
  resend(message: ShownMessage) {
    this.begin(message);
    this.line.socket.renew();
  }

  /** Shows the message as on its way. If it does not arrive, the user is asked what to do. */
  begin({ _id }: ShownMessage) {
    if (session.isInterrupted) needSignIn();
    const setOverdue = (value: boolean) =>
      this.line.dispatch({ type: 'SET_OVERDUE', payload: { msg: _id, value } });
    setOverdue(false);
    this.reminders.push(setTimeout(() => setOverdue(true), OVERDUE_MS));
  }

  end() {
    this.close();
    this.reminders.forEach(clearTimeout);
  }

  /** Oldest first. */
  private get waiting() {
    return waitingIn(this.line.state.value).reverse();
  }

  private send(message: ShownMessage) {
    this.line.socket.sendMessage(sendCommand(this.line.chatId, message));
  }

  /** The server's copy of the message, if it has arrived. */
  private async find({ _id }: ShownMessage): Promise<ChatMessage | undefined> {
    try {
      return await Chats.getMessageStatus(this.line.chatId, String(_id));
    } catch (failure) {
      if (isRefusal(failure)) return undefined;
      throw failure;
    }
  }
}
