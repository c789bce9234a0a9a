import { onAppStateChange } from '@/platform/device/appState';
import { until } from '../../../backend/server/until';
import { testBackend } from '../../../scripts/testBackend';
import type * as AuthModule from '../auth';
import { session } from '../auth/session';
import { flashes } from '../failures/flash';
import { connectionError } from '../http/apiError';
import { later } from '../later';
import type * as ProfileModule from '../profile';
import type * as QueueModule from './saveQueue';

jest.mock('@/platform/device/appState', () => ({
  appState: () => 'active',
  onAppStateChange: jest.fn(() => () => {}),
}));

const backend = testBackend();
let Auth: typeof AuthModule.Auth;
let Profile: typeof ProfileModule.Profile;
let SaveQueue: typeof QueueModule.SaveQueue;

const path = '/user/account/';
const texts: string[] = [];
const sent = () =>
  backend.requests.filter(({ method }) => method === 'PATCH').map(({ body }) => body);

beforeAll(() => {
  ({ Auth } = require('../auth'));
  ({ Profile } = require('../profile'));
  ({ SaveQueue } = require('./saveQueue'));
  flashes.subscribe(({ text }) => texts.push(text));
});

beforeEach(async () => {
  backend.reset();
  backend.faults.clear();
  const { email, password } = backend.accounts.customer;
  await Auth.login({ email, password });
  Auth.setCurrentUserValue((await Auth.getUser()) ?? null);
  backend.requests.length = 0;
  texts.length = 0;
});

type Field = 'first_name' | 'last_name';
const send = (value: string, key: Field) => Profile.saveProfilePartialy({ [key]: value });
const makeQueue = (retryMs?: number) => new SaveQueue<Field, string>({ send, retryMs });

/** Resolves when the queue has nothing left to save. */
const emptied = (queue: QueueModule.SaveQueue<Field, string>) =>
  new Promise<void>((resolve) =>
    queue.state.subscribe(({ unsaved }) => unsaved.length === 0 && resolve()),
  );

it('sends one change after the other, and of each field only the last value', async () => {
  backend.faults.add({ method: 'PATCH', path, times: 1, delayMs: 100 });
  const queue = makeQueue();
  queue.change('first_name', '');
  queue.change('first_name', 'A');
  await until(() => sent().length > 0);
  queue.change('first_name', 'An');
  queue.change('last_name', 'Berg');
  queue.change('first_name', 'Ann');
  expect(queue.state.value).toEqual({
    isSaving: true,
    unsaved: ['last_name', 'first_name'],
    failed: [],
  });
  expect(await queue.save()).toBe(true);
  expect(sent()).toEqual([{ first_name: 'A' }, { last_name: 'Berg' }, { first_name: 'Ann' }]);
  expect(queue.state.value).toEqual({ isSaving: false, unsaved: [], failed: [] });
});

it('a late refusal says nothing about the value that has followed', async () => {
  const body = { message: 'Not this name' };
  backend.faults.add({ method: 'PATCH', path, times: 1, delayMs: 50, status: 400, body });
  const queue = makeQueue();
  const failed: string[] = [];
  queue.state.subscribe((state) => failed.push(...state.failed));
  queue.change('first_name', 'Old');
  await until(() => sent().length > 0);
  queue.change('first_name', 'New');
  await emptied(queue);
  expect(sent()).toEqual([{ first_name: 'Old' }, { first_name: 'New' }]);
  expect(failed).toEqual([]);
});

it.each(['the next change', 'a pause'])('sends a lost change again after %s', async (cause) => {
  backend.faults.add({ method: 'PATCH', path, times: 3, drop: 'before' });
  const shown = new Promise((resolve) => flashes.subscribe(resolve));
  const queue = makeQueue(cause === 'a pause' ? 10 : undefined);
  queue.change('first_name', 'Ann');
  await new Promise<void>((resolve) =>
    queue.state.subscribe(({ failed }) => failed.length > 0 && resolve()),
  );
  if (cause === 'the next change') {
    backend.faults.clear();
    queue.change('last_name', 'Berg');
  }
  await emptied(queue);
  expect(await Profile.getUserAccount()).toMatchObject({ first_name: 'Ann' });
  await shown;
  await later(50);
  expect(texts).toEqual([connectionError.message]);
});

it('sends what waits for a pause in typing as soon as the app is left', async () => {
  const queue = makeQueue();
  queue.change('first_name', 'Ann', 60_000);
  jest.mocked(onAppStateChange).mock.calls.forEach(([listener]) => listener('background'));
  await emptied(queue);
  expect(sent()).toEqual([{ first_name: 'Ann' }]);
});

it('`save` gives up after one unanswered request', async () => {
  const mend = backend.faults.add({ method: 'PATCH', path, delayMs: 50, status: 503 });
  const queue = makeQueue();
  queue.change('first_name', 'Old');
  await until(() => sent().length > 0);
  queue.change('first_name', 'Ann');
  queue.change('last_name', 'Berg', 60_000);
  expect(await queue.save()).toBe(false);
  expect(sent()).toEqual([{ first_name: 'Old' }]);
  expect(queue.state.value.failed).toEqual(['first_name', 'last_name']);
  mend();
  expect(await queue.save()).toBe(true);
  expect(await Profile.getUserAccount()).toMatchObject({ first_name: 'Ann', last_name: 'Berg' });
});

it('a refused value is sent again by `save`, and not by itself', async () => {
  const queue = makeQueue(10);
  const body = { message: 'Not this name' };
  const mend = backend.faults.add({ method: 'PATCH', path, status: 400, body });
  queue.change('first_name', 'Eve');
  expect(await queue.save()).toBe(false);
  expect(queue.state.value.failed).toEqual(['first_name']);
  mend();
  await later(50);
  expect(sent()).toHaveLength(1);
  expect(await queue.save()).toBe(true);
  expect(await Profile.getUserAccount()).toMatchObject({ first_name: 'Eve' });
});

it('waits for a user who has to sign in again, and then sends what was typed', async () => {
  backend.sessions.clear();
  const queue = makeQueue(10);
  queue.change('first_name', 'Ann');
  await until(() => queue.state.value.failed.length > 0);
  session.isInterrupted = true;
  const tries = sent().length;
  await later(100);
  expect(sent()).toHaveLength(tries);
  const { email, password } = backend.accounts.customer;
  await Auth.login({ email, password });
  await emptied(queue);
  expect(await Profile.getUserAccount()).toMatchObject({ first_name: 'Ann' });
});

it('sends nothing in the name of the next user', async () => {
  backend.faults.add({ method: 'PATCH', path, times: 1, delayMs: 50 });
  const saved = jest.fn();
  const queue = new SaveQueue<Field, string>({ send, saved });
  queue.change('first_name', 'Mine');
  queue.change('last_name', 'Also mine');
  const isSaved = queue.save();
  await until(() => sent().length > 0);
  Auth.setCurrentUserValue(null);
  expect(await isSaved).toBe(false);
  queue.change('first_name', 'Late');
  expect(await queue.save()).toBe(false);
  expect(sent()).toEqual([{ first_name: 'Mine' }]);
  expect(saved).not.toHaveBeenCalled();
});
