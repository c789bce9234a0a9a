import { AppState, Appearance, type AppStateStatus } from 'react-native';

type ColorScheme = 'light' | 'dark';

export function appState(): AppStateStatus {
  return AppState.currentState;
}

/** Returns the way to stop listening. */
export function onAppStateChange(listener: (state: AppStateStatus) => void) {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
}

/** The scheme that the system draws in, the app's own choice included; dark where it has none. */
export function colorScheme(): ColorScheme {
  return Appearance.getColorScheme() === 'light' ? 'light' : 'dark';
}

/** Makes everything that the system draws follow the app's theme, or the phone's own again. */
export function setColorScheme(scheme?: ColorScheme) {
  Appearance.setColorScheme(scheme ?? 'unspecified');
}
