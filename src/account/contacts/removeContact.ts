import { Profile } from '@/core/profile';
import { makeChange } from '@/core/saving/makeChange';
import { rereadAccount } from './rereadAccount';

const removals = { email: Profile.removeEmail, phone: Profile.removePhone };

/** Takes an e-mail address or a phone number from the account. */
export function removeContact(type: keyof typeof removals, value: string) {
  const removal = makeChange({
    about: `${type} ${value}`,
    send: () => removals[type](value),
    read: () => Profile.getAccount(),
    isDone: (account) => !account[type]?.some((one) => one.value === value),
  });
  return removal.finally(rereadAccount);
}
