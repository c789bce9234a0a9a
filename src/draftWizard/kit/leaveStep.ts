import { navigate } from '@/core/navigation';
import { translate } from '@/core/texts';
import { showAlert } from '@/platform/screen/alert';
import type { Step } from '../model/useStep';

const toOrders = () => navigate('OrdersList');

/** Leaves a step for the list of orders; asks first if there are unsaved changes. */
export function leaveStep({ isChanged, refused, save, giveUp }: Step) {
  if (!isChanged && Object.keys(refused).length === 0) {
    toOrders();
    return;
  }
  const saveFirst = async () => {
    if (await save()) toOrders();
  };
  const leave = () => {
    giveUp();
    toOrders();
  };
  showAlert(translate('DRAFT_ORDER.ATTENTION'), translate('DRAFT_ORDER.MOT_BE_SAVED'), [
    { text: translate('DRAFT_ORDER.GO_HOME'), onPress: leave },
    { text: translate('DRAFT_ORDER.SAVE'), onPress: () => void saveFirst() },
  ]);
}
