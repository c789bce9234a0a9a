import { Alert, AppState, Platform } from 'react-native';
import type { AlertButton } from './alertButton';

type Show = () => void;

/** Alerts that a later one has replaced before they were answered. */
const covered: Show[] = [];
let latest: Show | undefined;

function whenInFront(show: Show) {
  if (AppState.currentState !== 'background') return show();
  const subscription = AppState.addEventListener('change', (state) => {
    if (state !== 'active') return;
    subscription.remove();
    show();
  });
}

/** Android has room for one alert only, and loses those that come while the app is not in front. */
function showOnAndroid(title: string, message: string | undefined, buttons: AlertButton[]) {
  const answers = buttons.map((button) => ({
    ...button,
    onPress: () => {
      covered.pop()?.();
      button.onPress?.();
    },
  }));
  const show = () => {
    latest = show;
    Alert.alert(title, message, answers, {
      onDismiss: () => {
        if (latest !== show) covered.push(show);
      },
    });
  };
  whenInFront(show);
}

/** The system's alert. Each button closes it; without buttons it has one, "OK". */
export function showAlert(title: string, message?: string, buttons: AlertButton[] = []) {
  const shown = buttons.length > 0 ? buttons : [{ text: 'OK' }];
  if (Platform.OS === 'android') showOnAndroid(title, message, shown);
  else Alert.alert(title, message, shown);
}
