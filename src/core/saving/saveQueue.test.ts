import { until } from '../../../backend/server/until';
import { testBackend } from '../../../scripts/testBackend';
import type * as AuthModule from '../auth';
import { session } from '../auth/session';
import { flashes } from '../failures/flash';
import { connectionError } from '../http/apiError';
import { later } from '../later';
import type * as ProfileModule from '../profile';
import type * as QueueModule from './saveQueue';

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
  queue.change('first_name', 'A');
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

it('a late failure says nothing about the value that has followed', async () => {
  backend.faults.add({ method: 'PATCH', path, times: 1, delayMs: 50, status: 503 });
  const queue = makeQueue();
  const failed: string[] = [];
  queue.state.subscribe((state) => failed.push(...state.failed));
  queue.change('first_name', 'Old');
  queue.change('first_name', 'New');
  await emptied(queue);
  expect(sent()).toEqual([{ first_name: 'Old' }, { first_name: 'New' }]);
  expect(failed).toEqual([]);
});

it.each(['the next change', 'the connection'])('%s brings a lost change along', async (cause) => {
  backend.faults.add({ method: 'PATCH', path, times: 3, drop: 'before' });
  const shown = new Promise((resolve) => flashes.subscribe(resolve));
  const queue = makeQueue(cause === 'the connection' ? 10 : undefined);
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

it('tells who waits whether all is saved, and first repeats what has just failed', async () => {
  const queue = makeQueue();
  backend.faults.add({ method: 'PATCH', path, times: 1, delayMs: 50, status: 503 });
  queue.change('first_name', 'Ann', 60_000);
  queue.change('last_name', 'Berg');
  expect(await queue.save()).toBe(true);
  expect(await Profile.getUserAccount()).toMatchObject({ first_name: 'Ann', last_name: 'Berg' });

  const body = { message: 'Not this name' };
  backend.faults.add({ method: 'PATCH', path, status: 400, body });
  queue.change('first_name', 'Eve');
  expect(await queue.save()).toBe(false);
  expect(queue.state.value.failed).toEqual(['first_name']);
  backend.faults.clear();
  expect(await queue.save()).toBe(true);
  expect(await Profile.getUserAccount()).toMatchObject({ first_name: 'Eve' });
});

it('makes the record once, then sends what was typed meanwhile', async () => {
  const calls: string[] = [];
  let isMade = false;
  backend.faults.add({ method: 'GET', path, times: 1, delayMs: 50 });
  backend.faults.add({ method: 'PATCH', path, times: 1, status: 503 });
  const queue = new SaveQueue<'last_name', string>({
    prepare: async (value) => {
      if (isMade) return;
      calls.push(`create ${value}`);
      await Profile.getUserAccount();
      isMade = true;
    },
    send: (last_name) => Profile.saveProfilePartialy({ last_name }),
    saved: (_reply, value) => calls.push(`saved ${value}`),
  });
  queue.change('last_name', 'One');
  queue.change('last_name', 'Two');
  expect(await queue.save()).toBe(false);
  expect(await queue.save()).toBe(true);
  expect(calls).toEqual(['create One', 'saved Two']);
  expect(sent()).toEqual([{ last_name: 'Two' }, { last_name: 'Two' }]);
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
