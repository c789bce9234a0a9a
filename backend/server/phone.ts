import { WebSocket } from 'ws';
import type { SocketFrame } from '@/core/records/frames';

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

/** Somebody signed in for a test: asks the API and hears the stream. */
export async function phone(server: Server, credentials: Credentials) {
  const address = `${server.origin}/api`;
  const json = { 'content-type': 'application/json' };
  const body = JSON.stringify({ ...credentials, client_id: 'phone' });
  const entry = await fetch(`${address}/auth/signin/`, { method: 'POST', headers: json, body });
  const { access_token } = (await entry.json()) as { access_token: string };

  const frames: SocketFrame[] = [];
  const socket = new WebSocket(`${address.replace('http', 'ws')}/stream/`, [
    'bearer',
    access_token,
  ]);
  socket.on('message', (data) => frames.push(JSON.parse(String(data)) as SocketFrame));
  await new Promise((resolve, reject) => socket.on('open', resolve).on('error', reject));

  async function call<Body>(method: string, path: string, sent?: object): Promise<Reply<Body>> {
    const headers = { authorization: `Bearer ${access_token}`, ...(sent && json) };
    const reply = await fetch(address + path, {
      method,
      headers,
      body: sent && JSON.stringify(sent),
    });
    return { status: reply.status, body: (await reply.json()) as Body };
  }

  return { call, frames, close: () => socket.close() };
}

export type Phone = Awaited<ReturnType<typeof phone>>;
