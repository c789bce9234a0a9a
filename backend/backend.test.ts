import { mkdtempSync, writeFileSync } from 'node:fs';
import { get } from 'node:https';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { text } from 'node:stream/consumers';
import { WebSocket } from 'ws';
import { startBackend, type Backend } from '.';

let backend: Backend;
beforeAll(async () => {
  backend = await startBackend();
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

test('an address that somebody else has signed up with since can no longer be confirmed', async () => {
  const { customer, writer } = backend.accounts;
  const token = backend.state.emailLinks.issue({ userId: writer.id, email: customer.email });
  expect((await post('/auth/verify-email/', { token })).body.code).toBe('email_in_use');
});

test('a list is read page by page', async () => {
  const { access_token } = (await signIn()).body;
  const read = (query: string) => call(`/billing/transactions/?${query}`, {}, access_token);
  const { total } = (await read('')).body;
  const last = (await read(`skip=${total - 3}&limit=20`)).body.objects;
  expect(last).toEqual(backend.state.accounts[0]?.transactions.slice(-3));
  expect((await read('skip=-1')).body.error_map).toHaveProperty('skip');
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

test('the built app is served over https with the settings given to it', async () => {
  const webRoot = mkdtempSync(path.join(tmpdir(), 'web-'));
  writeFileSync(path.join(webRoot, 'index.html'), '<html><head><title>App</title></head></html>');
  writeFileSync(path.join(webRoot, 'app.js'), 'start()');
  const settings = { MODE: '</script><script>alert(1)' };
  const site = await startBackend({ webRoot, settings, https: true });
  const read = (address: string) =>
    new Promise<string>((resolve, reject) => {
      get(`${site.origin}${address}`, { rejectUnauthorized: false }, (reply) => {
        text(reply).then((body) => resolve(`${reply.statusCode} ${body}`), reject);
      }).on('error', reject);
    });

  try {
    const page = await read('/auth/login?email_token=1');
    expect(page).toContain('__SETTINGS__ = {"MODE":"\\u003c/script>');
    expect(await read('/')).toBe(page);
    expect(await read('/app.js')).toBe('200 start()');
    expect(await read('/missing.js')).toMatch(/^404/);
    expect(await read('/api/missing/')).toMatch(/^404 {/);
  } finally {
    await site.close();
  }
}, 30_000);
