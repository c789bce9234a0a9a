import type { WebSocket } from 'ws';

/** Live sockets of signed-in users. Tests can make them fail as real connections do. */
export class SocketHub<Frame extends object> {
  protected readonly sockets = new Map<WebSocket, number>();
  private isSilent = false;
  private isDeaf = false;

  constructor(private readonly pong: Frame) {}

  add(userId: number, socket: WebSocket, take?: (frame: unknown) => void): void {
    this.sockets.set(socket, userId);
    socket.on('close', () => this.sockets.delete(socket));
    socket.on('message', (data) => {
      if (this.isDeaf) return;
      const frame = parse(String(data));
      if (isPing(frame)) this.write(socket, this.pong);
      else take?.(frame);
    });
  }

  /** A text goes out as it is, so that a broken frame can be sent too. */
  send(userId: number, frame: Frame | string): void {
    for (const [socket, owner] of this.sockets) if (owner === userId) this.write(socket, frame);
  }

  /** Keeps the sockets open but sends nothing, not even the answer to a ping. */
  silence(on: boolean): void {
    this.isSilent = on;
  }

  /** Keeps the sockets open but ignores what arrives. */
  deafen(on: boolean): void {
    this.isDeaf = on;
  }

  /** Cuts every connection, or those of one user. */
  drop(userId?: number): void {
    for (const [socket, owner] of this.sockets) {
      if (userId === undefined || owner === userId) socket.terminate();
    }
  }

  /** Closes all sockets and ends all faults. */
  reset(): void {
    this.silence(false);
    this.deafen(false);
    this.drop();
  }

  connections(userId?: number): number {
    const owners = [...this.sockets.values()];
    return userId === undefined ? owners.length : owners.filter((id) => id === userId).length;
  }

  protected write(socket: WebSocket, frame: Frame | string): void {
    if (!this.isSilent) socket.send(typeof frame === 'string' ? frame : JSON.stringify(frame));
  }
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

function isPing(frame: unknown): boolean {
  const { command, payload } = (frame ?? {}) as { command?: string; payload?: typeof frame };
  return command === 'ping' || (payload !== undefined && isPing(payload));
}
