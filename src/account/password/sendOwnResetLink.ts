import { Auth } from '@/core/auth';
import { sameSessionLater } from '@/core/auth/session';

/** Mails the user a link to set a password, and resolves with the address that it went to. */
export async function sendOwnResetLink() {
  const isSameSession = sameSessionLater();
  // Another address may have been confirmed on the web since.
  const { email = '' } = (await Auth.getUser()) ?? {};
  if (isSameSession()) Auth.update({ email });
  await Auth.sendResetLink({ email });
  return email;
}
