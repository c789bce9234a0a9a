import { startActivityAsync } from 'expo-intent-launcher';
import { Linking, Platform } from 'react-native';

/** The address that opened the app. */
export async function initialLink(): Promise<string | null> {
  return Linking.getInitialURL();
}

/** Follows links that reach the running app; returns the way to stop. */
export function onLink(listener: (url: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}

/** Whether anything here can open the address. */
export async function canOpenUrl(url: string) {
  return Linking.canOpenURL(url);
}

/** Rejects when nothing can open the address. */
export async function openUrl(url: string) {
  await Linking.openURL(url);
}

export async function openMailInbox() {
  if (Platform.OS === 'ios') await Linking.openURL('message:');
  else await startActivityAsync('android.intent.action.MAIN', { category: 'android.intent.category.APP_EMAIL' });
}

/** The phone's settings page of this app. */
export async function openSettings() {
  await Linking.openSettings();
}
