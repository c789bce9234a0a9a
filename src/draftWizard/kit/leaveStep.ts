import { navigate } from '@/core/navigation';
import { translate } from '@/core/texts';
import { showAlert } from '@/platform/screen/alert';

const toOrders = () => navigate('OrdersList');

/** The way from a step to the list of orders, where the draft waits. */
export function leaveStep(isChanged: boolean, save: () => Promise<boolean>) {
  if (!isChanged) {
    toOrders();
    return;
  }
  const saveFirst = async () => {
    if (await save()) toOrders();
  };
  showAlert(translate('DRAFT_ORDER.ATTENTION'), translate('DRAFT_ORDER.MOT_BE_SAVED'), [
    { text: translate('DRAFT_ORDER.GO_HOME'), onPress: toOrders },
    { text: translate('DRAFT_ORDER.SAVE'), onPress: () => void saveFirst() },
  ]);
}
