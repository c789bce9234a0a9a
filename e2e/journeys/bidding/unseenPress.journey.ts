import type { Page } from 'playwright-core';
import { CANCELED, PRIVATE, RUNNING, WITH_BIDS } from '../../../backend/records/seededOrders';
import { until } from '../../../backend/server/until';
import { openJourneys } from '../../support/journey';
import { button, field, openOrder, option } from '../../support/landmarks';
import { loseAnswer } from '../../support/loseAnswer';

const app = openJourneys();

const orderOf = (id: number) => app.backend.state.orders.find((order) => order.id === id);

/**
 * The first press works, but its answer is lost and no live frame tells of it. The second one is
 * refused.
 */
async function pressTwice(
  page: Page,
  name: string,
  request: [RegExp, string?],
  works: () => unknown,
) {
  const press = () => page.getByRole('button', { name }).last().click();
  app.backend.stream.silence(true);
  loseAnswer(app.backend, ...request);
  await press();
  await page.getByText('Connection error').waitFor();
  await until(() => Boolean(works()));
  app.backend.faults.clear();
  await press();
}

const expectOrder = (page: Page, id: number) =>
  page.getByRole('heading', { name: `Order ${id}` }).waitFor();

test('a writer who was hired unseen', async () => {
  const page = await app.open({ as: 'customer' });
  await openOrder(page, WITH_BIDS);
  await button(page, /^Hire by/).click();
  await pressTwice(page, 'Hire writer', [/approve/, 'PUT'], () => orderOf(WITH_BIDS)?.contract);
  await page.getByText('Contract details').waitFor();
});

test('a bid that its writer has canceled unseen', async () => {
  const page = await app.open({ as: 'customer' });
  await openOrder(page, WITH_BIDS);
  await button(page, /^Hire by/).click();
  const costs = page.getByText('Contract total is:');
  await costs.waitFor();
  app.backend.stream.silence(true);
  app.happen('customer', 'bidCancellation');
  await button(page, 'Hire writer').click();
  await page.getByText('This bid is no longer open.').waitFor();
  await costs.waitFor({ state: 'detached' });
});

test('money that was released unseen', async () => {
  const page = await app.open({ as: 'customer' });
  await openOrder(page, RUNNING);
  await button(page, 'Release payment').click();
  await button(page, 'One percent less').click();
  const released = () => (orderOf(RUNNING)?.contract?.moves.length ?? 0) > 2;
  await pressTwice(page, 'Release payment', [/contract.pay/], released);
  await page.getByText('Released to the writer: $122.76 (99%)').waitFor();
});

test('an order that was canceled unseen', async () => {
  const page = await app.open({ as: 'customer' });
  await openOrder(page, PRIVATE);
  await button(page, 'More').click();
  await option(page, 'Cancel order').click();
  await button(page, /^Reason/).click();
  await page.getByRole('radio', { name: /The bids are too high/ }).click();
  await button(page, 'Apply').click();
  await button(page, /^Please describe your issue/).click();
  const comment = field(page, /^Please describe your issue/).last();
  await comment.fill('All who have bid so far ask for more than I can pay at the moment.');
  await button(page, 'Apply').click();
  const isCanceled = () => orderOf(PRIVATE)?.status === 'CANCELED';
  await pressTwice(page, 'Cancel order', [/cancel_order/], isCanceled);
  await expectOrder(page, PRIVATE);
  await page.getByText('Canceled', { exact: true }).last().waitFor();
});

test('an order that was placed again unseen', async () => {
  const page = await app.open({ as: 'customer' });
  await openOrder(page, CANCELED);
  await button(page, 'More').click();
  await option(page, 'Resubmit order').click();
  await pressTwice(page, 'Resubmit order', [/resubmit/], () => orderOf(CANCELED)?.resubmittedAs);
  await expectOrder(page, CANCELED);
  await button(page, 'More').click();
  await option(page, 'Create similar order').waitFor();
  expect(await option(page, 'Resubmit order').count()).toBe(0);
});
