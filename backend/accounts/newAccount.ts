import type { NotificationGroup } from '@/core/records/account';
import type { User } from '@/core/records/user';
import type { Account } from '../records/account';

interface Person extends Pick<User, 'id' | 'role' | 'email'> {
  password: string | null;
  firstName?: string;
  lastName?: string;
  nickname?: string;
  state?: User['state'];
}

function notificationGroup(id: number): NotificationGroup {
  return { id, sms: false, inapp: true, email: true, push: true, pop_up: true };
}

/** An account as it is right after the sign-up. */
export function newAccount(person: Person): Account {
  const { id, role, email, password, firstName = '', lastName = '', state = 'unverified' } = person;
  const nickname = person.nickname ?? email.split('@')[0] ?? email;
  const isCustomer = role === 'customer';
  return {
    password,
    lock: null,
    twoFactor: null,
    user: {
      id,
      role,
      email,
      state,
      night_mode: 'light',
      allow_unverified_user: true,
      actions: { available_private_order: true, available_first_survey: isCustomer },
      ...(!isCustomer && {
        probation: { is_probation: false, probation_date: null },
        bidding_limit: null,
      }),
    },
    info: {
      phone: [],
      email: [{ value: email, confirmed: state !== 'unverified' }],
      first_name: firstName,
      last_name: lastName,
      can_edit: true,
      birthdate: null,
      birthdate_can_edit: true,
      time_format: '12',
    },
    profile: {
      id,
      nickname,
      avatar: null,
      member_since: new Date().toISOString(),
    },
    country: 'US',
    settings: { available_private_order: true, is_budget_button_enabled: true },
    socials: {},
    notificationGroups: [1, 2, 3].map(notificationGroup),
    agreementConfirmed: false,
    recentSubjects: [],
    favouriteWriters: [],
    blockedWriters: [],
    past: { subjects: {}, types: {}, canceled: 0 },
    transactions: [],
    refunds: [],
    withdrawals: [],
    payoutAccounts: [],
    cards: [],
  };
}
