import { onAppStateChange } from '@/platform/device/appState';
import { Auth } from '../auth';
import { resumed, session } from '../auth/session';
import { log } from '../log';
import { Storage } from '../storage';
import { Connection } from './connection';
import { startPingLoop } from './pingLoop';
import { Subject, ValueSubject } from './subject';

/** When the app comes to the front, the phone's network needs a moment. */
const FOREGROUND_DELAY_MS = 1000;
/** A connection that was silent for longer may have died while the app was in the background. */
const LONGEST_SILENCE_MS = 10_000;
const PROOF_LASTS_MS = 10_000;
/** If opening takes longer, screens read their data again: they may have missed events. */
const LATE_OPENING_MS = 1000;

interface Line<Frame> {
  /** What the log calls it. */
  name: string;
  address: string;
  ping: object;
  /** Goes out first on each connection. */
  greeting?: object;
  /** How soon a lost connection is opened again. Without it, the next missed ping does that. */
  retryMs?: number;
  isFrame: (value: unknown) => value is Frame;
}

/** A websocket of the signed-in user that reconnects after a loss. */
export class LiveSocket<Frame, Sent extends object = Frame & object> {
  /** Every frame, also across reconnects. */
  readonly message = new Subject<Frame>();
  /** True from `start` on: what is sent before the connection is open goes out once it is. */
  readonly opened = new ValueSubject(false);
  /**
   * The socket is connected again, or for the first time but late. Frames may have been missed
   * meanwhile, so screens read their data again.
   */
  readonly reopened = new Subject<void>();

  private readonly arrivals = new Subject<void>();
  private connection?: Connection;
  private endPingLoop?: () => void;
  /** The connection was lost or refused and is not back yet. */
  private hasGap = false;
  /** Something has arrived on the present connection. */
  private isAnswered = false;
  /** When the connection was begun, or when something last arrived on it. */
  private aliveAt = 0;
  /**
   * The last token with which a REST call succeeded. If the socket refuses even that one, a new
   * token will not help.
   */
  private proven: { token?: string | null; at: number } = { at: 0 };

  constructor(private readonly line: Line<Frame>) {}

  get isOpened() {
    return this.opened.value;
  }

  /**
   * Opens a connection, in place of one that may still be there. Does nothing while the user has to
   * sign in again, because the server would refuse it.
   */
  start() {
    if (session.isInterrupted) return;
    const { name, address, greeting } = this.line;
    log(`${name} starts`);
    this.connection?.end();
    this.isAnswered = false;
    this.aliveAt = Date.now();
    this.connection = new Connection(address, {
      onOpen: () => {
        log(`${name} is connected`);
        this.opened.next(true);
        const isLate = Date.now() - this.aliveAt > LATE_OPENING_MS;
        if (!this.hasGap && !isLate) return;
        this.hasGap = false;
        this.reopened.next();
      },
      onText: (text) => this.take(text),
      onClose: () => {
        log(`${name} is closed`);
        this.hasGap = true;
        this.opened.next(false);
      },
      onError: (reason) => {
        log(`${name} broke`, reason);
        const lost = this.connection;
        this.drop();
        if (lost && !lost.wasOpen) void this.returnRenewed(lost.token);
      },
    });
    if (greeting) this.connection.send(JSON.stringify(greeting));
    this.opened.next(true);
  }

  /** Opens a new connection, after which screens read their data again. */
  renew() {
    this.drop();
    this.start();
  }

  close() {
    this.drop();
    this.hasGap = false;
  }

  /** Sends the frame, or drops it while the socket is closed. */
  sendMessage(frame: Sent) {
    if (this.isOpened) this.connection?.send(JSON.stringify(frame));
  }

  /** Once subscribed to, sends pings and replaces a dead connection until nobody is signed in. */
  pingPongConnect() {
    return {
      subscribe: () => {
        this.endPingLoop?.();
        if (!Auth.currentUserValue) return () => {};
        this.endPingLoop = startPingLoop({
          arrivals: this.arrivals,
          ping: () => this.ping(),
          isWanted: async () => (await Storage.getData('user')) !== null,
          reopen: () => this.renew(),
        });
        return this.endPingLoop;
      },
    };
  }

  /**
   * Opens the socket, and opens it again whenever it is lost and when its user has signed in again.
   * Returns a function that ends this.
   */
  keepOpen() {
    if (!this.isOpened) this.start();
    const endPings = this.pingPongConnect().subscribe();
    const endRests = resumed.subscribe(() => this.renew());
    const { retryMs } = this.line;
    let retry: ReturnType<typeof setTimeout> | undefined;
    const endRetries = this.opened.subscribe((isOpened) => {
      clearTimeout(retry);
      if (retryMs && !isOpened) retry = setTimeout(() => this.renew(), retryMs);
    });
    let timer: ReturnType<typeof setTimeout> | undefined;
    const endStates = onAppStateChange((next) => {
      if (next !== 'active') return;
      clearTimeout(timer);
      timer = setTimeout(() => {
        const isSilent = Date.now() - this.aliveAt > LONGEST_SILENCE_MS;
        if (!this.isOpened || isSilent) this.renew();
      }, FOREGROUND_DELAY_MS);
    });
    return () => {
      endPings();
      endRests();
      endRetries();
      endStates();
      clearTimeout(retry);
      clearTimeout(timer);
    };
  }

  /**
   * Sends no ping before the greeting is answered. Otherwise the replies to pings would hide that
   * the greeting was lost, and the ping loop would not reopen the connection.
   */
  private ping() {
    const isGreeted = !this.line.greeting || this.isAnswered;
    if (this.isOpened && isGreeted) this.connection?.send(JSON.stringify(this.line.ping));
  }

  private drop() {
    this.connection?.end();
    this.connection = undefined;
    this.hasGap = true;
    this.opened.next(false);
  }

  /** The access token may have expired. Any REST call renews it; then the socket connects again. */
  private async returnRenewed(refused?: string | null) {
    const { token: known, at } = this.proven;
    if (session.isInterrupted || (refused === known && Date.now() - at < PROOF_LASTS_MS)) return;
    const isAnswered = await Auth.getUser().then(
      () => true,
      () => false,
    );
    const token = await Storage.getData('access_token');
    if (isAnswered) this.proven = { token, at: Date.now() };
    if (token && token !== refused && this.hasGap && !this.isOpened) this.start();
  }

  private take(text: string) {
    this.isAnswered = true;
    this.aliveAt = Date.now();
    this.arrivals.next();
    const frame = parse(text);
    if (this.line.isFrame(frame)) this.message.next(frame);
    else log(`${this.line.name} dropped a broken frame`);
  }
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}
