import { z } from 'zod';
import type { ConfirmedAction } from '@/core/records/account';
import { me, meInPath } from '../server/access';
import { requireCheck } from '../server/checks';
import type { Endpoints } from '../server/endpoints';
import { email, newPassword, text } from '../server/fields';
import { refuse, refuseField, validate } from '../server/refusal';
import { accountByEmail, accountById } from '../server/world';
import { mailPasswordLink, sendCode, takeCode } from './mail';

const EMAIL_CODE_DIGITS = 6;

const action = z.enum([
  'change_email',
  'add_phone',
  'change_password',
  'add_payment_account',
  'deactivate_account',
  'two_factor_auth',
] satisfies ConfirmedAction[]);
const captcha = { g_recaptcha_response: text.optional() };
const passwordCheck = z.object({ password: text, action, ...captcha });
const codeCheck = z.object({ email_otp: text, action, ...captcha });
const change = z.object({ new_pwd: newPassword, repeat_pwd: text });
const changeByLink = z.object({ password: newPassword, confirmPassword: text, token: text });
const guest = { config: { guest: true } };

export const passwordRoutes: Endpoints = (api, world) => {
  api.get('/auth/forgot-password/', guest, async (request) => {
    const account = accountByEmail(
      world,
      validate(z.object({ email, ...captcha }), request.query).email,
    );
    if (!account) refuseField('email', 'No account was found with this email address.');
    mailPasswordLink(world, request, account);
    return {};
  });

  api.post('/auth/change-password-by-token/', guest, async (request) => {
    const { password, confirmPassword, token } = validate(changeByLink, request.body);
    if (password !== confirmPassword) refuseField('confirmPassword', 'The passwords do not match.');
    const link = world.state.passwordLinks.take(token);
    const account = link && accountById(world, link.userId);
    if (!account) refuse('invalid_token', 'This link has expired. Please request a new one.');
    account.password = password;
    return {};
  });

  api.patch('/auth/change-password/', async (request) => {
    const { new_pwd, repeat_pwd } = validate(change, request.body);
    if (new_pwd !== repeat_pwd) refuseField('repeat_pwd', 'The passwords do not match.');
    requireCheck(world, request, 'change_password');
    me(request).password = new_pwd;
    return {};
  });

  api.post('/auth/check-password/', async (request) => {
    const { password, action } = validate(passwordCheck, request.body);
    const account = me(request);
    if (account.password !== password) refuseField('password', 'The password is incorrect.');
    return { check_password_token: world.state.checks.issue({ userId: account.user.id, action }) };
  });

  api.get('/auth/:id/email-otp/', async (request) => {
    sendCode(world, meInPath(request).user.email, EMAIL_CODE_DIGITS);
    return {};
  });

  api.put('/auth/:id/email-otp/', async (request) => {
    const { email_otp, action } = validate(codeCheck, request.body);
    const { user } = meInPath(request);
    if (!takeCode(world, user.email, email_otp)) {
      refuseField('email_otp', 'The confirmation code is incorrect.');
    }
    return { check_password_token: world.state.checks.issue({ userId: user.id, action }) };
  });
};
