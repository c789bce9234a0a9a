import { Auth } from '@/core/auth';
import { signedOut } from '@/core/auth/session';
import { tellMessengerToken } from '@/core/profile/tellMessenger';
import { AppConfig } from '@/core/settings/config';

let known: string | undefined;

signedOut.subscribe(() => {
  known = undefined;
});

/** Sends the phone's push token to the server and the messenger, unless they have it already. */
export async function reportPushToken(token: string) {
  if (token === known) return;
  await Auth.deviceTokenChange(token);
  known = token;
  if (AppConfig.mode === 'prod') await tellMessengerToken(token);
}
