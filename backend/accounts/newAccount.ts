import type { NotificationGroup } from '@/core/records/account';
import type { BadgeCounts } from '@/core/records/badges';
import type { User } from '@/core/records/user';
import type { Account } from '../records/account';

interface Person extends Pick<User, 'id' | 'role' | 'email'> {
  password: string | null;
  firstName?: string;
  lastName?: string;
  nickname?: string;
  state?: User['state'];
}

const NO_CHATS: BadgeCounts['chats'] = {
  total_chats_with_new_messages: 0,
  active_chats_with_new_messages: 0,
  inactive_chats_with_new_messages: 0,
};
const NO_CUSTOMER_ORDERS = {
  bidding_unread: 0,
  canceled_unread: 0,
  completed_unread: 0,
  in_progress_unread: 0,
  draft: 0,
};
const NO_WRITER_ORDERS = {
  in_progress_new: 0,
  canceled: 0,
  completed: 0,
  new_invited: 0,
  new_bidding: 0,
};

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
      stats: isCustomer
        ? { orders: 0, acceptance_rate: 0, pay_rate: 0 }
        : { orders_completed_total: 0, orders_completed_percent: 0 },
    },
    balance: 0,
    unreadNotifications: 0,
    country: 'US',
    settings: { available_private_order: true, is_budget_button_enabled: true },
    badges: {
      orders: isCustomer ? { ...NO_CUSTOMER_ORDERS } : { ...NO_WRITER_ORDERS },
      chats: { ...NO_CHATS },
      ...(!isCustomer && { bidding_limit: null }),
    },
    socials: {},
    notificationGroups: [1, 2, 3].map(notificationGroup),
    agreementConfirmed: false,
    recentSubjects: [],
    favouriteWriters: [],
    blockedWriters: [],
    transactions: [],
    refunds: [],
    withdrawals: [],
    payoutAccounts: [],
    cards: [],
  };
}
