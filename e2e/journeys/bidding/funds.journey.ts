import { devEvents } from '../../../backend/devPages/events';
import { balanceOf } from '../../../backend/money/balance';
import { CANCELED, RUNNING, UNREVIEWED } from '../../../backend/records/seededOrders';
import { until } from '../../../backend/server/until';
import { typeFunds } from '../../support/deposits';
import { openJourneys } from '../../support/journey';
import { button, field, openOrder, option } from '../../support/landmarks';
import { loseAnswer } from '../../support/loseAnswer';
import { emailField, enterCredentials } from '../../support/signIn';

const app = openJourneys();

test('a customer adds funds once, also after a lost connection and with a double tap', async () => {
  const page = await app.open({ as: 'customer' });
  const customer = app.accountOf('customer');
  const before = balanceOf(customer);
  const amount = await typeFunds(page, 3000);
  await page.getByText('Max. amount $3000').waitFor();
  // All such requests are dropped, because the browser sends a dropped one again by itself.
  const reconnect = app.backend.faults.add({
    method: 'POST',
    path: /add-funds.check/,
    drop: 'before',
  });
  await amount.fill('12.50');
  await page.getByText('Connection error').waitFor();
  reconnect();
  // The failed check is repeated with the press.
  await button(page, 'Add $12.50').dblclick();
  await page.getByText('Successfully added $12.50.').waitFor();
  expect(before - balanceOf(customer)).toBe(1250);
  await page.getByText('Got It').click();
  await page.getByText('Contract details').waitFor();
});

test('a contract that its writer has ended takes no more funds', async () => {
  const page = await app.open({ as: 'customer' });
  const amount = await typeFunds(page, 20);
  app.backend.stream.silence(true);
  devEvents.writerQuits.happen(app.backend, app.accountOf('customer'), RUNNING);
  await amount.fill('25');
  await page.getByText('This order is not in progress.').waitFor();
  await amount.waitFor({ state: 'detached' });
});

test.each([
  ['funds', RUNNING, 'Add funds', 'Add $20', /add-funds.$/],
  ['a bonus', UNREVIEWED, 'Tip writer', 'Pay $20', /pay-bonus.$/],
] as const)('%s whose answer is lost is taken once', async (_what, order, entry, pay, path) => {
  const page = await app.open({ as: 'customer' });
  const customer = app.accountOf('customer');
  const before = balanceOf(customer);
  await openOrder(page, order);
  await button(page, 'More actions').click();
  await option(page, entry).click();
  await field(page, 'Max amount: $3000').fill('20');
  loseAnswer(app.backend, path);
  await button(page, pay).dblclick();
  await page.getByText('We are checking whether it went through').waitFor();
  await page.getByText('Successfully added $20.').waitFor();
  expect(before - balanceOf(customer)).toBe(2000);
});

test('a user whose payment is not confirmed is told so, and can sign in again', async () => {
  const page = await app.open({ as: 'customer' });
  const customer = app.accountOf('customer');
  const before = balanceOf(customer);
  await typeFunds(page, 20);
  loseAnswer(app.backend, /add-funds.$/);
  await button(page, 'Add $20').click();
  await until(() => balanceOf(customer) < before);
  app.backend.sessions.clear();
  const alert = page.getByRole('alertdialog', { name: 'Your payment is not confirmed' });
  await alert.getByRole('button', { name: 'Got It' }).click();
  await button(page, 'Sign in').click();
  const { email, password } = app.backend.accounts.customer;
  await enterCredentials(page, email, password);
  await emailField(page).waitFor({ state: 'detached' });
});

test('a shortfall leads to the deposit', async () => {
  const page = await app.open({ as: 'customer', theme: 'dark' });
  const balance = balanceOf(app.accountOf('customer'));
  await typeFunds(page, balance / 100 + 25);
  await page.getByText('$25.00').waitFor();
  await button(page, 'Deposit & add funds').click();
  await page.getByText('Add funds to your account').waitFor();
});

test('a canceled order is offered again with a new deadline', async () => {
  const page = await app.open({ as: 'customer' });
  await openOrder(page, CANCELED);
  await button(page, 'More').click();
  await option(page, 'Resubmit order').click();
  await page.getByText('Choose a deadline for your writer.').waitFor();
  await button(page, 'Resubmit order').dblclick();
  await page.getByText('Bidding', { exact: true }).last().waitFor();
  const sent = app.backend.requests.filter(({ path }) => path.endsWith('/resubmit/'));
  expect(sent).toHaveLength(1);
  const { deadline } = sent[0]?.body as { deadline: string };
  expect(Date.parse(deadline)).toBeGreaterThan(Date.now());
});
