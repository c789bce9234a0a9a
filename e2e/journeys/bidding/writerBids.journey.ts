import type { Page } from 'playwright-core';
import { PRIVATE, WITHOUT_BIDS, WITH_BIDS } from '../../../backend/records/seededOrders';
import { apiClient } from '../../../backend/server/apiClient';
import { openJourneys } from '../../support/journey';
import { button, field, isOff, openOrder, option, press } from '../../support/landmarks';

const app = openJourneys();

const MINUTE = 60_000;

function placedAgo(id: number, milliseconds: number) {
  const order = app.backend.state.orders.find((row) => row.id === id);
  if (!order?.placed) throw new Error(`Order ${id} is not placed`);
  order.placed.date = new Date(Date.now() - milliseconds).toISOString();
}
const text = (page: Page, words: string | RegExp) => page.getByText(words).last();
const lastButton = (page: Page, name: string) => page.getByRole('button', { name }).last();

async function chooseReason(page: Page, entry: string | RegExp, reason: string) {
  await press(page, entry);
  await page.getByRole('radio', { name: reason }).click();
  await press(page, 'Apply');
}

/** Opens the list of reasons and stays with the chosen one. */
async function keepReason(page: Page) {
  await press(page, /^Reason/);
  await press(page, 'Apply');
}

async function comment(page: Page, words: string) {
  await press(page, /^Please describe your issue/);
  await field(page, /^Please describe your issue/)
    .last()
    .fill(words);
  await press(page, 'Apply');
}

test('a writer bids, changes the price, confirms it after a change of the order and takes it back', async () => {
  // The newest orders come first.
  placedAgo(WITHOUT_BIDS, MINUTE);
  const page = await app.open({ as: 'writer' });
  const bidsBefore = app.accountOf('writer').user.bidding_limit?.bids_created ?? 0;
  await button(page, /Heat waves and the elderly/).click();
  await press(page, 'Place my bid');
  const amount = field(page, 'Enter amount(USD)');
  const least = Number(await amount.inputValue());
  await amount.fill(String(least - 1));
  expect(await isOff(lastButton(page, 'Place my bid'))).toBe(true);
  await amount.fill('10001');
  expect(await isOff(lastButton(page, 'Place my bid'))).toBe(true);
  await amount.fill(String(least + 10));

  // If the server refuses the bid, the form keeps it.
  const path = `/order/bid/${WITHOUT_BIDS}/create/`;
  app.backend.faults.add({ path, times: 1, status: 400, body: { message: 'Not now' } });
  await press(page, 'Place my bid');
  await text(page, 'Not now').waitFor();
  expect(await amount.inputValue()).toBe(String(least + 10));
  await press(page, 'Place my bid');
  await text(page, 'OPEN BID').waitFor();
  expect(app.accountOf('writer').user.bidding_limit?.bids_created).toBe(bidsBefore + 1);

  await press(page, 'Edit my bid');
  await field(page, 'My bid (USD)').fill(String(least + 20));
  expect(await isOff(lastButton(page, 'Edit my bid'))).toBe(true);
  await chooseReason(page, /^Please select the reason/, 'The instructions have changed');
  const bid = app.backend.state.bids.find(({ order_id }) => order_id === WITHOUT_BIDS);
  const reconnect = app.backend.faults.add({ path: `/order/bid/${bid?.id}/edit/`, drop: 'before' });
  await press(page, 'Edit my bid');
  await text(page, 'Connection error').waitFor();
  reconnect();
  await press(page, 'Edit my bid');
  await text(page, `My bid: $${(least + 20).toFixed(2)}`).waitFor();
  const customer = await app.open({ as: 'customer' });
  await openOrder(customer, WITHOUT_BIDS);
  await button(customer, `Hire by $${(least + 20).toFixed(2)}`).waitFor();

  await press(customer, 'More');
  await customer.getByRole('menuitem', { name: 'View order details' }).click();
  await customer.getByRole('tab', { name: 'Instructions' }).click();
  await press(customer, 'Add Comment');
  await field(customer, 'Add comment').fill('Please add a table of contents.');
  await press(customer, 'Apply');
  await text(page, 'You need to confirm your bid.').waitFor();
  await press(page, 'Confirm bid');
  await press(page, 'Confirm my bid');
  await text(page, 'OPEN BID').waitFor();

  await press(page, 'Cancel bid');
  await chooseReason(page, /^Please select the reason/, 'I cannot meet the deadline');
  await press(page, 'Cancel bid');
  await text(page, 'YOU CANCELED THIS BID').waitFor();
  await press(page, 'Resubmit bid');
  await text(page, 'OPEN BID').waitFor();
});

test('a form for a bid follows what happens to it elsewhere', async () => {
  const bid = app.backend.state.bids.find(
    ({ order_id, writerId }) =>
      order_id === WITH_BIDS && writerId === app.backend.accounts.writer.id,
  );
  if (!bid) throw new Error('The writer has not bid');
  bid.confirmed = false;
  const page = await app.open({ as: 'writer' });
  await openOrder(page, WITH_BIDS);
  await press(page, 'Confirm bid');
  await field(page, 'Enter amount(USD)').waitFor();
  const { price } = bid;
  const tablet = await apiClient(app.backend, app.backend.accounts.writer);
  await tablet.call('POST', `/order/bid/${bid.id}/confirm/`, { price });
  tablet.close();
  await field(page, 'My bid (USD)').fill(String(price / 100 + 10));
  await chooseReason(page, /^Please select the reason/, 'The instructions have changed');

  const customer = await apiClient(app.backend, app.backend.accounts.customer);
  await customer.call('PUT', `/order/bid/${bid.id}/approve/`);
  customer.close();
  await press(page, 'Edit my bid');
  await text(page, 'You have been hired for this order').waitFor();
  await button(page, 'Cancel contract').waitFor();
});

test('a form that the customer has overtaken closes and says why', async () => {
  const { backend } = app;
  const { customer, writer } = backend.accounts;
  const page = await app.open({ as: 'writer' });
  await openOrder(page, PRIVATE);
  await press(page, 'Place my bid');
  await field(page, 'Enter amount(USD)').waitFor();
  backend.stream.silence(true);
  const tablet = await apiClient(backend, customer);
  await tablet.call('POST', `/order/bid/${PRIVATE}/uninvite/`, { executor: writer.id });
  await press(page, 'Place my bid');
  await text(page, 'This order is not available').waitFor();
  await press(page, 'Go back');

  await openOrder(page, WITH_BIDS);
  await press(page, 'Edit my bid');
  await chooseReason(page, /^Please select the reason/, 'The instructions have changed');
  const other = backend.state.bids.find(
    (bid) => bid.order_id === WITH_BIDS && bid.writerId !== writer.id && bid.confirmed,
  );
  await tablet.call('PUT', `/order/bid/${other?.id}/approve/`);
  tablet.close();
  await press(page, 'Edit my bid');
  await text(page, 'This order takes no more bids.').waitFor();
  await text(page, 'The customer hired another writer').waitFor();
});

test('an invitation is declined with words of the writer, an order reported as spam', async () => {
  const page = await app.open({ as: 'writer' });
  await openOrder(page, PRIVATE);
  // The reasons could not be read at first.
  const path = '/order/bid/decline-invite-codes/';
  app.backend.faults.add({ path, times: 1, status: 500 });
  await press(page, 'Decline invitation');
  await chooseReason(page, /^Reason/, 'Other');
  expect(await isOff(lastButton(page, 'Decline invitation'))).toBe(true);
  await comment(page, 'I have no time at the moment.');
  expect(await isOff(lastButton(page, 'Decline invitation'))).toBe(false);
  // Whenever a reason is chosen, its comment has to be written again.
  await keepReason(page);
  expect(await isOff(lastButton(page, 'Decline invitation'))).toBe(true);
  await comment(page, 'I only write about history.');
  await press(page, 'Decline invitation');
  await text(page, 'You declined invitation to this order.').waitFor();
  expect(app.backend.requests.findLast(({ path: sent }) => sent.includes('decline'))?.body).toEqual(
    {
      decline_reason_code: 'other',
      decline_reason: 'I only write about history.',
      executor: app.backend.accounts.writer.id,
    },
  );

  await button(page, 'More').click();
  await option(page, 'Mark as spam').click();
  await chooseReason(page, /^Reason/, 'Other');
  await comment(page, 'This is a riddle and no order.');
  await keepReason(page);
  await press(page, 'Mark order as spam');
  await text(page, 'You marked this order as: SPAM').waitFor();
});

test('bids open when the countdown ends, but not beyond the limit', async () => {
  const page = await app.open({ as: 'writer' });
  await page.getByRole('tab').first().waitFor();
  app.happen('writer', 'probation', 'biddingLimit');
  placedAgo(WITHOUT_BIDS, 9 * MINUTE);
  await openOrder(page, WITHOUT_BIDS);
  await press(page, /^\d\d s/);
  await text(page, 'Bids will open after the timer expires').waitFor();
  await press(page, 'Got it');
  expect(await isOff(lastButton(page, 'Place my bid'))).toBe(true);
  await press(page, 'Go back');
  placedAgo(WITHOUT_BIDS, 10 * MINUTE - 5_000);
  await openOrder(page, WITHOUT_BIDS);
  await text(page, 'Bidding limit reached').waitFor();
  expect(await isOff(lastButton(page, 'Place my bid'))).toBe(true);

  // An invited writer may bid all the same, even if the server's time is unknown.
  app.backend.faults.add({ path: '/auth/time/', times: 1, status: 500 });
  await press(page, 'Go back');
  await openOrder(page, PRIVATE);
  await press(page, 'Place my bid');
  await field(page, 'Enter amount(USD)').waitFor();
});
