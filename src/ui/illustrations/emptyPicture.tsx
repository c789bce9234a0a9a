import type { ReactElement } from 'react';
import * as Pictures from './emptyPictures';

interface Twins {
  light: ReactElement;
  dark: ReactElement;
}

const openOrders: Twins = {
  light: <Pictures.EmptyOpenOrdersLight />,
  dark: <Pictures.EmptyOpenOrdersDark />,
};

const byList: Record<string, Twins> = {
  notifs: {
    light: <Pictures.EmptyNotificationsLight />,
    dark: <Pictures.EmptyNotificationsDark />,
  },
  search: { light: <Pictures.EmptySearchLight />, dark: <Pictures.EmptySearchDark /> },
  transactions: {
    light: <Pictures.EmptyTransactionsLight />,
    dark: <Pictures.EmptyTransactionsDark />,
  },
  reviews: { light: <Pictures.EmptyReviewsLight />, dark: <Pictures.EmptyReviewsDark /> },
  'orders draft': { light: <Pictures.EmptyDraftsLight />, dark: <Pictures.EmptyDraftsDark /> },
  'orders closed': {
    light: <Pictures.EmptyClosedOrdersLight />,
    dark: <Pictures.EmptyClosedOrdersDark />,
  },
  'writers my': {
    light: <Pictures.EmptySearchLight />,
    dark: <Pictures.EmptyFavouriteWritersDark />,
  },
  'writers blocked': {
    light: <Pictures.EmptyBlockedWritersLight />,
    dark: <Pictures.EmptyBlockedWritersDark />,
  },
};

/** The picture of an empty list; the list of all writers has none. */
export function emptyPicture(type: string | undefined, status: string | undefined, dark: boolean) {
  const named = byList[`${type} ${status}`] ?? byList[`${type}`];
  if (!named && type === 'writers') return null;
  return (named ?? openOrders)[dark ? 'dark' : 'light'];
}
