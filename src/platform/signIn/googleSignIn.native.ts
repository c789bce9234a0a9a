import {
  GoogleSignin,
  isErrorWithCode,
  isSuccessResponse,
  statusCodes,
} from '@react-native-google-signin/google-signin';
import { settings } from '../settings/settings';
import { NoPlayServices, SignInUnderWay, type SocialAccount } from './socialAccount';

const EMAIL_SCOPE = 'https://www.googleapis.com/auth/userinfo.email';

export function configureGoogle(webClientId: string) {
  if (webClientId) {
    GoogleSignin.configure({ scopes: [EMAIL_SCOPE], webClientId, offlineAccess: true });
  }
}

/** Resolves to nothing when the user cancels. */
export async function signInWithGoogle(): Promise<SocialAccount | undefined> {
  // Without this id the SDK crashes the app on an iPhone.
  if (!settings.GOOGLE_CLIENT_ID) throw new Error('This build knows no Google client.');
  try {
    await GoogleSignin.hasPlayServices();
    if (!isSuccessResponse(await GoogleSignin.signIn())) return undefined;
    const { accessToken } = await GoogleSignin.getTokens();
    // Android would hand out this token again at later sign-ins, even after it has expired.
    await GoogleSignin.clearCachedAccessToken(accessToken).catch(() => {});
    return { accessToken };
  } catch (error) {
    const code = isErrorWithCode(error) ? error.code : undefined;
    if (code === statusCodes.SIGN_IN_CANCELLED) return undefined;
    if (code === statusCodes.IN_PROGRESS) throw new SignInUnderWay();
    if (code === statusCodes.PLAY_SERVICES_NOT_AVAILABLE) throw new NoPlayServices();
    throw error;
  }
}

export async function signOutFromGoogle() {
  if (GoogleSignin.hasPreviousSignIn()) await GoogleSignin.signOut();
}
