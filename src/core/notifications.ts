import { ownId } from './auth/session';
import { HttpClient } from './http/httpClient';
import { path } from './http/path';
import { InfiniteList } from './lists/infiniteList';
import { onFrames } from './live/onFrames';
import { SocketStream } from './live/socketNames';
import type { InAppNotification } from './records/notification';

/** The server's short messages to the signed-in user. */
export const Notifications = {
  getNotifications: () => new InfiniteList<InAppNotification>(path`/notify/inapp/list/${ownId()}/`),

  readNotifications: async (array: number[]) => HttpClient.post('/notify/inapp/read/', { array }),

  /** Marks all as read, although it is a GET. */
  readAllInAppNotifications: async () => HttpClient.get('/notify/inapp/all/'),

  /** Calls `take` with live notifications, newest first. Returns a function that ends this. */
  inAppSocketNotifications: (take: (arrived: InAppNotification[]) => void) =>
    onFrames(SocketStream.IN_APP, (payload) => take([payload].flat())),
};
