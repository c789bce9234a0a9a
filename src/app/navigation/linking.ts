import type { LinkingOptions } from '@react-navigation/native';
import { isAppClosed } from '@/core/navigation';
import { AppConfig } from '@/core/settings/config';

type Linking = LinkingOptions<object>;

const domain = AppConfig.webDomain;

/** The links that the navigation container opens itself; `takeLink` takes care of the others. */
export const linking: Linking = {
  // In a browser the address only says where to start: its history must not bring back the
  // screens of a user who has signed out.
  enabled: typeof document === 'undefined',
  filter: () => !isAppClosed(),
  prefixes: [
    'qvl://',
    'quorvel://',
    ...(domain ? [`https://*.${domain}`, `https://${domain}`] : []),
  ],
  config: {
    screens: {
      Auth: {
        initialRouteName: 'Welcome',
        screens: { Login: 'auth/login', Register: 'auth/register' },
      },
    },
  },
};
