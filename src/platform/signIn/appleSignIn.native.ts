import * as Apple from 'expo-apple-authentication';
import { Platform } from 'react-native';
import type { SocialAccount } from './socialAccount';

// Apple reports a cancel with either of these.
const CANCELLED = ['ERR_REQUEST_CANCELED', 'ERR_REQUEST_UNKNOWN'];

/** Every iOS on which the app runs has it. */
export const hasAppleSignIn = Platform.OS === 'ios';

/** Resolves to nothing when the user cancels. The name comes only with the very first sign-in. */
export async function signInWithApple(): Promise<SocialAccount | undefined> {
  const { EMAIL, FULL_NAME } = Apple.AppleAuthenticationScope;
  try {
    const { identityToken, fullName } = await Apple.signInAsync({
      requestedScopes: [EMAIL, FULL_NAME],
    });
    if (!identityToken) throw new Error('Apple sent no identity token.');
    const { givenName, familyName } = fullName ?? {};
    const named = givenName && familyName;
    return {
      accessToken: identityToken,
      ...(named && { firstName: givenName, lastName: familyName }),
    };
  } catch (error) {
    if (CANCELLED.includes((error as { code?: string }).code ?? '')) return undefined;
    throw error;
  }
}
