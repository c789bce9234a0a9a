import type { User, UserRole } from '@/core/records/user';
import type { Account, Lock } from '../account';

const PASSWORD = 'quorvel1';

interface Person {
  id: number;
  role: UserRole;
  name: [first: string, last: string];
  nickname: string;
  email: string;
  state?: User['state'];
  lock?: Lock;
}

function person({ id, role, name, nickname, email, state = 'active', lock }: Person): Account {
  return {
    password: PASSWORD,
    lock: lock ?? null,
    twoFactor: null,
    user: {
      id,
      role,
      email,
      state,
      night_mode: 'light',
      allow_unverified_user: true,
      actions: { available_private_order: true, available_first_survey: false },
      ...(role === 'writer' && {
        probation: { is_probation: false, probation_date: null },
        bidding_limit: null,
      }),
    },
    info: {
      phone: [],
      email: [{ value: email, confirmed: state !== 'unverified' }],
      first_name: name[0],
      last_name: name[1],
      can_edit: true,
      birthdate: null,
      birthdate_can_edit: true,
      time_format: '12',
    },
    profile: { id, nickname, avatar: null, member_since: '2024-03-11T09:20:00Z', role, state },
    balance: 12_550,
    unreadNotifications: 2,
    country: 'US',
    settings: { available_private_order: true, is_budget_button_enabled: true },
    badges: {
      orders: {},
      chats: {
        total_chats_with_new_messages: 0,
        active_chats_with_new_messages: 0,
        inactive_chats_with_new_messages: 0,
      },
    },
    socials: {},
    notificationGroups: [],
    deviceTokens: [],
  };
}

export function seedAccounts() {
  return {
    customer: person({
      id: 1001,
      role: 'customer',
      name: ['Emma', 'Clarke'],
      nickname: 'emma_c',
      email: 'customer@quorvel.test',
    }),
    writer: person({
      id: 2001,
      role: 'writer',
      name: ['Daniel', 'Osei'],
      nickname: 'Dr. Osei',
      email: 'writer@quorvel.test',
    }),
    applicant: person({
      id: 3001,
      role: 'applicant',
      name: ['Maya', 'Lindqvist'],
      nickname: 'maya_l',
      email: 'applicant@quorvel.test',
    }),
  };
}

export type SeedName = keyof ReturnType<typeof seedAccounts>;
