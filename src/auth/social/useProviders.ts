import { useEffect, useState } from 'react';
import { useRemoteSwitch } from '@/core/settings/remoteSwitch';
import { canSignInWithApple } from '@/platform/appleSignIn';
import { remoteConfig } from '@/platform/remoteConfig';
import { apple, facebook, google, type Provider } from './providers';

/** At the very first start the remote values are still on their way. */
const SWITCHES_DELAY_MS = 1000;

/** The providers to offer, and which of them the operators have turned off. */
export function useProviders() {
  const isAppCut = useRemoteSwitch('app_cut');
  const [hasApple, setHasApple] = useState(false);
  const [turnedOff, setTurnedOff] = useState<Provider[]>([]);

  useEffect(() => {
    canSignInWithApple().then(setHasApple, () => undefined);
    const timer = setTimeout(() => {
      const isOff = ({ remoteKey }: Provider) => !remoteConfig.getBoolean(remoteKey);
      setTurnedOff([google, facebook, apple].filter(isOff));
    }, SWITCHES_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  const offered = isAppCut ? [] : [google, facebook];
  if (hasApple && !turnedOff.includes(apple)) offered.push(apple);
  return { offered, isTurnedOff: (provider: Provider) => turnedOff.includes(provider) };
}
