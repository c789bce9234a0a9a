import { showAlert } from '@/platform/alert';

/** Asks whether a deactivated account shall be used again. */
export function askReactivation(reactivate: () => void) {
  showAlert('Your account has been deactivated.', 'Would you like to reactivate this account?', [
    { text: 'No', style: 'cancel' },
    { text: 'Yes', onPress: reactivate },
  ]);
}
