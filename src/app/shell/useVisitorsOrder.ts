import { useEffect, useEffectEvent } from 'react';
import { Auth } from '@/core/auth';
import { useOrderContext } from '@/core/orders/draft/OrderProvider';
import { translate } from '@/core/texts';
import { showAlert } from '@/platform/screen/alert';

const ADVICE =
  'Only customers can place orders, and you have signed in as a writer. We keep your order while the app is open: sign in as a customer to place it.';

/** Tells somebody who described an order and then signed in as a writer that it has to wait. */
export function useVisitorsOrder() {
  const { order } = useOrderContext();
  const tell = useEffectEvent(() => {
    if (!order || Auth.isCustomer) return;
    showAlert('Your order is not placed', ADVICE, [{ text: translate('GOT_IT') }]);
  });
  useEffect(() => tell(), []);
}
