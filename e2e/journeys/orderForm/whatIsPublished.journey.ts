import type { Page } from 'playwright-core';
import { until } from '../../../backend/server/until';
import { addCompleteDraft } from '../../support/completeDraft';
import { openJourneys } from '../../support/journey';
import { button, field, returnToApp } from '../../support/landmarks';

const app = openJourneys();

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const newest = () => app.backend.state.orders[0]!;
const changes = () =>
  app.backend.requests.filter(({ method, path }) => method === 'PATCH' && path.includes('draft'));

async function openDraft() {
  addCompleteDraft(app.backend);
  const page = await app.open({ as: 'customer' });
  await page.getByRole('tab', { name: /^Drafts/ }).click();
  await button(page, /^Tides/).click();
  return page;
}

async function choose(page: Page, visibility: 'Open order' | 'Private order') {
  await button(page, /^Select order visibility/).click();
  await page.getByRole('tab', { name: visibility }).click();
  await press(page, 'Save');
  await button(page, new RegExp(`^Select order visibility ${visibility}`)).waitFor();
}

test('the last choice is published, also on a slow line', async () => {
  const page = await openDraft();
  await choose(page, 'Open order');
  await until(() => changes().length === 1);
  const answer = app.backend.faults.hold({ method: 'PATCH', path: /draft/ });
  await choose(page, 'Private order');
  await until(() => changes().length === 2);
  await choose(page, 'Open order');
  answer();
  await until(() => changes().length > 2);
  await press(page, 'Submit to writers');
  await page.getByRole('heading', { name: `Order ${newest().id}` }).waitFor();
  expect(newest()).toMatchObject({ status: 'BIDDING', is_private: false });
});

test('a type without a name is not published as the former one', async () => {
  const page = await openDraft();
  await button(page, /^Assignment type/).click();
  await button(page, /^Select assignment/).click();
  await field(page, 'Search').fill('Oth');
  await page.getByRole('radio', { name: 'Other', exact: true }).click();
  await button(page, 'Submit to writers').waitFor({ state: 'detached' });
  await press(page, 'Save');
  await page.getByText('Assignment type is required.').waitFor();
  await field(page, 'Your assignment type').fill('Lab notes');
  await press(page, 'Save');
  await press(page, 'Submit to writers');
  await page.getByRole('heading', { name: `Order ${newest().id}` }).waitFor();
  expect(newest()).toMatchObject({ product: 17, category_other_description: 'Lab notes' });
});

test('what the server does not take is marked, and the rest is saved', async () => {
  const page = await openDraft();
  const refusal = { error_map: { topic: [{ message: 'Please choose another topic.' }] } };
  const accept = app.backend.faults.add({
    method: 'PATCH',
    path: /draft/,
    times: 1,
    status: 400,
    body: refusal,
  });
  await button(page, /^Topic/).click();
  await field(page, 'Name your assignment').fill('Ships');
  await press(page, 'Save');
  await button(page, /^Topic Ships/)
    .getByText('Please choose another topic.')
    .waitFor();
  accept();
  await choose(page, 'Private order');
  await until(() => newest().is_private);
  expect(newest().topic).toBe('Tides');
});

test('the add-ons of this phone are published, not those of two', async () => {
  const page = await openDraft();
  await button(page, /^Add-ons/).click();
  await page.getByRole('switch', { name: 'Plagiarism report' }).click();
  await press(page, 'Save');
  await until(() => newest().addOns.length === 1);
  const chosen = [...newest().addOns];
  newest().addOns = [68];
  await press(page, 'Submit to writers');
  await page.getByRole('heading', { name: `Order ${newest().id}` }).waitFor();
  expect(newest()).toMatchObject({ status: 'BIDDING', addOns: chosen });
});

test('an order that another phone has placed is not taken for the one on the screen', async () => {
  const page = await openDraft();
  await button(page, 'Submit to writers').waitFor();
  Object.assign(newest(), { topic: 'Ships', status: 'BIDDING' });
  await press(page, 'Submit to writers');
  await page.getByText(/^This order has been placed on another device/).waitFor();
  await page.getByRole('heading', { name: `Order ${newest().id}` }).waitFor();
});

test('what another phone has changed is shown to who comes back', async () => {
  const page = await openDraft();
  await button(page, /^Topic Tides/).waitFor();
  newest().topic = 'Ships';
  await returnToApp(page);
  await button(page, /^Topic Ships/).waitFor();
});
