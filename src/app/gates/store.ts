import { isIOS } from '@/core/isIOS';
import { AppConfig } from '@/core/settings/config';
import { openUrl } from '@/platform/web/links';

export const storeName = isIOS ? 'App Store' : 'Play Market';

/** Opens the app's page in the platform's store. */
export function openApp() {
  return openUrl(isIOS ? AppConfig.iosMarket : AppConfig.playMarket);
}
