import type { FastifyRequest } from 'fastify';
import { z } from 'zod';
import type { Contact } from '@/core/records/account';
import { setUserState } from '../money/changes';
import { meInPath } from '../server/access';
import { requireCheck } from '../server/checks';
import type { Endpoints } from '../server/endpoints';
import { email, text } from '../server/fields';
import { notFound, refuse, refuseField, validate } from '../server/refusal';
import { accountByEmail, accountById } from '../server/world';
import { mailVerification, SECONDS_TO_NEXT_SMS, sendCode, takeCode } from './mail';
import { openSession } from './signInSteps';

const SMS_DIGITS = 4;

const emailChange = z.object({ email, action: z.enum(['add', 'delete']) });
const phone = z.string().regex(/^\+?\d{7,15}$/, 'Enter a valid phone number.');
const phoneOnly = z.object({ phone });
const phoneCode = z.object({ phone, key: text });
const guest = { config: { guest: true } };

function find(contacts: Contact[], value: string): Contact {
  return contacts.find((contact) => contact.value === value) ?? notFound('This contact');
}

/** A confirmed contact takes the place of the one that was confirmed before. */
function confirm(contacts: Contact[], value: string): Contact[] {
  find(contacts, value).confirmed = true;
  return contacts.filter((contact) => contact.value === value || !contact.confirmed);
}

function withoutUnconfirmed(contacts: Contact[], value: string): Contact[] {
  if (find(contacts, value).confirmed) {
    refuse('contact_is_confirmed', 'A confirmed contact cannot be deleted.');
  }
  return contacts.filter((contact) => contact.value !== value);
}

export const contactRoutes: Endpoints = (api, world) => {
  api.post('/auth/verify-email/', guest, async (request, reply) => {
    const link = world.state.emailLinks.take(
      validate(z.object({ token: text }), request.body).token,
    );
    const account = link && accountById(world, link.userId);
    if (!account) refuse('invalid_token', 'This link has expired. Please request a new one.');
    // Somebody may have signed up with the address since the link was sent.
    const owner = accountByEmail(world, link.email);
    if (owner && owner !== account) refuse('email_in_use', 'This email address is already in use.');
    account.info.email = confirm(account.info.email, link.email);
    account.user.email = link.email;
    if (account.user.state === 'unverified') setUserState(world, account, 'active');
    // Only the owner of the address can open the link, so no password is needed.
    if (!request.account && !account.twoFactor) openSession(world, account, request, reply);
    return {};
  });

  api.post('/auth/verify-email/resend/', async (request) => {
    const wanted = validate(z.object({ email }), request.body).email;
    const account = request.account ?? notFound('This account');
    mailVerification(world, request, account, find(account.info.email, wanted).value);
    return {};
  });

  api.put('/user/:id/change_email/', async (request) => {
    const { email, action } = validate(emailChange, request.body);
    const account = meInPath(request);
    const { info } = account;
    if (action === 'delete') {
      info.email = withoutUnconfirmed(info.email, email);
      return {};
    }
    requireCheck(world, request, 'change_email');
    const isTaken = accountByEmail(world, email) || info.email.some(({ value }) => value === email);
    if (isTaken) refuseField('email', 'This email address is already in use.');
    info.email.push({ value: email, confirmed: false });
    mailVerification(world, request, account, email);
    return {};
  });

  const ownPhone = (request: FastifyRequest) =>
    find(meInPath(request).info.phone, validate(phoneOnly, request.body).phone).value;

  api.put('/user/:id/phone/add/', async (request) => {
    const { phone } = validate(phoneOnly, request.body);
    const { info } = meInPath(request);
    requireCheck(world, request, 'add_phone');
    const known = info.phone.find(({ value }) => value === phone);
    if (known?.confirmed) refuseField('phone', 'This phone number has already been added.');
    if (!known) info.phone.push({ value: phone, confirmed: false });
    sendCode(world, phone, SMS_DIGITS);
    return {};
  });

  api.put('/user/:id/phone/resend/', async (request) => {
    sendCode(world, ownPhone(request), SMS_DIGITS);
    return { seconds_to_next_sending: SECONDS_TO_NEXT_SMS };
  });

  api.put('/user/:id/phone/verify/', async (request) => {
    const value = ownPhone(request);
    if (!takeCode(world, value, validate(phoneCode, request.body).key)) {
      refuseField('key', 'The verification code is incorrect.');
    }
    const { info } = meInPath(request);
    info.phone = confirm(info.phone, value);
    return {};
  });

  api.put('/user/:id/phone/delete/', async (request) => {
    const { info } = meInPath(request);
    info.phone = withoutUnconfirmed(info.phone, ownPhone(request));
    return {};
  });

  api.get('/check-phone-code/', async (request) => {
    const { phone } = validate(phoneOnly, request.query);
    return { code: world.state.sentCodes.get(phone) ?? notFound('A code for this phone') };
  });
};
