import { logged } from '@/core/log';
import { Profile } from '@/core/profile';
import type { User } from '@/core/records/user';
import { colorScheme } from '@/platform/device/appState';

/**
 * The server gives every new account the light theme. This keeps the theme that the user has seen
 * so far.
 */
export function keepTheme(user: User): User {
  const night_mode = colorScheme();
  if (user.night_mode !== night_mode) {
    Profile.changeDarkMode(night_mode).catch(logged('Keep the theme'));
  }
  return { ...user, night_mode };
}
