import type { Locator, Page } from 'playwright-core';
import { WITHOUT_BIDS, WITH_BIDS } from '../../../backend/records/seededOrders';
import { until } from '../../../backend/server/until';
import { openJourneys } from '../../support/journey';
import {
  button,
  field,
  fillInBankAccount,
  isOff,
  openOrder,
  openPayoutAccounts,
  option,
  pickFiles,
  tab,
} from '../../support/landmarks';
import { pageTime, settled } from '../../support/settled';

const app = openJourneys();

const BETWEEN_TAPS_MS = 120;
/** The second tap of somebody who was not sure of the first. */
const SLOW_MS = 400;

/** Two taps at one place, as close as a finger makes them however busy the machine is. */
async function doubleTap(page: Page, target: Locator, between = BETWEEN_TAPS_MS) {
  await target.click({ trial: true });
  const box = await target.boundingBox();
  if (!box) throw new Error('Nothing to tap');
  const place = { x: box.x + box.width / 2, y: box.y + box.height / 2 };
  const finger = await page.context().newCDPSession(page);
  const start = Date.now();
  for (const [index, at] of [start, start + between].entries()) {
    const clickCount = index + 1;
    const tap = { ...place, button: 'left', clickCount, timestamp: at / 1000 } as const;
    await finger.send('Input.dispatchMouseEvent', { type: 'mousePressed', ...tap });
    await finger.send('Input.dispatchMouseEvent', { type: 'mouseReleased', ...tap });
    await pageTime(page, between);
  }
}

test('a double tap leads to the next step of a form and does not send it unseen', async () => {
  const page = await app.open({ as: 'writer' });
  await openPayoutAccounts(page);
  await button(page, 'Add new').click();
  await option(page, 'Bank account').click();
  await field(page, 'Password').fill(app.backend.accounts.writer.password);
  await button(page, 'Proceed').click();
  await fillInBankAccount(page);

  // A refusal leads back to the first step. The steps after it are still filled in.
  const path = '/billing/payment-accounts/';
  const message = { payment_info: ['This is no valid IBAN.'] };
  app.backend.faults.add({ method: 'POST', path, times: 1, status: 400, body: { message } });
  await button(page, 'Add').click();
  await page.getByText('This is no valid IBAN.').waitFor();
  await field(page, /IBAN/).fill('GB29 NWBK 6016 1331 9268 19');

  const accounts = app.accountOf('writer').payoutAccounts.length;
  await doubleTap(page, button(page, 'Add'));
  await field(page, 'City').waitFor();
  expect(await isOff(button(page, 'Add'))).toBe(false);
  expect(app.accountOf('writer').payoutAccounts).toHaveLength(accounts);
  await button(page, 'Add').click();
  await button(page, 'Got It').waitFor();
  expect(app.accountOf('writer').payoutAccounts).toHaveLength(accounts + 1);
});

test('two slow presses on one place hire nobody', async () => {
  const page = await app.open({ as: 'customer' });
  await openOrder(page, WITH_BIDS);
  await page.getByRole('link', { name: /^Dr. Osei/ }).click();
  await page.getByRole('tab', { name: 'Reviews' }).waitFor();
  await doubleTap(page, page.getByRole('button', { name: /^Hire by/ }).last(), SLOW_MS);
  const hire = button(page, 'Hire writer');
  await hire.waitFor();
  await settled(page);
  const hired = () =>
    app.backend.requests.filter(({ method, path }) => method === 'PUT' && /approve/.test(path))
      .length;
  expect(hired()).toBe(0);
  await hire.click();
  await button(page, 'Got It').waitFor();
  expect(hired()).toBe(1);
});

test('a double tap on a payout account does not choose where the earnings go', async () => {
  const { payoutAccounts } = app.accountOf('writer');
  const known = payoutAccounts[0]!;
  // Enough accounts that the last ones lie where the options of the sheet will appear.
  for (let id = 9_601; id < 9_607; id += 1) {
    payoutAccounts.push({ ...known, id, primary: false, payment_info: `${id}@example.com` });
  }
  const page = await app.open({ as: 'writer' });
  await openPayoutAccounts(page);
  await doubleTap(page, button(page, /9605@/));
  await option(page, 'Set as primary').hover();
  expect(payoutAccounts.filter(({ primary }) => primary)).toEqual([known]);
  await option(page, 'Set as primary').click();
  await until(() => payoutAccounts.some(({ id, primary }) => id >= 9_601 && primary));
});

test('a double tap on "Continue" passes over no step of an order', async () => {
  app.backend.state.featureFlags.new_short_order_form = false;
  const page = await app.open({ as: 'customer' });
  await tab(page, 'Place order').click();
  await doubleTap(page, button(page, 'Continue'));
  await button(page, /^Assignment type/).click();
  await page.getByRole('heading', { name: 'Assignment Type' }).waitFor();
});

test('a double tap takes one file off a message and rates no chat', async () => {
  const page = await app.open({ as: 'customer' });
  await tab(page, 'Chat').click();
  await button(page, /#40344/).click();
  await button(page, 'Attach files').click();
  await button(page, 'Upload from device').click();
  await pickFiles(page, 'First.jpg', 'Second.jpg', 'Third.jpg');
  await doubleTap(page, button(page, 'Remove Second.jpg'));
  expect(await page.getByRole('button', { name: /^Remove / }).count()).toBe(2);

  const rates = app.backend.state.chatRates.length;
  await button(page, 'Rate the chat').click();
  await button(page, /^Poor/).click();
  await doubleTap(page, button(page, 'Yes'), SLOW_MS);
  await page.getByRole('checkbox', { name: 'Slow to answer' }).click();
  expect(app.backend.state.chatRates).toHaveLength(rates);

  // The sheet becomes lower, so that the second tap falls beside it, which would close it.
  await doubleTap(page, page.getByRole('button', { name: 'Back', exact: true }));
  await button(page, 'Yes').click();
  await page.getByRole('checkbox', { name: 'Slow to answer' }).waitFor();
});

test('a double tap on "Cancel" of a payment leaves no further page', async () => {
  const page = await app.open({ as: 'customer' });
  await tab(page, 'More').click();
  await button(page, /^Balance/).click();
  await button(page, 'Add funds').click();
  await field(page, /^Amount/).fill('25');
  await page.getByRole('radio', { name: 'Bank card' }).click();
  await page.getByRole('checkbox').click();
  await button(page, 'Proceed').click();
  await button(page, 'Add new card').click();
  const arrow = page.getByRole('button', { name: 'Cancel', exact: true }).locator('svg');
  await doubleTap(page, arrow);
  await button(page, 'Payment accounts').click();
});

test('a double tap on a writer neither lets the next one in nor leaves the list', async () => {
  const account = app.accountOf('customer');
  account.blockedWriters = [2011, 2013];
  const page = await app.open({ as: 'customer' });
  await tab(page, 'Writers').click();
  await tab(page, 'Blocked').click();
  await doubleTap(page, button(page, 'Unblock').locator('visible=true'));
  await page.getByRole('link', { name: /^prof_marek/ }).waitFor({ state: 'hidden' });
  expect(account.blockedWriters).toEqual([2013]);

  await openOrder(page, WITHOUT_BIDS);
  await button(page, 'Invite writers').click();
  await doubleTap(page, button(page, 'Hire Writer'));
  await page.getByText('Expert invited').waitFor();
  await button(page, 'Sort').hover();
});
