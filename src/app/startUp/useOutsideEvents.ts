import { useEffect } from 'react';
import { logged } from '@/core/log';
import { loadFeatureFlags } from '@/core/settings/featureFlags';
import { setI18nConfig } from '@/core/texts';
import { useLocale } from '@/platform/device/locale';
import { onNoticeTap } from '@/platform/notices/notices';
import { onPushOpened } from '@/platform/notices/push';
import { onLink } from '@/platform/web/links';
import { takeLink } from '../links/takeLink';
import { openTappedNotice } from '../notices/NotificationsHandler';
import { navigatePush } from '../notices/tappedPush';
import { loadRemoteConfiguration } from './remoteConfiguration';

/** Loads the remote configuration and the feature flags, and opens links and tapped notices. */
export function useOutsideEvents() {
  useLocale(setI18nConfig);
  useEffect(() => {
    void loadRemoteConfiguration();
    loadFeatureFlags().catch(logged('Load the feature flags'));
    const ends = [onLink(takeLink), onPushOpened(navigatePush), onNoticeTap(openTappedNotice)];
    return () => ends.forEach((end) => end());
  }, []);
}
