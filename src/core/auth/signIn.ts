import { remoteConfig } from '@/platform/settings/remoteConfig';
import { HttpClient } from '../http/httpClient';
import { isIOS } from '../isIOS';
import type {
  SignInReply,
  SignUpReply,
  SocialProvider,
  SocialSignInReply,
} from '../records/session';
import { AppConfig } from '../settings/config';
import { Storage } from '../storage';
import { session } from './session';
import { dropSession } from './signOut';
import { startSession } from './startSession';

interface SignInOptions {
  remember_me?: boolean;
  /** Reactivates a deactivated account. */
  activate?: boolean;
}

export interface Credentials extends SignInOptions {
  email: string;
  password: string;
  g_recaptcha_response?: string;
}

export interface NewAccount extends Credentials {
  /** The id of an order begun before signing up. From then on it belongs to this account. */
  front_order_id?: string;
}

export interface SocialCredentials extends SignInOptions {
  /** The provider's token. */
  access_token: string;
  first_name?: string;
  last_name?: string;
  front_order_id?: string;
}

async function signIn<Reply extends SignInReply>(address: string, fields: object) {
  // The phone may hold tokens whose user could never be read.
  await dropSession();
  const reply = await HttpClient.post<Reply>(address, {
    ...fields,
    device_token: await Storage.getData('device_token'),
    client_id: isIOS ? AppConfig.API_CLIENT_ID_IOS : AppConfig.API_CLIENT_ID_ANDROID,
  });
  await startSession(reply);
  return reply;
}

/** Each stores the tokens of the new session. The caller sets who is signed in. */
export const signInRequests = {
  login: (credentials: Credentials) => signIn<SignInReply>('/auth/signin/', credentials),

  registration: (data: NewAccount) =>
    signIn<SignUpReply>('/auth/signup/', { ...data, role: session.role }),

  socAuth: (data: SocialCredentials, provider: SocialProvider) =>
    signIn<SocialSignInReply>(`/social/auth/signin/${provider}/`, {
      ...data,
      role: remoteConfig.getBoolean('app_cut') ? 'applicant' : session.role,
    }),
};
