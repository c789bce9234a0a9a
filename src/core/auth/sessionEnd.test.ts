import { plainStore, secureStore } from '@/platform/storage/storage';
import { FORMER_SESSION } from '@/platform/storage/textStore';
import { until } from '../../../backend/server/until';
import { testBackend } from '../../../scripts/testBackend';
import { isRefusal } from '../http/apiError';
import type * as ClientModule from '../http/httpClient';
import { later } from '../later';
import { Storage } from '../storage';
import { tryAgain } from '../tryAgain';
import { session, signedOut, signInNeeded } from './session';
import type * as SignOutModule from './signOut';
import type * as AuthModule from '.';

jest.mock('../navigation');

const KEYS = ['access_token', 'refresh_token', 'csrftoken', 'sessionid', 'user'];
const refreshPath = '/auth/token-refresh/';

const backend = testBackend();
let core: typeof AuthModule & typeof ClientModule & typeof SignOutModule;

beforeAll(async () => {
  core = Object.assign({}, require('.'), require('../http/httpClient'), require('./signOut'));
});

const credentials = (name: 'customer' | 'writer') => {
  const { email, password } = backend.accounts[name];
  return { email, password };
};
const stored = () => Promise.all(KEYS.map((key) => Storage.getData(key)));
const arrived = (path: string) => backend.requests.filter((request) => request.path === path);
const openSessions = (name: 'customer' | 'writer') =>
  backend.sessions.of(backend.accounts[name].id).length;

async function enter(name: 'customer' | 'writer') {
  await core.Auth.login(credentials(name));
  core.Auth.setCurrentUserValue((await core.Auth.getUser()) ?? null);
}

beforeEach(async () => {
  backend.reset();
  await enter('customer');
});
afterEach(async () => {
  jest.restoreAllMocks();
  jest.spyOn(console, 'log').mockImplementation();
  backend.faults.clear();
  await core.signOut();
});

describe('only the server itself ends a session', () => {
  const page = { status: 403, html: '<h1>Blocked by the office firewall</h1>' };

  it.each([
    { where: 'the call', faults: [{ path: '/auth/user/', ...page }] },
    {
      where: 'the renewal',
      faults: [
        { path: '/auth/user/', times: 1, status: 403, body: { code: 'not_authenticated' } },
        { path: refreshPath, ...page },
      ],
    },
    {
      where: 'the second attempt',
      faults: [
        { path: '/auth/user/', times: 1, status: 403, body: { code: 'not_authenticated' } },
        { path: '/auth/user/', ...page },
      ],
    },
  ])('not a firewall that blocks $where', async ({ faults }) => {
    for (const fault of faults) backend.faults.add(fault);
    const failure = await core.Auth.getUser().catch((reason: unknown) => reason);
    expect(isRefusal(failure)).toBe(false);
    backend.faults.clear();
    expect((await stored()).slice(0, 2).every(Boolean)).toBe(true);
    await expect(core.Auth.getUser()).resolves.toBeTruthy();
  });

  it('not a keychain that cannot be read', async () => {
    const locked = jest.spyOn(secureStore, 'get').mockRejectedValue(new Error('-25308'));
    const asked = backend.requests.length;
    const failure = await core.Auth.getUser().catch((reason: unknown) => reason);
    expect(isRefusal(failure)).toBe(false);
    expect(backend.requests).toHaveLength(asked);
    locked.mockRestore();
    await expect(core.Auth.getUser()).resolves.toBeTruthy();
  });

  it('not a call that is refused while only cookies open the session', async () => {
    for (const key of ['access_token', 'refresh_token']) await Storage.removeData(key);
    const refusal = { message: 'Not in this country' };
    backend.faults.add({ path: '/auth/sessions/', status: 403, body: refusal });
    await expect(core.Auth.getAllSession()).rejects.toMatchObject({ kind: 'refused', ...refusal });
    expect(session.isInterrupted).toBe(false);
  });
});

describe('nothing is stored for a session that has ended', () => {
  it.each([
    { what: 'a reply with cookies', path: '/auth/user/' },
    { what: 'a renewal', path: refreshPath },
  ])('by $what that comes late', async ({ path }) => {
    if (path === refreshPath) backend.sessions.expireTokens();
    backend.faults.add({ path, times: 1, delayMs: 150 });
    const asked = arrived(path).length;
    const getHeader = Headers.prototype.get;
    const late = jest.spyOn(Headers.prototype, 'get').mockImplementation(function (
      this: Headers,
      name,
    ) {
      return getHeader.call(this, name) ?? (name === 'set-cookie' ? 'sessionid=late' : null);
    });
    const call = core.Auth.getUser().catch((reason: unknown) => reason);
    await until(() => arrived(path).length > asked);
    await core.signOut();
    expect(isRefusal(await call)).toBe(false);
    late.mockRestore();
    expect(await stored()).toEqual(KEYS.map(() => null));
    await until(() => openSessions('customer') === 0);
  });

  it('by a chat that is still open while the store is emptied', async () => {
    const { clear } = plainStore;
    jest.spyOn(plainStore, 'clear').mockImplementationOnce(async () => {
      await clear();
      await Storage.storeData('unsent-7', 'A private message');
    });
    await core.signOut();
    expect(await Storage.getData('unsent-7')).toBeNull();
  });
});

describe('signing in again above the open pages', () => {
  const closed = jest.fn();
  const asked = jest.fn();
  let ends: (() => void)[] = [];

  beforeEach(() => {
    jest.clearAllMocks();
    ends = [signedOut.subscribe(closed), signInNeeded.subscribe(asked)];
  });
  afterEach(() => ends.forEach((end) => end()));

  async function interrupt() {
    backend.sessions.clear();
    await expect(core.Auth.getUser()).rejects.toMatchObject({ kind: 'sessionOver' });
    expect(asked).toHaveBeenCalledTimes(1);
  }

  it('is asked for by each request of the user, which is not sent', async () => {
    await interrupt();
    const sent = backend.requests.length;
    await expect(core.Auth.getAllSession()).rejects.toMatchObject({ kind: 'sessionOver' });
    expect(asked).toHaveBeenCalledTimes(2);
    expect(backend.requests).toHaveLength(sent);

    // Retries and polls do not ask the user to sign in, and go on after the sign-in.
    const read = jest.fn(() => core.Auth.getAllSession());
    tryAgain(() => void read(), 0);
    await later(20);
    expect(read).not.toHaveBeenCalled();
    await core.Auth.authTime();
    await core.Auth.login(credentials('customer'));
    await expect(read.mock.results[0]?.value).resolves.toHaveLength(1);
    expect(asked).toHaveBeenCalledTimes(2);
    expect(closed).not.toHaveBeenCalled();
  });

  it('is not asked for by a refusal that is older than the sign-in', async () => {
    const path = '/auth/user/';
    const sent = arrived(path).length;
    backend.sessions.clear();
    backend.faults.add({ path, times: 1, delayMs: 1 });
    const answer = backend.faults.hold({ path });
    const late = core.Auth.getUser();
    await until(() => arrived(path).length === sent + 2);
    await interrupt();
    await core.Auth.login(credentials('customer'));
    answer();
    await expect(late).resolves.toBeTruthy();
    expect(asked).toHaveBeenCalledTimes(1);
  });

  it.each(['has ended', 'is still valid'])('keeps them when the session %s', async (state) => {
    if (state === 'has ended') await interrupt();
    await core.Auth.login(credentials('customer'));
    await expect(core.Auth.getUser()).resolves.toBeTruthy();
    expect(closed).not.toHaveBeenCalled();
    // No older session stays open beside the new one.
    await until(() => openSessions('customer') === 1);
  });

  it('closes them when somebody else signs in', async () => {
    await interrupt();
    await enter('writer');
    expect(closed).toHaveBeenCalledTimes(1);
    await expect(core.Auth.getUser()).resolves.toMatchObject({ role: 'writer' });
  });

  it.each([
    { what: 'is not answered', fault: { drop: 'before' as const }, kind: 'unanswered' },
    { what: 'returns an empty record', fault: { body: {} }, kind: 'unanswered' },
    {
      what: 'finds the account suspended',
      fault: { status: 403, body: { code: 'ACCOUNT_SUSPENDED' } },
      kind: 'suspended',
    },
  ])('fails when the request for the new user $what', async ({ fault, kind }) => {
    await interrupt();
    const mend = backend.faults.add({ path: '/auth/user/', ...fault });
    await expect(core.Auth.login(credentials('writer'))).rejects.toMatchObject({ kind });
    mend();
    await until(() => openSessions('writer') === 0);
    expect(closed).not.toHaveBeenCalled();
    expect(session.isInterrupted).toBe(true);
  });

  it('leaves no session open when the line was lost altogether', async () => {
    await interrupt();
    const lost = { times: 1, drop: 'before' } as const;
    for (const path of ['/auth/user/', '/auth/logout/']) backend.faults.add({ path, ...lost });
    await expect(core.Auth.login(credentials('writer'))).rejects.toMatchObject({
      kind: 'unanswered',
    });
    await until(() => openSessions('writer') === 0);
  });
});

it('signing out ends a sign-in that is still under way', async () => {
  core.Auth.setCurrentUserValue(null);
  const path = '/auth/signin/';
  const asked = arrived(path).length;
  backend.faults.add({ path, times: 1, delayMs: 150 });
  const late = core.Auth.login(credentials('writer')).catch((reason: unknown) => reason);
  await until(() => arrived(path).length > asked);
  await core.signOut();
  expect(isRefusal(await late)).toBe(false);
  expect(await stored()).toEqual(KEYS.map(() => null));
  await until(() => openSessions('writer') === 0);
});

describe('a session left open', () => {
  it.each([
    { how: 'with its tokens', prepare: () => undefined },
    { how: 'with tokens that have run out', prepare: () => backend.sessions.expireTokens() },
  ])('is ended $how, and the next user sends no cookies until then', async ({ prepare }) => {
    const mend = backend.faults.add({ path: '/auth/logout/', status: 503, body: {} });
    await core.signOut();
    // A second "Logout" must not forget the session that the first one has left open.
    await core.signOut();
    prepare();
    const send = jest.spyOn(globalThis, 'fetch');
    await enter('writer');
    const calls = send.mock.calls.filter(([url]) => !String(url).includes('/auth/logout/'));
    expect(calls.map(([, options]) => options?.credentials)).toEqual(['omit', 'omit']);
    mend();
    while (await Storage.getData(FORMER_SESSION)) await core.Auth.getUser();
    expect(openSessions('customer')).toBe(0);
    await expect(core.Auth.getUser()).resolves.toMatchObject({ role: 'writer' });
    expect(send.mock.lastCall?.[1]?.credentials).toBe('include');
  });

  it('is not forgotten when the next user leaves one as well', async () => {
    const mend = backend.faults.add({ path: '/auth/logout/', status: 503, body: {} });
    await core.signOut();
    await enter('writer');
    await core.signOut();
    mend();
    while (await Storage.getData(FORMER_SESSION)) await core.Auth.authTime();
    expect(openSessions('customer')).toBe(0);
    await until(() => openSessions('writer') === 0);
  });
});

it.each(['signed in', 'never read'])(
  'whoever signs in over a user who was %s ends that session first',
  async (how) => {
    if (how === 'never read') core.Auth.setCurrentUserValue(null);
    const gone = jest.fn();
    const end = signedOut.subscribe(gone);
    await enter('writer');
    end();
    expect([openSessions('customer'), openSessions('writer')]).toEqual([0, 1]);
    expect(gone).toHaveBeenCalledTimes(how === 'signed in' ? 1 : 0);
    await expect(core.Auth.getUser()).resolves.toMatchObject({ role: 'writer' });
  },
);
