import type { PaymentAccount } from '@/core/records/billing';

export type AccountAction = 'setPrimary' | 'verify' | 'edit' | 'delete';

/** What may be done with an account, in the order of its sheet. */
export function accountActions(
  { state, primary }: Pick<PaymentAccount, 'state' | 'primary'>,
  isCustomer: boolean,
): AccountAction[] {
  switch (state) {
    case 'verified':
      if (primary) return [];
      return isCustomer ? ['delete'] : ['setPrimary', 'delete'];
    case 'pending':
      return ['verify', 'delete'];
    case 'unverified':
      return isCustomer ? ['delete'] : ['verify', 'edit', 'delete'];
    default:
      return [];
  }
}
