import { startActivityAsync } from 'expo-intent-launcher';
import { openBrowserAsync } from 'expo-web-browser';
import { Linking, Platform } from 'react-native';

/** Without it Android answers only when the mail app ends, and refuses to open it again. */
const NEW_TASK = 0x10000000;

/** The address that opened the app. */
export async function initialLink(): Promise<string | null> {
  return Linking.getInitialURL();
}

/**
 * Calls `listener` with each link that opens while the app runs. Returns a function that stops it.
 */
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

/** For pages that the phone would hand back to this app if it were asked to open them. */
export async function openInBrowser(url: string) {
  await openBrowserAsync(url);
}

export async function openMailInbox() {
  if (Platform.OS === 'ios') await Linking.openURL('message:');
  else {
    await startActivityAsync('android.intent.action.MAIN', {
      category: 'android.intent.category.APP_EMAIL',
      flags: NEW_TASK,
    });
  }
}

/** The phone's settings page of this app. */
export async function openSettings() {
  await Linking.openSettings();
}
