import { timeZone } from '@/platform/device/locale';
import { isSuspension } from '../http/apiError';
import { HttpClient } from '../http/httpClient';
import { path } from '../http/path';
import { wholeReply } from '../http/wholeReply';
import type { DeactivateReason, SurveyAnswer, WebSession } from '../records/session';
import type { User } from '../records/user';
import { ownId } from './session';
import { dropSession } from './signOut';

interface ResetLinkRequest {
  email: string;
  g_recaptcha_response?: string;
}

interface PasswordChange {
  new_pwd: string;
  repeat_pwd: string;
  check_password_token: string;
}

interface Deactivation {
  user_id: number;
  is_agree: true;
  check_password_token: string;
}

interface CustomerDeactivation {
  change_state_reason: number;
  comment_for_reason?: string;
  check_password_token: string;
}

export const sessionRequests = {
  /** Reads the signed-in user without making it the current one. */
  getUser: () =>
    wholeReply(HttpClient.get<User>('/auth/user/'), 'id', 'role').catch(async (failure) => {
      // A suspended user may not sign in, so no session stays on the phone.
      if (isSuspension(failure)) await dropSession();
      throw failure;
    }),

  sendResetLink: (params: ResetLinkRequest) =>
    HttpClient.get('/auth/forgot-password/', { ...params }),

  deviceTokenChange: (pushToken: string) =>
    HttpClient.put('/auth/device-token/add/', { device_token: pushToken }),

  verifyEmail: (token: string) =>
    HttpClient.post('/auth/verify-email/', { timezone: timeZone(), token }),

  changePassword: (data: PasswordChange) => HttpClient.patch('/auth/change-password/', data),

  changePasswordToken: (password: string, confirmPassword: string, token: string) =>
    HttpClient.post('/auth/change-password-by-token/', {
      confirmPassword,
      password,
      timezone: timeZone(),
      token,
    }),

  /** Ends the session on the server only; `signOut` ends everything. */
  logout: () => HttpClient.get('/auth/logout/'),

  authTime: () => HttpClient.get<{ time: string }>('/auth/time/'),

  setAnswer: (answer: SurveyAnswer) => HttpClient.post('/user/create-survey-source/', answer),

  getAllSession: () => HttpClient.get<WebSession[]>('/auth/sessions/'),

  postEndSession: (sessionKey: string) =>
    HttpClient.post('/auth/sessions/', { session_key: sessionKey }),

  /** Ends every session of the user, this one too. */
  logOutAllSession: () => HttpClient.delete('/auth/sessions/'),

  /** The token of the feedback board. */
  getSleekplanToken: () => HttpClient.get<{ token: string }>('/sleekplan/token/'),

  canDeactivateAccount: async () => HttpClient.get(path`/user/${ownId()}/can-deactivate/`),

  deactivateAccount: async (data: Deactivation) =>
    HttpClient.put(path`/user/${ownId()}/deactivate/`, data),

  getDeactivateReasons: async () =>
    HttpClient.get<{ deactivate_account_reasons: DeactivateReason[] }>(
      path`/user/${ownId()}/change-state-reasons-list/`,
    ),

  customerDeactivateAccount: async (data: CustomerDeactivation) =>
    HttpClient.put(path`/user/${ownId()}/customer/deactivate/`, data),
};
