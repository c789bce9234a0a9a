import { appEvents } from '@/core/live/appEvents';
import { Profile } from '@/core/profile';

declare module '@/core/live/appEvents' {
  interface AppEvents {
    /** The e-mail addresses or phone numbers of the account have changed. */
    account: [];
  }
}

/**
 * Reads the account after its contacts have changed, for all screens that show them. Resolves with
 * whether that worked; otherwise they keep what they know.
 */
export async function rereadAccount() {
  try {
    await Profile.getUserAccount();
    appEvents.emit('account');
    return true;
  } catch (failure) {
    console.log('Account', failure);
    return false;
  }
}
