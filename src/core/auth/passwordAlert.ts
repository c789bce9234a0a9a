import { showAlert } from '@/platform/screen/alert';
import { handleError } from '../failures/errorHandler';
import { showFlash } from '../failures/flash';
import { translate } from '../texts';
import { sessionRequests } from './requests';
import { session } from './session';

async function sendLink() {
  try {
    await sessionRequests.sendResetLink({ email: session.user?.email ?? '' });
    showFlash('The link was successfully sent to the mail', 'success');
  } catch (failure) {
    handleError(failure);
  }
}

/** Offers the signed-in user a link that resets the password. */
export function forgotPass() {
  showAlert(
    translate('CHANGE_PASSWORD.FORGOT'),
    'You will receive email with instructions from us on how to reset your password.',
    [
      { text: translate('CANCEL'), style: 'cancel' },
      { text: translate('CHANGE_PASSWORD.SEND_MAIL'), onPress: () => void sendLink() },
    ],
  );
}
