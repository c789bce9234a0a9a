import { z } from 'zod';

/** Checks that several endpoints share. */
export const text = z.string().trim().min(1, 'This field may not be blank.');
export const email = z.string().pipe(z.email('Enter a valid email address.'));
export const cents = z.int('Enter an amount in whole cents.').positive('Enter a positive amount.');
export const newPassword = z
  .string()
  .min(6, 'The password must have at least 6 characters.')
  .max(128, 'The password is too long.')
  .regex(/^[^\s\\]+$/, 'The password may hold no blanks and no backslashes.');
