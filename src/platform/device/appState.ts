import { AppState, Appearance, type AppStateStatus } from 'react-native';

type ColorScheme = 'light' | 'dark';

export function appState(): AppStateStatus {
  return AppState.currentState;
}

/** Returns the way to stop listening. */
export function onAppStateChange(listener: (state: AppStateStatus) => void) {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription?.remove();
}

// Browsers let no page choose their scheme, so the app's choice is kept here.
let chosen: ColorScheme | undefined;

/** The scheme that the system draws in, the app's own choice included; dark where it has none. */
export function colorScheme(): ColorScheme {
  return chosen ?? (Appearance.getColorScheme() === 'light' ? 'light' : 'dark');
}

/** Makes everything that the system draws follow the app's theme, or the phone's own again. */
export function setColorScheme(scheme?: ColorScheme) {
  chosen = scheme;
  if (typeof document !== 'undefined') document.documentElement.style.colorScheme = scheme ?? '';
}
