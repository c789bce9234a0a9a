import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Auth } from '@/core/auth';
import { Constants } from '@/core/constants';
import { handleError } from '@/core/failures/errorHandler';
import { useValue } from '@/core/live/useValue';
import { navigate, whenReady } from '@/core/navigation';
import { useOrderContext } from '@/core/orders/draft/OrderProvider';
import { visitorsOrder } from '@/core/orders/draft/visitorsOrder';
import { openOrderForm } from '@/orderForm/openNewOrder';

/** Opens the order form for the writer whom a visitor has chosen; once, whatever becomes of it. */
async function orderForChosenWriter(isWanted: () => boolean) {
  try {
    // The form needs the directory.
    if (!Constants.directoryValue) await Constants.getDirectory();
    await openOrderForm({}, isWanted);
    visitorsOrder.change({ customer: Auth.currentUserValue?.id });
  } catch (failure) {
    handleError(failure);
  }
}

/** Goes on with what a customer began before signing in. */
export function useFirstOpening() {
  const { isFocused } = useNavigation();
  const { placeOrder } = useOrderContext();
  const isSubmitted = useValue(visitorsOrder).uniqueId !== undefined;

  const goOn = useEffectEvent(() => {
    if (!Auth.isCustomer) return;
    const { writer, customer } = visitorsOrder.value;
    const { available_first_survey } = Auth.currentUserValue?.actions ?? {};
    if (isSubmitted) void placeOrder();
    else if (writer && !customer) void orderForChosenWriter(isFocused);
    // The survey waits until the visitor's order is placed.
    else if (available_first_survey && !visitorsOrder.isBegun && isFocused()) {
      navigate('Questionnaire');
    }
  });
  useEffect(() => whenReady(goOn), [isSubmitted]);
}
