import { useEffect, useState } from 'react';
import { signedOut } from '@/core/auth/session';
import type { NightMode } from '@/core/records/user';
import { colorScheme } from '@/platform/appState';
import { useAppReturn } from '@/ui/useAppReturn';

/** The app's theme: the phone's, the user's own, or the one switched to since. */
export function useAppTheme() {
  const [schemeAtStart] = useState(colorScheme);
  const [scheme, setScheme] = useState<NightMode | undefined>(schemeAtStart);
  const [isThemeDark, setThemeDark] = useState(schemeAtStart !== 'light');

  /** Setting the value that holds already does not undo a switch by hand. */
  const changeScheme = (next?: NightMode) => {
    if (next === scheme) return;
    setScheme(next);
    setThemeDark(next !== 'light');
  };

  useEffect(
    () =>
      signedOut.subscribe(() => {
        setScheme(schemeAtStart);
        setThemeDark(schemeAtStart !== 'light');
      }),
    [schemeAtStart],
  );

  useAppReturn(() => {
    const current = colorScheme();
    if (current !== schemeAtStart) changeScheme(current);
  });

  return { isThemeDark, changeScheme, toggleTheme: () => setThemeDark((dark) => !dark) };
}
