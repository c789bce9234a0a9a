import type { Page } from 'playwright-core';
import { UNREVIEWED } from '../../../backend/records/seededOrders';
import { until } from '../../../backend/server/until';
import { openJourneys } from '../../support/journey';
import { button, field, openOrder, option } from '../../support/landmarks';
import { loseAnswerUntilCleared } from '../../support/loseAnswer';
import { settled } from '../../support/settled';

const app = openJourneys();

const star = (page: Page, stars: number) => page.getByRole('radio', { name: `${stars} of 5` });
const sent = (path: RegExp) => app.backend.requests.filter((request) => path.test(request.path));

test('a customer praises a writer, thinks again, and the writer reads it', async () => {
  const customer = await app.open({ as: 'customer' });
  await openOrder(customer, UNREVIEWED);
  await button(customer, 'Leave review').click();
  await star(customer, 5).click();
  // The height that is left for the page while a phone's keyboard is open.
  await customer.setViewportSize({ width: 390, height: 500 });
  await field(customer, 'Leave a review').fill('On time, and well written.');

  // The review arrives, but its reply is lost.
  loseAnswerUntilCleared(app.backend, /reviews.create/);
  await button(customer, 'Post review').click();
  const question = customer.getByRole('alertdialog', { name: 'Add to favorites' });
  await question.getByRole('button', { name: 'Cancel' }).click();
  expect(sent(/favourite-executor/)).toHaveLength(0);
  await button(customer, 'Post review').click();
  await question.getByRole('button', { name: 'Add' }).click();
  await customer.getByText('Connection error').waitFor();
  app.backend.faults.clear();
  await until(() => app.backend.state.reviews.some(({ orderId }) => orderId === UNREVIEWED));
  // The text is still in the form, and the writer is not added to the favorites a second time.
  await field(customer, 'Leave a review').fill('On time, and very well written.');
  await button(customer, 'Post review').dblclick();
  await customer.getByText('On time, and very well written.').waitFor();
  await customer.getByRole('heading', { name: `Order ${UNREVIEWED}` }).waitFor();
  expect(sent(/favourite-executor/)).toHaveLength(1);

  // The order is read again, and a press while it is drawn anew is lost.
  await settled(customer);
  await button(customer, 'Review menu').click();
  await option(customer, 'Edit review').click();
  await star(customer, 4).click();
  await field(customer, 'Leave a review').fill('On time, with two typos.');
  await customer.getByRole('button', { name: /back/i }).last().click();
  await customer.getByRole('button', { name: 'Keep editing' }).click();
  await button(customer, 'Post review').click();
  await customer.getByText('On time, with two typos.').waitFor();
  await customer.getByText('4.0', { exact: true }).waitFor();

  const writer = await app.open({ as: 'writer' });
  await openOrder(writer, UNREVIEWED);
  await button(writer, 'Back').click();
  await writer.getByRole('tab', { name: /Account/ }).click();
  await button(writer, 'Profile').click();
  await writer.getByRole('tab', { name: 'Reviews' }).click();
  await writer.getByText('On time, with two typos.').waitFor();

  await button(customer, 'Review menu').click();
  await option(customer, 'Delete review').click();
  await customer.getByRole('alertdialog').getByRole('button', { name: 'Delete review' }).click();
  await button(customer, 'Leave review').waitFor();
});
