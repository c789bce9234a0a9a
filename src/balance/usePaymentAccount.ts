import { useEffect, useEffectEvent, useState } from 'react';
import { Billing } from '@/core/billing';
import type { PaymentAccount } from '@/core/records/billing';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';

/** One payout account with its billing information. */
export function usePaymentAccount(id: number) {
  const [account, setAccount] = useState<PaymentAccount>();
  const [hasFailed, setFailed] = useState(false);

  const show = (read?: PaymentAccount) => {
    easeOnIOS();
    setAccount(read);
    setFailed(!read);
  };
  const load = () => Billing.getPaymentAccountItem(id).then(show, () => show());
  const open = useEffectEvent(() => void load());
  useEffect(() => open(), []);

  return { account, hasFailed, load };
}
