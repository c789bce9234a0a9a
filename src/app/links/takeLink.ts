import { logged } from '@/core/log';
import { AppConfig } from '@/core/settings/config';
import { openInBrowser } from '@/platform/web/links';
import { handleDeepLink } from './handleDeepLink';

/** The pages of the web site that the app has a screen for, as path and query. */
const APP_PAGES = [
  /^\/auth\/(login|register)\b/,
  /^\/auth\/change-password\?email_token=/,
  /^\/customer\/order\/\d+(?!\w)/,
  /^\/order\/\d+(?!\w).*\?switch_to_open=True/,
];

/** Whether this page of the web site has no screen in the app. Phones hand those over, too. */
function isOtherPage(url: string) {
  const [, host = '', page = ''] = /^https:\/\/([^/?#]+)([^#]*)/.exec(url) ?? [];
  const domain = AppConfig.webDomain;
  const isOurs = domain !== '' && (host === domain || host.endsWith(`.${domain}`));
  return isOurs && !APP_PAGES.some((pattern) => pattern.test(page));
}

/** Acts on a link that reached the app, or leaves it to the browser. */
export function takeLink(url: string | null) {
  if (!url || !isOtherPage(url)) return handleDeepLink(url);
  openInBrowser(url).catch(logged('Open a link in the browser'));
}
