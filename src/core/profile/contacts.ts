import { ownId } from '../auth/session';
import { HttpClient } from '../http/httpClient';
import { path } from '../http/path';
import type { AccountInfo } from '../records/account';
import { AppConfig } from '../settings/config';

interface NewEmail {
  email: string;
  action: 'add';
  check_password_token: string;
}

/** The user's e-mail addresses and phone numbers. */
export const contactRequests = {
  addEmail: async (data: NewEmail) => HttpClient.put(path`/user/${ownId()}/change_email/`, data),

  /** Resolves with the account as it is afterwards. */
  removeEmail: async (email: string) => {
    await HttpClient.put(path`/user/${ownId()}/change_email/`, { email, action: 'delete' });
    return HttpClient.get<AccountInfo>('/user/account/');
  },

  resendLinkEmail: (email: string) => HttpClient.post('/auth/verify-email/resend/', { email }),

  addPhone: async (phone: string, check_password_token: string, g_recaptcha_response?: string) =>
    HttpClient.put(path`/user/${ownId()}/phone/add/`, {
      phone,
      check_password_token,
      g_recaptcha_response,
    }),

  removePhone: async (phone: string) =>
    HttpClient.put(path`/user/${ownId()}/phone/delete/`, { phone }),

  resendCodePhone: async (phone: string, g_recaptcha_response?: string) =>
    HttpClient.put<{ seconds_to_next_sending: number }>(path`/user/${ownId()}/phone/resend/`, {
      phone,
      g_recaptcha_response,
    }),

  verifyPhone: async (data: { key: string; phone: string }) =>
    HttpClient.put(path`/user/${ownId()}/phone/verify/`, data),

  /** For development builds, which show the code that was just sent. Not in production builds. */
  getPhoneCode: async (phone: string) =>
    process.env.EXPO_PUBLIC_MODE !== 'prod' && AppConfig.mode === 'dev'
      ? HttpClient.get<{ code: string }>('/check-phone-code/', { phone })
      : undefined,
};
