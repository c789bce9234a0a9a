import { HttpClient } from '../http/httpClient';
import type { SocialAccounts } from '../records/account';
import type { SocialProvider } from '../records/session';

interface SocialLink {
  access_token: string;
  first_name?: string;
  last_name?: string;
}

interface LinkedAccounts {
  social_accounts: SocialAccounts;
}

const link = (provider: SocialProvider, data: SocialLink) =>
  HttpClient.post<LinkedAccounts>(`/social/auth/link/${provider}/`, data);

const unlink = (provider: SocialProvider) =>
  HttpClient.post(`/social/auth/disconnect/${provider}/`);

/** The social accounts that the user can sign in with. */
export const socialRequests = {
  getSocials: () => HttpClient.get<LinkedAccounts>('/social/auth/socials/'),

  linkCurrentUserToGoogle: (access_token: string) => link('google-oauth2', { access_token }),
  linkCurrentUserToFacebook: (access_token: string) => link('facebook', { access_token }),
  linkCurrentUserToApple: (data: SocialLink) => link('apple-id', data),

  unLinkToGoogle: () => unlink('google-oauth2'),
  unLinkToFacebook: () => unlink('facebook'),
  unLinkToApple: () => unlink('apple-id'),
};
