import { askProvider } from './providerWindow';
import type { SocialAccount } from './socialAccount';

/** The browser's stand-in needs no settings. */
export function configureGoogle(_webClientId: string) {}

/** Resolves to nothing when the user cancels. */
export function signInWithGoogle(): Promise<SocialAccount | undefined> {
  return askProvider('google');
}

export async function signOutFromGoogle() {}
