import { Profile } from '@/core/profile';
import { deleteRecord } from '@/core/saving/deleteRecord';
import { rereadAccount } from './rereadAccount';

const removals = { email: Profile.removeEmail, phone: Profile.removePhone };

/** Takes an e-mail address or a phone number from the account. */
export function removeContact(type: keyof typeof removals, value: string) {
  const removal = deleteRecord({
    about: `${type} ${value}`,
    send: () => removals[type](value),
    find: async () => {
      const account = await Profile.getAccount();
      return account && (account[type] ?? []).some((one) => one.value === value);
    },
  });
  return removal.finally(rereadAccount);
}
