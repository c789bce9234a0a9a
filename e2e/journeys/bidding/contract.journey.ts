import type { Page } from 'playwright-core';
import { balanceOf } from '../../../backend/money/balance';
import { PRIVATE, RUNNING } from '../../../backend/records/seededOrders';
import { until } from '../../../backend/server/until';
import { openJourneys } from '../../support/journey';
import {
  button,
  fileCard,
  fromOutside,
  isOff,
  openOrder,
  option,
  uploadFiles,
} from '../../support/landmarks';
import { settled } from '../../support/settled';
import { COMMENT, writeComment } from '../../support/writeComment';

const app = openJourneys();

const dialog = (page: Page, name: string) => page.getByRole('alertdialog', { name });
const sent = (path: string) =>
  app.backend.requests.filter((request) => request.path === `/order/${RUNNING}/contract/${path}/`);

async function openContract(person: 'customer' | 'writer') {
  const page = await app.open({ as: person });
  await openOrder(page, RUNNING);
  await page.getByText('Contract details').waitFor();
  return page;
}

/** Drags the slider close to the percentage, and goes the rest by its buttons. */
async function choosePercent(page: Page, percent: number) {
  const slider = page.getByRole('slider');
  const value = async () => Number(await slider.getAttribute('aria-valuenow'));
  const box = await slider.boundingBox();
  if (!box) throw new Error('No slider');
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x - 3 * (100 - percent), y, { steps: 5 });
  await page.mouse.up();
  for (let now = await value(); now !== percent; now = await value()) {
    await button(page, now > percent ? 'One percent less' : 'One percent more').click();
  }
}

test('a customer pays in two parts, and both see the order completed', async () => {
  const customer = await openContract('customer');
  const writer = await openContract('writer');
  const earned = balanceOf(app.accountOf('writer'));

  await button(customer, 'Release payment').click();
  await choosePercent(customer, 50);
  await customer.getByText('Release up to: $62.00 (50%)').waitFor();
  await button(customer, 'Release payment').dblclick();
  await customer.getByText('Released: $62.00 (50%)').waitFor();
  await writer.getByText('Released: $62.00 (50%)').waitFor();
  expect(sent('pay')).toHaveLength(1);

  await button(customer, 'Release payment').click();
  await button(customer, 'End contract').click();
  await dialog(customer, 'Confirm end of contract!').waitFor();
  await button(customer, 'Yes, confirm').click();
  await dialog(customer, 'Add to favorites?').waitFor();
  await button(customer, 'Yes, confirm').click();
  await button(customer, 'Undo complete').waitFor();
  await writer.getByText('Great! You earned: $86.80 (70%)').waitFor();
  expect(balanceOf(app.accountOf('writer')) - earned).toBe(6_510);
});

test('a contract ends at 40 % for a reason, the rest comes back, and it goes on after all', async () => {
  const customer = await openContract('customer');
  const writer = await openContract('writer');
  const before = balanceOf(app.accountOf('customer'));
  const gained = () => balanceOf(app.accountOf('customer')) - before;

  await button(customer, 'More actions').click();
  await option(customer, 'End contract').click();
  await choosePercent(customer, 40);
  await button(customer, 'Next').click();
  await customer.getByRole('radio', { name: /^The paper is late/ }).click();
  await customer.getByRole('button', { name: 'End contract' }).last().click();
  await customer.getByRole('heading', { name: 'Reason: The paper is late' }).waitFor();
  await writeComment(customer);

  // The comment stays in the form after a failure.
  app.backend.faults.add({ method: 'POST', path: /contract.cancel/, times: 1, status: 500 });
  const end = customer.getByRole('button', { name: 'End contract' }).last();
  await end.click();
  await customer.getByText('Something went wrong').waitFor();
  await end.click();
  const question = dialog(customer, 'Confirm end of contract!');
  await question.getByRole('button', { name: 'Cancel' }).click();
  await end.click();
  await question.waitFor();
  await button(customer, 'Yes, confirm').click();
  await customer.getByRole('dialog').getByText('Resubmit order?').waitFor();
  await customer.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click();
  await customer.getByText('Contract canceled by customer: The paper is late').waitFor();
  await writer.getByText(COMMENT).waitFor();
  expect(gained()).toBe(7_440);
  // The writer comes back to an order that is over.
  await writer.reload();
  await openOrder(writer, RUNNING);

  await button(customer, 'Undo cancel').click();
  const undoing = dialog(customer, 'You’re about to return the order back to In Progress state.');
  await undoing.getByText('The amount ($74.40) retained').waitFor();
  await undoing.getByRole('button', { name: 'Undo cancel' }).click();
  await button(customer, 'Release payment').waitFor();
  await button(writer, 'Cancel contract').waitFor();
  await button(writer, 'Upload file').waitFor();
  expect(gained()).toBe(0);
});

test('evidence for one reason does not go with another one that takes no files', async () => {
  app.backend.state.remoteConfig.files_in_comments = true;
  const customer = await openContract('customer');
  const end = customer.getByRole('button', { name: 'End contract' }).last();
  await button(customer, 'More actions').click();
  await option(customer, 'End contract').click();
  await choosePercent(customer, 40);
  await button(customer, 'Next').click();
  await customer.getByRole('radio', { name: /^The paper is not original/ }).click();
  await end.click();
  await uploadFiles(customer, 'Copied pages.jpg');
  await fileCard(customer, 'Copied pages.jpg').waitFor();
  // This one is still on its way when the customer thinks of another reason.
  const arrive = app.backend.faults.hold({ path: /direct-upload/ });
  await uploadFiles(customer, 'Sources.jpg');
  await customer.getByText('Sources.jpg').waitFor();
  await customer.goBack();

  await customer.getByRole('radio', { name: /^The paper is late/ }).click();
  await end.click();
  await writeComment(customer);
  arrive();
  await until(() => app.backend.state.uploads.some(({ file }) => file.file_name === 'Sources.jpg'));
  await settled(customer);
  await end.click();
  await button(customer, 'Yes, confirm').click();
  await customer.getByText('Contract canceled by customer: The paper is late').waitFor();
  expect(sent('cancel').at(-1)?.body).toMatchObject({ files_ids: [] });
});

test('a writer leaves a contract and comes back', async () => {
  const writer = await openContract('writer');
  await button(writer, 'Cancel contract').click();
  await button(writer, /^Reason/).click();
  await writer.getByRole('radio', { name: /^I cannot meet the deadline/ }).click();
  await writer.getByRole('button', { name: 'End contract' }).last().click();
  await writeComment(writer);
  await writer.getByRole('button', { name: 'End contract' }).last().click();
  await writer.getByText('Contract canceled by writer: I cannot meet the deadline').waitFor();
  await button(writer, 'Undo cancel').click();
  await button(writer, 'Reopen Order').click();
  await button(writer, 'Cancel contract').waitFor();
});

test('a payment that ends behind another order closes its own screen', async () => {
  const customer = await openContract('customer');
  await button(customer, 'Release payment').click();
  await choosePercent(customer, 60);
  const answer = app.backend.faults.hold({ method: 'POST', path: /contract.pay/ });
  await button(customer, 'Release payment').click();
  await fromOutside(customer, { push: { type: 'order', id: '40280' } });
  await customer.getByText('Released: $38.40 (80%)').waitFor();
  answer();
  await button(customer, 'More actions').click();
  await option(customer, 'Cancel').click();
  await button(customer, 'Go back').click();
  await customer.getByText('Released: $74.40 (60%)').waitFor();
});

test('a payment is never more than was chosen or is paid already, and as made when its answer is lost', async () => {
  const customer = await openContract('customer');
  await button(customer, 'Release payment').click();
  await choosePercent(customer, 40);
  app.happen('writer', 'release');
  await customer.getByText('Released to the writer: $62.00 (50%)').waitFor();
  await customer.getByText('Release up to: $62.00 (50%)').waitFor();
  await choosePercent(customer, 60);
  // The request itself is lost: nothing was paid. The browser sends it a second time by itself.
  const reconnect = app.backend.faults.add({
    method: 'POST',
    path: /contract.pay/,
    drop: 'before',
  });
  await button(customer, 'Release payment').click();
  await customer.getByText('Connection error').waitFor();
  await customer.getByText('Released to the writer: $62.00 (50%)').waitFor();
  reconnect();
  app.backend.requests.length = 0;

  app.backend.faults.add({ method: 'POST', path: /contract.pay/, times: 1, drop: 'middle' });
  await button(customer, 'Release payment').click();
  await customer.getByText('Released: $74.40 (60%)').waitFor();
  expect(sent('pay')).toHaveLength(1);
});

test('an order that nobody is hired for is canceled; another reason may want another comment', async () => {
  const customer = await app.open({ as: 'customer', stored: { publicInstruction: 'true' } });
  await openOrder(customer, PRIVATE);
  await button(customer, 'More').click();
  await option(customer, 'Cancel order').click();
  const choose = async (reason: RegExp) => {
    await button(customer, /^Reason/).click();
    await customer.getByRole('radio', { name: reason }).click();
    await button(customer, 'Apply').click();
    await button(customer, reason).waitFor();
  };
  const cancel = customer.getByRole('button', { name: 'Cancel order' }).last();
  await choose(/The bids are too high/);
  await writeComment(customer);
  expect(await isOff(cancel)).toBe(false);
  await choose(/Other/);
  expect(await isOff(cancel)).toBe(true);
  await writeComment(customer, 'My course was canceled.');
  await cancel.click();
  await customer.getByText('Canceled', { exact: true }).last().waitFor();
  const order = app.backend.state.orders.find(({ id }) => id === PRIVATE);
  expect(order).toMatchObject({
    status: 'CANCELED',
    cancellation: { reason: 19, description: 'My course was canceled.' },
  });
});
