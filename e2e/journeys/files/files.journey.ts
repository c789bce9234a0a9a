import type { Page } from 'playwright-core';
import { RUNNING } from '../../../backend/records/seededOrders';
import { openJourneys } from '../../support/journey';
import {
  button,
  deleteFile,
  fileCard,
  openOrder,
  openPayoutAccounts,
  option,
  returnToApp,
  uploadFiles,
} from '../../support/landmarks';
import { settled, wheelTo } from '../../support/settled';

const app = openJourneys();

const holdDown = (page: Page, name: string) => fileCard(page, name).click({ delay: 800 });

const links = () => app.backend.requests.filter(({ path }) => path.includes('/getlink/')).length;

/** Presses a file, which opens beside the app. */
async function openFile(page: Page, name: string) {
  const opened = page.waitForEvent('popup');
  await fileCard(page, name).click();
  await (await opened).close();
}

test('documents of an account are opened, found again after a restart and deleted together', async () => {
  const page = await app.open({ as: 'writer' });
  const openDocuments = async () => {
    await openPayoutAccounts(page);
    await button(page, /Pending/).click();
    await option(page, 'Account verification').click();
  };
  await openDocuments();
  await uploadFiles(page, 'Bank letter.jpg', 'ID.jpg');
  await page.getByText('Size: 9.0 bytes').nth(1).waitFor();
  await openFile(page, 'Bank letter.jpg');
  await openFile(page, 'Card with passport.png');
  const asked = links();

  await page.reload();
  await openDocuments();
  await openFile(page, 'Bank letter.jpg');
  await openFile(page, 'Card with passport.png');
  // At most one link was asked for: that of the third file, which is small and downloaded by
  // itself.
  expect(links()).toBeLessThanOrEqual(asked + 1);

  await holdDown(page, 'Bank letter.jpg');
  await option(page, 'Select file').click();
  await page.getByRole('checkbox', { name: /^ID\.jpg/ }).click();
  app.backend.faults.add({ method: 'DELETE', path: /./, times: 1, status: 500 });
  await button(page, 'Delete files').click();
  await page.getByText('Something went wrong').waitFor();
  await page.getByRole('button', { name: 'Select', exact: true }).waitFor();
  expect(await page.getByText('Size: ').count()).toBe(2);

  await deleteFile(page, 'Card with passport.png');
  await page.getByText('Card with passport.png').waitFor({ state: 'detached' });
});

test('a writer hands in a file, and the customer has it at once', async () => {
  const customer = await app.open({ as: 'customer' });
  const writer = await app.open({ as: 'writer' });
  await openOrder(customer, RUNNING);
  await openOrder(writer, RUNNING);
  await customer.setViewportSize({ width: 390, height: 568 });
  await fileCard(customer, 'Outline.docx').scrollIntoViewIfNeeded();
  const heading = customer.getByText('Files from writer');
  const place = await heading.boundingBox();

  // The first file is sent; the second one still waits for its type when the list is read again.
  await uploadFiles(writer, 'Chapter 1.docx', 'Chapter 2.docx');
  await button(writer, 'Select file type').press('Enter');
  await writer.getByRole('radio', { name: 'Final' }).click();
  await fileCard(customer, 'Chapter 1.docx Final').waitFor();
  // New files do not move what the customer is reading further down.
  expect(await heading.boundingBox()).toEqual(place);
  await openFile(customer, 'Chapter 1.docx');
  app.backend.stream.drop();
  await returnToApp(writer);
  await writer.getByText('Not seen yet').waitFor({ state: 'detached' });
  await button(writer, 'Remove Chapter 2.docx').click();

  const asked = links();
  await customer.reload();
  await openOrder(customer, RUNNING);
  await openFile(customer, 'Chapter 1.docx');
  expect(links()).toBe(asked);

  await holdDown(customer, 'Chapter 1.docx');
  await option(customer, 'Select file').click();
  await button(customer, 'Cancel').waitFor();
  // The order is read anew, and its header drawn again.
  const isRead = customer.waitForResponse((reply) => reply.url().endsWith(`/order/${RUNNING}/`));
  app.backend.stream.drop();
  await isRead;
  await settled(customer);
  await button(customer, 'Cancel').click();
  await button(customer, 'More').waitFor();
});

test('picked files come into sight at once, also on a small phone', async () => {
  const page = await app.open({ as: 'customer' });
  await page.setViewportSize({ width: 320, height: 568 });
  await openOrder(page, RUNNING);
  await button(page, 'Order details').click();
  await page.getByRole('tab', { name: 'Files' }).click();
  await fileCard(page, 'Rubric.pdf').waitFor();
  await uploadFiles(page, 'Plan.jpg', 'Notes.jpg');
  await page.getByText('Size: 9.0 bytes').nth(1).waitFor();
  const above = await page.getByText('Maximum file upload size').boundingBox();
  const first = await fileCard(page, 'Plan.jpg').boundingBox();
  expect(first?.y).toBeGreaterThan(above!.y + above!.height);
});

test('a picked file comes into sight in a long list that was scrolled down', async () => {
  const { state } = app.backend;
  const rubric = state.uploads.find(({ file }) => file.file_name === 'Rubric.pdf')!;
  for (let id = 1; id <= 30; id += 1)
    state.uploads.push({ ...rubric, file: { ...rubric.file, id, file_name: `Source ${id}.pdf` } });
  const page = await app.open({ as: 'customer' });
  await openOrder(page, RUNNING);
  await button(page, 'Order details').click();
  await page.getByRole('tab', { name: 'Files' }).click();
  await fileCard(page, 'Source').hover();
  await wheelTo(page, fileCard(page, 'Source 25.pdf'), 300);
  await uploadFiles(page, 'Plan.jpg');
  await fileCard(page, 'Plan.jpg').waitFor();
  await settled(page);
  const place = await fileCard(page, 'Plan.jpg').boundingBox();
  expect(place?.y).toBeGreaterThan(0);
});

test('who comes back to a list finds what is on its way, and other phones show what has come', async () => {
  const page = await app.open({ as: 'customer' });
  const other = await app.open({ as: 'customer' });
  const openFiles = async (phone: Page) => {
    await button(phone, 'Order details').click();
    await phone.getByRole('tab', { name: 'Files' }).click();
    await fileCard(phone, 'Rubric.pdf').waitFor();
  };
  for (const phone of [page, other]) {
    await openOrder(phone, RUNNING);
    await openFiles(phone);
  }
  const answer = app.backend.faults.hold({ path: '/files/' });
  await uploadFiles(page, 'Plan.jpg');
  const onItsWay = page.getByRole('progressbar', { name: 'Plan.jpg' });
  await onItsWay.waitFor();
  // All of the file is sent, so sending can no longer be canceled.
  await button(page, 'Cancel Plan.jpg').waitFor({ state: 'detached' });
  await button(page, 'Go back').click();
  await openFiles(page);
  await onItsWay.waitFor();
  // The other phone's first attempt to read the new file fails.
  app.backend.faults.add({ method: 'GET', path: /file.*list/, times: 1, status: 503 });
  answer();
  for (const phone of [page, other]) await phone.getByText('Size: 9.0 bytes').waitFor();

  await deleteFile(other, 'Plan.jpg');
  await other.getByText('Plan.jpg').waitFor({ state: 'detached' });
  await button(page, 'Go back').click();
  await openFiles(page);
  expect(await page.getByText('Plan.jpg').count()).toBe(0);
});
