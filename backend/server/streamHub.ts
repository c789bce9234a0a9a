import type { WebSocket } from 'ws';
import type { SocketFrame } from '@/core/records/frames';

/** The live sockets of the signed-in users. */
export class StreamHub {
  private sockets = new Map<WebSocket, number>();
  private silent = false;

  add(userId: number, socket: WebSocket): void {
    this.sockets.set(socket, userId);
    socket.on('close', () => this.sockets.delete(socket));
    socket.on('message', (data) => {
      if (isPing(String(data))) this.write(socket, { stream: 'ws', payload: { command: 'pong' } });
    });
  }

  /** A text goes out as it is, so that a broken frame can be sent too. */
  send(userId: number, frame: SocketFrame | string): void {
    for (const [socket, owner] of this.sockets) if (owner === userId) this.write(socket, frame);
  }

  /** Keeps the sockets open and says nothing on them, not even to a ping. */
  silence(on: boolean): void {
    this.silent = on;
  }

  /** Cuts every connection, or those of one user. */
  drop(userId?: number): void {
    for (const [socket, owner] of this.sockets) {
      if (userId === undefined || owner === userId) socket.terminate();
    }
  }

  connections(userId?: number): number {
    const owners = [...this.sockets.values()];
    return userId === undefined ? owners.length : owners.filter((id) => id === userId).length;
  }

  private write(socket: WebSocket, frame: SocketFrame | string): void {
    if (!this.silent) socket.send(typeof frame === 'string' ? frame : JSON.stringify(frame));
  }
}

function isPing(text: string): boolean {
  try {
    const frame = JSON.parse(text) as { payload?: { command?: unknown } } | null;
    return frame?.payload?.command === 'ping';
  } catch {
    return false;
  }
}
