import { navigate, sameScreenLater } from '@/core/navigation';
import { Profile } from '@/core/profile';
import { translate } from '@/core/texts';
import { showAlert } from '@/platform/screen/alert';
import { confirm } from '@/ui/confirm';
import { sendOwnResetLink } from '../password/sendOwnResetLink';

function tellSent(email: string) {
  const text = `Check ${email} inbox for instructions from us on how to set your password.`;
  showAlert(translate('ADD_EMAIL.CHECK'), text, [{ text: 'Got It' }]);
}

/** The second factor needs a password and a confirmed phone number; what is missing comes first. */
export async function openTwoFactor(run: (work: () => Promise<unknown>) => Promise<boolean>) {
  const isReady = Profile.isConfirmPhone && !Profile.currentAccountValue?.set_password;
  const isStillHere = sameScreenLater();
  // What is missing may have been added on the web since.
  if (!isReady && !(await run(() => Profile.getUserAccount()))) return;
  const account = Profile.currentAccountValue;
  if (!account || !isStillHere()) return;

  if (account.set_password) {
    const question = {
      title: translate('UNLINK_ACC.SET_PASS'),
      text: translate('CHANGE_PASSWORD.INSTR_RESET'),
      yes: translate('CHANGE_PASSWORD.SEND_MAIL'),
    };
    confirm(question, async () => {
      await run(async () => tellSent(await sendOwnResetLink()));
    });
  } else if (Profile.isConfirmPhone) navigate('CheckPassword');
  else {
    const question = {
      title: translate('TWO_FACTOR.PHONE_VERIFICATION'),
      text: translate('TWO_FACTOR.GO_PHONE_VERIFICATION'),
      yes: translate('VERIFY.PHONE'),
    };
    confirm(question, () =>
      navigate('CheckUserPasswordScreen', { type: 'phone', returnTo: '2fa' }),
    );
  }
}
