import type { Page } from 'playwright-core';
import { balanceOf } from '../backend/money/balance';
import { book } from '../backend/money/changes';
import { until } from '../backend/server/until';
import { openJourneys } from './support/journey';
import { button, field, openOrder, option, tab } from './support/landmarks';

const app = openJourneys();

const RUNNING = 40_344;
const BIDDING = 40_336;
const PAYS = '4242 4242 4242 4242';
/** The bank asks whether it is the customer who pays. */
const SIGNED = '4000 0000 0000 3220';
const DECLINED = '4000 0000 0000 0002';

const gatewayPage = (page: Page) => page.frameLocator('iframe[title="Payment page"]');
const moves = () => app.accountOf('customer').transactions.filter(({ id }) => id >= 500_000);
const deposits = () => moves().filter(({ transaction_type: type }) => type === 'deposit');

/** Wants to add $25 more to a contract than there is, and gets as far as the payment. */
async function wantFunds(page: Page, method = 'Bank card') {
  const missing = balanceOf(app.accountOf('customer')) / 100 + 25;
  await openOrder(page, RUNNING);
  await button(page, 'More actions').click();
  await option(page, 'Add funds').click();
  await field(page, 'Max amount: $3000').fill(String(missing));
  await proceed(page, method);
}

async function proceed(page: Page, method = 'Bank card') {
  await button(page, 'Deposit & add funds').click();
  await page.getByRole('radio', { name: method }).click();
  await page.getByRole('checkbox').click();
  await button(page, 'Proceed').click();
}

async function payOnPage(page: Page, card: string) {
  await gatewayPage(page).getByText('Test cards').click();
  await gatewayPage(page).getByText(card).click();
  await gatewayPage(page).getByRole('button', { name: /^Pay/ }).click();
}

/** By key: a page that came as a text is shut off so well that no click of a test gets through. */
const approve = (page: Page) =>
  gatewayPage(page).getByRole('button', { name: 'Approve' }).press('Enter');

async function payWithNewCard(page: Page, card: string) {
  await button(page, 'Add new card').click();
  await payOnPage(page, card);
}

/** The card is registered first, and proven then. */
async function registerAndPay(page: Page, card: string) {
  const add = button(page, 'Add new card');
  const number = field(page, 'Card number');
  await add.or(number).first().waitFor();
  if (await add.isVisible()) await add.click();
  await number.fill(card);
  await field(page, 'Exp. date').fill('12/34');
  await field(page, 'Cardholder name').fill('Ann O&Neill');
  await button(page, 'Proceed').click();
  await field(page, 'Enter CVC code').fill('123');
  await field(page, 'Enter Postal code').fill('EC2M 4AA');
  await field(page, 'Type phone number').fill('2025550143');
  await button(page, 'Proceed').click();
}

async function payInBrowser(page: Page, card: string) {
  const wallet = page.context().pages()[1] ?? (await page.waitForEvent('popup'));
  await wallet.getByText(`•••• ${card.slice(-4)}`).click();
}

test.each([
  ['solid', payWithNewCard, SIGNED],
  ['mcb', payOnPage, PAYS],
  ['mcb_token', payWithNewCard, SIGNED],
  ['embgateway', registerAndPay, PAYS],
  ['nmi', registerAndPay, SIGNED],
  ['google_pay', payInBrowser, SIGNED],
])('%s: a card is declined, another one pays, and the funds are added once', async (...row) => {
  const [gateway, pay, good] = row;
  app.backend.state.remoteConfig.deposit_gateway = gateway;
  const method = gateway === 'google_pay' ? 'Google Pay' : 'Bank card';
  const page = await app.open({ as: 'customer' });
  await wantFunds(page, method);
  await pay(page, DECLINED);
  await page.getByText('Payment failed!').waitFor();
  await button(page, 'Try again').click();
  await proceed(page, method);
  await pay(page, good);
  if (good === SIGNED) await approve(page);
  await page.getByText('Payment successful!').waitFor();
  await button(page, 'Proceed').click();
  await page.getByText('Successfully added').waitFor();

  expect(balanceOf(app.accountOf('customer'))).toBe(0);
  expect(moves().map(({ state, transaction_type: type }) => `${type} ${state}`)).toEqual([
    'debit success',
    'deposit success',
    'deposit error',
  ]);
  const kept = await page.evaluate(() => JSON.stringify([localStorage, sessionStorage]));
  const traces = kept + JSON.stringify(app.backend.requests);
  expect(traces).not.toMatch(/4242 ?4242|0000 ?3220|"123"/);
});

/** Takes what is on the balance out of it. */
function emptyBalance() {
  const customer = app.accountOf('customer');
  const amount = -balanceOf(customer);
  book(app.backend, customer, { amount, transaction_type: 'withdraw', description: 'Paid out' });
}

/** On the add-funds screen. */
async function payBySavedCard(page: Page, card: RegExp) {
  await page.getByRole('radio', { name: 'Bank card' }).click();
  const consent = page.getByRole('checkbox');
  if (!(await consent.isChecked())) await consent.click();
  await button(page, 'Proceed').click();
  await page.getByRole('radio', { name: card }).click();
  await button(page, 'Proceed').dblclick();
}

test('a writer is hired with money that comes in on the way', async () => {
  emptyBalance();
  const page = await app.open({ as: 'customer', theme: 'dark' });
  await openOrder(page, BIDDING);
  await button(page, /^Hire by/).click();
  await button(page, 'Add funds').click();
  await payBySavedCard(page, /0002/);
  await page.getByText('Payment failed!').waitFor();
  await button(page, 'Try again').click();
  await payBySavedCard(page, /4242/);
  await page.getByText('Payment successful!').waitFor();
  await button(page, 'Proceed').dblclick();
  await button(page, 'Got It').click();
  await page.getByText('In Progress', { exact: true }).last().waitFor();
  expect(deposits().map(({ state }) => state)).toEqual(['success', 'error']);
  expect(balanceOf(app.accountOf('customer'))).toBe(0);

  // Nothing leads back into the payment.
  await page.goBack();
  await tab(page, 'Orders').waitFor();
});

test('a larger size is bought once with money that is signed for at the bank', async () => {
  emptyBalance();
  const page = await app.open({ as: 'customer' });
  await openOrder(page, RUNNING);
  await button(page, 'Order details').click();
  await button(page, /^Edit size/).click();
  await button(page, /^More/).click();
  await button(page, 'Confirm & Pay').click();
  await button(page, 'Add fund').click();
  await payBySavedCard(page, /3184/);
  await approve(page);
  await page.getByText('Payment successful!').waitFor();
  await button(page, 'Proceed').dblclick();
  await page.getByText('Assignment size updated!').waitFor();
  const bought = app.backend.requests.filter(({ path }) => path.endsWith('/add-quantity/'));
  expect(bought).toHaveLength(1);
  expect(balanceOf(app.accountOf('customer'))).toBe(0);
});

test('a payment whose answer is lost is pending, and goes on when the money is seen', async () => {
  const page = await app.open({ as: 'customer' });
  await wantFunds(page);
  const reconnect = app.backend.faults.add({ path: /\/solid\/\d+\/done\/$/, drop: 'before' });
  await payWithNewCard(page, PAYS);
  await page.getByText('Payment pending!').waitFor();
  expect(await page.getByText('Payment failed!').count()).toBe(0);
  reconnect();
  await page.getByText('Payment successful!').waitFor();
  await button(page, 'Proceed').click();
  await page.getByText('Successfully added').waitFor();
  expect(balanceOf(app.accountOf('customer'))).toBe(0);
});

test('nobody pays a second time unasked while a deposit is open', async () => {
  const page = await app.open({ as: 'customer' });
  await wantFunds(page);
  await button(page, 'Add new card').click();
  await gatewayPage(page).getByText('Test cards').waitFor();
  // The phone goes off, and the gateway's page with it.
  await page.reload();
  await wantFunds(page);
  await button(page, 'Wait a minute').click();
  expect(deposits()).toHaveLength(1);
  await button(page, 'Proceed').click();
  await button(page, 'Proceed anyway').click();
  await button(page, 'Add new card').click();
  await gatewayPage(page).getByText('Test cards').waitFor();
  expect(deposits()).toHaveLength(2);

  // This page is left on purpose: its deposit is over.
  await button(page, 'Cancel').click();
  await button(page, 'Add funds').click();
  await until(() => deposits()[0]?.state === 'error');
  expect(deposits()[1]?.state).toBe('pending');

  // The other one is not, and is asked about on the way to the next.
  const before = balanceOf(app.accountOf('customer'));
  await button(page, 'Proceed anyway').click();
  await field(page, /Amount in USD/).fill('12.50');
  await page.getByRole('radio', { name: 'Bank card' }).click();
  await page.getByRole('checkbox').click();
  await button(page, 'Proceed').click();
  await button(page, 'Proceed anyway').click();
  await page.getByRole('radio', { name: /4242/ }).click();
  await button(page, 'Proceed').dblclick();
  await page.getByText('Payment successful!').waitFor();
  await button(page, 'Proceed').click();
  const sum = page.getByText(`$${((before + 1250) / 100).toFixed(2)}`);
  await sum.filter({ visible: true }).first().waitFor();
  expect(balanceOf(app.accountOf('customer'))).toBe(before + 1250);
});
