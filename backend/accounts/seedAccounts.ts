import * as money from '../money/seedMoney';
import type { Account } from '../records/account';
import { APPLICANT_ID, CUSTOMER_ID, OTHER_CUSTOMERS, WRITER_ID } from '../records/people';
import { daysAgo } from '../server/daysAgo';
import { newAccount } from './newAccount';
import { applicantProfile, writerPast, writerProfile } from './seedProfile';

const PASSWORD = 'quorvel1';
const AUTHENTICATOR_KEY = 'QUORVELTESTKEY234567ABCDEFGHIJKL';

type Person = Omit<Parameters<typeof newAccount>[0], 'password' | 'email'> & { password?: null };

/** An active account that has existed for more than a year. */
export function person(name: string, details: Person, more: Partial<Account> = {}): Account {
  const account = newAccount({
    password: PASSWORD,
    state: 'active',
    email: `${name}@quorvel.test`,
    ...details,
  });
  account.profile.avatar = `portraits/${details.id}.png`;
  account.profile.member_since = daysAgo(420);
  account.user.actions = { ...account.user.actions, available_first_survey: false };
  return Object.assign(account, more);
}

function customer(): Account {
  const account = person(
    'customer',
    {
      id: CUSTOMER_ID,
      role: 'customer',
      firstName: 'Emma',
      lastName: 'Clarke',
      nickname: 'emma_clarke',
    },
    {
      refunds: money.customerRefunds(),
      cards: money.customerCards(),
      recentSubjects: [77, 79, 35],
      favouriteWriters: [2012],
    },
  );
  account.info.phone = [{ value: '+12025550143', confirmed: true }];
  account.info.birthdate = '1999-05-14';
  account.socials['google-oauth2'] = {
    email: account.user.email,
    first_name: 'Emma',
    last_name: 'Clarke',
    avatar: null,
  };
  return account;
}

function writer(): Account {
  const bidding_limit = { bids_created: 4, bids_limit: 15, bids_next_recovery: daysAgo(-0.4) };
  const account = person(
    'writer',
    { id: WRITER_ID, role: 'writer', firstName: 'Daniel', lastName: 'Osei', nickname: 'Dr. Osei' },
    {
      withdrawals: money.writerWithdrawals(),
      payoutAccounts: money.writerPayoutAccounts(),
      country: 'GH',
      agreementConfirmed: true,
      past: writerPast,
    },
  );
  Object.assign(account.profile, writerProfile);
  account.info.phone = [{ value: '+233302550177', confirmed: true }];
  account.info.time_format = '24';
  account.user.bidding_limit = bidding_limit;
  return account;
}

function applicant(): Account {
  const account = person('applicant', {
    id: APPLICANT_ID,
    role: 'applicant',
    firstName: 'Maya',
    lastName: 'Lindqvist',
    nickname: 'maya_l',
  });
  Object.assign(account.profile, applicantProfile);
  account.info.phone = [{ value: '+46701740605', confirmed: true }];
  account.info.birthdate = '1996-03-02';
  account.agreementConfirmed = true;
  return account;
}

function withTwoFactor(name: string, id: number, smsAllowed: boolean): Account {
  const account = person(
    name,
    { id, role: 'customer', firstName: 'Noah', lastName: 'Berg' },
    { twoFactor: { key: AUTHENTICATOR_KEY, smsAllowed } },
  );
  account.info.phone = [{ value: '+12025550188', confirmed: true }];
  return account;
}

export function seedAccounts() {
  const newcomer = person('newcomer', { id: 1004, role: 'customer', firstName: 'Zoe' });
  newcomer.user.actions = { available_private_order: false, available_first_survey: true };
  newcomer.settings = { available_private_order: false, is_budget_button_enabled: true };

  const probationer = person('probation', {
    id: 2004,
    role: 'writer',
    firstName: 'Lena',
    nickname: 'Lena Hofer',
  });
  probationer.user.probation = { is_probation: true, probation_date: daysAgo(-12) };

  return {
    customer: customer(),
    writer: writer(),
    applicant: applicant(),
    /** An applicant who has not started the application yet. */
    candidate: person('candidate', { id: 3006, role: 'applicant', firstName: 'Jonas' }),
    /** A customer right after the first sign-in: every list is empty. */
    newcomer,
    /** A writer on probation. */
    probation: probationer,
    /** An applicant whose e-mail address waits to be confirmed. */
    unverified: person('unverified', { id: 3004, role: 'applicant', state: 'unverified' }),
    /** Signs in with a second factor, which may come by SMS. */
    twoFactor: withTwoFactor('twofactor', 1001, true),
    /** Signs in with a second factor from the authenticator app only. */
    twoFactorApp: withTwoFactor('twofactorapp', 1003, false),
    /** Has only ever signed in through Google; no password works. */
    social: person('social', { id: 1006, role: 'customer', password: null }),
    suspended: person('suspended', { id: 1005, role: 'customer', state: 'suspended' }),
    deactivated: person(
      'deactivated',
      { id: 1007, role: 'customer' },
      { lock: { code: 'DEACTIVATED_USER_ERROR' } },
    ),
    locked: person(
      'locked',
      { id: 1008, role: 'customer' },
      { lock: { code: 'LOCKED_USER_ERROR', reason: 'VIOLATION_OF_TERMS' } },
    ),
    merged: person(
      'merged',
      { id: 1009, role: 'customer' },
      { lock: { code: 'LOCKED_USER_ERROR', reason: 'MERGING_WITH_ANOTHER_ACCOUNT' } },
    ),
    /** Signing in is always refused, as if this user were signed in already. */
    denied: person(
      'denied',
      { id: 1010, role: 'customer' },
      { lock: { code: 'permission_denied' } },
    ),
  };
}

/** Other customers, whose orders fill the writers' lists. Nobody needs to sign in as them. */
export const seedCustomers = (): Account[] =>
  OTHER_CUSTOMERS.map(([id, nickname, country]) =>
    person(`customer${id}`, { id, role: 'customer', nickname }, { country }),
  );

export type SeedName = keyof ReturnType<typeof seedAccounts>;
