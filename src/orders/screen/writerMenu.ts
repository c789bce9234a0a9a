import { Auth } from '@/core/auth';
import { later } from '@/core/later';
import { appEvents } from '@/core/live/appEvents';
import { navigate } from '@/core/navigation';
import { Orders } from '@/core/orders';
import { changeOrder } from '@/core/orders/changeOrder';
import type { Order } from '@/core/records/order';
import { sendEvent } from '@/core/tracking/sendEvent';
import { confirm } from '@/ui/confirm';
import type { Choice } from '@/ui/sheet/chooseAction';
import type { OrderActions } from './useOrderActions';

const SPAM_DELAY_MS = 1000;

/** The field of the order that each request changes, and its new value. */
const MARKS = {
  save: ['saved', true],
  unsave: ['saved', false],
  hide: ['hidden', true],
  unhide: ['hidden', false],
} as const;

const EVENTS: Partial<Record<keyof typeof MARKS, string>> = {
  save: 'writer_orders_add_save_orders',
  unsave: 'writer_orders_remove_save_orders',
};

function mark(type: keyof typeof MARKS, { id }: Order, { run }: OrderActions) {
  const event = EVENTS[type];
  if (event) {
    sendEvent(event, {
      screen_name: 'Order Screen',
      executor_id: String(Auth.currentUserValue?.id),
      order_id: id,
    });
  }
  const [name, value] = MARKS[type];
  return run(async () => {
    await changeOrder(
      id,
      () => Orders.orderWriterAction(id, type),
      (order) => order[name] === value,
    );
    appEvents.emit('handleChanges', { id, [name]: value });
    appEvents.emit('orders:AVAILABLE');
  });
}

function clearSpam({ id }: Order, { run, reload }: OrderActions) {
  const clear = async () => {
    await changeOrder(
      id,
      () => Orders.notSpam(id),
      ({ spam_info }) => !spam_info?.is_spam,
    );
    void later(SPAM_DELAY_MS).then(reload);
  };
  const question = {
    title: 'Not spam?',
    text: 'Are you sure that this order is not spam?',
    yes: 'Not Spam',
  };
  confirm(question, () => run(clear));
}

/** What a writer can do with an order that is open for bids. */
export function writerMenu(order: Order, actions: OrderActions): Choice[] {
  const { spam_info, saved, hidden } = order;
  const isMarked = spam_info?.is_spam || spam_info?.is_spam_admin_unmark;
  const save = () =>
    confirm(
      {
        title: 'Save order?',
        text: 'Do you want to add this order to your Saved Orders list?',
        yes: 'Save order',
      },
      () => mark('save', order, actions),
    );
  const hide = () =>
    confirm(
      {
        title: 'Hide order',
        text: 'Do you want to remove this order from your Available Orders list?',
        yes: 'Hide order',
      },
      () => mark('hide', order, actions),
    );
  return [
    isMarked
      ? { text: 'Not spam', choose: () => clearSpam(order, actions) }
      : {
          text: 'Mark as spam',
          choose: () => navigate('MarkSpamScreen', { order }),
          destructive: true,
        },
    saved
      ? { text: 'Remove from saved orders', choose: () => mark('unsave', order, actions) }
      : { text: 'Add to saved orders', choose: save },
    hidden
      ? { text: 'Unhide order', choose: () => mark('unhide', order, actions) }
      : { text: 'Hide order', choose: hide },
  ];
}
