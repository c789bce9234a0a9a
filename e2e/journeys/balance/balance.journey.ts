import type { Page } from 'playwright-core';
import type { Transaction } from '@/core/records/billing';
import { balanceOf } from '../../../backend/money/balance';
import { notify } from '../../../backend/notifications/notify';
import { RUNNING } from '../../../backend/records/seededOrders';
import { openJourneys } from '../../support/journey';
import { button, field, isOff, openOrder, swipeAway, tab } from '../../support/landmarks';
import { settled, wheelTo } from '../../support/settled';

const app = openJourneys();

async function openBalance(as: 'customer' | 'writer') {
  const page = await app.open({ as });
  await tab(page, as === 'customer' ? 'More' : 'Account').click();
  await button(page, /^Balance/).click();
  await button(page, 'Payment accounts').waitFor();
  return page;
}
const openTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click();
const dollars = (cents: number) =>
  `$${(cents / 100).toLocaleString('en', { minimumFractionDigits: 2 })}`;
/** On the open screen, and not on one that it covers. */
const seen = (page: Page, text: string) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).first();
const showsBalance = (page: Page, person: 'customer' | 'writer') =>
  seen(page, dollars(balanceOf(app.accountOf(person)))).waitFor();
const posted = (path: RegExp) =>
  app.backend.requests.filter((request) => request.method === 'POST' && path.test(request.path));

test('a writer earns, follows the money to its order, withdraws it and sees it paid out', async () => {
  const writer = await openBalance('writer');
  const customer = await app.open({ as: 'customer' });
  await openOrder(customer, RUNNING);
  await button(customer, 'Release payment').click();
  await button(customer, 'One percent less').click();
  await button(customer, 'Release payment').click();
  const earned = button(writer, new RegExp(`order #${RUNNING} Success`));
  await showsBalance(writer, 'writer');
  await earned.click();
  await writer.getByRole('link', { name: `Order: ${RUNNING}` }).click();
  await writer.getByRole('heading', { name: `Order ${RUNNING}` }).waitFor();
  await button(writer, 'Go back').click();
  await button(writer, 'Go back').click();

  await openTab(writer, 'Withdrawal');
  await button(writer, 'Withdraw').click();
  const amount = field(writer, 'Amount (USD)');
  await amount.fill('600');
  await writer.getByRole('button', { name: 'Max. amount $500' }).waitFor();
  await amount.fill('');
  await writer.getByRole('button', { name: 'Min. amount $10' }).waitFor();
  await amount.fill('50');
  await writer.getByText('$52.25').waitFor();
  // The request arrives, but its reply is lost.
  app.backend.faults.add({ path: '/billing/withdraw/create/', times: 1, drop: 'middle' });
  await button(writer, 'Withdraw').last().dblclick();
  await button(writer, 'Got it').click();
  expect(posted(/withdraw.create/)).toHaveLength(1);
  await seen(writer, 'New').waitFor();
  await showsBalance(writer, 'writer');
  app.happen('writer', 'payoutTaken');
  await seen(writer, 'Processing').waitFor();
  app.happen('writer', 'payoutPaid');
  await writer.getByText('Processing', { exact: true }).waitFor({ state: 'detached' });
  expect(app.accountOf('writer').withdrawals[0]).toMatchObject({ state: 'Done', fees: 225 });
});

test('no money goes to an account that was not on the screen', async () => {
  const page = await openBalance('writer');
  await openTab(page, 'Withdrawal');
  await button(page, 'Withdraw').click();
  await page.getByText(/^To PayPal/).waitFor();
  await field(page, 'Amount (USD)').fill('50');
  // Another phone makes the bank card the primary account.
  const { payoutAccounts, withdrawals } = app.accountOf('writer');
  for (const account of payoutAccounts) {
    Object.assign(account, { state: 'verified', primary: account.system_name === 'bank_card' });
  }
  await button(page, 'Withdraw').last().click();
  await page.getByText('Your primary payment account or its fees have changed').waitFor();
  expect(posted(/withdraw.create/)).toEqual([]);
  await page.getByText(/^To Bank card: 4444$/).waitFor();
  expect(await field(page, 'Amount (USD)').inputValue()).toBe('50');
  await button(page, 'Withdraw').last().click();
  await button(page, 'Got it').click();
  expect(withdrawals[0]).toMatchObject({
    request_amount: 5000,
    user_payment_method: { title: 'Bank card' },
  });
  await page.getByText('Bank card 4444', { exact: true }).waitFor();
});

test('a writer can withdraw as soon as the account is verified', async () => {
  const [primary] = app.accountOf('writer').payoutAccounts;
  Object.assign(primary!, { state: 'pending' });
  const page = await openBalance('writer');
  await openTab(page, 'Withdrawal');
  await button(page, 'Withdraw').click();
  await page.getByText('Add and verify a payment account').waitFor();
  await button(page, 'Got it').click();
  app.happen('writer', 'payoutAccounts');
  await settled(page);
  await button(page, 'Withdraw').click();
  await page.getByText(/^To PayPal/).waitFor();
});

test('a refused withdrawal comes back', async () => {
  const page = await openBalance('writer');
  const before = balanceOf(app.accountOf('writer'));
  await openTab(page, 'Withdrawal');
  await button(page, 'Withdraw').click();
  await page.getByText('Amount to be debited:').waitFor();
  await button(page, 'Withdraw').last().click();
  await button(page, 'Got it').click();
  await seen(page, 'New').waitFor();
  await showsBalance(page, 'writer');
  await button(page, 'Withdraw').click();
  await page.getByText('You already have a withdrawal request in progress.').waitFor();
  await button(page, 'Got it').click();
  // The phone has not heard that it is too late to delete it.
  app.accountOf('writer').withdrawals[0]!.state = 'Processing';
  await swipeAway(page, seen(page, 'New'), /^Delete withdrawal/);
  await seen(page, 'Processing').waitFor();
  app.happen('writer', 'payoutRefused');
  await seen(page, 'Closed').waitFor();
  expect(balanceOf(app.accountOf('writer'))).toBe(before);
  await showsBalance(page, 'writer');
});

test('a customer asks for a refund and deletes it again, at the second try', async () => {
  const page = await openBalance('customer');
  const before = balanceOf(app.accountOf('customer'));
  await openTab(page, 'Refunds');
  await button(page, 'Request a refund').click();
  await field(page, 'Amount (USD)').fill('0.50');
  expect(await isOff(button(page, 'Proceed'))).toBe(true);
  await field(page, 'Amount (USD)').fill('12.34');
  await button(page, 'Proceed').dblclick();
  await button(page, 'Got it').click();
  await seen(page, 'New').waitFor();
  expect(posted(/refund.create/)).toHaveLength(1);
  expect(before - balanceOf(app.accountOf('customer'))).toBe(1234);

  const path = /refund.\d+.delete/;
  app.backend.faults.add({ path, times: 1, status: 400, body: { message: 'Not now' } });
  await swipeAway(page, seen(page, 'New'), /^Delete refund/);
  await page.getByText('Not now').waitFor();
  await swipeAway(page, seen(page, 'New'), /^Delete refund/);
  await seen(page, 'Closed').waitFor();
  await showsBalance(page, 'customer');
  expect(balanceOf(app.accountOf('customer'))).toBe(before);
});

test('a balance that could not be read is no empty one', async () => {
  const reconnect = app.backend.faults.add({ path: '/user/block-info/', status: 500 });
  const page = await openBalance('customer');
  await openTab(page, 'Refunds');
  await button(page, 'Request a refund').click();
  await page.getByText('Your balance could not be loaded').waitFor();
  reconnect();
  await button(page, 'Try again').click();
  const balance = dollars(balanceOf(app.accountOf('customer')));
  await page.getByText(`Max. amount: ${balance}`).waitFor();
});

test('an open deposit shows that it has failed', async () => {
  const { user, transactions } = app.accountOf('customer');
  const deposit = transactions.find(({ transaction_type }) => transaction_type === 'deposit');
  if (!deposit) throw new Error('There is no deposit');
  const { id, amount, state } = deposit;
  deposit.state = 'pending';
  const page = await openBalance('customer');
  await button(page, /^Deposit to your balance Pending/).click();
  await page.getByText('Pending').last().waitFor();
  deposit.state = 'error';
  const payload = { id, amount, state: 'error', gateway: 'mcb' } as const;
  app.backend.stream.send(user.id, { stream: 'deposit_callback', payload });
  await page.getByText('Error').last().waitFor();
  deposit.state = state;
});

test('whoever has a deposit under way is asked before paying again', async () => {
  const page = await openBalance('customer');
  const path = '/billing/payment/deposit/check-pending-exists/';
  app.backend.faults.add({ path, body: { exists: true } });
  await button(page, 'Add funds').click();
  await button(page, 'Wait a minute').click();
  await button(page, 'Add funds').click();
  await button(page, 'Proceed anyway').click();
  await page.getByRole('heading', { name: 'Add funds to your account' }).waitFor();
});

test('whoever goes elsewhere while the server is asked stays there', async () => {
  const page = await openBalance('customer');
  const ask = async (name: string, path: string) => {
    const answer = app.backend.faults.hold({ path });
    await button(page, name).click();
    await tab(page, 'Orders').click();
    answer();
    await settled(page);
    await tab(page, 'More').click();
    await openTab(page, 'Refunds');
  };
  await ask('Add funds', '/billing/payment/deposit/check-pending-exists/');
  await ask('Request a refund', '/billing/refund/check/');
  await button(page, 'Request a refund').click();
  await field(page, 'Amount (USD)').waitFor();
});

test('a notification of a fine leads to the balance, and its rows lead back there', async () => {
  const page = await app.open({ as: 'writer' });
  const template = 'FINE_WRITER_APPROVE_USER_NOTIFICATION_WITHOUT_ORDER';
  notify(app.backend, app.accountOf('writer'), template, { fine_amount: 500 });
  await tab(page, 'Notifications').click();
  await page.getByText('You were fined.').click();
  await button(page, /^Fine for a missed deadline/).click();
  await page.getByRole('heading', { name: 'Transaction details' }).waitFor();
  await button(page, 'Go back').click();
  await page.getByRole('heading', { name: 'Your balance' }).waitFor();
});

test('a receipt is saved and opened', async () => {
  const page = await openBalance('customer');
  await button(page, /^Deposit to your balance Success/).click();
  app.backend.faults.add({ path: /receipt/, times: 1, status: 400, body: { message: 'Not yet' } });
  await button(page, 'Get Receipt').click();
  await page.getByText('Not yet').waitFor();
  await button(page, 'Get Receipt').click();
  const opened = page.waitForEvent('popup');
  await button(page, 'Yes').click();
  await (await opened).close();
});

test('a thousand transactions are filtered, searched and scrolled', async () => {
  const account = app.accountOf('writer');
  const many = Array.from({ length: 1000 }, (_, index): Transaction => ({
    id: 900_000 - index,
    amount: 0,
    date: new Date(Date.now() - index * 3_600_000).toISOString(),
    description: `Entry ${index}`,
    state: index % 10 ? 'success' : 'error',
    transaction_type: 'credit',
    balance: 0,
    can_get_receipt: false,
  }));
  Object.assign(many[400]!, { amount: 1250, state: 'error' });
  account.transactions.unshift(...many);
  const page = await openBalance('writer');
  const row = (name: string) => button(page, new RegExp(`^${name} `));
  await row('Entry 0').hover();
  await wheelTo(page, row('Entry 150'), 600);
  await row('Entry 150').hover();
  const reading = await row('Entry 150').elementHandle();
  const top = async () => Math.round((await row('Entry 150').boundingBox())?.y ?? NaN);
  const before = await top();

  // A new row at the top scrolls the list, so that the row in sight stays in its place.
  const moved = page.waitForFunction((element) => {
    let list = element?.parentElement;
    while (list && list.scrollTop === 0) list = list.parentElement;
    const { wasAt = list?.scrollTop } = window as { wasAt?: number };
    Object.assign(window, { wasAt });
    return list?.scrollTop !== wasAt;
  }, reading);
  app.happen('writer', 'money');
  await moved;
  expect(Math.abs((await top()) - before)).toBeLessThan(2);
  await page.mouse.wheel(0, -100_000);
  const gifts = page.getByText('A gift from support');
  await gifts.waitFor();
  // While the list is at its top, a new row comes into sight.
  app.happen('writer', 'money');
  await gifts.nth(1).waitFor();
  expect((await gifts.first().boundingBox())?.y).toBeGreaterThan(200);
  await button(page, 'Filter').click();
  await button(page, 'State').click();
  await page.getByRole('checkbox', { name: 'Error' }).click();
  await button(page, 'Apply').click();
  await button(page, 'Apply').click();
  await row('Entry 1').waitFor({ state: 'detached' });
  await row('Entry 10').waitFor();
  await button(page, 'Sort').click();
  await page.getByRole('radio', { name: 'High to low' }).click();
  await button(page, /^Entry 400 Error/).waitFor();

  await button(page, 'Search').click();
  await field(page, 'Search').fill('12.50');
  await row('Entry 0').waitFor({ state: 'detached' });
  await row('Entry 400').waitFor();
  expect(app.backend.requests.at(-1)?.query).toMatchObject({
    amount: '1250',
    state: 'error',
    ordering: '-amount',
  });
  // Going back closes the search first.
  await page.goBack();
  await row('Entry 10').waitFor();
  await openTab(page, 'Withdrawal');
  await openTab(page, 'Transactions');
  await button(page, 'Filter 1').waitFor();
  await row('Entry 0').waitFor();
});
