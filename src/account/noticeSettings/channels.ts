import type { NotificationGroup } from '@/core/records/account';
import type { TextKey } from '@/core/texts';

export type ChannelField = Exclude<keyof NotificationGroup, 'id'>;

export interface Channel {
  field: ChannelField;
  title: string;
  /** The contact that must be confirmed for this channel. */
  needs?: 'phone' | 'email';
  /** Shown while that contact is not confirmed. */
  missing?: string;
}

/** The ways in which notices reach the user, from top to bottom. */
export const channels: Channel[] = [
  {
    field: 'sms',
    title: 'SMS',
    needs: 'phone',
    missing: 'Validate your phone for receiving notification sms.',
  },
  { field: 'inapp', title: 'In-App' },
  {
    field: 'email',
    title: 'Email',
    needs: 'email',
    missing: 'Validate your email for receiving notification email.',
  },
  { field: 'push', title: 'Push' },
  { field: 'pop_up', title: 'Pop-Up' },
];

/** The names of the groups of notifications, in the order of the groups' ids. */
export const groupNames: TextKey[] = [
  'NOTIFICATIONS_SETTINGS.BILLING',
  'NOTIFICATIONS_SETTINGS.ORDERS',
  'NOTIFICATIONS_SETTINGS.CHAT',
];
