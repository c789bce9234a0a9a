import type { Page } from 'playwright-core';
import { balanceOf } from '../../../backend/money/balance';
import { until } from '../../../backend/server/until';
import {
  approve,
  cards,
  payOnPage,
  payWithNewCard,
  proceed,
  wantFunds,
} from '../../support/deposits';
import { openJourneys } from '../../support/journey';
import { button, field, pressToClose } from '../../support/landmarks';

const app = openJourneys();
const balance = () => balanceOf(app.accountOf('customer'));

/** Registers a new card, then enters the code and the address that prove its owner. */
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
  const phone = field(page, 'Type phone number');
  // A phone fills in its number like this. Letters are left out.
  await phone.fill('+1 (202) 555-0143 call me');
  expect(await phone.inputValue()).toBe('+12025550143');
  expect(await button(page, 'Dial code +1').count()).toBe(0);
  await button(page, 'Proceed').click();
}

async function payInBrowser(page: Page, card: string) {
  const wallet = page.context().pages()[1] ?? (await page.waitForEvent('popup'));
  await pressToClose(wallet.getByText(`•••• ${card.slice(-4)}`));
}

test.each([
  ['solid', payWithNewCard, cards.signed],
  ['mcb', payOnPage, cards.pays],
  ['mcb_token', payWithNewCard, cards.signed],
  ['embgateway', registerAndPay, cards.pays],
  ['nmi', registerAndPay, cards.signed],
  ['google_pay', payInBrowser, cards.signed],
])('%s: a card is declined, another one pays, and the funds are added once', async (...row) => {
  const [gateway, pay, good] = row;
  app.backend.state.remoteConfig.deposit_gateway = gateway;
  const method = gateway === 'google_pay' ? 'Google Pay' : 'Bank card';
  const page = await app.open({ as: 'customer' });
  await wantFunds(page, balance(), method);
  await pay(page, cards.declined);
  await page.getByText('Payment failed!').waitFor();
  await button(page, 'Try again').click();
  await proceed(page, method);
  await pay(page, good);
  if (good === cards.signed) await approve(page);
  await page.getByText('Payment successful!').waitFor();
  await button(page, 'Proceed').click();
  await page.getByText('Successfully added').waitFor();

  expect(balance()).toBe(0);
  const moves = app.accountOf('customer').transactions.filter(({ id }) => id >= 500_000);
  expect(moves.map(({ state, transaction_type: type }) => `${type} ${state}`)).toEqual([
    'debit success',
    'deposit success',
    'deposit error',
  ]);
  const kept = await page.evaluate(() => JSON.stringify([localStorage, sessionStorage]));
  const traces = kept + JSON.stringify(app.backend.requests);
  expect(traces).not.toMatch(/4242 ?4242|0000 ?3220|"123"/);
});

test('a card can be given up while its gateway does not answer', async () => {
  app.backend.state.remoteConfig.deposit_gateway = 'nmi';
  const page = await app.open({ as: 'customer' });
  await wantFunds(page, balance());
  const answer = app.backend.faults.hold({ method: 'POST', path: /\/nmi\/deposit\/$/ });
  await registerAndPay(page, cards.pays);
  await until(() => app.backend.requests.some(({ path }) => path.endsWith('/nmi/deposit/')));
  await button(page, 'Cancel').click();
  await page.getByRole('heading', { name: 'Balance' }).waitFor();
  answer();
  expect(await page.getByText('Payment pending!').count()).toBe(0);
});

test('a payment whose page nobody waits for is over', async () => {
  app.backend.state.remoteConfig.deposit_gateway = 'mcb';
  const page = await app.open({ as: 'customer' });
  const answer = app.backend.faults.hold({ method: 'POST', path: /\/mcb\/deposit\/$/ });
  await wantFunds(page, balance());
  await until(() => app.backend.requests.some(({ path }) => path.endsWith('/mcb/deposit/')));
  await button(page, 'Back').click();
  answer();
  await until(() => app.backend.state.deposits[0]?.transaction.state === 'error');
});

test('a payment page that does not load is offered once more', async () => {
  app.backend.state.remoteConfig.deposit_gateway = 'mcb';
  const reconnect = app.backend.faults.add({ path: '/billing/billing.html', drop: 'before' });
  const page = await app.open({ as: 'customer' });
  await wantFunds(page, balance());
  await page.getByText('The payment page did not load').waitFor();
  reconnect();
  await button(page, 'Try again').click();
  await payOnPage(page, cards.pays);
  await page.getByText('Payment successful!').waitFor();
});
