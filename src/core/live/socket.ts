import { Auth } from '../auth';
import { HttpClient } from '../http/httpClient';
import { AppConfig } from '../settings/config';
import { Connection } from './connection';
import { startPingLoop } from './pingLoop';
import type { SocketFrame } from '../records/frames';
import { Storage } from '../storage';
import { Subject, ValueSubject } from './stream';

const pingFrame: SocketFrame = { stream: 'ws', payload: { command: 'ping' } };

/** The one websocket on which the server reports live events to the signed-in user. */
class StreamSocket {
  /** Every frame, whichever connection it came by. */
  readonly message = new Subject<SocketFrame>();
  readonly opened = new ValueSubject(false);
  /** The stream is back after a gap: what happened meanwhile was not heard and is read again. */
  readonly reopened = new Subject<void>();

  private readonly address = `${AppConfig.mode === 'local' ? 'ws' : 'wss'}://${AppConfig.SOCKET}/stream/`;
  private readonly arrivals = new Subject<void>();
  private connection?: Connection;
  private endPingLoop?: () => void;
  /** Lost or refused, and not yet back. */
  private hasGap = false;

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
        if (!this.hasGap) return;
        this.hasGap = false;
        this.reopened.next();
      },
      onText: (text) => this.take(text),
      onClose: () => {
        console.log('WS Disconnect');
        this.hasGap = true;
        this.opened.next(false);
      },
      onError: (reason) => {
        console.log('WS err', reason);
        const lost = this.connection;
        this.drop();
        if (lost && !lost.wasOpen) void this.returnRenewed(lost.token);
      },
    });
    this.opened.next(true);
  }

  close() {
    this.drop();
    this.hasGap = false;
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

  private drop() {
    this.connection?.end();
    this.connection = undefined;
    this.hasGap = true;
    this.opened.next(false);
  }

  private async reopen() {
    if (!(await Storage.getData('user'))) return false;
    this.drop();
    this.start();
    return true;
  }

  /** The token may have been refused for its age. Any REST call renews it, and then it is let in. */
  private async returnRenewed(refused?: string | null) {
    if (HttpClient.isSessionOver) return;
    await Auth.getUser().catch(() => undefined);
    const token = await Storage.getData('access_token');
    if (token && token !== refused && this.hasGap && !this.isOpened) this.start();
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

export const Ws = new StreamSocket();
