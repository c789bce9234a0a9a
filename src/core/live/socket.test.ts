import { onAppStateChange } from '@/platform/device/appState';
import { type Backend, startBackend } from '../../../backend';
import { until } from '../../../backend/server/until';
import type * as AuthModule from '../auth';
import type { SocketFrame } from '../records/frames';
import { Storage } from '../storage';
import type * as SocketModule from './socket';

jest.mock('@/platform/device/appState', () => ({
  appState: () => 'active',
  onAppStateChange: jest.fn(() => () => {}),
}));

let backend: Backend;
let Ws: typeof SocketModule.Ws;
let Auth: typeof AuthModule.Auth;
let userId: number;

beforeAll(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  backend = await startBackend();
  globalThis.__SETTINGS__ = { API_URL: `${backend.origin}/api` };
  ({ Ws } = require('./socket'));
  ({ Auth } = require('../auth'));
});
afterAll(() => backend.close());

const connected = () => until(() => backend.stream.connections(userId) === 1);
const nextFrame = () =>
  new Promise<SocketFrame>((resolve) => {
    const stop = Ws.message.subscribe((frame) => {
      stop();
      resolve(frame);
    });
  });

beforeEach(async () => {
  backend.reset();
  const { email, password, id } = backend.accounts.customer;
  userId = id;
  await Auth.login({ email, password, remember_me: true });
  Auth.setCurrentUserValue((await Auth.getUser()) ?? null);
  Ws.start();
  expect(Ws.isOpened).toBe(true);
  await connected();
});
afterEach(() => Ws.close());

it('passes on whole frames only, and only to those who listen', async () => {
  const bid: SocketFrame = { stream: 'bid', payload: { event: 'new' } };
  const frames: SocketFrame[] = [];
  const stop = Ws.message.subscribe((frame) => frames.push(frame));
  for (const broken of ['{"stream":"bi', 'null', '{"stream":"bid"}']) {
    backend.stream.send(userId, broken);
  }
  backend.stream.send(userId, bid);
  await until(() => frames.length > 0);
  stop();
  const late = nextFrame();
  backend.stream.send(userId, { stream: 'order', payload: {} });
  expect(await late).toMatchObject({ stream: 'order' });
  expect(frames).toEqual([bid]);
});

it('tells when the connection is lost, but not when it was replaced', async () => {
  const states: boolean[] = [];
  const stop = Ws.opened.subscribe((isOpen) => states.push(isOpen));
  Ws.start();
  await until(() => states.length === 3);
  await connected();
  expect(states).toEqual([true, true, true]);
  backend.stream.drop();
  await until(() => !Ws.isOpened);
  stop();
});

it('comes back as soon as the session is renewed, and tells of each gap once', async () => {
  const gaps = jest.fn();
  const stop = Ws.reopened.subscribe(gaps);
  backend.sessions.expireTokens();
  backend.stream.drop();
  await until(() => !Ws.isOpened);
  expect(gaps).not.toHaveBeenCalled();
  Ws.start();
  await connected();
  await until(() => gaps.mock.calls.length > 0);

  // Frames that a closed stream misses are no gap: whoever opens it reads everything first.
  Ws.close();
  await until(() => backend.stream.connections(userId) === 0);
  Ws.start();
  await connected();
  const frame = nextFrame();
  backend.stream.send(userId, { stream: 'order', payload: {} });
  await frame;
  expect(gaps).toHaveBeenCalledTimes(1);
  stop();
});

it('tells of a gap when the first opening comes late', async () => {
  Ws.close();
  const gaps = jest.fn();
  const stop = Ws.reopened.subscribe(gaps);
  backend.faults.add({ path: '/stream/', times: 1, delayMs: 1200 });
  Ws.start();
  await until(() => gaps.mock.calls.length === 1);
  stop();
});

it('is renewed with the app that comes to the front after a long sleep', async () => {
  const stop = Ws.keepOpen();
  const gaps = jest.fn();
  const end = Ws.reopened.subscribe(gaps);
  const turn = jest.mocked(onAppStateChange).mock.lastCall![0];
  turn('background');
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  turn('active');
  await until(() => gaps.mock.calls.length === 1);
  now.mockRestore();
  await connected();
  end();
  stop();
});

describe('the ping', () => {
  const beat = () => jest.advanceTimersByTime(5000);
  const settle = () => new Promise((resolve) => setTimeout(resolve, 50));
  let start: jest.SpyInstance;
  let stop = () => {};

  const reopened = async (times: number) => {
    await until(() => start.mock.calls.length === times);
    await settle();
  };
  const answeredBeat = async () => {
    const answer = nextFrame();
    beat();
    expect(await answer).toMatchObject({ stream: 'ws' });
  };

  beforeEach(() => {
    start = jest.spyOn(Ws, 'start');
    jest.useFakeTimers({
      doNotFake: [
        'nextTick',
        'setImmediate',
        'setTimeout',
        'queueMicrotask',
        'performance',
        'Date',
      ],
    });
    stop = Ws.pingPongConnect().subscribe();
  });
  afterEach(() => {
    stop();
    jest.useRealTimers();
    start.mockRestore();
  });

  it('replaces a socket that is silent for two beats, until one answers', async () => {
    await answeredBeat();
    await answeredBeat();
    backend.stream.silence(true);
    beat();
    await settle();
    expect(start).not.toHaveBeenCalled();
    beat();
    await reopened(1);
    beat();
    beat();
    await reopened(2);

    backend.stream.silence(false);
    for (let count = 0; count < 4; count += 1) await answeredBeat();
    expect(start).toHaveBeenCalledTimes(2);
  });

  it('brings the socket back after a night in which the session expired', async () => {
    backend.sessions.expireTokens();
    backend.stream.drop();
    await until(() => !Ws.isOpened);
    for (let count = 0; count < 20 && !backend.stream.connections(userId); count += 1) {
      beat();
      await settle();
    }
    expect(backend.stream.connections(userId)).toBe(1);
    expect(Ws.isOpened).toBe(true);
  });

  it('ends once nobody is signed in', async () => {
    Ws.close();
    await Storage.removeData('user');
    for (let count = 0; count < 5; count += 1) {
      beat();
      await settle();
    }
    expect(start).not.toHaveBeenCalled();
    expect(jest.getTimerCount()).toBe(0);
  });

  it('opens no new socket when it is stopped just as it finds the socket dead', async () => {
    Ws.close();
    beat();
    beat();
    stop();
    await settle();
    expect(start).not.toHaveBeenCalled();
  });
});
