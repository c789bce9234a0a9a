import { AndroidImportance, setNotificationChannelAsync } from 'expo-notifications';

/** `firebase.json` names it too: pushes that name none come on it, once it is there. */
export const CHANNEL = 'default';

/** Makes the app's one entry among Android's settings for notices; iOS has no such thing. */
export const openChannel = () =>
  setNotificationChannelAsync(CHANNEL, {
    name: 'Notifications',
    importance: AndroidImportance.HIGH,
  });
