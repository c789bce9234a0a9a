import type { Page } from 'playwright-core';
import { orderFiles } from '../../../backend/files/orderFiles';
import { until } from '../../../backend/server/until';
import { addCompleteDraft } from '../../support/completeDraft';
import { openJourneys } from '../../support/journey';
import {
  button,
  field,
  openOrder,
  option,
  press as pressButton,
  tab,
  uploadFiles,
} from '../../support/landmarks';

const app = openJourneys();
const HOUR = 3_600_000;

/** The order that was begun last. */
const newest = () => app.backend.state.orders[0]!;

const pricesAsked = () =>
  app.backend.requests.filter(({ path }) => path === '/order/get_price/').length;

const press = (page: Page, name = 'Continue') => pressButton(page, name);
const pick = (page: Page, name: string | RegExp) =>
  page.getByRole('radio', { name, exact: true }).first().click();
const price = (page: Page, sum: string) => page.getByText(sum, { exact: true }).last().waitFor();

async function open(isForm = false) {
  app.backend.state.featureFlags.new_short_order_form = isForm;
  return app.open({ as: 'customer' });
}

async function choose(page: Page, row: RegExp, entry: string | RegExp) {
  await button(page, row).click();
  await pick(page, entry);
}

async function describe(page: Page, topic: string) {
  await field(page, 'Assignment topic').fill(topic);
  await button(page, /^Clearly state/).click();
  await field(page, /^Clearly state/)
    .last()
    .fill('Two sides.');
  await press(page, 'Apply');
}

test('an order is placed through all steps, and costs what its last values cost', async () => {
  app.backend.state.remoteConfig.default_short_form = { product: 999 };
  const page = await open();
  await tab(page, 'Place order').click();
  await button(page, /^Deadline/).click();
  await button(page, 'Next month').click();
  await pick(page, /^Friday, \w+ (8|9|10|11|12|13|14), \d+$/);
  await press(page, 'SET');
  await press(page);
  await choose(page, /^Service/, 'Rewriting');
  // The directory does not know the type that new orders begin with.
  expect(await page.getByRole('button', { name: 'Continue' }).last().isDisabled()).toBe(true);
  await choose(page, /^Assignment type/, 'Essay (Any Type)');
  // What is chosen before there is a draft stays after a step back.
  await press(page, 'Go back');
  await press(page);
  await button(page, 'Service, Rewriting').waitFor();
  // So does what is chosen while the draft is being made.
  const answer = app.backend.faults.hold({ path: '/order/draft/create/' });
  await press(page);
  await press(page, 'Go back');
  await choose(page, /^Service/, 'Editing');
  answer();
  await press(page);

  await button(page, /^Subject/).click();
  await press(page, 'Search');
  await field(page, 'Search').fill('F# for Poets');
  await pick(page, 'F# for Poets');
  await button(page, /^Pages/).click();
  await press(page, 'More: Pages');
  await press(page, 'Apply');
  await price(page, '$14.00');
  app.backend.faults.add({ method: 'PATCH', path: /draft/, times: 1, status: 503 });
  await press(page);
  await page.getByText('Something went wrong...').waitFor();
  await press(page);

  await button(page, /^Attach files/).waitFor();
  await press(page);
  await page.getByText('Please fill in the required fields.').waitFor();
  const priced = pricesAsked();
  await describe(page, 'Tides');
  await uploadFiles(page, 'Map.jpg');
  await button(page, /^Map.jpg/).waitFor();
  // Texts do not change the price, so it is not read again.
  expect(pricesAsked()).toBe(priced);
  await press(page);
  await pick(page, /^Private order/);
  await press(page);

  // Goes back to the step with the service, and changes that.
  await page.getByText('Use a promocode').waitFor();
  for (let steps = 0; steps < 4; steps += 1) await press(page, 'Go back');
  await choose(page, /^Service/, 'Writing');
  await price(page, '$28.00');
  for (const row of [/^Subject/, /^Attach files/, /^More about/]) {
    await press(page);
    if (String(row) !== '/^More about/') await button(page, row).waitFor();
  }
  await press(page);

  await page.getByText('Use a promocode').click();
  await pick(page, /^NURSING15/);
  await price(page, '$23.80');
  await press(page);
  const refuse = app.backend.faults.add({ method: 'PATCH', path: /draft/, status: 503 });
  const report = page.getByRole('switch', { name: 'Plagiarism report' });
  await report.click();
  await page.getByText('Something went wrong...').waitFor();
  expect(await report.isChecked()).toBe(true);
  refuse();
  await page.getByText('Try again').last().click();
  await price(page, '$33.79');
  await press(page, 'Place an order');
  await page.getByRole('heading', { name: `Order ${newest().id}` }).waitFor();
  expect(newest()).toMatchObject({
    status: 'BIDDING',
    topic: 'Tides',
    description: 'Two sides.',
    subject: 'F# for Poets',
    service: 1,
    quantity: 2,
    words_count: 550,
    is_private: true,
    promocode: 'NURSING15',
    addOns: [61],
  });
  expect(orderFiles(app.backend, newest().id, 'customer')).toHaveLength(1);
  const made = app.backend.requests.filter(({ path }) => path === '/order/draft/create/');
  expect(made).toHaveLength(1);
});

test('an order that was left goes on among the drafts, and its deadline moves when it is placed', async () => {
  const page = await open();
  await tab(page, 'Place order').click();
  await press(page);
  const lost = app.backend.faults.add({ path: '/order/draft/create/', drop: 'before' });
  await press(page);
  await page.getByText('Try again').waitFor();
  lost();
  await page.getByText('Try again').click();
  await choose(page, /^Subject/, 'History');
  await press(page);
  await field(page, 'Assignment topic').fill('Tides');
  await press(page, 'Go back');
  await press(page);
  await button(page, /^Attach files/).waitFor();
  expect(newest().topic).toBe('Tides');
  await field(page, 'Assignment topic').fill('Tides and ships');
  await press(page, 'Draft menu');
  await option(page, 'Return to orders').click();
  await press(page, 'Save');

  await page.getByRole('tab', { name: /^Drafts/ }).click();
  await button(page, /^Tides/).click();
  await button(page, /^Deadline/).waitFor();
  newest().deadline = new Date(Date.now() + 2 * HOUR).toISOString();
  newest().is_private = true;
  for (const row of [/^Assignment type/, /^Subject, History/, /^Attach files/]) {
    await press(page);
    await button(page, row).waitFor();
  }
  // The step for private orders is left out once the customer may no longer place any.
  app.happen('customer', 'privateOrders');
  await describe(page, 'Tides');
  await press(page);
  await page.getByText('Use a promocode').waitFor();
  await press(page);
  // Another phone adds something that is not on this screen.
  newest().addOns = [61];
  await press(page, 'Place an order');
  await page.getByText(/^Your deadline has been moved to /).waitFor();
  await page.getByRole('heading', { name: `Order ${newest().id}` }).waitFor();
  expect(newest()).toMatchObject({
    status: 'BIDDING',
    topic: 'Tides',
    is_private: false,
    addOns: [],
  });
  expect(Date.parse(newest().deadline)).toBeGreaterThan(Date.now() + 2.9 * HOUR);
});

test('a similar order takes this road whatever the flag, and can be discarded', async () => {
  const page = await open(true);
  const canceled = app.backend.state.orders.find(
    ({ status, customerId }) =>
      status === 'CANCELED' && customerId === app.accountOf('customer').user.id,
  )!;
  await openOrder(page, canceled.id);
  const same = () => app.backend.state.orders.filter(({ topic }) => topic === canceled.topic);
  const known = same().length;
  app.backend.faults.add({ path: /duplicate/, times: 1, drop: 'middle' });
  await press(page, 'Create similar order');
  await press(page, 'Proceed');
  await button(page, /^Deadline/).waitFor();
  const copy = newest();
  expect(copy).toMatchObject({ status: 'DRAFT', topic: canceled.topic });
  expect(same()).toHaveLength(known + 1);
  await press(page);
  await press(page, 'Draft menu');
  const refuse = app.backend.faults.add({
    method: 'DELETE',
    path: /discard/,
    times: 1,
    status: 503,
  });
  await option(page, 'Discard draft').click();
  await page.getByText('Something went wrong...').waitFor();
  refuse();
  await press(page, 'Draft menu');
  await option(page, 'Discard draft').click();
  await page.getByRole('tab', { name: /^Drafts/ }).waitFor();
  expect(app.backend.state.orders).not.toContain(copy);
});

test('a draft that was deleted on another phone is made again with what was chosen', async () => {
  const draft = addCompleteDraft(app.backend);
  const page = await open();
  await page.getByRole('tab', { name: /^Drafts/ }).click();
  await button(page, /^Tides/).click();
  await press(page);
  await choose(page, /^Service/, 'Editing');
  app.backend.state.orders.shift();
  await press(page);
  await button(page, /^Subject, History/).waitFor();
  expect(newest()).toMatchObject({ status: 'DRAFT', topic: 'Tides', service: 3 });
  expect(newest().id).not.toBe(draft.id);
});

test('what was chosen reaches the draft, although the line was lost on leaving', async () => {
  const draft = addCompleteDraft(app.backend);
  const page = await open();
  await page.getByRole('tab', { name: /^Drafts/ }).click();
  await button(page, /^Tides/).click();
  await press(page);
  await choose(page, /^Service/, 'Editing');
  const restore = app.backend.faults.add({ method: 'PATCH', path: /draft/, drop: 'before' });
  await press(page, 'Go back');
  await press(page, 'Go back');
  await page.getByText(/Connection error/).waitFor();
  restore();
  // The choice is there also when the draft is opened again before it was saved.
  await button(page, /^Tides/).click();
  await press(page);
  await button(page, 'Service, Editing').waitFor();
  await until(() => draft.service === 3);
});

test('what is being written outlasts an app that the phone closes', async () => {
  const draft = addCompleteDraft(app.backend);
  const page = await open();
  await page.getByRole('tab', { name: /^Drafts/ }).click();
  await button(page, /^Tides/).click();
  for (const row of [/^Assignment type/, /^Subject/, /^Attach files/]) {
    await press(page);
    await button(page, row).waitFor();
  }
  await field(page, 'Assignment topic').fill('Storms');
  await button(page, /^Clearly state/).click();
  await field(page, /^Clearly state/)
    .last()
    .fill('A long text.');
  await page.goto(app.backend.origin);
  await until(() => draft.topic === 'Storms' && draft.description === 'A long text.');
});

test('a step stays and says on its field what the server does not take', async () => {
  const draft = addCompleteDraft(app.backend);
  const page = await open();
  await page.getByRole('tab', { name: /^Drafts/ }).click();
  await button(page, /^Tides/).click();
  await press(page);
  await press(page);
  await press(page);
  const topic = field(page, 'Assignment topic');
  const reason = page.getByRole('alert').filter({ hasText: /^Write at most 500 characters/ });
  await topic.fill('Tides '.repeat(100));
  await press(page);
  await reason.waitFor();
  await press(page);
  await page.getByText('Write at most 500 characters.').nth(1).waitFor();
  // Leaving with an invalid topic keeps the former one in the draft.
  await press(page, 'Draft menu');
  await option(page, 'Return to orders').click();
  await press(page, 'Go Home');
  await button(page, /^Tides/).click();
  for (const row of [/^Assignment type/, /^Subject/, /^Attach files/]) {
    await press(page);
    await button(page, row).waitFor();
  }
  expect(await topic.inputValue()).toBe('Tides');
  await press(page);
  await press(page);

  const body = { error_map: { promocode: [{ message: 'This code has ended.' }] } };
  const mend = app.backend.faults.add({ method: 'PATCH', path: /draft/, status: 400, body });
  await page.getByText('Use a promocode').click();
  await pick(page, /^NURSING15/);
  await page.getByRole('alert').filter({ hasText: 'This code has ended.' }).waitFor();
  mend();
  await button(page, 'Remove the promo code').click();
  await press(page);
  await press(page, 'Place an order');
  await until(() => draft.status === 'BIDDING');
});

test('the steps of a draft that was placed on another phone lead to its order', async () => {
  const page = await open();
  await tab(page, 'Place order').click();
  await press(page);
  await press(page);
  await choose(page, /^Subject/, 'History');
  newest().status = 'BIDDING';
  await press(page);
  await page.getByText(/^This order has been placed already/).waitFor();
  await page.getByRole('heading', { name: `Order ${newest().id}` }).waitFor();
});

test('the older steps lead to an order too', async () => {
  const page = await open();
  // No button opens the older steps today, so their first screen is put in place of the newer one.
  await page.route(/OrderDraftRouteNewUser/, async (route) => {
    const response = await route.fetch();
    const code = (await response.text())
      .replace('{FirstStepDeadline:', '{NewerStep:')
      .replace(/\bDeadlineScreen:/, 'FirstStepDeadline:');
    await route.fulfill({ response, body: code });
  });
  await tab(page, 'Place order').click();
  await button(page, /^Deadline/).waitFor();
  await press(page);
  await choose(page, /^Order type/, 'Editing');
  await press(page);

  await choose(page, /^Academic level/, 'High School');
  await button(page, /^Subject/).click();
  await press(page, 'Search');
  await field(page, 'Search').fill('Sagas');
  await pick(page, 'Sagas');
  await field(page, /Write your subject/).fill('Sagas of Iceland');
  await button(page, /^Sources/).click();
  await press(page, 'More: Sources');
  await press(page, 'Apply');
  await press(page);

  await describe(page, 'Njal');
  await press(page);
  await press(page);
  await press(page);
  await press(page, 'Place an order');
  await page.getByRole('heading', { name: `Order ${newest().id}` }).waitFor();
  expect(newest()).toMatchObject({
    status: 'BIDDING',
    topic: 'Njal',
    service: 3,
    level: 1,
    subject: 'Sagas of Iceland',
    number_of_sources: 1,
  });
});
