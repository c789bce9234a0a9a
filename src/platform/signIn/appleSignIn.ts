import type { SocialAccount } from './socialAccount';

/** A browser counts as Android, where there is no Apple sign-in. */
export const hasAppleSignIn = false;

/** Resolves to nothing when the user cancels. */
export async function signInWithApple(): Promise<SocialAccount | undefined> {
  throw new Error('There is no Apple sign-in here.');
}
