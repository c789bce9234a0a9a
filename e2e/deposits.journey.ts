import type { Page } from 'playwright-core';
import { balanceOf } from '../backend/money/balance';
import { openJourneys } from './support/journey';
import { button, field, openOrder, option } from './support/landmarks';

const app = openJourneys();

const RUNNING = 40_344;
const PAYS = '4242 4242 4242 4242';
const DECLINED = '4000 0000 0000 0002';

const gatewayPage = (page: Page) => page.frameLocator('iframe[title="Payment page"]');
const deposits = () =>
  app.accountOf('customer').transactions.filter(({ id }) => id >= 500_000);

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
  ['solid', payWithNewCard],
  ['mcb', payOnPage],
  ['mcb_token', payWithNewCard],
  ['embgateway', registerAndPay],
  ['nmi', registerAndPay],
  ['google_pay', payInBrowser],
])('%s: a card is declined, another one pays, and the funds are added once', async (gateway, pay) => {
  app.backend.state.remoteConfig.deposit_gateway = gateway;
  const method = gateway === 'google_pay' ? 'Google Pay' : 'Bank card';
  const page = await app.open({ as: 'customer' });
  await wantFunds(page, method);
  await pay(page, DECLINED);
  await page.getByText('Payment failed!').waitFor();
  await button(page, 'Try again').click();
  await proceed(page, method);
  await pay(page, PAYS);
  await page.getByText('Payment successful!').waitFor();
  await button(page, 'Proceed').click();
  await page.getByText('Successfully added').waitFor();

  expect(balanceOf(app.accountOf('customer'))).toBe(0);
  expect(deposits().map(({ state, amount }) => [state, Math.abs(amount)])).toEqual([
    ['success', expect.any(Number)],
    ['success', 2500],
    ['error', 2500],
  ]);
  const kept = await page.evaluate(() => JSON.stringify([localStorage, sessionStorage]));
  const traces = kept + JSON.stringify(app.backend.requests);
  expect(traces).not.toMatch(/4242 ?4242 ?4242|12\/34.*cvc|"123"/);
});
