import type { Account } from '../records/account';
import type { NotificationRow } from '../records/notification';
import type { World } from '../server/world';

/** Templates of the billing group; all others are about an order. */
const MONEY = /WITHDRAW|REFUND|PAYMENT|FINE|COMPENSATION/;

/** Whether the person wants to find such notices in the app. */
function isWanted({ notificationGroups: [billing, orders] }: Account, template: string) {
  return (MONEY.test(template) ? billing : orders)?.inapp !== false;
}

/** Sends a notification. The app has the text of each template. */
export function notify(
  world: World,
  account: Account,
  template: string,
  params: NotificationRow['params'] = {},
): void {
  if (!isWanted(account, template)) return;
  const { user } = account;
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
