import { Auth } from '@/core/auth';
import { signedOut } from '@/core/auth/session';
import { tellMessengerToken } from '@/core/profile/tellMessenger';
import { AppConfig } from '@/core/settings/config';

let known: string | undefined;

signedOut.subscribe(() => {
  known = undefined;
});

/** Tells the server and the messenger how to reach the user on this phone, unless they know. */
export async function reportPushToken(token: string) {
  if (token === known) return;
  await Auth.deviceTokenChange(token);
  known = token;
  if (AppConfig.mode === 'prod') await tellMessengerToken(token);
}
