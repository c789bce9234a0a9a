import { Billing } from '@/core/billing';
import { navigate } from '@/core/navigation';
import { Profile } from '@/core/profile';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { showAlert } from '@/platform/screen/alert';
import { shortfall } from './figures';
import { undoContract } from './undoContract';

const MESSAGES = {
  cancel: ({ contract }: Order) =>
    [
      translate('RELEASE_PAYMENT.THE_AMOUNT'),
      `(${Billing.inDollars(contract?.remaining ?? 0)})`,
      translate('RELEASE_PAYMENT.RETAINED_FROM_ORDER'),
    ].join(' '),
  complete: () => `${translate('RELEASE_PAYMENT.AMOUNT_RETAINED')}.`,
};
const LABELS = {
  cancel: 'ORDER_CANCELED.UNDO_CANCEL',
  complete: 'RELEASE_PAYMENT.UNDO_COMPLETE',
} as const;

/** Asks whether an ended contract shall go on, or offers a deposit if the balance is too low. */
export function askToUndo(order: Order, end: keyof typeof MESSAGES) {
  const missing = shortfall(order.contract, Profile.currentUserBlock?.balance);
  const deposit = {
    text: translate('RELEASE_PAYMENT.DEPOSIT_FUNDS'),
    onPress: () => navigate('AmountScreen', { amount: Billing.unAmount(missing) }),
  };
  const undo = { text: translate(LABELS[end]), onPress: () => void undoContract(order.id, end) };
  showAlert(`${translate('RELEASE_PAYMENT.RETURN_ORDER_BACK')}.`, MESSAGES[end](order), [
    { text: translate('RELEASE_PAYMENT.NO'), style: 'cancel' },
    missing > 0 ? deposit : undo,
  ]);
}
