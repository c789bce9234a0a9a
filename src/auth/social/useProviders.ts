import { useRemoteSwitch } from '@/core/settings/remoteSwitch';
import { remoteConfig } from '@/platform/settings/remoteConfig';
import { hasAppleSignIn } from '@/platform/signIn/appleSignIn';
import { apple, facebook, google, type Provider } from './providers';

/** The providers to offer, and which of them the operators have turned off. */
export function useProviders() {
  const isAppCut = useRemoteSwitch('app_cut');
  const hasAppleSwitch = useRemoteSwitch(apple.remoteKey);

  const offered = isAppCut ? [] : [google, facebook];
  if (hasAppleSignIn && hasAppleSwitch) offered.push(apple);
  return {
    offered,
    isTurnedOff: ({ remoteKey }: Provider) => !remoteConfig.getBoolean(remoteKey),
  };
}
