import { openMailInbox, openUrl } from '@/platform/web/links';
import { showProblem } from '../failures/errorHandler';

/** Mail apps by the provider in the address. */
const MAIL_APPS = new Map([
  ['gmail', 'googlegmail://'],
  ['yahoo', 'ymail://'],
]);

/** Opens the app in which a mail to this address arrives. */
export async function openMailService(email: string) {
  const [provider = ''] = email.slice(email.indexOf('@') + 1).split('.', 1);
  const app = MAIL_APPS.get(provider);
  try {
    if (app) return await openUrl(app);
  } catch {
    // The app is not installed.
  }
  try {
    await openMailInbox();
  } catch {
    showProblem('No mail app was found. Please check your inbox in another way.');
  }
}
