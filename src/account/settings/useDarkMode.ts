import { useContext } from 'react';
import { Auth } from '@/core/auth';
import { oncePerSession } from '@/core/auth/session';
import { PreferencesContext } from '@/core/contexts/preferences';
import { Profile } from '@/core/profile';
import type { NightMode } from '@/core/records/user';
import { SaveQueue } from '@/core/saving/saveQueue';

/** Shared by all visits to the settings, so that the last choice is the one that is kept. */
const keptMode = oncePerSession(
  () =>
    new SaveQueue<'night_mode', NightMode>({
      send: (mode) => Profile.changeDarkMode(mode),
      // The next start opens in the theme of the stored user.
      saved: (_reply, night_mode) => Auth.update({ night_mode }),
    }),
);

/** The theme, which changes at once and is then kept with the account. */
export function useDarkMode() {
  const { isThemeDark, toggleTheme } = useContext(PreferencesContext);

  const toggle = () => {
    toggleTheme();
    keptMode().change('night_mode', isThemeDark ? 'light' : 'dark');
  };

  return { isThemeDark, toggle };
}
