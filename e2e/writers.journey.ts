import type { Page } from 'playwright-core';
import { phone } from '../backend/server/phone';
import { openJourneys } from './support/journey';
import { button, openOrder, tab } from './support/landmarks';

const app = openJourneys();

const ORDER = 40357;

const back = (page: Page) => page.getByRole('button', { name: 'Go back' }).last();
const invited = (page: Page) => page.getByText('Expert invited');
const invitedIds = () =>
  app.backend.state.invites
    .filter(({ order_id }) => order_id === ORDER)
    .map(({ writerId }) => writerId);

test('a customer invites three writers to an order and hires the one who answers', async () => {
  const customer = await app.open({ as: 'customer' });
  await openOrder(customer, ORDER);
  await button(customer, 'Invite writers').click();
  for (const count of [1, 2, 3]) {
    await button(customer, 'Hire Writer').click();
    await invited(customer).nth(count - 1).waitFor();
  }
  expect(invitedIds()).toHaveLength(3);
  expect(invitedIds()).toContain(app.backend.accounts.writer.id);

  // The profile and the list agree on who is invited.
  await customer.getByRole('link').first().click();
  await back(customer).click();
  await invited(customer).nth(2).waitFor();

  const writer = await phone(app.backend, app.backend.accounts.writer);
  await writer.call('POST', `/order/bid/${ORDER}/create/`, { price: 20_000 });
  writer.close();

  await back(customer).click();
  await back(customer).click();
  await openOrder(customer, ORDER);
  await button(customer, 'Hire by $200.00').click();
  // The first answer is lost on its way; the sheet stays for another try.
  app.backend.faults.add({ path: /approve/, method: 'PUT', times: 1, status: 503 });
  const hire = customer.getByRole('dialog').getByRole('button', { name: 'Hire writer' });
  await hire.click();
  await customer.getByText('Something went wrong').waitFor();
  await hire.click();
  await button(customer, 'Got It').click();
  await customer.getByText('In Progress', { exact: true }).last().waitFor();
});

test('a favourite is one everywhere, and a blocked writer moves to his list and back', async () => {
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
