import { notify } from '../../../backend/notifications/notify';
import { openJourneys } from '../../support/journey';
import { button, returnToApp } from '../../support/landmarks';
import { settled, wheelTo } from '../../support/settled';

const app = openJourneys();

test('a writer reads what has happened, and each notification leads to what it is about', async () => {
  const screen = await app.open({ as: 'writer' });
  await screen.setViewportSize({ width: 320, height: 568 });
  const notices = (unread?: number) =>
    screen.getByRole('tab', {
      name: unread ? `${unread} Notifications` : 'Notifications',
      exact: true,
    });
  await notices(5).click();
  const top = () => button(screen, 'Mark all as read').boundingBox();
  const before = await top();
  const fine = { fine_amount: 1_250, order_id: 41_104 };
  notify(
    app.backend,
    app.accountOf('writer'),
    'FINE_WRITER_APPROVE_USER_NOTIFICATION_WITH_ORDER',
    fine,
  );
  await notices(6).waitFor();
  // The list is at its top, so the new notification comes into sight.
  await button(screen, /You were fined/).waitFor();
  expect(await top()).toEqual(before);

  // A fine opens the balance, above the order that it was for.
  await button(screen, /You were fined.*\$12\.50/).click();
  await screen.getByRole('heading', { name: 'Your balance' }).waitFor();
  await screen.goBack();
  await screen.getByRole('heading', { name: 'Order 41104' }).waitFor();
  await screen.goBack();
  await notices(5).waitFor();

  // A notification without a subject is only marked as read. If the server could not be reached, it
  // is new again and can be marked once more.
  const reconnect = app.backend.faults.add({ path: '/notify/inapp/read/', drop: 'before' });
  await button(screen, /Withdrawal Processed/).click();
  await screen.getByText('Connection error').waitFor();
  reconnect();
  app.backend.stream.drop();
  await returnToApp(screen);
  await notices(5).waitFor();
  await button(screen, /New.*Withdrawal Processed/).click();
  await notices(4).waitFor();

  await button(screen, 'Mark all as read').click();
  await button(screen, 'Mark all as read').waitFor({ state: 'detached' });
  await notices().waitFor();
  expect(await screen.getByRole('img', { name: 'New' }).count()).toBe(0);
  await settled(screen);
  await screen.reload();
  await notices().click();
  await button(screen, /You were fined/).waitFor();
  expect(await screen.getByRole('img', { name: 'New' }).count()).toBe(0);
});

test('what stands above the notifications goes when its reader is back at the top', async () => {
  const { backend } = app;
  const template = 'FINE_WRITER_APPROVE_USER_NOTIFICATION_WITH_ORDER';
  for (let dollars = 1; dollars <= 19; dollars += 1) {
    notify(backend, app.accountOf('writer'), template, { fine_amount: dollars * 100, order_id: 1 });
  }
  const screen = await app.open({ as: 'writer' });
  await screen.getByRole('tab', { name: /Notifications/ }).click();
  const fine = (dollars: number) => button(screen, new RegExp(`\\$${dollars}\\.00`));
  await fine(19).hover();
  await wheelTo(screen, fine(1), 200);
  // They are read on another phone.
  for (const row of backend.state.notifications) row.read = true;
  backend.stream.drop();
  await returnToApp(screen);
  await screen.getByRole('tab', { name: 'Notifications', exact: true }).waitFor();
  await settled(screen);
  const readAll = button(screen, 'Mark all as read');
  expect(await readAll.count()).toBe(1);
  await screen.mouse.wheel(0, -5000);
  await readAll.waitFor({ state: 'detached' });
});
