import { BackHandler } from 'react-native';

/** Takes over the phone's back button until the returned function is called. */
export function onBackPress(listener: () => void) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    listener();
    return true;
  });
  return () => subscription.remove();
}

/** The navigation follows the phone's back button by itself. */
export function followBackButton(_goBack: () => boolean) {}

/** On a phone, the pages of outside services do not change the app's history. */
export function catchBackButton() {}
