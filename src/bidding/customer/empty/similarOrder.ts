import { Constants } from '@/core/constants';
import { handleError } from '@/core/failures/errorHandler';
import { navigate } from '@/core/navigation';
import { copyOrder } from '@/core/orders/draft/copyOrder';
import { showOrderBusy } from '@/core/orders/hire/showOrderBusy';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { confirm } from '@/ui/confirm';

async function createSimilar(order: Order) {
  try {
    const draftOrder = await showOrderBusy(order.id, copyOrder(order));
    if (!draftOrder) return;
    const params = {
      draftOrder,
      draftDirectory: Constants.directoryValue,
      is_similar: true,
    } as const;
    navigate('NewDraft', { screen: 'FirstStepDeadline', params });
  } catch (failure) {
    handleError(failure);
  }
}

/** Asks whether the customer wants a copy of an order. */
export function askToCopy(copy: () => unknown) {
  const question = {
    title: translate('ASSIGN.CREATE_SIMILAR'),
    text: translate('ASSIGN.CREATE_SIMILAR_TXT'),
    yes: translate('DEPOSIT.PROCEED'),
  };
  confirm(question, copy);
}

export const askForSimilarOrder = (order: Order) => askToCopy(() => createSimilar(order));
