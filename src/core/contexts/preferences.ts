import { createContext } from 'react';

interface Preferences {
  isThemeDark: boolean;
  toggleTheme: () => void;
}

/** The theme in force and its switch; the root provides both. */
export const PreferencesContext = createContext<Preferences>({
  isThemeDark: false,
  toggleTheme: () => undefined,
});
