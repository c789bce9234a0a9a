import { showAlert } from '@/platform/screen/alert';
import { until } from '../../../backend/server/until';
import { testBackend } from '../../../scripts/testBackend';
import { session } from '../auth/session';
import type { User } from '../records/user';
import { Storage } from '../storage';
import { timeoutError } from './apiError';
import type * as ClientModule from './httpClient';

jest.mock('@/platform/screen/alert');

const connection = {
  kind: 'unanswered',
  message: 'Connection error. Check your internet connection',
};
const tokenKeys = ['access_token', 'refresh_token'] as const;

const backend = testBackend();
let HttpClient: typeof ClientModule.HttpClient;

beforeAll(() => {
  ({ HttpClient } = require('./httpClient'));
});

beforeEach(async () => {
  jest.clearAllMocks();
  Object.assign(session, { user: null, isInterrupted: false });
  backend.reset();
  await Storage.clear();
});

const signIn = async () => {
  const { email, password } = backend.accounts.customer;
  await storeTokens(
    await HttpClient.post('/auth/signin/', { email, password, client_id: 'phone' }),
  );
};

async function storeTokens(pair: Record<string, string>) {
  for (const key of tokenKeys) await Storage.storeData(key, pair[key] ?? '');
}

const storedTokens = () => Promise.all(tokenKeys.map((key) => Storage.getData(key)));
const arrived = (path: string) => backend.requests.filter((request) => request.path === path);
const refuse = (path: string, times = 1) =>
  backend.faults.add({ path, times, status: 403, body: { code: 'not_authenticated' } });

const survey = '/user/create-survey-source/';
const refreshPath = '/auth/token-refresh/';

describe('an expired session', () => {
  beforeEach(signIn);

  it('is renewed once for many calls, and each goes out once more with its body', async () => {
    const before = await storedTokens();
    backend.sessions.expireTokens();
    const [user, block] = await Promise.all([
      HttpClient.get('/auth/user/'),
      HttpClient.get('/user/block-info/'),
      HttpClient.get('/user/account/'),
      HttpClient.post(survey, { source: 'Other', source_comment: 'A “friend”' }),
    ]);

    expect(user).toMatchObject({ id: backend.accounts.customer.id });
    expect(block).toBeTruthy();
    expect(arrived(refreshPath)).toHaveLength(1);
    expect(arrived('/user/account/')).toHaveLength(2);
    expect(arrived(survey).map(({ body }) => body)).toEqual(
      Array(2).fill({ source: 'Other', source_comment: 'A “friend”' }),
    );
    expect(await storedTokens()).not.toEqual(before);
    expect(HttpClient.refreshingIsPending).toBe(false);
  });

  it('is not renewed again for a refusal that arrives after the renewal', async () => {
    backend.sessions.expireTokens();
    backend.faults.add({ path: survey, times: 1, delayMs: 150, status: 403 });
    await Promise.all([
      HttpClient.get('/auth/user/'),
      HttpClient.post(survey, { source: 'Google' }),
    ]);
    expect(arrived(refreshPath)).toHaveLength(1);
  });

  it.each([
    [
      { status: 403, body: { message: 'Not in this country' } },
      { kind: 'refused', message: 'Not in this country' },
    ],
    [
      { status: 400, body: { code: 'wrong' } },
      { kind: 'refused', code: 'wrong' },
    ],
    [{ status: 500, body: null }, { kind: 'unanswered' }],
    [{ drop: 'middle' as const }, connection],
  ])('stays renewed when the second attempt ends in %j', async (fault, failure) => {
    session.user = { id: 1002 } as User;
    refuse(survey);
    backend.faults.add({ path: survey, ...fault });
    await expect(HttpClient.post(survey, { source: 'Google' })).rejects.toMatchObject(failure);
    expect((await storedTokens()).every(Boolean)).toBe(true);
    await expect(HttpClient.get('/auth/user/')).resolves.toBeTruthy();
  });

  it('is over when the server refuses to renew it', async () => {
    session.user = { id: 1002 } as User;
    backend.sessions.clear();
    backend.faults.add({ path: refreshPath, delayMs: 100, status: 403, body: {} });
    const calls = [HttpClient.get('/auth/user/'), HttpClient.get('/user/account/')];
    for (const result of await Promise.allSettled(calls)) {
      expect(result).toMatchObject({ status: 'rejected', reason: { kind: 'sessionOver' } });
    }
    expect(await storedTokens()).toEqual([null, null]);
  });

  it('is kept by every waiting call when the connection fails during the renewal', async () => {
    const before = await storedTokens();
    backend.sessions.expireTokens();
    backend.faults.add({ path: refreshPath, times: 1, delayMs: 100, drop: 'before' });
    const calls = [HttpClient.get('/auth/user/'), HttpClient.get('/user/account/')];
    expect((await Promise.allSettled(calls)).map(({ status }) => status)).toEqual(
      Array(2).fill('rejected'),
    );
    expect(await storedTokens()).toEqual(before);
    await expect(HttpClient.get('/auth/user/')).resolves.toBeTruthy();
  });

  it.each([200, 403])('leaves alone what a new sign-in stored meanwhile (%i)', async (status) => {
    const next = { access_token: 'newer', refresh_token: 'newer' };
    refuse('/auth/user/');
    const body = { access_token: 'late', refresh_token: 'late' };
    backend.faults.add({ path: refreshPath, delayMs: 100, status, body });
    const call = HttpClient.get('/auth/user/').catch(() => undefined);
    await until(() => arrived(refreshPath).length > 0);
    await storeTokens(next);
    backend.faults.add({ path: '/auth/user/', body: {} });
    await call;
    expect(await storedTokens()).toEqual(['newer', 'newer']);
  });

  it('is not taken up by the next user', async () => {
    backend.faults.add({ path: survey, times: 1, delayMs: 50, status: 403 });
    const call = HttpClient.post(survey, { source: 'Google' }).catch((failure: unknown) => failure);
    await until(() => arrived(survey).length > 0);
    session.ended += 1;
    await signIn();
    expect(await call).toMatchObject({ kind: 'sessionOver' });
    expect(arrived(survey)).toHaveLength(1);
    expect((await storedTokens()).every(Boolean)).toBe(true);
  });

  it('is renewed by an answer that comes after the second request was refused', async () => {
    const spent = (await storedTokens())[1] ?? '';
    const { fetch } = globalThis;
    let answer = (): void => undefined;
    const late = new Promise<void>((resolve) => (answer = resolve));
    const send = jest.spyOn(globalThis, 'fetch').mockImplementationOnce(async (...request) => {
      const reply = await fetch(...request);
      await late;
      return reply;
    });
    jest.useFakeTimers({
      doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask', 'performance'],
    });
    const renewal = HttpClient.handleTokenRefresh(spent);
    await until(() => !backend.sessions.byRefreshToken(spent));
    jest.advanceTimersByTime(10_000);
    jest.useRealTimers();
    await until(() => send.mock.calls.length === 2);
    await expect(send.mock.results[1]?.value).resolves.toMatchObject({ status: 403 });
    answer();
    const { access_token, refresh_token } = (await renewal) ?? {};
    expect(await storedTokens()).toEqual([access_token, refresh_token]);
  });

  it('goes on with its cookie when the answer to the renewal was lost', async () => {
    backend.sessions.expireTokens();
    backend.faults.add({ path: refreshPath, times: 1, drop: 'middle' });
    await expect(HttpClient.get('/auth/user/')).rejects.toMatchObject({ kind: 'unanswered' });
    await expect(HttpClient.get('/auth/user/')).resolves.toBeTruthy();
  });
});

it('carries the bearer token, or else the cookie session that the server set', async () => {
  await signIn();
  await HttpClient.get('/auth/user/');
  await storeTokens({});
  await HttpClient.get('/auth/user/');

  const [bearer, cookies] = arrived('/auth/user/').map(({ headers }) => headers);
  expect(bearer).toHaveProperty('authorization');
  expect(bearer).not.toHaveProperty('x-sessionid');
  expect(cookies).not.toHaveProperty('authorization');
  expect(cookies).toMatchObject({
    'x-csrftoken': expect.any(String),
    'x-sessionid': expect.any(String),
  });
});

it('writes the query from the parameters that have a value', async () => {
  await HttpClient.get('/auth/time/', {
    skip: 0,
    limit: 20,
    search: 'a&b=ü',
    none: undefined,
    nothing: null,
    status: ['new', 'old'],
  });
  expect(arrived('/auth/time/')[0]?.query).toEqual({
    skip: '0',
    limit: '20',
    search: 'a&b=ü',
    status: ['new', 'old'],
  });
});

it.each([400, 403])(
  'tells a suspended user once, and rejects changes as well as readings (%i)',
  async (status) => {
    await signIn();
    backend.faults.add({ path: /^\/user\//, status, body: { code: 'ACCOUNT_SUSPENDED' } });
    await expect(HttpClient.get('/user/account/')).rejects.toMatchObject({ kind: 'suspended' });
    expect(showAlert).toHaveBeenCalledTimes(1);
    expect(showAlert).toHaveBeenCalledWith(
      'Account suspended',
      expect.anything(),
      expect.anything(),
    );
    await expect(HttpClient.put('/user/account/')).rejects.toMatchObject({ kind: 'suspended' });
    expect((await storedTokens()).every(Boolean)).toBe(true);
    jest.mocked(showAlert).mock.calls[0]?.[2]?.at(-1)?.onPress?.();
  },
);

const page = '<html><body>Please wait</body></html>';

it.each([
  ['a page in place of a record', { html: page }, { kind: 'unanswered', message: '' }],
  ['an error page', { html: page, status: 502 }, { kind: 'unanswered', message: '' }],
  ['a page that refuses', { html: page, status: 404 }, { kind: 'unanswered', message: '' }],
  [
    'a refusal',
    { status: 400, body: { message: 'No', kind: 'odd' } },
    { kind: 'refused', message: 'No' },
  ],
  ['a text', { status: 400, body: 'Too low' }, { message: 'Too low' }],
  [
    'a detail',
    { status: 400, body: { status: 400, code: 'low', detail: 'Too low' } },
    { message: 'Too low', code: 'low' },
  ],
  [
    'texts by field',
    { status: 400, body: { code: 'low', price: ['Too low'] } },
    { error_map: { price: ['Too low'] }, code: 'low' },
  ],
  [
    'fields under "message"',
    { status: 400, body: { message: { price: 'Too low' } } },
    { error_map: { price: 'Too low' }, message: '' },
  ],
  ['a list', { status: 400, body: ['Too low'] }, { error_map: { body: ['Too low'] } }],
  ['an error of the server', { status: 500, body: null }, { kind: 'unanswered' }],
  ['a trace', { status: 500, body: { detail: 'Line 7 of …' } }, { message: '' }],
  ['a cut connection', { drop: 'before' as const }, connection],
  ['half a reply', { drop: 'middle' as const }, connection],
])('rejects for %s', async (_name, fault, failure) => {
  backend.faults.add({ path: '/auth/time/', ...fault });
  await expect(HttpClient.get('/auth/time/')).rejects.toMatchObject(failure);
});

const json = { 'content-type': 'application/json' };

it.each(['{"server_time": "2026-', ''])('rejects "%s" as a lost connection', async (part) => {
  const reply = new Response(part, { headers: json });
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(reply);
  await expect(HttpClient.get('/auth/time/')).rejects.toMatchObject(connection);
});

it.each([
  { status: 204, headers: json },
  { headers: { ...json, 'content-length': '0' } },
  { headers: {} },
])('accepts a reply without a body (%j)', async (init) => {
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response(null, init));
  await expect(HttpClient.get('/auth/time/')).resolves.toBe('');
});

it('gives up on a reply after 30 seconds', async () => {
  backend.faults.add({ path: '/auth/time/', delayMs: 200 });
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask', 'performance'] });
  const failed = jest.fn();
  const call = HttpClient.get('/auth/time/').catch(failed);
  await until(() => arrived('/auth/time/').length > 0);
  jest.advanceTimersByTime(29_999);
  await new Promise(setImmediate);
  expect(failed).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  await call;
  jest.useRealTimers();
  expect(failed).toHaveBeenCalledWith(timeoutError);
});

it('reports a time-out also when the phone gives up first', async () => {
  jest.spyOn(globalThis, 'fetch').mockRejectedValueOnce(new TypeError('fetch failed: timeout'));
  await expect(HttpClient.get('/auth/time/')).rejects.toBe(timeoutError);
});

it('logs a failed call without its query, which may hold secrets', async () => {
  await HttpClient.get('/billing/payment/nmi/7/done/?token=secret').catch(() => undefined);
  expect(console.log).toHaveBeenCalledWith('Error response', '/billing/payment/nmi/7/done/');
});

it('rejects a body that cannot become JSON as a fault of the program', async () => {
  const endless: { self?: object } = {};
  endless.self = endless;
  await expect(HttpClient.post('/auth/time/', endless)).rejects.toThrow(TypeError);
});
