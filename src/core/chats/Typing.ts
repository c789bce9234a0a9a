import { Profile } from '../profile';
import type { ChatSocketService } from './ChatSocketService';
import type { ChatScreenAction } from './ChatState';

/** A notice lasts so long, on both sides. */
const NOTICE_MS = 3000;

interface Line {
  chatId: number;
  socket: ChatSocketService;
  dispatch: (action: ChatScreenAction) => void;
}

/** Who is typing: the user, as the others are told, and one of them. */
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
