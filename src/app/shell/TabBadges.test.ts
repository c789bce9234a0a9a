import { orderBadges } from './TabBadges';

test('a customer counts orders, a writer orders and jobs', () => {
  const unread = { bidding_unread: 2, canceled_unread: 0, completed_unread: 1 };
  expect(orderBadges(unread, true)).toEqual({ orders: 3 });
  const news = { in_progress_new: 1, canceled: 0, completed: 2, new_invited: 4, new_bidding: 100 };
  expect(orderBadges(news, false)).toEqual({ my_orders: 3, jobs: 104 });
});
