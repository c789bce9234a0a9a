import { openWebSocket } from '@/platform/web/webSocket';
import { Storage } from '../storage';

interface Events {
  onOpen: () => void;
  onText: (text: string) => void;
  onClose: () => void;
  onError: (reason: string) => void;
}

/** One websocket from its start to its end; after `end` it reports nothing more. */
export class Connection {
  /** The connection was open at least once. */
  wasOpen = false;
  /** The access token that it was opened with. */
  token?: string | null;
  private ended = false;
  private socket?: WebSocket;
  private waiting: string[] = [];

  constructor(
    private readonly address: string,
    private readonly events: Events,
  ) {
    void this.open();
  }

  send(text: string) {
    if (this.wasOpen) this.socket?.send(text);
    else this.waiting.push(text);
  }

  end() {
    this.ended = true;
    this.socket?.close();
  }

  private async open() {
    this.token = await Storage.getData('access_token');
    if (this.ended) return;
    try {
      this.follow(openWebSocket(this.address, this.token));
    } catch (error) {
      this.events.onError(error instanceof Error ? error.name : '');
    }
  }

  private follow(socket: WebSocket) {
    this.socket = socket;
    const whileAlive =
      <Event>(react: (event: Event) => void) =>
      (event: Event) => {
        if (!this.ended) react(event);
      };

    socket.onopen = () => {
      // On Android, `close` does nothing before the socket is open.
      if (this.ended) return socket.close();
      this.wasOpen = true;
      for (const text of this.waiting.splice(0)) socket.send(text);
      this.events.onOpen();
    };
    socket.onmessage = whileAlive(({ data }: MessageEvent) => this.events.onText(String(data)));
    socket.onclose = whileAlive(() => this.events.onClose());
    // The event holds the access token, so only its text is passed on.
    socket.onerror = whileAlive((event: object) =>
      this.events.onError('message' in event ? String(event.message) : ''),
    );
  }
}
