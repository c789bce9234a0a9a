import dayjs from 'dayjs';
import type { Page } from 'playwright-core';
import { balanceOf } from '../../../backend/money/balance';
import { addComment } from '../../../backend/orders/comments';
import { RUNNING } from '../../../backend/records/seededOrders';
import { openJourneys } from '../../support/journey';
import { button, fileCard, isOff, openOrder, uploadFiles } from '../../support/landmarks';
import { loseAnswer } from '../../support/loseAnswer';
import { settled } from '../../support/settled';

const app = openJourneys();

const ROW_HEIGHT = 40;

const page = (screen: Page, name: RegExp) => screen.getByRole('tab', { name }).last();
const sent = (end: string) =>
  app.backend.requests.filter(({ path, method }) => method === 'POST' && path.endsWith(end));

async function openDetails(person: 'customer' | 'writer') {
  const screen = await app.open({ as: person });
  await openOrder(screen, RUNNING);
  await button(screen, 'Order details').click();
  await screen.getByText('Visibility:').waitFor();
  return screen;
}

/** Turns the first wheel, that of the days, by one. */
async function extendByDay(screen: Page) {
  await button(screen, 'Extend').click();
  const days = screen.getByRole('slider').first();
  const box = await days.boundingBox();
  if (!box) throw new Error('No wheel');
  await days.click({ position: { x: box.width / 2, y: box.height / 2 + ROW_HEIGHT } });
  await button(screen, 'Apply').click();
}

test('a customer extends the deadline, and both see the new one; a refused one goes back', async () => {
  const customer = await openDetails('customer');
  const writer = await openDetails('writer');
  const present = app.backend.state.orders.find(({ id }) => id === RUNNING)?.deadline;
  const on = (days: number) => dayjs(present).add(days, 'day').format('MMM DD, ');

  await extendByDay(customer);
  await customer.getByText(on(1)).waitFor();
  await writer.getByText(on(1)).waitFor();

  const refusal = { status: 400, body: { message: 'The writer has no time then.' } };
  app.backend.faults.add({ path: `/order/deadline/${RUNNING}/`, times: 1, ...refusal });
  await extendByDay(customer);
  await customer.getByText('The writer has no time then.').waitFor();
  await customer.getByText(on(1)).waitFor();
  expect(await customer.getByText(on(2)).count()).toBe(0);
});

test('a customer buys pages from the balance, and is led to add funds when it falls short', async () => {
  const customer = await openDetails('customer');
  const writer = await openDetails('writer');
  const before = balanceOf(app.accountOf('customer'));

  await button(customer, /^Edit size/).click();
  const confirm = customer.getByRole('button', { name: 'Confirm & Pay' });
  const more = button(customer, /^More/);
  await more.click();
  const price = await customer.getByText(/^Price changed/).innerText();
  const cents = Number(price.replace(/\D/g, ''));
  await confirm.click();
  await customer.getByText('additional 1 pages').waitFor();
  await confirm.last().click();
  await customer.getByText('Assignment size updated!').waitFor();
  await writer.getByText('9 pages (Double spacing)').waitFor();
  expect(sent('/contract/add-quantity/')).toHaveLength(1);
  expect(before - balanceOf(app.accountOf('customer'))).toBe(cents);

  await button(customer, 'Done').click();
  await button(customer, 'Order details').click();
  await button(customer, /^Edit size/).click();
  // A button that is held down goes on counting.
  await more.hover();
  await customer.mouse.down();
  await customer.getByLabel(/^([4-9]\d|\d{3}) Pages$/).waitFor();
  await customer.mouse.up();
  await confirm.click();
  await customer.getByText('Insufficient funds:').waitFor();
  expect(await isOff(confirm.last())).toBe(true);
  await button(customer, 'Add fund').click();
  await customer.getByRole('heading', { name: 'Add funds to your account' }).waitFor();
});

test('pages whose payment was not answered are bought once', async () => {
  const customer = await openDetails('customer');
  const confirm = customer.getByRole('button', { name: 'Confirm & Pay' });
  await button(customer, /^Edit size/).click();
  await button(customer, /^More/).click();
  await confirm.click();
  await customer.getByText('additional 1 pages').waitFor();
  loseAnswer(app.backend, /add-quantity.$/);
  await confirm.last().dblclick();
  await customer.getByText('We are checking whether it went through').waitFor();
  await customer.getByText('Assignment size updated!').waitFor();
  expect(app.backend.state.orders.find(({ id }) => id === RUNNING)?.quantity).toBe(9);
});

test('a comment and a file of the customer reach the writer once, though the answer is lost', async () => {
  const customer = await openDetails('customer');
  const writer = await openDetails('writer');
  const text = 'Please add a table.';

  await page(customer, /Instructions/).click();
  await button(customer, 'Add Comment').click();
  const field = customer.getByRole('textbox', { name: 'Add comment...' });
  await field.fill(`<b>${text}</b><img src="https://a.example/x.png" onerror="alert(1)">`);
  const stored = () => app.backend.state.comments.filter((comment) => comment.text.includes(text));
  loseAnswer(app.backend, /description.create/);
  await button(customer, 'Apply').click();
  await customer.getByText('Sending…').waitFor();
  await customer.getByText('a few seconds ago').waitFor();

  await page(writer, /^Instructions/).click();
  await writer.getByText(text).waitFor();
  expect(stored()).toHaveLength(1);

  await page(customer, /^Files/).click();
  await uploadFiles(customer, 'Table.jpg');
  await page(writer, /^Files/).click();
  await fileCard(writer, 'Table.jpg').waitFor();
});

test('the number of new comments stays until the writer opens them', async () => {
  const order = app.backend.state.orders.find(({ id }) => id === RUNNING);
  if (!order) throw new Error('There is no such order');
  addComment(app.backend, order, 'Please add a table.');
  const writer = await openDetails('writer');
  await settled(writer);
  await page(writer, /^Instructions 1$/).click();
  await writer.getByText('Please add a table.').waitFor();
  await page(writer, /^Instructions$/).waitFor();
});

test('a comment goes on its way when the page is left, and is sent once', async () => {
  const customer = await openDetails('customer');
  await page(customer, /Instructions/).click();
  await button(customer, 'Add Comment').click();
  const answer = app.backend.faults.hold({ path: '/comments/description/create/' });
  await customer.getByRole('textbox', { name: 'Add comment...' }).fill('One table is enough.');
  await button(customer, 'Apply').click();
  await customer.getByText('Sending…').waitFor();
  await button(customer, 'Go back').click();

  await button(customer, 'Order details').click();
  await page(customer, /Instructions/).click();
  await customer.getByText('Sending…').waitFor();
  answer();
  await customer.getByText('a few seconds ago').waitFor();
  expect(await customer.getByText('One table is enough.').count()).toBe(1);
  expect(sent('/comments/description/create/')).toHaveLength(1);
});

test('a new comment is in sight below many others, also when the list cannot be read just then', async () => {
  const order = app.backend.state.orders.find(({ id }) => id === RUNNING);
  if (!order) throw new Error('There is no such order');
  for (let count = 0; count < 30; count += 1) addComment(app.backend, order, `Comment ${count}`);
  const customer = await openDetails('customer');
  await page(customer, /Instructions/).click();
  await customer.getByText('Comment 1', { exact: true }).waitFor();
  await button(customer, 'Add Comment').click();
  await customer.getByRole('textbox', { name: 'Add comment...' }).fill('One table is enough.');
  const answer = app.backend.faults.hold({ path: '/comments/description/create/' });
  await button(customer, 'Apply').click();
  const sending = customer.getByText('Sending…');
  await sending.waitFor();
  const mend = app.backend.faults.add({ path: /comments.*list/, drop: 'before' });
  const reading = customer.waitForEvent('requestfailed');
  answer();
  await reading;
  const comment = customer.getByText('One table is enough.');
  const isInSight = async () => ((await comment.boundingBox())?.y ?? Infinity) < 844;
  while (!(await isInSight())) await customer.waitForTimeout(50);
  mend();
  await sending.waitFor({ state: 'detached' });
  expect(await isInSight()).toBe(true);
});

test('a new comment stays there while the list does not know it yet', async () => {
  const customer = await openDetails('customer');
  await page(customer, /Instructions/).click();
  await button(customer, 'Add Comment').click();
  await customer.getByRole('textbox', { name: 'Add comment...' }).fill('One table is enough.');
  app.backend.faults.add({ path: /comments.*list/, body: [] });
  const answer = app.backend.faults.hold({ path: '/comments/description/create/' });
  await button(customer, 'Apply').click();
  const sending = customer.getByText('Sending…');
  await sending.waitFor();
  answer();
  await sending.waitFor({ state: 'detached' });
  await settled(customer);
  expect(await customer.getByText('One table is enough.').count()).toBe(1);
});

test('a refused comment is kept, though the one before had the same words and is listed late', async () => {
  const customer = await openDetails('customer');
  await page(customer, /Instructions/).click();
  app.backend.faults.add({ path: /comments.*list/, delayMs: 700 });
  const say = async () => {
    await button(customer, 'Add Comment').click();
    await customer.getByRole('textbox', { name: 'Add comment...' }).fill('Is there any news?');
    await button(customer, 'Apply').click();
    await customer.getByText('Sending…').waitFor();
  };
  await say();
  await customer.getByText('Sending…').waitFor({ state: 'detached' });
  app.backend.faults.add({ path: '/comments/description/create/', status: 400, body: {} });
  await say();
  await customer.getByText('Not sent').waitFor();
  expect(await customer.getByText('Is there any news?').count()).toBe(2);
});

test('a refused comment waits also when its page is left, and can be thrown away', async () => {
  const customer = await openDetails('customer');
  await page(customer, /Instructions/).click();
  await button(customer, 'Add Comment').click();
  const text = `Show that a<b and c>d hold, see https://a.example/${'x'.repeat(200)}`;
  const refusal = { status: 400, body: { message: 'No links, please' } };
  app.backend.faults.add({ path: '/comments/description/create/', ...refusal });
  await customer.getByRole('textbox', { name: 'Add comment...' }).fill(text);
  await button(customer, 'Apply').click();
  await customer.getByText('No links, please').waitFor();
  await button(customer, 'Go back').click();

  await button(customer, 'Order details').click();
  await page(customer, /Instructions/).click();
  const comment = customer.getByText(text);
  expect((await comment.boundingBox())?.width).toBeLessThan(390);
  await button(customer, 'Delete the comment').click();
  await customer.getByRole('alertdialog').getByRole('button', { name: 'Delete' }).click();
  await comment.waitFor({ state: 'detached' });

  const field = customer.getByRole('textbox', { name: 'Add comment...' });
  await button(customer, 'Add Comment').click();
  await field.fill('Half a thought');
  await button(customer, 'Go back').click();
  await field.waitFor({ state: 'detached' });
  await customer.reload();
  await openOrder(customer, RUNNING);
  await button(customer, 'Order details').click();
  await page(customer, /Instructions/).click();
  await button(customer, 'Add Comment').click();
  expect(await field.inputValue()).toBe('Half a thought');
});

test('a comment with the words of an older one waits, though the list could not be read before', async () => {
  const order = app.backend.state.orders.find(({ id }) => id === RUNNING);
  if (!order) throw new Error('There is no such order');
  order.description = '';
  const text = 'Is there any news?';
  addComment(app.backend, order, text);
  const body = { message: 'Please wait.' };
  const mend = app.backend.faults.add({ path: /comments.*list/, status: 503, body });
  const customer = await openDetails('customer');
  await page(customer, /Instructions/).click();
  await button(customer, 'Add Comment').click();
  await customer.getByRole('textbox', { name: 'Add comment...' }).fill(text);
  await button(customer, 'Apply').click();
  await customer.getByText('Please wait.').waitFor();
  await customer.getByText('Not sent').waitFor();
  mend();
  await button(customer, 'Try again').first().click();
  await customer.getByText('a few seconds ago').waitFor();
  await customer.getByText('Not sent').waitFor();
  await button(customer, 'Try again').click();
  await customer.getByText('Not sent').waitFor({ state: 'detached' });
  await customer.getByText('Sending…').waitFor({ state: 'detached' });
  expect(sent('/comments/description/create/')).toHaveLength(1);
});
