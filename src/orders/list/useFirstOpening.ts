import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Auth } from '@/core/auth';
import { Constants } from '@/core/constants';
import { handleError } from '@/core/failures/errorHandler';
import { navigate, whenReady } from '@/core/navigation';
import { findKeptOrder } from '@/core/orders/draft/keptOrder';
import { useOrderContext } from '@/core/orders/draft/OrderProvider';
import { dropChosenWriter, findChosenWriter } from '@/core/orders/draft/useChosenWriter';
import { openOrderForm } from '@/orderForm/openNewOrder';

/** The form needs the directory. */
async function orderForChosenWriter(isWanted: () => boolean) {
  try {
    if (!Constants.directoryValue) await Constants.getDirectory();
    await openOrderForm({}, isWanted);
  } catch (failure) {
    handleError(failure);
  }
}

function askNewcomer() {
  const { actions } = Auth.currentUserValue ?? {};
  if (actions?.available_first_survey) navigate('Questionnaire');
}

/** Goes on with what a customer began before signing in. */
export function useFirstOpening() {
  const { isFocused } = useNavigation();
  const { order, placeOrder, inviteWrId } = useOrderContext();
  const invite = useEffectEvent(() => {
    if (!Auth.isCustomer || !inviteWrId) return;
    void orderForChosenWriter(isFocused).then(dropChosenWriter);
  });
  // After a restart both are read from the phone's store, a moment after the first drawing.
  useEffect(() => whenReady(invite), [inviteWrId]);

  const hasOrder = order !== null;
  const place = useEffectEvent(() => {
    if (order) void placeOrder();
  });
  useEffect(() => whenReady(place), [hasOrder]);

  // The survey waits until the visitor's order is placed, or the one for a chosen writer opened.
  const greet = useEffectEvent(async () => {
    if (!Auth.isCustomer || inviteWrId || hasOrder) return;
    const isWaiting =
      (await findKeptOrder(Auth.currentUserValue?.id)) ?? (await findChosenWriter());
    if (!isWaiting && isFocused()) askNewcomer();
  });
  useEffect(() => whenReady(() => void greet()), [hasOrder]);
}
