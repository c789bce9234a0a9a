import type { Page } from 'playwright-core';
import { orderFiles } from '../../../backend/files/orderFiles';
import { until } from '../../../backend/server/until';
import { openJourneys } from '../../support/journey';
import { button, field, returnToApp, tab, uploadFiles } from '../../support/landmarks';
import { describePaper, instruct, nameTopic, pick, press } from '../../support/orderForm';
import { enterCredentials } from '../../support/signIn';

const app = openJourneys();

/** Fills in the form until the order can be submitted. */
async function describeAsVisitor(page: Page) {
  await button(page, 'Write paper').click();
  await describePaper(page);
  await press(page, 'Skip');
  await nameTopic(page, 'Tides');
  await pick(page, 'History');
  await instruct(page, 'Two sides.');
  await uploadFiles(page, 'Map.jpg');
  await press(page, 'Save');
  await press(page, 'Skip');
}

const saved = (topic: string) => app.backend.state.orders.find((order) => order.topic === topic);

test('a visitor describes an order, signs up and finds it placed', async () => {
  const page = await app.open();
  await describeAsVisitor(page);
  await page.getByText(/^\$\d/).waitFor();

  // "Submit" before the new price is there agrees to the old one only.
  let release = () => {};
  const isPriced = new Promise<void>((resolve) => (release = resolve));
  await page.route(/pricing.calculate/, (route) => isPriced.then(() => route.continue()));
  await button(page, /^Size/).click();
  await field(page, 'Pages').fill('6');
  await press(page, 'Save');
  await press(page, 'Submit to writers');
  release();
  await page.getByText(/^The price is \$\d+\.\d\d now/).waitFor();
  await press(page, 'Submit to writers');

  const refuse = app.backend.faults.add({ path: /^\/order\/bidding\/create/, status: 503 });
  app.backend.faults.add({ path: /direct-upload/, times: 1, status: 503 });
  await page.getByRole('dialog').getByText('Sign in/up with email').click();
  await enterCredentials(page, 'grace.hall@example.com', 'a-long-password');
  await button(page, 'Got it').click();
  await page.getByText('Your order is not placed yet').waitFor();
  refuse();
  await button(page, 'Try again').click();
  await button(page, /^Tides/).waitFor();
  await page.getByText('Some files of your order have not arrived yet').waitFor();
  await button(page, 'Try again').click();
  const placed = saved('Tides');
  expect(placed).toMatchObject({ status: 'BIDDING', description: 'Two sides.' });
  await until(() => orderFiles(app.backend, placed?.id ?? 0, 'customer').length === 1);
  // The new customer is asked where they have heard of the app only after the order is placed.
  await button(page, 'Skip').click();
});

test('a visitor goes on with the order after a step back and restarts, until it is placed', async () => {
  const page = await app.open();
  await describeAsVisitor(page);
  await page.getByText(/^\$\d/).waitFor();
  // The system's back button leaves without a question.
  await page.goBack();
  await button(page, 'Write paper').click();
  await button(page, /^Topic Tides/).waitFor();
  await page.goto(app.backend.origin);
  await button(page, 'Write paper').click();
  await button(page, /^Topic Tides/).waitFor();
  // Steps that were skipped are not asked for again.
  await press(page, 'Submit to writers');
  await page.getByRole('dialog').getByText('Sign in/up with email').click();
  await enterCredentials(page, 'grace.hall@example.com', 'a-long-password');
  await button(page, 'Got it').waitFor();
  const refuse = app.backend.faults.add({ path: /^\/order\/bidding\/create/, status: 503 });
  await page.reload();
  await page.getByText('Your order is not placed yet').waitFor();
  await page.reload();
  await page.getByText('Your order is not placed yet').waitFor();
  refuse();
  await button(page, 'Try again').click();
  // A browser loses picked files with their page, as a phone may when it runs out of room.
  await page.getByText(/^Map.jpg: This phone no longer has/).waitFor();
  await button(page, 'Skip').click();
  await button(page, /^Tides/).waitFor();
  const orders = app.backend.state.orders.filter(({ topic }) => topic === 'Tides');
  expect(orders.map(({ status }) => status)).toEqual(['BIDDING']);
});

test('what the server does not take of a visitor’s order can be changed in the form', async () => {
  const page = await app.open();
  await describeAsVisitor(page);
  await press(page, 'Submit to writers');
  const body = { error_map: { topic: [{ message: 'Not this one.' }] } };
  app.backend.faults.add({ path: '/order/draft/create/', status: 400, times: 2, body });
  await page.getByRole('dialog').getByText('Sign in/up with email').click();
  await enterCredentials(page, 'grace.hall@example.com', 'a-long-password');
  await button(page, 'Got it').click();
  await press(page, 'Review');
  await button(page, /^Topic Tides/)
    .getByText('Not this one.')
    .waitFor();
  await button(page, /^Topic/).click();
  const editor = page
    .locator('div')
    .filter({ has: page.getByRole('heading', { name: 'topic or name' }) })
    .filter({ has: field(page, 'Name your assignment') })
    .last();
  await editor.getByText('Not this one.').waitFor();
  await nameTopic(page, 'Storms');
  // Saves the visibility, which visitors are not asked for.
  await press(page, 'Save');
  await press(page, 'Submit to writers');
  await until(() => saved('Storms')?.status === 'BIDDING');
  expect(saved('Storms')?.description).toBe('Two sides.');
  await until(() => orderFiles(app.backend, saved('Storms')?.id ?? 0, 'customer').length === 1);
});

test('an order that waits for its customer goes on once another phone has placed it', async () => {
  const page = await app.open();
  await describeAsVisitor(page);
  await press(page, 'Submit to writers');
  const body = { message: 'The price has changed.' };
  app.backend.faults.add({ path: /^\/order\/bidding\/create/, status: 400, times: 1, body });
  await page.getByRole('dialog').getByText('Sign in/up with email').click();
  const { email, password } = app.backend.accounts.customer;
  await enterCredentials(page, email, password);
  await button(page, 'Review').waitFor();
  saved('Tides')!.status = 'BIDDING';
  await returnToApp(page);
  await page.getByText('Your order is not placed yet').waitFor({ state: 'detached' });
  await until(() => orderFiles(app.backend, saved('Tides')?.id ?? 0, 'customer').length === 1);
});

test('an order described before signing in as a writer waits for a customer', async () => {
  const page = await app.open();
  await describeAsVisitor(page);
  await press(page, 'Submit to writers');
  await page.getByRole('dialog').getByText('Sign in/up with email').click();
  const { writer, customer } = app.backend.accounts;
  await enterCredentials(page, writer.email, writer.password);
  await page.getByRole('alertdialog').getByText('Your order is not placed').waitFor();
  await button(page, 'Got It').click();

  await tab(page, 'Account').click();
  await button(page, 'Logout').click();
  await page.getByText('Sign in/up with email').click();
  await enterCredentials(page, customer.email, customer.password);
  await button(page, /^Tides/).waitFor();
  expect(saved('Tides')?.status).toBe('BIDDING');
  await until(() => orderFiles(app.backend, saved('Tides')?.id ?? 0, 'customer').length === 1);
});

test('what a visitor changes after "Submit" waits to be submitted again, with the writer chosen before', async () => {
  const page = await app.open();
  await button(page, 'Find writer').click();
  await page.getByRole('link', { name: 'Clara Whitfield' }).click();
  await button(page, 'Hire Writer').click();
  await page.getByText('Sign in/up with email').last().waitFor();
  await page.keyboard.press('Escape');
  // Back to the list, and from there to the welcome screen.
  await page.getByRole('heading', { name: 'Writer' }).waitFor();
  await button(page, /back/i).click();
  await page.getByRole('heading', { name: 'Writers' }).waitFor();
  await button(page, /back/i).click();
  await describeAsVisitor(page);
  await press(page, 'Submit to writers');
  await page.getByRole('dialog').getByText('Sign in/up with email').waitFor();
  await page.keyboard.press('Escape');
  await button(page, /^Topic/).click();
  await nameTopic(page, 'Storms');
  await page.goBack();

  await page.getByText('Sign in/up with email').click();
  await enterCredentials(page, 'grace.hall@example.com', 'a-long-password');
  await button(page, 'Got it').click();
  // The order form opens, for the writer who was chosen before.
  await button(page, /^Topic Storms/).waitFor();
  await until(() => saved('Storms')?.status === 'DRAFT');
  expect(saved('Tides')).toBeUndefined();
  await press(page, 'Save');
  await press(page, 'Submit to writers');
  await until(() => saved('Storms')?.status === 'BIDDING');
  const invited = () => app.backend.requests.filter(({ path }) => path.endsWith('/invite/'));
  await until(() => invited().length > 0);
});

test('what a visitor has begun is their own from the sign-in on, and becomes their first draft', async () => {
  const page = await app.open();
  await button(page, 'Write paper').click();
  // The price cannot be read, as when the phone is offline.
  const reconnect = app.backend.faults.add({ path: /pricing/, drop: 'before' });
  await describePaper(page);
  await press(page, 'Skip');
  // The phone closes the app before the step is saved.
  await field(page, 'Name your assignment').fill('Tides');
  await page.goto(app.backend.origin);
  const { email, password } = app.backend.accounts.customer;
  const signIn = async () => {
    await page.getByText('Sign in/up with email').click();
    await enterCredentials(page, email, password);
  };
  await signIn();
  await tab(page, 'More').click();
  await button(page, 'Logout').click();
  reconnect();
  await button(page, 'Write paper').click();
  await page.getByRole('radio', { name: 'Research Paper' }).first().waitFor();
  expect(await button(page, /^Topic/).count()).toBe(0);
  await page.goBack();

  await signIn();
  await tab(page, 'Place order').click();
  await button(page, /^Topic Tides/).waitFor();
  await until(() => saved('Tides')?.status === 'DRAFT');
  await press(page, 'Close');
  await press(page, 'Save draft');
  await tab(page, 'Place order').click();
  await page.getByRole('radio', { name: 'Research Paper' }).first().waitFor();
});
