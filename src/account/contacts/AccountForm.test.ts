import type * as AuthModule from '@/core/auth';
import type * as ProfileModule from '@/core/profile';
import { testBackend } from '../../../scripts/testBackend';
import type * as FormModule from './AccountForm';

const backend = testBackend();
let Profile: typeof ProfileModule.Profile;
let AccountForm: typeof FormModule.AccountForm;
let accountForm: typeof FormModule.accountForm;

const patches = () =>
  backend.requests.filter(({ method }) => method === 'PATCH').map(({ body }) => body);

beforeAll(async () => {
  const { Auth } = require('@/core/auth') as typeof AuthModule;
  ({ Profile } = require('@/core/profile'));
  ({ AccountForm, accountForm } = require('./AccountForm'));
  const { email, password } = backend.accounts.customer;
  await Auth.login({ email, password });
  Auth.setCurrentUserValue((await Auth.getUser()) ?? null);
});

beforeEach(() => backend.requests.splice(0));

async function openForm() {
  const account = await Profile.getUserAccount();
  if (!account) throw new Error('No account');
  const form = new AccountForm(account);
  /** The values on the screen once every save has ended. */
  const saved = async () => {
    await new Promise<void>((resolve) =>
      form.saving.subscribe(
        ({ isSaving, unsaved, failed }) =>
          !isSaving && unsaved.length === failed.length && resolve(),
      ),
    );
    const fields = Object.entries(form.state.value.fields);
    return Object.fromEntries(fields.map(([name, { value }]) => [name, value]));
  };
  return { form, saved };
}

test('a pause saves every changed field, but no former value of one that is invalid by now', async () => {
  const { form, saved } = await openForm();
  form.change('first_name', 'An');
  form.change('first_name', 'Anna ');
  form.change('last_name', 'Berg');
  form.change('last_name', 'Berg-');
  form.change('time_format', '24');
  expect(await saved()).toMatchObject({
    first_name: 'Anna ',
    last_name: 'Berg-',
    time_format: '24',
  });
  expect(patches()).toEqual([{ first_name: 'Anna ' }, { time_format: '24' }]);
  expect(Profile.currentAccountValue).toMatchObject({ first_name: 'Anna' });
});

test('what is typed while a save is under way stays, and is saved after it', async () => {
  const { form, saved } = await openForm();
  backend.faults.add({ method: 'PATCH', path: '/user/account/', times: 1, delayMs: 100 });
  form.change('first_name', 'Eve');
  void form.save();
  form.change('first_name', 'Evelyn');
  void form.save();
  expect(await saved()).toMatchObject({ first_name: 'Evelyn' });
  expect(Profile.currentAccountValue).toMatchObject({ first_name: 'Evelyn' });
});

test('a name stays while the server still tells the former one', async () => {
  const { form, saved } = await openForm();
  const body = { ...Profile.currentAccountValue };
  backend.faults.add({ method: 'GET', path: '/user/account/', times: 1, body });
  form.change('first_name', 'Amelia');
  void form.save();
  expect(await saved()).toMatchObject({ first_name: 'Amelia' });
});

test('a failed save keeps the value and can be repeated', async () => {
  const { form, saved } = await openForm();
  backend.faults.add({ method: 'PATCH', path: '/user/account/', times: 1, status: 503 });
  form.change('last_name', 'Moreau');
  void form.save();
  expect(await saved()).toMatchObject({ last_name: 'Moreau' });
  expect(form.saving.value.failed).toEqual(['last_name']);
  void form.save();
  expect(await saved()).toMatchObject({ last_name: 'Moreau' });
  expect(form.saving.value.failed).toEqual([]);
  expect(Profile.currentAccountValue).toMatchObject({ last_name: 'Moreau' });
});

test('the next visit finds what is still to be saved, and what it makes of that is kept', async () => {
  const account = await Profile.getUserAccount();
  if (!account) throw new Error('No account');
  const visit = () => accountForm(account).open(account);
  const name = () => visit().state.value.fields.last_name.value;
  const reconnect = backend.faults.add({ method: 'PATCH', path: '/user/account/', drop: 'before' });
  visit().change('last_name', 'Older');
  expect(await visit().save()).toBe(false);
  expect(name()).toBe('Older');
  reconnect();
  visit().change('last_name', 'Newer');
  expect(await visit().save()).toBe(true);
  expect(patches().at(-1)).toEqual({ last_name: 'Newer' });
  expect(name()).toBe(account.last_name);
});
