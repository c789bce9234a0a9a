import { useEffect, useEffectEvent, useState } from 'react';
import type { NightMode } from '@/core/records/user';
import { colorScheme, onAppStateChange } from '@/platform/appState';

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

  const followPhone = useEffectEvent(() => {
    const current = colorScheme();
    if (current !== schemeAtStart) changeScheme(current);
  });
  useEffect(
    () =>
      onAppStateChange((state) => {
        if (state === 'active') followPhone();
      }),
    [],
  );

  return { isThemeDark, changeScheme, toggleTheme: () => setThemeDark((dark) => !dark) };
}
