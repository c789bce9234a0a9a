import { AppConfig } from '@/core/settings/config';

/** The page of the feedback board, signed in with the user's token. */
export function boardAddress(token: string, isDark: boolean) {
  const { BILLING, mode, sleekplan } = AppConfig;
  const appId = mode === 'dev' ? sleekplan.dev : sleekplan.prod;
  const query = [
    `appid=${encodeURIComponent(appId)}`,
    `token=${encodeURIComponent(token)}`,
    `mode=${isDark ? 'dark' : 'light'}`,
  ];
  return `${BILLING}/inapp-sleekplan.html?${query.join('&')}`;
}
