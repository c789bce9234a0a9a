import { session, signedOut, userChanged } from '@/core/auth/session';
import { ValueSubject } from '@/core/live/subject';
import { useValue } from '@/core/live/useValue';
import type { NightMode } from '@/core/records/user';
import { colorScheme } from '@/platform/device/appState';
import { useAppReturn } from '@/ui/useAppReturn';

const themeOf = (scheme?: NightMode) => ({ scheme, isDark: scheme !== 'light' });

const schemeAtStart = colorScheme();
const theme = new ValueSubject(themeOf(schemeAtStart));

/**
 * Applies the color scheme of the phone or the account. The one already applied is ignored, so that
 * it does not undo the user's own switch.
 */
export function setScheme(next?: NightMode) {
  if (next !== theme.value.scheme) theme.next(themeOf(next));
}

/** Called when the user switches between light and dark. */
export function toggleTheme() {
  theme.next({ ...theme.value, isDark: !theme.value.isDark });
}

signedOut.subscribe(() => theme.next(themeOf(schemeAtStart)));

let userId = session.user?.id;
userChanged.subscribe(() => {
  const { user } = session;
  if (user && user.id !== userId) setScheme(user.night_mode);
  userId = user?.id;
});

/** Whether the app is dark: as the phone is, as the account says, or as the user has switched it. */
export function useAppTheme() {
  useAppReturn(() => {
    const current = colorScheme();
    if (current !== schemeAtStart) setScheme(current);
  });
  return useValue(theme).isDark;
}
