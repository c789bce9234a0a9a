import type { Page } from 'playwright-core';
import { until } from '../../../backend/server/until';
import { addCompleteDraft } from '../../support/completeDraft';
import { openJourneys } from '../../support/journey';
import { button, field, press, returnToApp } from '../../support/landmarks';
import { scrolled } from '../../support/orderForm';

const app = openJourneys();

const newest = () => app.backend.state.orders[0]!;
const changes = () =>
  app.backend.requests.filter(({ method, path }) => method === 'PATCH' && path.includes('draft'));

async function openDraft() {
  addCompleteDraft(app.backend);
  const page = await app.open({ as: 'customer' });
  await page.getByRole('tab', { name: /^Drafts/ }).click();
  await button(page, /^Tides/).click();
  await button(page, 'Submit to writers').waitFor();
  await scrolled(page);
  return page;
}

async function choose(page: Page, visibility: 'Open order' | 'Private order') {
  await button(page, /^Select order visibility/).click();
  const choice = page.getByRole('tab', { name: visibility });
  await choice.waitFor();
  await scrolled(page);
  await choice.click();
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

test('a promo code that the server does not take is marked, and the rest is saved', async () => {
  const page = await openDraft();
  const body = { error_map: { promocode: [{ message: 'This code has ended.' }] } };
  const refusal = { method: 'PATCH', path: /draft/, status: 400, times: 1, body };
  app.backend.faults.add(refusal);
  await button(page, /^Promo code/).click();
  await page.getByRole('radio', { name: /NURSING15/ }).click();
  await button(page, /^Promo code NURSING15/)
    .getByText('This code has ended.')
    .waitFor();
  await scrolled(page);
  await choose(page, 'Private order');
  await until(() => newest().is_private);
  expect(newest().promocode).toBeNull();

  // The refused code is still marked when the draft is opened again.
  await press(page, 'Close');
  await press(page, 'Save draft');
  await button(page, /^Tides/).click();
  await page.getByText('This code has ended.').first().waitFor();

  // The order is not placed without the code unless the customer agrees.
  app.backend.faults.add(refusal);
  await press(page, 'Submit to writers');
  await page.getByText('This code has ended.').nth(1).waitFor();
  expect(newest().status).toBe('DRAFT');
  await button(page, /^Promo code/).click();
  await page.getByText('Go on without NURSING15').click();
  await press(page, 'Submit to writers');
  await page.getByRole('heading', { name: `Order ${newest().id}` }).waitFor();
  expect(newest()).toMatchObject({ status: 'BIDDING', promocode: null });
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
  await page.getByText(/^This order has been placed already/).waitFor();
  await page.getByRole('heading', { name: `Order ${newest().id}` }).waitFor();
});

test('instructions outlast an app that the phone closes while they are written', async () => {
  const page = await openDraft();
  await button(page, /^Instructions/).click();
  await button(page, /^Describe your assignment/).click();
  await field(page, /^Describe your assignment/)
    .last()
    .fill('A long text.');
  await page.goto(app.backend.origin);
  await until(() => newest().description === 'A long text.');
});

test('who comes back sees what another phone has changed, and goes on typing', async () => {
  const page = await openDraft();
  await button(page, /^Topic Tides/).waitFor();
  newest().topic = 'Ships';
  await returnToApp(page);
  await button(page, /^Topic Ships/).waitFor();
  await button(page, /^Size/).click();
  const pages = field(page, 'Pages');
  await pages.clear();
  await pages.pressSequentially('1');
  await returnToApp(page);
  await until(() => newest().quantity === 1);
  await page.keyboard.type('2');
  expect(await pages.inputValue()).toBe('12');
  // The size that the draft had at first can be chosen again.
  await pages.fill('2');
  await press(page, 'Close');
  await press(page, 'Save draft');
  await until(() => newest().quantity === 2);
});
