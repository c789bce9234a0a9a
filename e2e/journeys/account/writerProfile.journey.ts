import type { Page } from 'playwright-core';
import { until } from '../../../backend/server/until';
import { openJourneys } from '../../support/journey';
import { button, field, option, tab } from '../../support/landmarks';
import { settled } from '../../support/settled';

const app = openJourneys();

const back = (page: Page) => page.getByRole('button', { name: 'Go back' }).last();
const nickname = (page: Page) => field(page, 'Type your nickname...');

async function choosePhoto(page: Page, buffer: Buffer) {
  const chooser = page.waitForEvent('filechooser');
  await option(page, 'Media Library').click();
  await (await chooser).setFiles({ name: 'me.png', mimeType: 'image/png', buffer });
}

async function openOwnProfile(status: string) {
  const page = await app.open({ as: 'applicant' });
  await button(page, 'My application').click();
  await button(page, new RegExp(`^${status} Profile: `)).click();
  return page;
}

test('an applicant completes the step "Profile" with a new picture', async () => {
  Object.assign(app.accountOf('applicant').profile, {
    avatar: null,
    subjects: [],
    academic_degree: null,
  });
  const page = await openOwnProfile('To do');

  await button(page, 'Change photo').click();
  await choosePhoto(page, await page.screenshot());

  await button(page, 'Edit profile').click();
  await button(page, 'Academic degree').click();
  await page.getByRole('checkbox', { name: 'MBA' }).click();
  await button(page, 'Apply').click();
  // The second change does not wait for the first one to be sent.
  await button(page, 'Subjects').click();
  await page.getByRole('checkbox', { name: 'Ethics' }).click();
  await button(page, 'Apply').click();
  await button(page, /Subjects.*1/).waitFor();
  await back(page).click();

  await button(page, 'View Application').click();
  await button(page, /^In review Profile: /).waitFor();
  expect(app.accountOf('applicant').profile).toMatchObject({
    avatar: expect.stringContaining('avatars/'),
    academic_degree: { title: 'MBA' },
    subjects: [{ title: 'Ethics' }],
  });
});

test('the last word on the own picture counts, also while an earlier one is on its way', async () => {
  const { profile } = app.accountOf('applicant');
  const page = await openOwnProfile('In review');
  const change = async (picture: Buffer) => {
    await button(page, 'Change photo').click();
    await option(page, 'Change photo').click();
    await choosePhoto(page, picture);
  };
  await change(Buffer.from('No picture'));
  await page.getByText('This picture could not be read').waitFor();

  const former = profile.avatar;
  const picture = await page.screenshot();
  // The picture arrives, but the reply is lost.
  app.backend.faults.add({ path: '/files/', times: 1, drop: 'middle' });
  await change(picture);
  await until(() => profile.avatar !== former);
  await settled(page);
  expect(await page.getByText('Connection error').count()).toBe(0);

  const arrive = app.backend.faults.hold({ path: '/files/' });
  await change(picture);
  await button(page, 'Change photo').click();
  await option(page, 'Delete photo').click();
  arrive();
  await until(() => profile.avatar === null);
  await settled(page);
  expect(profile.avatar).toBeNull();
});

test('a refused nickname stays in its field, a good one is saved though its owner leaves', async () => {
  const page = await openOwnProfile('In review');
  await button(page, 'Edit profile').click();
  await nickname(page).fill('Dr. Osei');
  await page.getByText('This nickname is already taken.').waitFor();
  await page.getByText('Not saved').waitFor();
  expect(await nickname(page).inputValue()).toBe('Dr. Osei');

  await nickname(page).fill('maya_lindqvist');
  await back(page).click();
  // The change is still being sent when the user comes back.
  await button(page, 'Edit profile').click();
  expect(await nickname(page).inputValue()).toBe('maya_lindqvist');
  await back(page).click();
  await page.getByText('maya_lindqvist').last().waitFor();
  await until(() => app.accountOf('applicant').profile.nickname === 'maya_lindqvist');
});

test('a customer reads only the reviews with one mark', async () => {
  const page = await app.open({ as: 'customer' });
  await tab(page, 'Writers').click();
  await page.getByRole('link', { name: 'Dr. Osei' }).click();
  await page.getByRole('tab', { name: 'Reviews' }).click();
  const newest = page.getByText('Great work and two days early.');
  await newest.waitFor();

  // A tap beside a sheet closes it, also where the user wants less motion.
  await button(page, 'Sort').click();
  await page.getByRole('radio', { name: 'Newest on top' }).waitFor();
  await button(page, 'Close').click({ position: { x: 20, y: 20 } });
  await page.getByRole('dialog').waitFor({ state: 'detached' });

  const choose = async (mark: RegExp) => {
    await button(page, 'Filter').click();
    await page.getByRole('radio', { name: mark }).click();
  };
  // A filter that could not be read leaves the list as it was, and says so.
  app.backend.faults.add({ path: '/order/reviews/executor/', times: 1, status: 503 });
  await choose(/^1 star/);
  await page.getByText('Something went wrong').waitFor();
  await newest.waitFor();

  await choose(/^2 stars/);
  await page.getByText('Half of the sources were older').waitFor();
  expect(await page.getByText(/^Customer #/).count()).toBe(1);

  await button(page, 'Filter').click();
  await button(page, 'Reset').click();
  await newest.waitFor();
});
