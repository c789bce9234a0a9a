import { Profile } from '@/core/profile';
import type { AccountInfo } from '@/core/records/account';
import { oneMore } from '@/core/saving/makeChange';

/**
 * How an added contact is found in the account. One that waited there unconfirmed before does not
 * tell whether it was sent a new code or link.
 */
export function contactAdded(type: 'email' | 'phone', typed: string) {
  const wanted = typed.trim().toLowerCase();
  const isAdded = oneMore<string>((value) => value.toLowerCase() === wanted);
  const valuesOf = (account: AccountInfo) => (account[type] ?? []).map(({ value }) => value);
  return {
    read: () => Profile.getAccount(),
    isAdded: (account: AccountInfo, before: AccountInfo) =>
      isAdded(valuesOf(account), valuesOf(before)),
  };
}
