import type { Page } from 'playwright-core';
import { WITHOUT_BIDS } from '../../../backend/records/seededOrders';
import { apiClient } from '../../../backend/server/apiClient';
import { until } from '../../../backend/server/until';
import { openJourneys } from '../../support/journey';
import { button, field, openOrder, tab } from '../../support/landmarks';
import { describePaper, instruct, nameTopic, pick, press } from '../../support/orderForm';
import { enterCredentials } from '../../support/signIn';

const app = openJourneys();

const back = (page: Page) => page.getByRole('button', { name: 'Go back' }).last();
const invited = (page: Page) => page.getByText('Expert invited');
const invitedIds = () =>
  app.backend.state.invites
    .filter(({ order_id }) => order_id === WITHOUT_BIDS)
    .map(({ writerId }) => writerId);

test('a customer invites three writers to an order and hires the one who answers', async () => {
  const customer = await app.open({ as: 'customer' });
  await openOrder(customer, WITHOUT_BIDS);
  await button(customer, 'Invite writers').click();
  for (const count of [1, 2, 3]) {
    await button(customer, 'Hire Writer').click();
    await invited(customer)
      .nth(count - 1)
      .waitFor();
  }
  // The rows show the invitations before the server has all of them.
  await until(() => invitedIds().length === 3);
  expect(invitedIds()).toContain(app.backend.accounts.writer.id);

  // The profile and the list agree on who is invited.
  await customer.getByRole('link').first().click();
  await back(customer).click();
  await invited(customer).nth(2).waitFor();

  const writer = await apiClient(app.backend, app.backend.accounts.writer);
  await writer.call('POST', `/order/bid/${WITHOUT_BIDS}/create/`, { price: 20_000 });
  writer.close();

  await customer.goto(app.backend.origin);
  await openOrder(customer, WITHOUT_BIDS);
  await button(customer, 'Hire by $200.00').click();
  // After a failure, the sheet stays open for another try. The reply to that one is lost.
  const answers = { path: /approve/, method: 'PUT', times: 1 };
  app.backend.faults.add({ ...answers, status: 503 });
  app.backend.faults.add({ ...answers, drop: 'middle' });
  const hire = customer.getByRole('dialog').getByRole('button', { name: 'Hire writer' });
  await hire.click();
  await customer.getByText('Something went wrong').waitFor();
  await hire.click();
  await button(customer, 'Got It').click();
  await customer.getByText('In Progress', { exact: true }).last().waitFor();
});

test('the writer whom a visitor has picked is invited to the first order', async () => {
  const page = await app.open();
  await button(page, 'Find writer').click();
  await page.getByRole('link', { name: 'Clara Whitfield' }).click();
  await button(page, 'Hire Writer').click();
  await page.getByText('Sign in/up with email').last().waitFor();
  // The choice is kept if the app is closed before the visitor has an account.
  await page.goto(app.backend.origin);
  await page.getByText('Sign in/up with email').click();
  await enterCredentials(page, 'grace.hall@example.com', 'a-long-password');
  await button(page, 'Got it').waitFor();
  await page.reload();

  const pick = (name: string) => page.getByRole('radio', { name, exact: true }).first().click();
  const save = () => press(page, 'Save');
  for (const choice of ['Essay (Any Type)', 'Writing', 'College', 'English (UK)']) {
    await pick(choice);
  }
  await save();
  await pick('5 days');
  await save();
  await button(page, 'Skip').click();
  await field(page, 'Name your assignment').fill('Sleep and memory');
  await field(page, 'Name your assignment').press('Enter');
  await pick('Psychology');
  await button(page, /^Describe your assignment/).click();
  await field(page, /^Describe your assignment/)
    .last()
    .fill('Three parts.');
  await button(page, 'Apply').click();
  await save();
  await button(page, 'Select number of sources').click();
  await pick('Any');
  await save();
  await page.getByRole('tab', { name: 'Open order' }).click();
  await save();
  await button(page, 'Submit to writers').click();
  await page.getByText('Bidding', { exact: true }).last().waitFor();

  await button(page, 'Invite writers').click();
  await page.getByRole('link', { name: 'Clara Whitfield' }).waitFor();
  await invited(page).waitFor();
});

test('the writer for whom a customer begins an order is invited when it is placed another day', async () => {
  const page = await app.open({ as: 'customer' });
  await tab(page, 'Writers').click();
  await page.getByRole('link', { name: 'Clara Whitfield' }).click();
  await button(page, 'Hire Writer').click();
  await button(page, 'Create new order').click();
  await describePaper(page);
  await press(page, 'Skip');
  await nameTopic(page, 'Tides');
  await pick(page, 'History');
  await instruct(page, 'Two sides.');
  await press(page, 'Save');
  await press(page, 'Skip');
  await page.getByRole('tab', { name: 'Open order' }).click();
  await press(page, 'Save');
  await press(page, 'Close');
  await press(page, 'Save draft');

  await page.goto(app.backend.origin);
  await page.getByRole('tab', { name: /^Drafts/ }).click();
  await button(page, /^Tides/).click();
  await press(page, 'Skip');
  await press(page, 'Submit to writers');
  await button(page, 'Invite writers').click();
  await invited(page).first().waitFor();
});

test('a favourite is one everywhere, and a blocked writer moves to the blocked ones and back', async () => {
  const page = await app.open({ as: 'customer' });
  await tab(page, 'Writers').click();
  const osei = page.getByRole('link', { name: 'Dr. Osei' });
  await osei.waitFor();
  await button(page, 'Favorite').click();
  await page.getByRole('tab', { name: 'My writers' }).click();
  await osei.waitFor();

  await osei.click();
  await button(page, 'More').click();
  await page.getByRole('menuitem', { name: 'Block writer' }).click();
  await back(page).click();
  await page.getByRole('tab', { name: 'Blocked' }).click();
  await osei.waitFor();
  await button(page, 'Unblock').click();
  await page.getByText('You do not have blocked writers').waitFor();
});

test('a writer looks another one up in the rating, and reads the profile', async () => {
  const page = await app.open({ as: 'writer' });
  await tab(page, 'Account').click();
  await button(page, /^Position in rating/).click();
  await button(page, 'Search').click();
  await field(page, 'Search').fill('Clara');
  await page.getByRole('link', { name: 'Clara Whitfield' }).last().click();
  await page.getByRole('heading', { name: "Writer's Profile" }).waitFor();
  await back(page).click();
  await field(page, 'Search').waitFor();
});
