import { Auth } from '@/core/auth';
import { hasSessionEnded } from '@/core/auth/hasSessionEnded';
import { ApiError, isRefusal, isUnanswered } from '@/core/http/apiError';
import { later } from '@/core/later';
import { returnTo, type Routes } from '@/core/navigation';
import { translate } from '@/core/texts';
import { showAlert } from '@/platform/screen/alert';
import { rereadAccount } from '../contacts/rereadAccount';

const ALERT_DELAY_MS = 500;

/** Leaves the screen that a mailed link has opened. The link works signed in and signed out. */
async function leaveByLink(goBack: () => void) {
  // The new password may have ended the session on this phone, too.
  const mustSignIn = !Auth.currentUserValue || (await hasSessionEnded());
  goBack();
  if (mustSignIn) returnTo('Auth', { screen: 'Login' });
  else void rereadAccount();
}

const CHANGED = [
  translate('CHANGE_PASSWORD.PASS_CHANGED'),
  translate('CHANGE_PASSWORD.CHANGED'),
] as const;

const PROBABLY_CHANGED = [
  'Please try the password that you typed first',
  'The connection was lost then, and it is probably set already. If you cannot sign in with it, use “Forgot password?”.',
] as const;

const maybeChanged = new ApiError('unanswered', {
  message:
    'The connection was lost, so we cannot tell whether your new password is set. Please press “Continue” again to find out',
});

/** Proofs whose request was not answered. A proof works only once, and may be used up already. */
const unanswered = new Set<string>();

/** Sends the change. Resolves with the title and text that say whether the password is set. */
async function send(proof: string, request: (proof: string) => Promise<unknown>) {
  try {
    await request(proof);
    return CHANGED;
  } catch (failure) {
    if (isUnanswered(failure)) {
      unanswered.add(proof);
      throw maybeChanged;
    }
    // Without an `error_map`, the refusal is not about the new password: the proof is used up.
    if (isRefusal(failure) && unanswered.has(proof) && !failure.error_map) {
      return PROBABLY_CHANGED;
    }
    throw failure;
  }
}

/**
 * Sets the password with the given proof, and leaves the screen once the user has read the result.
 */
export async function changePassword(
  proof: Routes['PasswordChangeScreen'],
  password: string,
  repeated: string,
  goBack: () => void,
) {
  const isByLink = 'email_token' in proof;
  const [title, text] = isByLink
    ? await send(proof.email_token, (token) => Auth.changePasswordToken(password, repeated, token))
    : await send(proof.token, (check_password_token) =>
        Auth.changePassword({ new_pwd: password, repeat_pwd: repeated, check_password_token }),
      );
  // From now on the account has a password, which other changes ask for.
  if (!isByLink) void rereadAccount();
  const goOn = isByLink ? () => leaveByLink(goBack) : () => returnTo('RootSettingsScreen');
  await later(ALERT_DELAY_MS);
  showAlert(title, text, [{ text: translate('GOT_IT'), onPress: () => void goOn() }]);
}
