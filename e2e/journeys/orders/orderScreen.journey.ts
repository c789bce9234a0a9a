import type { Page } from 'playwright-core';
import { devEvents } from '../../../backend/devPages/events';
import {
  PRIVATE,
  UNREVIEWED,
  WITHOUT_BIDS,
  WITH_BIDS,
} from '../../../backend/records/seededOrders';
import { openJourneys } from '../../support/journey';
import { button, field, fromOutside, openOrder, option } from '../../support/landmarks';

const app = openJourneys({ settings: { WEB_DOMAIN: 'quorvel.test' } });

const CLOSED = 40204;
/** Orders of others, on which the writer has bid. */
const OFFERED = 41110;
const UNCONFIRMED = 41107;
const DRAFT = 40359;
const UNNAMED_DRAFT = 40348;

/** The list below may show the same words. */
const header = (page: Page) =>
  page
    .getByRole('heading', { name: /^Order \d/ })
    .last()
    .locator('..');
const mark = (page: Page, name: 'Private' | 'Locked' | 'Archived') =>
  header(page).getByLabel(name, { exact: true });
const state = (page: Page, name: string) => header(page).getByText(name, { exact: true });

async function choose(page: Page, entry: string) {
  await button(page, 'More').click();
  await option(page, entry).click();
}

test('two phones on one order see what the other one does', async () => {
  const customer = await app.open({ as: 'customer' });
  const writer = await app.open({ as: 'writer' });
  await openOrder(customer, WITH_BIDS);
  await openOrder(writer, WITH_BIDS);
  await button(customer, 'Shortlist').click();
  const shortlisted = customer.getByRole('tab', { name: 'Shortlisted (2)' });
  await shortlisted.waitFor();

  await choose(customer, 'Switch to private order');
  await mark(customer, 'Private').waitFor();
  await mark(writer, 'Private').waitFor();
  // The search covers the bids of the selected tab.
  await shortlisted.click();

  await button(customer, 'Search').click();
  await field(customer, 'Search').fill(app.accountOf('writer').profile.nickname);
  await customer.getByText('Found 1 writer:').waitFor();
  await button(customer, /^Hire by/).click();
  await customer.getByRole('button', { name: 'Hire writer' }).last().click();
  await button(customer, 'Got It').click();
  await state(customer, 'In Progress').waitFor();
  await state(writer, 'In Progress').waitFor();
});

test('a writer sees at once that an order is no longer offered', async () => {
  const customer = await app.open({ as: 'customer' });
  const writer = await app.open({ as: 'writer' });
  await openOrder(customer, WITHOUT_BIDS);
  await openOrder(writer, WITHOUT_BIDS);
  await choose(customer, 'Switch to private order');
  await writer.getByText('This order is not available').waitFor();

  // For any other reason, the server's message is shown.
  const body = { message: 'This order is under review' };
  app.backend.faults.add({ path: `/order/${WITHOUT_BIDS}/`, status: 403, body });
  await button(writer, 'Try again').click();
  await writer.getByText('This order is under review').waitFor();
});

test('the answer to a bid shows at once, and what was read is new in no list', async () => {
  const writer = await app.open({ as: 'writer' });
  await writer.getByRole('tab', { name: 'Bidding 1' }).click();
  const unread = writer.getByRole('button', { name: /^New / });
  await unread.waitFor();
  await openOrder(writer, UNCONFIRMED);
  await writer.getByText('You need to confirm your bid.').waitFor();
  await button(writer, 'Go back').click();
  await unread.waitFor({ state: 'detached' });

  await openOrder(writer, OFFERED);
  await writer.getByText('OPEN BID', { exact: true }).waitFor();
  devEvents.refusedBid.happen(app.backend, app.accountOf('writer'), OFFERED);
  await writer.getByText('DECLINED BY CUSTOMER').waitFor();
});

test('a link opens a private order and asks once whether to open it to all writers', async () => {
  const page = await app.open({ as: 'customer' });
  await page.getByRole('tab').first().waitFor();
  const link = `https://quorvel.test/order/${PRIVATE}?switch_to_open=True`;
  await fromOutside(page, { link });
  await button(page, 'Stay private').click();
  await mark(page, 'Private').waitFor();

  await fromOutside(page, { link });
  await button(page, 'Switch to open').click();
  await mark(page, 'Private').waitFor({ state: 'detached' });
  await state(page, 'Bidding').waitFor();
  expect(await page.getByRole('alertdialog').count()).toBe(0);
});

test('the first order of its kind explains bidding, once', async () => {
  const page = await app.open({ as: 'customer', stored: { privateInstruction: '' } });
  await openOrder(page, WITH_BIDS);
  await fromOutside(page, { push: { type: 'order', id: String(PRIVATE) } });
  await page.getByRole('heading', { name: 'Private Order Created!' }).waitFor();
  await button(page, 'Get started').click();
  await mark(page, 'Private').waitFor();
  expect(await page.evaluate(() => localStorage.getItem('privateInstruction'))).toBe('true');
});

test('an order is locked, archived and brought back with the password', async () => {
  const page = await app.open({ as: 'customer' });
  await openOrder(page, UNREVIEWED);
  await choose(page, 'Lock order');
  await page.getByText(/actions UNDO COMPLETE will not be available/).waitFor();
  await page.getByRole('button', { name: 'Lock', exact: true }).click();
  await mark(page, 'Locked').waitFor();

  await choose(page, 'Archive order');
  await page.getByRole('button', { name: 'Archive', exact: true }).click();
  await page.getByText('This Order is archived').waitFor();
  expect(await button(page, 'More').count()).toBe(0);

  await field(page, 'Password').fill('wrong1');
  await button(page, 'Unarchive').click();
  await page.getByRole('alert').waitFor();
  expect(await field(page, 'Password').inputValue()).toBe('wrong1');
  await field(page, 'Password').fill(app.backend.accounts.customer.password);
  await button(page, 'Unarchive').click();
  await mark(page, 'Locked').waitFor();
});

test('a writer saves an order and hides it; a refusal changes nothing', async () => {
  const page = await app.open({ as: 'writer' });
  await openOrder(page, 41200);
  app.backend.faults.add({ path: '/order/writer/41200/save/', times: 1, status: 500 });
  await choose(page, 'Add to saved orders');
  await button(page, 'Save order').click();
  await page.getByText('Something went wrong').waitFor();
  await choose(page, 'Add to saved orders');
  await button(page, 'Save order').click();
  await choose(page, 'Hide order');
  await button(page, 'Hide order').click();
  await choose(page, 'Remove from saved orders');
  await button(page, 'More').click();
  await option(page, 'Add to saved orders').waitFor();
  await option(page, 'Unhide order').waitFor();
});

test('a push about a draft leads to its form, and a closed order has no empty menu', async () => {
  const page = await app.open({ as: 'customer' });
  await openOrder(page, CLOSED);
  await state(page, 'Closed').waitFor();
  expect(await page.getByRole('button', { name: 'More', exact: true }).count()).toBe(0);
  await fromOutside(page, { push: { type: 'order', id: String(DRAFT) } });
  await page.getByRole('heading', { name: 'Create new order' }).waitFor();
  await page.getByText('Loneliness after retirement').last().waitFor();
  // Another draft opens on top of it.
  await fromOutside(page, { push: { type: 'order', id: String(UNNAMED_DRAFT) } });
  await field(page, 'Name your assignment').waitFor();
});
