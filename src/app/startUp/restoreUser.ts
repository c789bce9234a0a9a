import { isRefusal } from '@/core/apiError';
import { Auth } from '@/core/auth';
import { sameSessionLater } from '@/core/auth/session';
import { AppConfig } from '@/core/config';
import type { NightMode, User } from '@/core/records/user';
import { finishSignOut, signOut } from '@/core/signOut';
import { Storage } from '@/core/storage';
import { sendMessengerToken } from '@/platform/messenger';
import { enterApp } from './enterApp';

async function storedUser() {
  try {
    const user = JSON.parse((await Storage.getData('user')) ?? 'null') as User | null;
    return typeof user?.id === 'number' && user.role ? user : null;
  } catch {
    return null;
  }
}

/** Asks the server who is signed in. Without an answer the stored user stays. */
async function checkUser(stored: User | null) {
  if (!stored && !(await finishSignOut())) return undefined;
  // The user may have signed out, and another one in, before the answer comes.
  const isSameSession = sameSessionLater();
  try {
    const user = await Auth.getUser();
    return isSameSession() ? user : undefined;
  } catch (failure) {
    if (stored && isSameSession() && isRefusal(failure)) await signOut();
    return undefined;
  }
}

/** Opens the shell for a stored user at once, then has the server confirm it. */
export async function restoreUser(setNightMode: (mode?: NightMode) => void) {
  const stored = await storedUser();
  if (stored) {
    Auth.setCurrentUserValue(stored);
    setNightMode(stored.night_mode);
    enterApp(stored);
  }
  const user = await checkUser(stored);
  if (!user) return;
  Auth.setCurrentUserValue(user);
  if (!stored) enterApp(user);
}

/** Tells the server which phone the user is on. */
export async function checkUserToken() {
  const token = await Storage.getData('device_token');
  if (!token || !(await Storage.getData('user'))) return;
  await Auth.deviceTokenChange(token);
  if (AppConfig.mode === 'prod') await sendMessengerToken(token);
}
