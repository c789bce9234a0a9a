import type * as AuthModule from '@/core/auth';
import type { NotificationGroup } from '@/core/records/account';
import { until } from '../../../backend/server/until';
import { testBackend } from '../../../scripts/testBackend';
import type * as GroupsModule from './NoticeGroups';

const backend = testBackend();
let Auth: typeof AuthModule.Auth;
let NoticeGroups: typeof GroupsModule.NoticeGroups;

beforeAll(() => {
  ({ Auth } = require('@/core/auth'));
  ({ NoticeGroups } = require('./NoticeGroups'));
});

const stored = () => {
  const account = backend.state.accounts.find(({ user }) => user.id === backend.accounts.writer.id);
  if (!account) throw new Error('No writer');
  return account;
};
const save = { method: 'PUT', path: /notify\/groups/ };
const saves = () =>
  backend.requests
    .filter(({ method }) => method === 'PUT')
    .map(({ path, body }) => [path, body as NotificationGroup] as const);

async function open() {
  // Ends the former session, and with it what the last test has left under way.
  Auth.setCurrentUserValue(null);
  backend.reset();
  const { email, password } = backend.accounts.writer;
  await Auth.login({ email, password });
  Auth.setCurrentUserValue((await Auth.getUser()) ?? null);
  stored().notificationGroups = [7, 3, 12, 5].map((id) => ({ id, inapp: true, email: true }));
  const groups = new NoticeGroups();
  await groups.read();
  backend.requests.length = 0;
  return groups;
}

it('sends quick changes of a group in their order, and shows what another phone has changed', async () => {
  const groups = await open();
  expect(groups.shown.value.map(({ id }) => id)).toEqual([3, 5, 7]);
  stored().notificationGroups[3]!.email = false;
  backend.faults.add({ ...save, times: 1, delayMs: 100 });
  groups.change(5, 'inapp', false);
  await until(() => saves().length > 0);
  groups.change(5, 'push', false);
  groups.change(5, 'push', true);
  await until(() => stored().notificationGroups[3]?.push === true);
  const latest = { id: 5, inapp: false, email: false };
  expect(saves()).toEqual([
    ['/notify/groups/update/5/', latest],
    ['/notify/groups/update/5/', { ...latest, push: true }],
  ]);
  await until(() => groups.shown.value[1]?.email === false);
});

it('keeps what is changed while the groups are read again', async () => {
  const groups = await open();
  backend.faults.add({ method: 'GET', path: /notify\/groups/, times: 1, delayMs: 100 });
  const reading = groups.read();
  await until(() => backend.requests.length > 0);
  groups.change(3, 'inapp', false);
  await reading;
  expect(groups.shown.value[0]?.inapp).toBe(false);
});

it.each([
  ['that the line is back', { drop: 'before' }, true],
  ['a refusal', { status: 403 }, false],
] as const)('after %s the next visit shows what the server has', async (_, fault, isBack) => {
  const groups = await open();
  const mend = backend.faults.add({ ...save, ...fault });
  groups.change(3, 'inapp', false);
  await groups.read();
  expect(groups.shown.value[0]?.inapp).toBe(!isBack);
  if (isBack) mend();
  await groups.read();
  expect(groups.shown.value[0]?.inapp).toBe(!isBack);
  expect(stored().notificationGroups[1]?.inapp).toBe(!isBack);
});
