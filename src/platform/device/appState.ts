import { AppState, Appearance, type AppStateStatus } from 'react-native';

type ColorScheme = 'light' | 'dark';

export function appState(): AppStateStatus {
  return AppState.currentState;
}

/** Returns a function that stops listening. */
export function onAppStateChange(listener: (state: AppStateStatus) => void) {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription?.remove();
}

// Browsers let no page choose their scheme, so the app's choice is kept here.
let chosen: ColorScheme | undefined;

/** The color scheme in use: the app's own choice or the system's. Dark if the system has none. */
export function colorScheme(): ColorScheme {
  return chosen ?? (Appearance.getColorScheme() === 'light' ? 'light' : 'dark');
}

/** Makes everything that the system draws follow the app's theme, or the phone's own again. */
export function setColorScheme(scheme?: ColorScheme) {
  chosen = scheme;
  if (typeof document !== 'undefined') document.documentElement.style.colorScheme = scheme ?? '';
}
