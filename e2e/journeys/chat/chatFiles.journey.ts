import type { Page } from 'playwright-core';
import { openChat } from '../../support/chat';
import { openJourneys } from '../../support/journey';
import { button, deleteFile, fileCard, pickFiles } from '../../support/landmarks';
import { settled } from '../../support/settled';

const app = openJourneys();

async function upload(page: Page, ...names: string[]) {
  await button(page, 'Attach files').click();
  await button(page, 'Upload from device').click();
  await pickFiles(page, ...names);
}

/** What has been sent to the order from a phone. */
const uploaded = () =>
  app.backend.state.uploads.flatMap(({ file }) => (file.front_id ? file.file_name : []));

test('the order gets no file that was removed on its way, and none that was refused', async () => {
  const page = await app.open({ as: 'customer' });
  await openChat(page);
  const answer = app.backend.faults.hold({ path: /direct-upload/ });
  await upload(page, 'Wrong one.jpg');
  await button(page, 'Remove Wrong one.jpg').click();
  answer();
  await settled(page);

  await upload(page, 'Notes.jpg', 'Plan.jpg');
  await upload(page, ...Array.from({ length: 9 }, (_, index) => `Page ${index}.jpg`));
  await page.getByText('You can upload up to 10 files at a time').waitFor();
  await page.goBack();
  await button(page, 'Remove Plan.jpg').click();
  await button(page, 'Send').click();
  await page.getByText('File(s) attached to order.').waitFor();
  // The files are sent at the same time, so they may arrive in either order.
  expect(uploaded().sort()).toEqual(['Notes.jpg', 'Plan.jpg']);
});

test('a message waits for its files, and takes those of the order along once more', async () => {
  const page = await app.open({ as: 'customer' });
  await openChat(page);
  app.backend.faults.add({ path: /direct-upload/, times: 1, status: 500 });
  await upload(page, 'Notes.jpg');
  const send = page.getByRole('button', { name: 'Send', exact: true });
  await button(page, 'Send Notes.jpg again').waitFor();
  expect(await send.isDisabled()).toBe(true);
  await button(page, 'Send Notes.jpg again').click();
  await page.goBack();
  await openChat(page);
  // The chat is locked and unlocked, which removes the composer and shows it again.
  app.happen('customer', 'chatLock');
  await page.getByText('get in touch with the support team').waitFor();
  app.happen('customer', 'chatLock');
  await button(page, 'Remove Notes.jpg').waitFor();
  expect(await page.getByRole('button', { name: 'Remove Notes.jpg' }).count()).toBe(1);

  await button(page, 'Attach files').click();
  await page.getByRole('checkbox', { name: /^Rubric/ }).click();
  await button(page, 'Attach 1 file(s)').click();
  await send.click();
  const writer = await app.open({ as: 'writer' });
  await openChat(writer);
  await fileCard(writer, 'Rubric.pdf').waitFor();
  await fileCard(writer, 'Notes.jpg').waitFor();

  await deleteFile(page, 'Notes.jpg');
  await page.getByText('This file was deleted from order').waitFor();
  app.happen('customer', 'chatHide', 'chatRemove');
  await writer.getByText('This message was removed').waitFor();
  expect(await fileCard(writer, 'Rubric.pdf').count()).toBe(0);
});
