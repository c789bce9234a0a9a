import { Profile } from '../profile';
import type { ChatSocketService } from './ChatSocketService';
import type { ChatScreenAction } from './ChatState';

/** How long a typing notice lasts. */
const NOTICE_MS = 3000;

interface Line {
  chatId: number;
  socket: ChatSocketService;
  dispatch: (action: ChatScreenAction) => void;
}

/** Sends the user's typing notices, and shows those of others. */
export class Typing {
  private told?: ReturnType<typeof setTimeout>;
  private shown?: ReturnType<typeof setTimeout>;

  constructor(private readonly line: Line) {}

  tell() {
    if (this.told) return;
    const nickname = Profile.currentUserBlock?.nickname || 'nickname';
    this.line.socket.sendMessage({ command: 'typing', chat: this.line.chatId, nickname });
    this.told = setTimeout(() => (this.told = undefined), NOTICE_MS);
  }

  show(nickname: string) {
    if (this.shown || nickname === Profile.currentUserBlock?.nickname) return;
    this.line.dispatch({ type: 'SET_IS_TYPING', payload: { state: true, nickname } });
    this.shown = setTimeout(() => this.hide(), NOTICE_MS);
  }

  hide() {
    clearTimeout(this.shown);
    this.shown = undefined;
    this.line.dispatch({ type: 'SET_IS_TYPING', payload: { state: false } });
  }
}
