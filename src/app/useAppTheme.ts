import { useEffect, useEffectEvent, useState } from 'react';
import { session, signedOut, userChanged } from '@/core/auth/session';
import type { NightMode } from '@/core/records/user';
import { colorScheme } from '@/platform/device/appState';
import { useAppReturn } from '@/ui/useAppReturn';

const themeOf = (scheme?: NightMode) => ({ scheme, isDark: scheme !== 'light' });

/** The app's theme: the phone's, the user's own, or the one switched to since. */
export function useAppTheme() {
  const [schemeAtStart] = useState(colorScheme);
  const [{ isDark }, setTheme] = useState(() => themeOf(schemeAtStart));

  /** Setting the value that holds already does not undo a switch by hand. */
  const changeScheme = (next?: NightMode) =>
    setTheme((theme) => (next === theme.scheme ? theme : themeOf(next)));

  useEffect(() => signedOut.subscribe(() => setTheme(themeOf(schemeAtStart))), [schemeAtStart]);

  const followUser = useEffectEvent((mode?: NightMode) => mode && changeScheme(mode));
  useEffect(() => {
    let known = session.user?.id;
    return userChanged.subscribe(() => {
      const { id, night_mode } = session.user ?? {};
      if (id !== known) followUser(night_mode);
      known = id;
    });
  }, []);

  useAppReturn(() => {
    const current = colorScheme();
    if (current !== schemeAtStart) changeScheme(current);
  });

  const toggleTheme = () => setTheme((theme) => ({ ...theme, isDark: !theme.isDark }));

  return { isThemeDark: isDark, changeScheme, toggleTheme };
}
