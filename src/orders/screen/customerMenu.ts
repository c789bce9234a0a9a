import { askToCopy } from '@/bidding/customer/empty/similarOrder';
import { Constants } from '@/core/constants';
import { later } from '@/core/later';
import { appEvents } from '@/core/live/appEvents';
import { navigate } from '@/core/navigation';
import { Orders } from '@/core/orders';
import { changeOrder } from '@/core/orders/changeOrder';
import { copyOrder } from '@/core/orders/draft/copyOrder';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { openDraft } from '@/orderForm/openDraft';
import { confirm } from '@/ui/confirm';
import type { Choice } from '@/ui/sheet/chooseAction';
import type { OrderActions } from './useOrderActions';

const FORM_DELAY_MS = 500;

function createSimilar(order: Order, { run }: OrderActions) {
  const copy = async () => {
    const draft = await copyOrder(order);
    if (!draft) return;
    await later(FORM_DELAY_MS);
    await openDraft(draft, { is_similar: true });
  };
  askToCopy(() => run(copy));
}

function lock({ id, status }: Order, { run, reload }: OrderActions) {
  const question = {
    title: `${translate('ORDERS.LOCK_ORDER')}?`,
    text: translate('ORDERS.LOCK_MSG', {
      msg: status === 'COMPLETED' ? 'UNDO COMPLETE' : 'UNDO CANCEL',
    }),
    yes: 'Lock',
  };
  const request = () =>
    changeOrder(
      id,
      () => Orders.lockOrder(id),
      ({ locked }) => locked === true,
    );
  confirm(question, () => run(() => request().then(reload)));
}

function archive({ id }: Order, { run }: OrderActions) {
  const put = async () => {
    await changeOrder(
      id,
      () => Orders.archiveOrder(id),
      ({ archived }) => archived === true,
    );
    appEvents.emit('handleChanges', { id, archived: true });
    appEvents.emit('updateOrder', id);
  };
  const question = {
    title: `${translate('RELEASE_PAYMENT.SENT_INTO_ARCHIVE')}?`,
    text: translate('RELEASE_PAYMENT.AFTER_ARCHIVING'),
    yes: translate('RELEASE_PAYMENT.ARCHIVE'),
    no: translate('RELEASE_PAYMENT.CANCEL'),
  };
  confirm(question, () => run(put));
}

/** What a customer can do with an order; nothing in some states. */
export function customerMenu(order: Order, actions: OrderActions): Choice[] {
  const { status, is_private, locked, archived, can_be_resubmitted } = order;
  const similar = {
    text: translate('ORDER_CANCELED.CREATE_SIMILAR_ORDER'),
    choose: () => createSimilar(order, actions),
  };
  const details = {
    text: translate('RELEASE_PAYMENT.VIEW_ORDER_DETAILS'),
    choose: () => navigate('DetailsScreen', { order }),
  };
  const cancel = {
    text: translate('ORDER_CANCELED.CANCEL_ORDER'),
    choose: () => navigate('OrderContractCancelScreen', { order, type: 'order' }),
    destructive: true,
  };
  const toPrivate = {
    text: translate('ASSIGN.SWITCH_TO_PRIVATE'),
    choose: () => actions.switchTo('private'),
  };
  const resubmit = {
    text: translate('ORDER_CANCELED.RESUBMIT_ORDER'),
    choose: () => navigate('ResubmitOrderScreen', { order }),
  };
  const close =
    locked && !archived
      ? {
          text: translate('RELEASE_PAYMENT.ARCHIVE_ORDER'),
          choose: () => archive(order, actions),
          destructive: true,
        }
      : {
          text: translate('ORDER_CANCELED.LOCK_ORDER'),
          choose: () => lock(order, actions),
          destructive: true,
        };

  switch (status) {
    case 'IN_PROGRESS':
      return [similar, details];
    case 'BIDDING': {
      const mayHide = Constants.settingsValue?.available_private_order && !is_private;
      return [...(mayHide ? [toPrivate] : []), similar, details, cancel];
    }
    case 'CANCELED':
      return [similar, ...(can_be_resubmitted ? [resubmit] : []), close, details];
    case 'COMPLETED':
    case 'LOCKED':
      return [similar, close, details];
    default:
      return [];
  }
}
