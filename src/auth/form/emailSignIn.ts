import { Auth } from '@/core/auth';
import type { Credentials, NewAccount } from '@/core/auth/signIn';
import { showFailure } from '@/core/failures/showFailure';
import { isRefusal } from '@/core/http/apiError';
import { later } from '@/core/later';
import { log } from '@/core/log';
import { askSecondFactor, needsCode, enterApp } from '../enterApp';
import { keepTheme } from '../keepTheme';
import { reportSignIn, reportSignUp } from '../signInTracking';

const ENTER_DELAY_MS = 500;
const SESSION_DELAY_MS = 100;

/** Signs in and opens what comes next. Rejects when the sign-in itself is refused. */
export async function signInByEmail(credentials: Credentials) {
  const reply = await Auth.login(credentials);
  void reportSignIn('email');
  await later(ENTER_DELAY_MS);
  if (needsCode(reply)) askSecondFactor(reply);
  else await Auth.getUser().then((user) => enterApp(user), showFailure);
}

/** The address of a sign-up that may have succeeded although its reply was lost. */
let unconfirmedSignUp: string | undefined;

/** Makes the account, or signs in to the one that has this address and password. */
export async function signUpByEmail(account: NewAccount) {
  const { email } = account;
  const reply = await Auth.registration(account).catch((failure: unknown) => {
    if (!isRefusal(failure)) unconfirmedSignUp = email;
    throw failure;
  });
  if (needsCode(reply)) return askSecondFactor(reply);
  if (reply.new_user) unconfirmedSignUp = email;
  const user = await Auth.getUser();
  await later(ENTER_DELAY_MS);
  // After a lost reply to the first try, the server says that the account existed before.
  const isNew = reply.new_user || (unconfirmedSignUp === email && user.state === 'unverified');
  unconfirmedSignUp = undefined;
  enterApp(isNew ? keepTheme(user) : user, { notice: isNew ? 'everybody' : 'nobody', email });
  if (isNew) void reportSignUp('email');
}

/**
 * Called when the server says that this account is signed in already. Opens the app if that session
 * is on this phone, and resolves with whether it is.
 */
export async function continueSession(email: string) {
  const user = await Auth.getUser().catch((failure: unknown) => {
    log('Look for an open session', failure);
  });
  if (!user || user.email.toLowerCase() !== email.toLowerCase()) return false;
  await later(SESSION_DELAY_MS);
  enterApp(user, { notice: 'nobody' });
  return true;
}
