import type { WebSocket } from 'ws';
import { SocketHub } from './socketHub';

/** The sockets of open chats. Each socket gets the frames of the one chat that it has joined. */
export class ChatHub extends SocketHub<object> {
  private readonly chats = new WeakMap<WebSocket, number>();

  constructor() {
    super({ command: 'pong' });
  }

  join(socket: WebSocket, chatId: number): void {
    this.chats.set(socket, chatId);
  }

  chatOf(socket: WebSocket): number | undefined {
    return this.chats.get(socket);
  }

  /** The chat that a user has on the screen. */
  openChatOf(userId: number): number | undefined {
    const own = [...this.sockets].filter(([, owner]) => owner === userId);
    return own.map(([socket]) => this.chatOf(socket)).findLast((chat) => chat !== undefined);
  }

  answer(socket: WebSocket, frame: object): void {
    this.write(socket, frame);
  }

  /** Sends each person in the chat their own form of a frame. */
  tell(chatId: number, frameFor: (userId: number) => object): void {
    for (const [socket, userId] of this.sockets) {
      if (this.chatOf(socket) === chatId) this.write(socket, frameFor(userId));
    }
  }
}
