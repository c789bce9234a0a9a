import {
  identifyMessengerUser,
  type MessengerUser,
  sendMessengerToken,
} from '@/platform/messenger/messenger';
import { sameSessionLater, signedOut } from '../auth/session';

/** The messenger takes the token only for a user whom it knows, and either may come first. */
let userId: string | undefined;
let pushToken: string | undefined;

signedOut.subscribe(() => {
  userId = undefined;
  pushToken = undefined;
});

export async function tellMessengerUser(user: MessengerUser) {
  const isSameSession = sameSessionLater();
  await identifyMessengerUser(user);
  if (userId === user.id || !isSameSession()) return;
  userId = user.id;
  if (pushToken) await sendMessengerToken(pushToken);
}

export async function tellMessengerToken(token: string) {
  pushToken = token;
  if (userId) await sendMessengerToken(token);
}
