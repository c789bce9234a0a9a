import { Profile } from '@/core/profile';
import { deleteRecord } from '@/core/saving/deleteRecord';
import { findContact } from './findContact';
import { rereadAccount } from './rereadAccount';

const removals = { email: Profile.removeEmail, phone: Profile.removePhone };

/** Takes an e-mail address or a phone number from the account. */
export const removeContact = (type: keyof typeof removals, value: string) =>
  deleteRecord(
    () => removals[type](value),
    async () => (await findContact(type, value)) !== undefined,
  ).finally(rereadAccount);
