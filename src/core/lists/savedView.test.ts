import { testBackend } from '../../../scripts/testBackend';
import type * as AuthModule from '../auth';
import { flashes } from '../failures/flash';
import { Storage } from '../storage';
import type * as SavedViewModule from './savedView';

const backend = testBackend();
let Auth: typeof AuthModule.Auth;
let SavedView: typeof SavedViewModule.SavedView;

beforeAll(() => {
  ({ Auth } = require('../auth'));
  ({ SavedView } = require('./savedView'));
});

const signIn = async (person: 'customer' | 'writer') => {
  await Storage.clear();
  Auth.setCurrentUserValue(null);
  const { email, password } = backend.accounts[person];
  await Auth.login({ email, password });
  Auth.setCurrentUserValue((await Auth.getUser()) ?? null);
};

beforeEach(async () => {
  backend.reset();
  await signIn('writer');
});

const bidding = 'app_orders_list_bidding';
const available = 'app_orders_list_available';
const writes = () =>
  backend.requests.filter(({ method }) => method !== 'GET').map(({ method }) => method);

it('asks once for lists that open together, and anew later', async () => {
  const restore = () =>
    Promise.all([new SavedView(bidding).restore(), new SavedView(available).restore()]);
  const asked = () =>
    backend.requests.filter(({ path }) => path.endsWith('/user/view-templates/')).length;
  backend.requests.length = 0;
  await restore();
  await restore();
  expect(asked()).toBe(1);
  jest.spyOn(Date, 'now').mockReturnValueOnce(Date.now() + 10_000);
  await restore();
  expect(asked()).toBe(2);
});

it('makes one record of a list, changes it from then on, and finds it after a restart', async () => {
  const view = new SavedView(bidding);
  expect(await view.restore()).toBeUndefined();
  backend.requests.length = 0;

  await view.save({ filter: 'declined', isFilter: true, saveDefault: true });
  await Promise.all([
    view.save({ filter: 'open', isFilter: true, saveDefault: true }),
    view.save({ filter: 'all', saveDefault: true, reset: true }),
  ]);
  expect(writes()).toEqual(['POST', 'PATCH']);
  expect(backend.state.viewTemplates).toEqual([
    {
      id: expect.any(Number),
      view_key: bidding,
      user_id: backend.accounts.writer.id,
      title: 'Writers List',
      props: { filter: 'all' },
    },
  ]);

  const restarted = new SavedView(bidding);
  expect(await restarted.restore()).toEqual({ filter: 'all' });
  await restarted.save({ filter: 'canceled' });
  const stored = () => backend.state.viewTemplates.map(({ props }) => props);
  expect(stored()).toEqual([{ filter: 'canceled' }]);

  // Removed by somebody else.
  backend.state.viewTemplates = [];
  await restarted.save({ filter: 'open' });
  await restarted.save({ filter: 'declined' });
  expect(stored()).toEqual([{ filter: 'declined' }]);
});

it('keeps the views of lists and of users apart', async () => {
  await new SavedView(available).save({ filter: 'all', subject: '3,17' });
  await new SavedView(bidding).save({ filter: 'open' });
  expect(await new SavedView(available).restore()).toEqual({ filter: 'all', subject: '3,17' });
  expect(await new SavedView(bidding).restore()).toEqual({ filter: 'open' });

  await signIn('customer');
  expect(await new SavedView(bidding).restore()).toBeUndefined();
});

it('shows that a save was refused, and saves the next time', async () => {
  const shown = new Promise((resolve) => flashes.subscribe(resolve));
  const view = new SavedView(bidding);
  await view.restore();
  const message = 'Too many saved views';
  backend.faults.add({
    method: 'POST',
    path: '/user/view-templates/',
    status: 400,
    body: { message },
  });
  await view.save({ filter: 'open' });
  expect(await shown).toMatchObject({ kind: 'danger', text: message });

  backend.faults.clear();
  await view.save({ filter: 'open' });
  expect(await new SavedView(bidding).restore()).toEqual({ filter: 'open' });
});

it('makes no second record when an answer is lost, or another phone has made the first', async () => {
  const view = new SavedView(bidding);
  const elsewhere = new SavedView(bidding);
  await Promise.all([view.restore(), elsewhere.restore()]);
  const path = '/user/view-templates/';
  backend.faults.add({ method: 'POST', path, times: 1, drop: 'middle' });
  await view.save({ filter: 'open' });
  await view.save({ filter: 'all' });
  await elsewhere.save({ filter: 'declined' });
  expect(backend.state.viewTemplates.map(({ props }) => props)).toEqual([{ filter: 'declined' }]);
});

it('makes no second record when the first could not be read', async () => {
  await new SavedView(bidding).save({ filter: 'open' });
  const view = new SavedView(bidding);
  backend.faults.add({ method: 'GET', path: '/user/view-templates/', times: 1, drop: 'before' });
  expect(await view.restore()).toBeUndefined();
  await view.save({ filter: 'declined' });
  expect(backend.state.viewTemplates.map(({ props }) => props)).toEqual([{ filter: 'declined' }]);
});
