import { Profile } from '@/core/profile';

/** An e-mail address or a phone number in the account, as somebody has typed it. */
export async function findContact(type: 'email' | 'phone', typed: string) {
  const account = await Profile.getAccount();
  const wanted = typed.trim().toLowerCase();
  return account[type]?.find(({ value }) => value.toLowerCase() === wanted);
}
