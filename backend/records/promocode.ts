import type { UserPromoCode } from '@/core/records/promocode';

export interface PromocodeRow extends Omit<UserPromoCode, 'available'> {
  /** Whose code it is. */
  userId: number;
  /** How often it may be used. */
  uses: number;
}
