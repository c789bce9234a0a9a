import type { UserPromoCode } from '@/core/records/promocode';

export interface PromocodeRow extends Omit<UserPromoCode, 'available'> {
  userId: number;
  /** How often it may be used. */
  uses: number;
}
