import type { Page } from 'playwright-core';
import { CANCELED, PRIVATE, RUNNING, WITH_BIDS } from '../../../backend/records/seededOrders';
import { until } from '../../../backend/server/until';
import { openJourneys } from '../../support/journey';
import { button, openOrder, option } from '../../support/landmarks';
import { loseAnswerUntilCleared } from '../../support/loseAnswer';
import { writeComment } from '../../support/writeComment';

const app = openJourneys();

const orderOf = (id: number) => app.backend.state.orders.find((order) => order.id === id);

/**
 * The first press works, but its reply is lost and no live frame reports the change. The server
 * refuses the second press, as the change has been made already.
 */
async function pressTwice(
  page: Page,
  name: string,
  request: [RegExp, string?],
  works: () => unknown,
  again = name,
) {
  const press = (which: string) => page.getByRole('button', { name: which }).last().click();
  app.backend.stream.silence(true);
  loseAnswerUntilCleared(app.backend, ...request);
  await press(name);
  await page.getByText('Connection error').waitFor();
  app.backend.faults.clear();
  await until(() => Boolean(works()));
  await press(again);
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
  await page.getByText('Released: $122.76 (99%)').waitFor();
});

test('a contract that was ended unseen', async () => {
  const page = await app.open({ as: 'customer' });
  await openOrder(page, RUNNING);
  await button(page, 'More actions').click();
  await option(page, 'End contract').click();
  await button(page, 'One percent less').click();
  await button(page, 'Next').click();
  await page.getByRole('radio', { name: /^The paper is late/ }).click();
  await page.getByRole('button', { name: 'End contract' }).last().click();
  await writeComment(page);
  const end = 'End contract';
  await page.getByRole('button', { name: end }).last().click();
  const hasEnded = () => orderOf(RUNNING)?.status === 'COMPLETED';
  await pressTwice(page, 'Yes, confirm', [/contract.complete/], hasEnded, end);
  await page.getByText('Released: $122.76 (99%)').waitFor();
});

test('an order that was canceled unseen', async () => {
  const page = await app.open({ as: 'customer' });
  await openOrder(page, PRIVATE);
  await button(page, 'More').click();
  await option(page, 'Cancel order').click();
  await button(page, /^Reason/).click();
  await page.getByRole('radio', { name: /The bids are too high/ }).click();
  await button(page, 'Apply').click();
  await writeComment(page);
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
  await page.getByText('The order has been resubmitted.').waitFor();
  await expectOrder(page, CANCELED);
  await button(page, 'More').click();
  await option(page, 'Create similar order').waitFor();
  expect(await option(page, 'Resubmit order').count()).toBe(0);
});
