import { Profile } from '@/core/profile';

/** Finds the e-mail address or phone number of the account that equals the typed one. */
export async function findContact(type: 'email' | 'phone', typed: string) {
  const account = await Profile.getAccount();
  const wanted = typed.trim().toLowerCase();
  return account[type]?.find(({ value }) => value.toLowerCase() === wanted);
}
