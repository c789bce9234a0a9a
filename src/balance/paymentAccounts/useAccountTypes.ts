import { useState } from 'react';
import { Billing } from '@/core/billing';
import { handleError } from '@/core/errorHandler';
import type { PaymentAccountType } from '@/core/records/billing';

/** The kinds of account that may be added, as the server knows them. */
export function useAccountTypes() {
  const [types, setTypes] = useState<PaymentAccountType[]>([]);

  const read = async () => {
    const latest = (await Billing.getPaymentAccountTypes()) ?? [];
    setTypes(latest);
    return latest;
  };

  return {
    types,

    /** Brings them up to date; who needs them later asks again. */
    refresh: () => void read().catch((failure: unknown) => console.log('Account types', failure)),

    /** Those held, or read now when there are none. Tells the user of a failure. */
    async get() {
      if (types.length > 0) return types;
      return read().catch((failure: unknown) => {
        handleError(failure);
        return [];
      });
    },
  };
}
