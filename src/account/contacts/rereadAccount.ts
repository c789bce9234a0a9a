import { Auth } from '@/core/auth';
import { appEvents } from '@/core/live/appEvents';
import { log } from '@/core/log';
import { Profile } from '@/core/profile';

declare module '@/core/live/appEvents' {
  interface AppEvents {
    /** The e-mail addresses or phone numbers of the account have changed. */
    account: [];
  }
}

/** Reads the user again if a newly confirmed address has replaced the one to sign in with. */
async function rereadLogin() {
  const { email } = Profile.currentAccountValue ?? {};
  const login = Auth.currentUserValue?.email;
  if (!email || email.some(({ value }) => value === login)) return;
  const user = await Auth.getUser();
  Auth.update({ email: user.email });
}

/**
 * Reads the account after its contacts have changed, for all screens that show them. When that
 * fails they keep what they know.
 */
export async function rereadAccount() {
  try {
    await Profile.getUserAccount();
    appEvents.emit('account');
    await rereadLogin();
  } catch (failure) {
    log('Read the account again', failure);
  }
}
