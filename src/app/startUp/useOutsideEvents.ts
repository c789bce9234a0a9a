import { useEffect, useEffectEvent, useState } from 'react';
import { gb } from '@/core/featureFlags';
import { setI18nConfig } from '@/core/texts';
import { onLink } from '@/platform/links';
import { onLocaleChange } from '@/platform/locale';
import { onPushOpened } from '@/platform/push';
import { handleDeepLink } from '../links/handleDeepLink';
import { loadRemoteConfiguration } from './remoteConfiguration';
import { navigatePush } from './tappedPush';

/** Follows what reaches the app from outside; returns the newest version that is out. */
export function useOutsideEvents(showEmailVerified: () => void) {
  const [newestVersion, setNewestVersion] = useState('');
  const verified = useEffectEvent(showEmailVerified);

  useEffect(() => {
    void loadRemoteConfiguration().then(setNewestVersion);
    gb.loadFeatures({ autoRefresh: true }).catch((failure: unknown) =>
      console.log('Feature flags', failure),
    );
    const ends = [
      onLink((url) => handleDeepLink(url, () => verified())),
      onPushOpened(navigatePush),
      onLocaleChange(setI18nConfig),
    ];
    return () => ends.forEach((end) => end());
  }, []);

  return newestVersion;
}
