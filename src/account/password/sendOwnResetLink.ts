import { Auth } from '@/core/auth';

/** Mails the user a link to set a password, and resolves with the address that it went to. */
export async function sendOwnResetLink() {
  // Another address may have been confirmed on the web since.
  const { email } = await Auth.getUser();
  Auth.update({ email });
  await Auth.sendResetLink({ email });
  return email;
}
