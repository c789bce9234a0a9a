import { AndroidImportance, setNotificationChannelAsync } from 'expo-notifications';

/** The same name as in `firebase.json`: pushes without a channel use this one, once it exists. */
export const CHANNEL = 'default';

/** Creates the app's only notification channel on Android; iOS has no channels. */
export const openChannel = () =>
  setNotificationChannelAsync(CHANNEL, {
    name: 'Notifications',
    importance: AndroidImportance.HIGH,
  });
