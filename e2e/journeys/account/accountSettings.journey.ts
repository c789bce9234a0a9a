import { notify } from '../../../backend/notifications/notify';
import { RUNNING } from '../../../backend/records/seededOrders';
import { until } from '../../../backend/server/until';
import { openJourneys } from '../../support/journey';
import { button, openOrder, returnToApp, tab } from '../../support/landmarks';
import { settled } from '../../support/settled';

const app = openJourneys();

test('what is switched off sends no more notices, however quickly and on whatever line', async () => {
  const [address] = app.accountOf('writer').info.email;
  address!.confirmed = false;
  const page = await app.open({ as: 'writer' });
  await tab(page, 'Account').click();
  await button(page, 'Settings').click();
  await button(page, 'Notifications').click();
  const notice = page.getByText('Validate your email for receiving notification email.');
  await notice.waitFor();
  // The user has followed the link on another device, and the app has slept meanwhile.
  address!.confirmed = true;
  app.backend.stream.drop();
  await returnToApp(page);
  await notice.waitFor({ state: 'detached' });

  const reconnect = app.backend.faults.add({ method: 'PUT', path: /groups/, drop: 'before' });
  for (const name of ['In-App: Orders', 'Push: Orders', 'Email: Chat', 'Email: Orders']) {
    // Clicks faster than the mouse of a journey could.
    await page.getByRole('switch', { name }).evaluate((one) => (one as HTMLElement).click());
  }
  await page.getByText('Connection error').waitFor();
  reconnect();
  await page.getByRole('button', { name: 'Go back' }).last().click();
  await button(page, 'Notifications').click();
  await page.getByRole('switch', { name: 'Email: Chat', checked: false }).waitFor();
  expect(app.accountOf('writer').notificationGroups).toMatchObject([
    { inapp: true, email: true, push: true },
    { inapp: false, email: false, push: false },
    { inapp: true, email: false, push: true },
  ]);

  notify(app.backend, app.accountOf('writer'), 'BID_DECLINED', { order_id: 41_104 });
  notify(app.backend, app.accountOf('writer'), 'WITHDRAW_REQUEST_PROCESSED', { amount: 100 });
  await page.getByRole('tab', { name: '6 Notifications' }).waitFor();
});

test('downloaded files are cleared from the phone, and come again', async () => {
  const page = await app.open({ as: 'customer' });
  await openOrder(page, RUNNING);
  const links = () => app.backend.requests.filter(({ path }) => path.includes('/getlink/')).length;
  await until(() => links() > 0);
  await page.getByRole('button', { name: 'Go back' }).last().click();
  await tab(page, 'More').click();
  await button(page, 'Settings').click();
  await button(page, 'Storage settings').click();
  await page.getByText(/App cache - [\d.]+ (bytes|kB)/).waitFor();
  await button(page, 'Clear cache').click();
  await page.getByText('App cache - 0 MB').waitFor();
  await button(page, 'Clear cache').waitFor({ state: 'detached' });
  const before = links();
  await openOrder(page, RUNNING);
  await until(() => links() > before);
});

test('a writer votes on the feedback board, which closes by itself', async () => {
  const token = { path: '/sleekplan/token/', times: 1, status: 503 };
  app.backend.faults.add(token);
  const page = await app.open({ as: 'writer' });
  await tab(page, 'Account').click();
  await button(page, 'Feedback').click();
  const board = page.frameLocator('iframe');
  await board.getByRole('button', { name: /bid as a template △ 2/ }).click();
  await board.getByRole('button', { name: /bid as a template ▲ 3/ }).waitFor();
  await board.getByRole('button', { name: 'Close' }).click();
  await page.locator('iframe').waitFor({ state: 'detached' });
  await button(page, 'Feedback').waitFor();
  // Going back skips the pages that were opened in the board.
  await page.goBack();
  await page.getByRole('tab', { name: 'Jobs', selected: true }).waitFor();
});

test('a new customer is asked how they heard of the app until they have answered', async () => {
  const asked = (body: unknown) => (body as { source?: string } | undefined)?.source;
  const answers = () =>
    app.backend.requests
      .filter(({ path }) => path.includes('survey'))
      .map(({ body }) => asked(body));
  const page = await app.open({ as: 'newcomer' });
  app.backend.faults.add({ path: /survey/, times: 1, status: 500 });
  await button(page, 'Other').dblclick();
  await page.getByText('Something went wrong').waitFor();
  await tab(page, 'Orders').waitFor();

  await page.reload();
  await button(page, 'Skip').click();
  await page.waitForFunction(() => localStorage.user.includes('"available_first_survey":false'));
  expect(answers()).toEqual(['Other', 'Skip survey']);
  await page.reload();
  await tab(page, 'Orders').click();
  await settled(page);
  expect(await button(page, 'Skip').count()).toBe(0);
});
