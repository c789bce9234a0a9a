import { Auth } from '../auth';
import { AppConfig } from '../settings/config';
import { Connection } from './connection';
import { startPingLoop } from './pingLoop';
import type { SocketFrame } from './socketNames';
import { Storage } from '../storage';
import { Subject, ValueSubject } from './stream';

const pingFrame: SocketFrame = { stream: 'ws', payload: { command: 'ping' } };

/** The one websocket on which the server reports live events to the signed-in user. */
class StreamSocket {
  /** Every frame, whichever connection it came by. */
  readonly message = new Subject<SocketFrame>();
  readonly opened = new ValueSubject(false);

  private readonly address = `${AppConfig.mode === 'local' ? 'ws' : 'wss'}://${AppConfig.SOCKET}/stream/`;
  private readonly arrivals = new Subject<void>();
  private connection?: Connection;
  private endPingLoop?: () => void;

  get isOpened() {
    return this.opened.value;
  }

  start() {
    console.log('START SOCKET');
    this.connection?.end();
    this.connection = new Connection(this.address, {
      onOpen: () => {
        console.log('WS Connected');
        this.opened.next(true);
      },
      onText: (text) => this.take(text),
      onClose: () => {
        console.log('WS Disconnect');
        this.opened.next(false);
      },
      onError: (reason) => {
        console.log('WS err', reason);
        const wasLetIn = this.connection?.wasOpen;
        this.close();
        if (!wasLetIn) renewSession();
      },
    });
    this.opened.next(true);
  }

  close() {
    this.connection?.end();
    this.connection = undefined;
    this.opened.next(false);
  }

  /** Sends the frame, or drops it while the socket is closed. */
  sendMessage(frame: SocketFrame) {
    if (this.isOpened) this.connection?.send(JSON.stringify(frame));
  }

  /** Keeps the socket alive from its subscription on, for as long as a user is signed in. */
  pingPongConnect() {
    return {
      subscribe: () => {
        this.endPingLoop?.();
        if (!Auth.currentUserValue) return () => {};
        this.endPingLoop = startPingLoop({
          arrivals: this.arrivals,
          ping: () => this.sendMessage(pingFrame),
          reopen: () => this.reopen(),
        });
        return this.endPingLoop;
      },
    };
  }

  private async reopen() {
    if (!(await Storage.getData('user'))) return false;
    this.close();
    this.start();
    return true;
  }

  private take(text: string) {
    this.arrivals.next();
    const frame = parseFrame(text);
    if (frame) this.message.next(frame);
    else console.log('WS dropped a broken frame');
  }
}

function parseFrame(text: string): SocketFrame | undefined {
  try {
    const frame = JSON.parse(text) as Partial<SocketFrame> | null;
    const isFrame = typeof frame?.stream === 'string' && typeof frame.payload === 'object';
    return isFrame && frame.payload ? (frame as SocketFrame) : undefined;
  } catch {
    return undefined;
  }
}

/** The socket may have been refused for an expired token, which any REST call renews. */
function renewSession() {
  Auth.getUser().catch(() => undefined);
}

export const Ws = new StreamSocket();
