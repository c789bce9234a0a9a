import type { ReactNode } from 'react';
import { Billing } from '@/core/billing';
import type { PaymentAccount } from '@/core/records/billing';
import { RecordFrame } from '@/ui/reading/RecordFrame';
import { useRecord } from '@/ui/reading/useRecord';

interface PaymentAccountFrameProps {
  id: number;
  children: (account: PaymentAccount) => ReactNode;
}

/** Reads one payout account with its billing information. */
export function PaymentAccountFrame({ id, children }: PaymentAccountFrameProps) {
  const account = useRecord(() => Billing.getPaymentAccountItem(id));
  return (
    <RecordFrame of={account} failed="This account could not be loaded">
      {children}
    </RecordFrame>
  );
}
