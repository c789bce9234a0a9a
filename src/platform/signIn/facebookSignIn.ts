import { askProvider } from './providerWindow';
import type { SocialAccount } from './socialAccount';

/** Resolves to nothing when the user cancels. */
export function signInWithFacebook(): Promise<SocialAccount | undefined> {
  return askProvider('facebook');
}

export async function signOutFromFacebook() {}
