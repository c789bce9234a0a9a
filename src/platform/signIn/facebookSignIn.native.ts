import { askTrackingPermission } from '../measuring/attribution';
import { settings } from '../settings/settings';
import { NoTrackingConsent, type SocialAccount } from './socialAccount';

const available = Boolean(settings.FACEBOOK_APP_ID);

// Loaded on demand: the SDK crashes an app without a Facebook id as soon as it is loaded.
const loadSdk = () => import('react-native-fbsdk-next');

/** Resolves to nothing when the user cancels. */
export async function signInWithFacebook(): Promise<SocialAccount | undefined> {
  if (!available) throw new Error('This build knows no Facebook app.');
  // Without this consent an iPhone gets no token.
  await askTrackingPermission().catch(() => undefined);
  const { AccessToken, LoginManager } = await loadSdk();
  const { isCancelled } = await LoginManager.logInWithPermissions(['public_profile', 'email']);
  if (isCancelled) return undefined;
  const token = await AccessToken.getCurrentAccessToken();
  if (!token) throw new NoTrackingConsent();
  return { accessToken: token.accessToken };
}

export async function signOutFromFacebook() {
  if (available) (await loadSdk()).LoginManager.logOut();
}
