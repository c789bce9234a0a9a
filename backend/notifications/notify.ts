import type { Account } from '../records/account';
import type { NotificationRow } from '../records/notification';
import type { World } from '../server/world';

/** Tells somebody something; the app has the words for the template. */
export function notify(
  world: World,
  { user }: Account,
  template: string,
  params: NotificationRow['params'] = {},
): void {
  const row: NotificationRow = {
    id: world.state.newId(),
    userId: user.id,
    read: false,
    date: new Date().toISOString(),
    template,
    params,
    sender: { nickname: 'Quorvel', role_name: 'Support' },
  };
  world.state.notifications.unshift(row);
  const { userId: _userId, ...payload } = row;
  world.stream.send(user.id, { stream: 'in-app-notifications', payload });
}
