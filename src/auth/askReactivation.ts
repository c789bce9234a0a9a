import { confirm } from '@/ui/confirm';

/** Asks whether a deactivated account shall be used again. */
export function askReactivation(reactivate: () => void) {
  const question = {
    title: 'Your account has been deactivated.',
    text: 'Would you like to reactivate this account?',
    yes: 'Yes',
    no: 'No',
  };
  confirm(question, reactivate);
}
