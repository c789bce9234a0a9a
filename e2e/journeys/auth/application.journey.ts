import type { Page } from 'playwright-core';
import { WITH_BIDS } from '../../../backend/records/seededOrders';
import { until } from '../../../backend/server/until';
import { openJourneys } from '../../support/journey';
import {
  button,
  deleteFile,
  field,
  openOrder,
  tab,
  uploadFiles,
  welcome,
} from '../../support/landmarks';

const app = openJourneys();

const step = (page: Page, title: string, status: string) =>
  button(page, new RegExp(`^${status} ${title}: `));

async function openApplication(person: 'applicant' | 'candidate') {
  const page = await app.open({ as: person });
  await button(page, 'My application').click();
  return page;
}

test('an applicant becomes a writer, with an upload that fails on the way', async () => {
  const page = await openApplication('candidate');
  const start = page.getByRole('button', { name: 'Start application' });
  await start.waitFor();
  expect(await start.isDisabled()).toBe(true);
  await page.getByRole('checkbox', { name: /agree to the User Agreement/ }).click();
  app.backend.faults.add({ method: 'POST', path: '/application/', times: 1, status: 503 });
  await start.click();
  await page.getByText('Something went wrong').waitFor();
  await start.click();

  await step(page, 'ID verification', 'To do').click();
  app.backend.faults.add({ path: '/files/', times: 1, status: 500 });
  await uploadFiles(page, 'ID front.jpg', 'ID back.jpg', 'Selfie with ID.jpg');
  await page.getByText('Something wrong').waitFor();
  await page.getByText('Size: ').nth(1).waitFor();
  await page.getByText('Incomplete').last().waitFor();
  await uploadFiles(page, 'Once more.jpg');
  await page.getByText('Updated', { exact: true }).nth(3).waitFor();
  await button(page, 'View Application').click();
  await step(page, 'ID verification', 'In review').waitFor();

  app.happen('candidate', 'applicationAccepted', 'applicationFee');
  await step(page, 'ID verification', 'Approved').waitFor();
  await step(page, 'Add Deposit', 'Approved').waitFor();
  const interview = { name: /^Not open yet Interview: /, disabled: true };
  await page.getByRole('button', interview).waitFor();
  app.happen('candidate', 'applicationInterview');
  await step(page, 'Interview', 'To do').click();
  await field(page, /message/i).waitFor();
  app.happen('candidate', 'approval');
  await button(page, 'Got It').click();
  await tab(page, 'Jobs').waitFor();
});

test('an applicant who follows a link to an open order learns when it is open to them', async () => {
  const page = await app.open({ as: 'applicant' });
  await openOrder(page, WITH_BIDS);
  await page.getByText('You cannot bid yet').waitFor();
  await button(page, 'My application').click();
  await page
    .getByRole('heading', { name: /^Application #/ })
    .first()
    .waitFor();
});

test('an application is started once, whatever the connection does', async () => {
  const page = await openApplication('candidate');
  await page.getByRole('checkbox', { name: /agree to the User Agreement/ }).click();
  const mend = app.backend.faults.add({ path: '/application/', drop: 'before' });
  await button(page, 'Start application').click();
  await page.getByText('Connection error').waitFor();
  mend();
  app.backend.faults.add({ method: 'POST', path: '/application/', times: 1, drop: 'middle' });
  await button(page, 'Start application').click();
  await step(page, 'Profile', 'To do').waitFor();
});

test('an application that cannot be read is not taken for a missing one', async () => {
  app.backend.faults.add({ path: '/application/', times: 1, status: 502 });
  const page = await openApplication('applicant');
  await button(page, 'Try again').click();
  await page.getByRole('heading', { name: 'Application #4127' }).first().waitFor();
});

test('a declined applicant is signed out, on the server too', async () => {
  const page = await openApplication('applicant');
  await step(page, 'Profile', 'In review').waitFor();
  app.happen('applicant', 'applicationDeclined');
  await welcome(page).waitFor();
  await page.getByText('Your application was declined').waitFor();
  await page.reload();
  await welcome(page).waitFor();
  await until(() => app.backend.sessions.of(app.backend.accounts.applicant.id).length === 0);
});

test('a new file is not mistaken for an older one of the same name', async () => {
  const page = await openApplication('applicant');
  await step(page, 'Education certificates', 'In review').click();
  await page.getByText('Diploma.pdf', { exact: true }).waitFor();
  // The list takes the new file over from the server, and draws it anew.
  const listed = page.waitForResponse(
    async (reply) =>
      reply.request().method() === 'GET' &&
      reply.url().includes('/education') &&
      (await reply.text()).includes('"file_size":9,'),
  );
  await uploadFiles(page, 'program.exe', 'Diploma.pdf');
  await page.getByText('This file has invalid format.').waitFor();
  await page.getByText('Size: 9.0 bytes').waitFor();
  await listed;

  await deleteFile(page, 'Diploma.pdf');
  await page.getByText('Size: 9.0 bytes').waitFor({ state: 'detached' });
  await page.getByText('Size: 8.4 kB').waitFor();
  // The swipe has not opened it as well.
  const { requests } = app.backend;
  const before = requests.slice(
    0,
    requests.findIndex(({ method }) => method === 'DELETE'),
  );
  expect(before.filter(({ path }) => path.includes('/getlink/'))).toEqual([]);
});

test('an open section shows what became of it and of its files', async () => {
  const page = await openApplication('applicant');
  await step(page, 'Education certificates', 'In review').click();
  await page.getByText('Diploma.pdf', { exact: true }).waitFor();
  const accepted = page.getByText('Accepted', { exact: true });
  expect(await accepted.count()).toBe(0);
  app.happen('applicant', 'applicationAccepted');
  await page.getByText('Approved', { exact: true }).waitFor();
  await accepted.nth(1).waitFor();
});

test('the fee is paid with a description that names the application', async () => {
  app.backend.state.remoteConfig.applicant_deposit = { price: '450' };
  const page = await openApplication('applicant');
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await button(page, /Deposit 600 USD/).click();
  await button(page, /Payment description should be/).click();
  await page.getByText('Copied to clipboard').waitFor();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('Application ID - 4127');

  // The money arrives while the phone has no stream.
  app.backend.stream.silence(true);
  app.happen('applicant', 'applicationFee');
  app.backend.stream.silence(false);
  app.backend.stream.drop();
  await page.getByText('Approved', { exact: true }).waitFor();
  expect(await page.getByText(/^Pay .* via/).count()).toBe(0);
});

test('who has not confirmed the new agreement reads the old one, when it can be had', async () => {
  app.accountOf('applicant').agreementConfirmed = false;
  app.backend.faults.add({ path: '/files/documents/agreementOld.pdf', times: 3, status: 503 });
  const page = await app.open({ as: 'applicant' });
  await button(page, 'Rules & Tips').click();
  await page.getByText('The document could not be downloaded').waitFor();
  expect(await page.locator('iframe').count()).toBe(0);
  await button(page, 'Try again').click();
  await page.getByTitle('User agreements').waitFor();
  await page.getByRole('tab', { name: 'Writing guide' }).click();
  await page.getByTitle('Writing guide').waitFor();
});
