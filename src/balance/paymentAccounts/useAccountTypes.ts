import { useState } from 'react';
import { Billing } from '@/core/billing';
import { handleError } from '@/core/failures/errorHandler';
import { logged } from '@/core/log';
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

    /** Reads them again. If that fails, they are read when they are needed. */
    refresh: () => void read().catch(logged('Read the types of payout accounts')),

    /** Calls back with the types, which are read first if there are none. */
    whenRead(show: (types: PaymentAccountType[]) => void) {
      if (types.length > 0) return show(types);
      return read().then((latest) => {
        if (latest.length > 0) show(latest);
      }, handleError);
    },
  };
}
