import type { Page } from 'playwright-core';
import { balanceOf } from '../../../backend/money/balance';
import { tell } from '../../../backend/money/gateways/bank';
import { RUNNING } from '../../../backend/records/seededOrders';
import {
  cards,
  chooseCard,
  emptyBalance,
  payBySavedCard,
  payOnPage,
  payWithNewCard,
  wantFunds,
  wantSize,
} from '../../support/deposits';
import { openJourneys } from '../../support/journey';
import { button, fromOutside, openOrder } from '../../support/landmarks';

const app = openJourneys();
const BIDDING = 40_336;

const balance = () => balanceOf(app.accountOf('customer'));
const posted = () => app.backend.requests.filter(({ path }) => path.endsWith('/solid/deposit/'));

const counted = (page: Page) =>
  page.evaluate(() => {
    const calls = globalThis.__SERVICE_CALLS__ ?? [];
    return calls.filter(([who, what]) => who === 'analytics' && what === 'customer_deposit').length;
  });

test('only the phone that paid tells that the money has come in, and counts it, once', async () => {
  app.backend.state.remoteConfig.deposit_gateway = 'mcb';
  const page = await app.open({ as: 'customer' });
  const other = await app.open({ as: 'customer' });
  await wantFunds(page, balance());
  await payOnPage(page, cards.late);
  await page.getByText('Payment pending!').waitFor();
  await button(page, 'Try again').click();
  const news = page.getByRole('alertdialog', { name: 'Your payment has come in' });
  await news.getByText('$25.00 was added to your balance').waitFor();
  await news.getByRole('button', { name: 'Got It' }).click();

  // The server sends the same frame once more.
  const [deposit] = app.backend.state.deposits;
  if (deposit) tell(app.backend, deposit);
  await button(page, 'Back').click();
  await page.getByRole('heading', { name: `Order ${RUNNING}` }).waitFor();
  expect(await news.count()).toBe(0);
  expect(await other.getByRole('alertdialog').count()).toBe(0);
  expect([await counted(page), await counted(other)]).toEqual([1, 0]);
});

test('who looks at something else while a payment ends is told', async () => {
  const page = await app.open({ as: 'customer' });
  await wantFunds(page, balance());
  await page.getByRole('radio', { name: /4242/ }).click();
  await button(page, 'Proceed').click();
  await page.getByText('The transaction is being processed').waitFor();
  await fromOutside(page, { push: { type: 'order', id: String(BIDDING) } });
  await page.getByRole('alertdialog', { name: 'Your payment has come in' }).waitFor();
  await button(page, 'Got It').click();
  await page.getByRole('heading', { name: `Order ${BIDDING}` }).waitFor();
});

const pressProceed = (page: Page) => button(page, 'Proceed').click();

/** The writer can still be hired from the order. */
async function hireFromOrder(page: Page) {
  await button(page, /^Hire by/).click();
  await button(page, 'Hire writer').click();
}

test.each<[string, { drop: 'before' } | { status: 400; body: object }, typeof pressProceed]>([
  ['Your hire is not confirmed yet', { drop: 'before' }, pressProceed],
  ['Nobody was hired', { status: 400, body: { message: 'Not now' } }, hireFromOrder],
])('"%s" after the deposit: the next try costs nothing more', async (title, fault, tryAgain) => {
  emptyBalance(app);
  const page = await app.open({ as: 'customer' });
  await openOrder(page, BIDDING);
  await button(page, /^Hire by/).click();
  await button(page, 'Add funds').click();
  await payBySavedCard(page, /4242/);
  await page.getByText('Payment successful!').waitFor();
  const recover = app.backend.faults.add({ method: 'PUT', path: /approve/, ...fault });
  await pressProceed(page);
  const sorry = page.getByRole('alertdialog', { name: title });
  await sorry.getByText('Your money stays on your balance').waitFor();
  recover();
  await sorry.getByRole('button').click();
  await tryAgain(page);
  await page.getByText('Thank you!').waitFor();
  expect(posted()).toHaveLength(1);
  expect(balance()).toBe(0);
});

test('a larger size that the lost line has kept from being bought costs nothing more', async () => {
  const page = await app.open({ as: 'customer' });
  await wantSize(page, app);
  await payBySavedCard(page, /4242/);
  await page.getByText('Payment successful!').waitFor();
  const reconnect = app.backend.faults.add({
    path: /contract\/add-quantity|^\/order\/\d+\/$/,
    drop: 'before',
  });
  await pressProceed(page);
  const sorry = page.getByRole('alertdialog', { name: 'The new size is not confirmed yet' });
  await sorry.getByText('Your money stays on your balance').waitFor();
  reconnect();
  await sorry.getByRole('button').click();
  await pressProceed(page);
  await page.getByText('Assignment size updated!').waitFor();
  expect(posted()).toHaveLength(1);
  expect(balance()).toBe(0);
});

test('nobody pays again whose first payment comes in while they are asked', async () => {
  emptyBalance(app);
  const page = await app.open({ as: 'customer' });
  await openOrder(page, BIDDING);
  await button(page, /^Hire by/).click();
  await button(page, 'Add funds').click();
  await chooseCard(page);
  await payWithNewCard(page, cards.late);
  await page.getByText('Payment pending!').waitFor();
  await button(page, 'Try again').click();
  await chooseCard(page);
  const question = page.getByRole('alertdialog', { name: 'Defence from double charge' });
  await question.waitFor();
  await page.getByRole('alertdialog', { name: 'Your payment has come in' }).waitFor();
  await button(page, 'Got It').click();
  await button(page, 'Proceed anyway').click();
  await page.getByText('Your first payment has ended').waitFor();
  await pressProceed(page);
  await page.getByText('Thank you!').waitFor();
  expect(posted()).toHaveLength(1);
  expect(balance()).toBe(0);
});
