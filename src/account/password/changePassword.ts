import { signInHandOver } from '@/auth/signInHandOver';
import { Auth } from '@/core/auth';
import { returnTo, type Routes } from '@/core/navigation';
import { translate } from '@/core/texts';
import { showAlert } from '@/platform/alert';
import { rereadAccount } from '../contacts/rereadAccount';

const ALERT_DELAY_MS = 500;

/** A link works signed in and signed out, and changes nothing about that. */
async function checkUser() {
  try {
    signInHandOver(await Auth.getUser(), { notice: 'nobody' });
  } catch {
    returnTo('Auth', { screen: 'Login' });
  }
}

function tellChanged(goOn: () => unknown) {
  showAlert(translate('CHANGE_PASSWORD.PASS_CHANGED'), translate('CHANGE_PASSWORD.CHANGED'), [
    { text: translate('GOT_IT'), onPress: () => void goOn() },
  ]);
}

/** Sets the password with whatever proves the account's owner, and goes on once that is told. */
export async function changePassword(
  proof: Routes['PasswordChangeScreen'],
  password: string,
  repeated: string,
) {
  if ('email_token' in proof) {
    await Auth.changePasswordToken(password, repeated, proof.email_token);
    setTimeout(() => tellChanged(checkUser), ALERT_DELAY_MS);
    return;
  }
  await Auth.changePassword({
    new_pwd: password,
    repeat_pwd: repeated,
    check_password_token: proof.token,
  });
  // From now on the account has a password, which other changes ask for.
  void rereadAccount();
  setTimeout(() => tellChanged(() => returnTo('RootSettingsScreen')), ALERT_DELAY_MS);
}
