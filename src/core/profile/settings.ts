import { ownId } from '../auth/session';
import { HttpClient } from '../http/httpClient';
import { path } from '../http/path';
import type { AccountChanges, NotificationGroup, UploadTicket } from '../records/account';
import type { NightMode } from '../records/user';

/** The account's own fields, its picture and the channels of its notifications. */
export const settingsRequests = {
  saveProfilePartialy: (changes: AccountChanges) => HttpClient.patch('/user/account/', changes),

  changeDarkMode: (night_mode: NightMode) => HttpClient.put('/user/account/', { night_mode }),

  getNotificationSettings: async () =>
    HttpClient.get<NotificationGroup[]>(path`/notify/groups/list/${ownId()}/`),

  saveNotificationGroups: async (group: NotificationGroup) =>
    HttpClient.put(path`/notify/groups/update/${group.id}/`, group),

  preUploadAvatar: async () =>
    HttpClient.post<UploadTicket>(path`/user/${ownId()}/avatar/`, {
      file_name: `avatar${ownId()}.png`,
      content_type: 'image/png',
    }),

  deleteAvatar: async () => HttpClient.delete(path`/user/${ownId()}/avatar/delete/`),
};
