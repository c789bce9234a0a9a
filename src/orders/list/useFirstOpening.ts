import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Auth } from '@/core/auth';
import { useValue } from '@/core/live/useValue';
import { navigate, whenReady } from '@/core/navigation';
import { useOrderContext } from '@/core/orders/draft/OrderProvider';
import { isDue, isOnItsWay, visitorsOrders } from '@/core/orders/draft/visitorsOrders';
import { openOrderForm } from '@/orderForm/openNewOrder';

/** Goes on with what a customer began before signing in. */
export function useFirstOpening() {
  const { isFocused } = useNavigation();
  const { placeOrder } = useOrderContext();
  const isAnyDue = useValue(visitorsOrders).some(isDue);

  const goOn = useEffectEvent(() => {
    if (!Auth.isCustomer) return;
    const { begun, value } = visitorsOrders;
    const { available_first_survey } = Auth.currentUserValue?.actions ?? {};
    if (isAnyDue) void placeOrder();
    else if (begun?.writer) void openOrderForm({}, isFocused);
    // The survey waits until all that was submitted is placed.
    else if (available_first_survey && !value.some(isOnItsWay) && isFocused()) {
      navigate('Questionnaire');
    }
  });
  useEffect(() => whenReady(goOn), [isAnyDue]);
}
