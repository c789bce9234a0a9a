import type { ComponentType } from 'react';
import type { SocialProvider } from '@/core/records/session';
import type { TextKey } from '@/core/texts';
import type { RemoteKey } from '@/platform/settings/configValues';
import { signInWithApple } from '@/platform/signIn/appleSignIn';
import { signInWithFacebook, signOutFromFacebook } from '@/platform/signIn/facebookSignIn';
import { signInWithGoogle, signOutFromGoogle } from '@/platform/signIn/googleSignIn';
import type { SocialAccount } from '@/platform/signIn/socialAccount';
import { AppleLogo, FacebookLogo, GoogleLogo } from './logos';

export interface Provider {
  /** How the server calls it. */
  name: SocialProvider;
  title: string;
  label: TextKey;
  Logo: ComponentType;
  event: string;
  /** The remote value that turns it off. */
  remoteKey: RemoteKey;
  /** Resolves to nothing when the user cancels. */
  signIn: () => Promise<SocialAccount | undefined>;
  failureText: string;
}

// Signing out of the provider lets the user choose another account there next time.

export const leaveGoogle = () => signOutFromGoogle().catch(() => undefined);

async function chooseGoogleAccount() {
  const account = await signInWithGoogle();
  if (!account) await leaveGoogle();
  return account;
}

async function chooseFacebookAccount() {
  try {
    return await signInWithFacebook();
  } catch (failure) {
    await signOutFromFacebook().catch(() => undefined);
    throw failure;
  }
}

export const google: Provider = {
  name: 'google-oauth2',
  title: 'Google',
  label: 'AUTH.GOOGLE',
  Logo: GoogleLogo,
  event: 'soc_auth_google',
  remoteKey: 'soc_auth_google',
  signIn: chooseGoogleAccount,
  failureText: 'Google SDK login failed',
};

export const facebook: Provider = {
  name: 'facebook',
  title: 'Facebook',
  label: 'AUTH.FACEBOOK',
  Logo: FacebookLogo,
  event: 'soc_auth_facebook',
  remoteKey: 'soc_auth_fb',
  signIn: chooseFacebookAccount,
  failureText: 'Facebook SDK login failed',
};

export const apple: Provider = {
  name: 'apple-id',
  title: 'Apple',
  label: 'AUTH.APPLE',
  Logo: AppleLogo,
  event: 'soc_auth_apple_id',
  remoteKey: 'soc_auth_apple',
  signIn: signInWithApple,
  failureText: 'Error Apple SignIn',
};
