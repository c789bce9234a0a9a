import type { Page } from 'playwright-core';
import { until } from '../../../backend/server/until';
import { openJourneys } from '../../support/journey';
import { tab, welcome } from '../../support/landmarks';
import { settled } from '../../support/settled';
import { enterCredentials } from '../../support/signIn';

const app = openJourneys();

/** Keys that hold something of the user; the others are the same for everybody. */
const storedTexts = (page: Page) =>
  page.evaluate(() =>
    Object.keys(localStorage).filter((key) => !/^(service:|(directory|show_reviews)$)/.test(key)),
  );

test('a visitor stands on the welcome screen', async () => {
  const page = await app.open();
  await welcome(page).waitFor();
});

test.each([
  ['customer', 'Orders', ['Orders', 'Writers', 'Place order', 'Chat', 'More']],
  ['writer', 'Jobs', ['Jobs', 'Orders', 'Notifications', 'Chat', 'Account']],
  ['applicant', 'Account', ['Notifications', 'Chat', 'Account']],
] as const)('a stored %s opens on %s', async (person, first, tabs) => {
  const page = await app.open({ as: person });
  await tab(page, first).waitFor();
  expect(await tab(page, first).getAttribute('aria-selected')).toBe('true');
  for (const name of tabs) await tab(page, name).waitFor();
  const views = await page.evaluate(() =>
    globalThis.__SERVICE_CALLS__?.filter(([, what]) => what === 'screen_view'),
  );
  expect(views).toHaveLength(1);
});

test('a user of a role without tabs of its own finds the app, not an empty page', async () => {
  const user = { ...app.accountOf('customer').user, role: 'manager' };
  app.backend.faults.add({ path: '/auth/user/', body: user });
  const page = await app.open({ as: 'customer', stored: { user: JSON.stringify(user) } });
  await tab(page, 'Account').waitFor();
});

test('a cookie session is found again without anything stored', async () => {
  const page = await app.open({ as: 'customer' });
  await tab(page, 'Orders').waitFor();
  await page.evaluate(() => localStorage.clear());
  await page.reload();
  await tab(page, 'Orders').waitFor();
});

test('who starts with a session that has ended signs in over the app, and keeps what was typed', async () => {
  const page = await app.open({ as: 'customer' });
  await tab(page, 'Orders').waitFor();
  await page.evaluate(() => localStorage.setItem('chat-7', 'Half a sen'));
  app.backend.sessions.clear();
  await page.reload();
  const { email, password } = app.backend.accounts.customer;
  await enterCredentials(page, email, password);
  // What could not be read before is there now.
  await tab(page, 'Orders').getByText('4', { exact: true }).waitFor();
  expect(await page.getByRole('alertdialog').count()).toBe(0);
  expect(await page.evaluate(() => localStorage.getItem('chat-7'))).toBe('Half a sen');
});

test('without a network the stored user stays in the app', async () => {
  const page = await app.open({ as: 'writer' });
  await tab(page, 'Jobs').waitFor();
  app.backend.faults.add({ path: /^\/(auth|user|order|directory)\//, drop: 'before' });
  const check = page.waitForEvent('requestfailed', (request) => /auth\/user/.test(request.url()));
  await page.reload();
  await check;
  await tab(page, 'Jobs').waitFor();
  expect(await storedTexts(page)).toContain('user');
});

test.each([
  ['app_updates', 'Hey friend!'],
  ['app_works', 'We’ll be back soon!'],
])('%s closes the app', async (key, title) => {
  app.backend.state.remoteConfig[key] = true;
  const page = await app.open({ as: 'customer' });
  await page.getByRole('heading', { name: title }).waitFor();
  expect(await tab(page, 'Orders').count()).toBe(0);
});

test('slow news from the operators close an app that is in use', async () => {
  app.backend.state.remoteConfig.app_works = true;
  const answer = app.backend.faults.hold({ path: '/dev/remote-config' });
  const page = await app.open({ as: 'customer' });
  await tab(page, 'Orders').waitFor();
  answer();
  await page.getByRole('heading', { name: 'We’ll be back soon!' }).waitFor();
});

test('damaged values of the last run are dropped', async () => {
  const page = await app.open({ stored: { 'service:remote_config': '{"app_works": tr' } });
  await welcome(page).waitFor();
});

test('a screen whose code does not come can be opened again', async () => {
  const page = await app.open({ as: 'writer' });
  await tab(page, 'Account').waitFor();
  await page.route(/\.js$/, (route) => route.abort());
  await tab(page, 'Account').click();
  const retry = page.getByRole('button', { name: 'Try again' });
  await retry.waitFor();
  await page.unroute(/\.js$/);
  await retry.click();
  await page.getByRole('button', { name: 'My application' }).waitFor();
});

test('a late answer about the user does not open a closed app', async () => {
  app.backend.state.remoteConfig.app_works = true;
  const answer = app.backend.faults.hold({ path: '/auth/user/' });
  // When the stored role differs from the one in the reply, the app opens again for the new one.
  const user = JSON.stringify({ ...app.accountOf('customer').user, role: 'applicant' });
  const page = await app.open({ as: 'customer', stored: { user } });
  const closed = page.getByRole('heading', { name: 'We’ll be back soon!' });
  await closed.waitFor();
  answer();
  await page.waitForFunction(() => localStorage.getItem('user')?.includes('"customer"'));
  await settled(page);
  expect(await closed.isVisible()).toBe(true);
  expect(await tab(page, 'Orders').isVisible()).toBe(false);
});

const NEWS = '/dev/remote-config';
const lastToldOf = (gate: string) => ({
  'service:remote_config': JSON.stringify({ [gate]: 'true' }),
});

test.each([
  ['before it has looked', 1500],
  ['after it was closed', 5000],
])('an app that opens again %s goes on with its user', async (_, newsAfterMs) => {
  app.backend.faults.add({ path: NEWS, delayMs: newsAfterMs });
  const page = await app.open({ as: 'writer', stored: lastToldOf('app_updates') });
  await tab(page, 'Jobs').waitFor();
  expect(await storedTexts(page)).toContain('user');
});

test('who was shut out finds the pages as they were once the app opens again', async () => {
  const tellNews = app.backend.faults.hold({ path: NEWS });
  const page = await app.open({ as: 'customer', stored: lastToldOf('app_works') });
  await tab(page, 'Writers').click();
  const closed = page.getByRole('heading', { name: 'We’ll be back soon!' });
  await closed.waitFor();
  await page.keyboard.press('Escape');
  expect(await closed.isVisible()).toBe(true);
  tellNews();
  await closed.waitFor({ state: 'detached' });
  expect(await tab(page, 'Writers').getAttribute('aria-selected')).toBe('true');
});

test('an announcement lies over the app and can be left', async () => {
  app.backend.state.remoteConfig.app_available = {
    show_page: true,
    header: 'A word from us',
    text: '<p>We are <b>moving</b>.</p><script>document.title = "run"</script>',
    link: 'https://example.com/news',
  };
  const page = await app.open({ as: 'customer' });
  await page.getByRole('heading', { name: 'A word from us' }).waitFor();
  await page.getByText('We are moving.').waitFor();
  expect(await page.title()).not.toBe('run');
  await page.keyboard.press('Escape');
  await page.getByText('We are moving.').waitFor({ state: 'detached' });
  await tab(page, 'Orders').waitFor();
});

test('signing out leaves nothing but what belongs to the phone', async () => {
  // Without them an old installation would be reported as a new one.
  const ofPhone = { appVersion: '1.0.0', device_token: 'push-token', first_open: 'true' };
  const page = await app.open({ as: 'applicant', stored: ofPhone });
  await page.getByRole('button', { name: 'Logout' }).click();
  await welcome(page).waitFor();
  await settled(page);
  expect((await storedTexts(page)).sort()).toEqual(Object.keys(ofPhone));
  await until(() => app.backend.stream.connections() === 0);

  await page.reload();
  await welcome(page).waitFor();
  await settled(page);
  expect(await tab(page, 'Account').count()).toBe(0);
});
