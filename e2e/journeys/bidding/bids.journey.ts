import type { Page } from 'playwright-core';
import { placeBid } from '../../../backend/orders/bids';
import { PRIVATE, WITHOUT_BIDS } from '../../../backend/records/seededOrders';
import { openJourneys } from '../../support/journey';
import { button, openOrder, press } from '../../support/landmarks';
import { settled } from '../../support/settled';

const app = openJourneys();

const tab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name }).last();
const asked = (path: RegExp) =>
  app.backend.requests.filter((request) => path.test(request.path)).map(({ query }) => query);

test('a bid is counted until the customer asks for it; its writer is kept, declined and hired', async () => {
  const customer = await app.open({ as: 'customer' });
  const writer = await app.open({ as: 'writer' });
  await openOrder(customer, WITHOUT_BIDS);
  await customer.getByText('Order received!').waitFor();

  await openOrder(writer, WITHOUT_BIDS);
  await press(writer, 'Place my bid');
  await writer.getByRole('textbox', { name: 'Enter amount(USD)' }).waitFor();
  await press(writer, 'Place my bid');
  await button(customer, /Show more bids/).click();

  const hire = button(customer, /^Hire by/);
  await button(customer, 'Shortlist').click();
  await tab(customer, 'Shortlisted (1)').click();
  await hire.waitFor();
  await tab(customer, /^All bids/).click();
  await button(customer, 'Decline bid').click();
  await button(customer, 'Undo decline').click();
  await hire.waitFor();

  await button(customer, 'Invite writers').click();
  await button(customer, 'Hire Writer').click();
  await press(customer, 'Go back');
  await tab(customer, 'Invitations (1)').click();
  await button(customer, 'Cancel invite').click();
  await press(customer, 'Cancel invite');
  await customer.getByText('Invite canceled').waitFor();

  const tablet = await app.open({ as: 'customer' });
  await openOrder(tablet, WITHOUT_BIDS);
  await tablet.getByRole('link', { name: /Dr. Osei/ }).click();
  await tablet.getByRole('tab', { name: 'Statistics' }).waitFor();
  await press(tablet, /^Hire by/);
  await button(tablet, 'Hire writer').waitFor();

  await tab(customer, /^All bids/).click();
  await hire.click();
  await press(customer, 'Hire writer');
  await button(customer, 'Got It').click();
  await customer.getByText('In Progress', { exact: true }).last().waitFor();
  await tablet.getByText('Your contract has successfully started').last().waitFor();
  await tablet.getByText('Contract total is:').waitFor({ state: 'detached' });
});

test('a bid that comes before the stream has opened is shown as well', async () => {
  const { backend } = app;
  backend.faults.add({ path: '/stream/', times: 1, delayMs: 5000 });
  const page = await app.open({ as: 'customer' });
  await openOrder(page, WITHOUT_BIDS);
  await page.getByText('Order received!').waitFor();
  await settled(page);
  const order = backend.state.orders.find(({ id }) => id === WITHOUT_BIDS)!;
  placeBid(backend, order, app.accountOf('writer'), 9_000);
  await button(page, /^Hire by/).waitFor();
});

test('a private order is opened to all writers only when the server agrees', async () => {
  const stored = { default_sort_bidding: 'latest_invites' };
  const page = await app.open({ as: 'customer', theme: 'dark', stored });
  await openOrder(page, PRIVATE);
  await button(page, 'Cancel invite').waitFor();
  await tab(page, 'All bids').click();
  expect(asked(/\/bids\/$/)).toEqual([]);

  const refusal = { status: 400, body: { message: 'Not now' } };
  app.backend.faults.add({ path: /to-public/, times: 1, ...refusal });
  const open = async () => {
    await press(page, 'Switch to public order');
    await press(page, 'Switch to public');
  };
  await open();
  await page.getByText('Not now').waitFor();
  await page.getByText('Your Order is private').waitFor();
  await open();
  await button(page, /^Hire by/).waitFor();
  await page.getByText(/^Writers are preparing bids/).waitFor();
  expect(asked(/\/bids\/$/).every(({ ordering }) => ordering === 'rating')).toBe(true);
});
