import { WebSocket } from 'ws';
import { startBackend, type Backend } from '.';

let backend: Backend;
beforeAll(async () => {
  backend = await startBackend({ tokenLifetimeMs: 300 });
});
afterAll(() => backend.close());
beforeEach(() => backend.reset());

async function call(path: string, init: RequestInit = {}, token?: string) {
  const headers = {
    ...(init.body ? { 'content-type': 'application/json' } : {}),
    ...(token ? { authorization: `Bearer ${token}` } : {}),
  };
  const reply = await fetch(`${backend.origin}/api${path}`, { ...init, headers });
  return { status: reply.status, body: await reply.json(), headers: reply.headers };
}
const post = (path: string, body: object, token?: string) =>
  call(path, { method: 'POST', body: JSON.stringify(body) }, token);
const signIn = () => post('/auth/signin/', { ...backend.accounts.customer, client_id: 'phone' });

test('a bearer token expires, and a refresh token works once', async () => {
  const first = (await signIn()).body;
  expect((await call('/auth/user/', {}, first.access_token)).body.role).toBe('customer');

  backend.sessions.expireTokens();
  expect((await call('/auth/user/', {}, first.access_token)).status).toBe(403);

  const refresh = () =>
    post('/auth/token-refresh/', { refresh_token: first.refresh_token, client_id: 'phone' });
  const second = (await refresh()).body;
  expect((await call('/auth/user/', {}, second.access_token)).status).toBe(200);
  expect((await refresh()).status).toBe(403);
});

function open(protocols?: string[], headers?: Record<string, string>) {
  const socket = new WebSocket(`${backend.origin.replace('http', 'ws')}/api/stream/`, protocols, {
    headers,
  });
  return new Promise<WebSocket>((resolve, reject) => {
    socket.on('open', () => resolve(socket));
    socket.on('error', reject);
  });
}

test('the stream lets in only a valid session and answers its ping', async () => {
  await expect(open()).rejects.toThrow('403');
  await expect(open(['bearer', 'made-up'])).rejects.toThrow('403');

  const { body, headers } = await signIn();
  const session = /sessionid=[^;]+/.exec(headers.get('set-cookie') ?? '')?.[0] ?? '';
  for (const socket of [
    await open(['bearer', body.access_token]),
    await open(undefined, { authorization: `Bearer ${body.access_token}` }),
    await open(undefined, { cookie: session }),
  ]) {
    const answer = new Promise((resolve) => socket.once('message', (data) => resolve(`${data}`)));
    socket.send('{"stream":"ws","payload":{"command":"ping"}}');
    expect(await answer).toContain('"ws"');
    socket.close();
  }
});

test('a fault meets only the requests it was made for', async () => {
  const path = '/auth/time/';
  backend.faults.add({ path, times: 1, status: 500, html: '<h1>Oops</h1>' });
  const broken = await fetch(`${backend.origin}/api${path}`);
  expect([broken.status, await broken.text()]).toEqual([500, '<h1>Oops</h1>']);
  expect((await call(path)).status).toBe(200);

  for (const drop of ['before', 'middle'] as const) {
    backend.faults.add({ path, times: 1, drop });
    await expect(call(path)).rejects.toThrow();
  }
  expect((await call(path)).status).toBe(200);

  backend.faults.add({ path: /unknown/, body: { made: 'up' } });
  expect((await call('/unknown/path/')).body).toEqual({ made: 'up' });
});
