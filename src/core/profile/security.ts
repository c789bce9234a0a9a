import { ownId } from '../auth/session';
import { startSession } from '../auth/startSession';
import { HttpClient } from '../http/httpClient';
import { path } from '../http/path';
import type { ConfirmedAction, TwoFactorKey } from '../records/account';
import type { TokenPair } from '../records/session';
import { Storage } from '../storage';

interface Confirmation {
  action: ConfirmedAction;
  g_recaptcha_response?: string;
}

type PasswordCheck = Confirmation & { password: string };
export type EmailCodeCheck = Confirmation & { email_otp: string };

/** Authorizes the next sensitive change. */
export interface CheckToken {
  check_password_token: string;
}

/** The password, e-mailed codes and the second factor. */
export const securityRequests = {
  checkPassword: (data: PasswordCheck) =>
    HttpClient.post<CheckToken>('/auth/check-password/', data),

  /** E-mails a one-time code. */
  sendEmailPassCode: async (userId: number) => HttpClient.get(path`/auth/${userId}/email-otp/`),

  confirmCode: async (userId: number, data: EmailCodeCheck) =>
    HttpClient.put<CheckToken>(path`/auth/${userId}/email-otp/`, data),

  twoFaInfo: async (check_password_token: string) =>
    HttpClient.post<TwoFactorKey>(path`/auth/${ownId()}/two-factor-info/`, {
      check_password_token,
    }),

  enableTwoFactor: async (check_password_token: string) =>
    HttpClient.put<TwoFactorKey>(path`/auth/${ownId()}/two-factor-enable/`, {
      check_password_token,
    }),

  verifyTwoFactor: async (secret_key: string, otp: string) =>
    HttpClient.post(path`/auth/${ownId()}/two-factor-enable/`, { secret_key, otp }),

  disableTwoFactor: async (check_password_token: string) =>
    HttpClient.put(path`/auth/${ownId()}/two-factor-disable/`, { check_password_token }),

  /** Completes a sign-in that asked for a code; `token` names that sign-in. */
  verifyTwoFactorLogin: async (token: string, otp: string) => {
    const device_token = await Storage.getData('device_token');
    const reply = await HttpClient.post<TokenPair>('/auth/signin/two-factor/', {
      token,
      otp,
      device_token,
    });
    await startSession(reply);
    return reply;
  },

  twoFactorLoginSms: async (token: string) =>
    HttpClient.post<{ seconds_to_next_sending: number }>('/auth/login/two-factor/sms/', {
      token,
      device_token: await Storage.getData('device_token'),
    }),
};
