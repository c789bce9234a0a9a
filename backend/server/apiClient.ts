import { WebSocket } from 'ws';
import type { SocketFrame } from '@/core/records/frames';
import { until } from './until';

interface Server {
  origin: string;
}

interface Credentials {
  email: string;
  password: string;
  front_order_id?: string;
}

interface Reply<Body> {
  status: number;
  body: Body;
}

/** Signs in for a test. Returns functions that call the API, and the frames of the stream. */
export async function apiClient(server: Server, credentials: Credentials) {
  const address = `${server.origin}/api`;
  const json = { 'content-type': 'application/json' };
  const body = JSON.stringify({ ...credentials, client_id: 'phone' });
  const entry = await fetch(`${address}/auth/signin/`, { method: 'POST', headers: json, body });
  const { access_token } = (await entry.json()) as { access_token: string };

  const sockets: WebSocket[] = [];
  async function listen<Frame>(path: string) {
    const frames: Frame[] = [];
    const socket = new WebSocket(address.replace('http', 'ws') + path, ['bearer', access_token]);
    sockets.push(socket);
    socket.on('message', (data) => frames.push(JSON.parse(String(data)) as Frame));
    await new Promise((resolve, reject) => socket.on('open', resolve).on('error', reject));
    return { frames, send: (frame: object) => socket.send(JSON.stringify(frame)) };
  }
  const { frames } = await listen<SocketFrame>('/stream/');

  /** Joins a chat. Commands that are sent there get its id. */
  async function join(chat: number) {
    const line = await listen<Record<string, unknown>>('/stream/chat/');
    const send = (frame: object) => line.send({ chat, ...frame });
    send({ command: 'join' });
    await until(() => line.frames.length > 0);
    return { frames: line.frames, send };
  }

  async function call<Body>(method: string, path: string, sent?: object): Promise<Reply<Body>> {
    const headers = { authorization: `Bearer ${access_token}`, ...(sent && json) };
    const reply = await fetch(address + path, {
      method,
      headers,
      body: sent && JSON.stringify(sent),
    });
    return { status: reply.status, body: (await reply.json()) as Body };
  }

  return { call, frames, join, close: () => sockets.forEach((socket) => socket.close()) };
}

export type ApiClient = Awaited<ReturnType<typeof apiClient>>;
