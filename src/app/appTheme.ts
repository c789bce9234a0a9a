import { session, signedOut, userChanged } from '@/core/auth/session';
import { ValueSubject } from '@/core/live/subject';
import { useValue } from '@/core/live/useValue';
import type { NightMode } from '@/core/records/user';
import { colorScheme } from '@/platform/device/appState';
import { useAppReturn } from '@/ui/useAppReturn';

const themeOf = (scheme?: NightMode) => ({ scheme, isDark: scheme !== 'light' });

const schemeAtStart = colorScheme();
const theme = new ValueSubject(themeOf(schemeAtStart));

/** Takes over the phone's or the account's scheme. The one in force does not undo a switch by hand. */
export function setScheme(next?: NightMode) {
  if (next !== theme.value.scheme) theme.next(themeOf(next));
}

/** The user's switch. */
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
