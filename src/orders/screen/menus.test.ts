import { Constants } from '@/core/constants';
import type { CustomerSettings } from '@/core/records/directory';
import type { Order } from '@/core/records/order';
import type { Choice } from '@/ui/sheet/chooseAction';
import { customerMenu } from './customerMenu';
import type { OrderActions } from './useOrderActions';
import { writerMenu } from './writerMenu';

const actions = {} as OrderActions;
const order = (fields: Partial<Order>) => ({ id: 5, is_private: false, ...fields }) as Order;

const [similar, details] = ['Create similar order', 'View order details'];

/** The entries, the destructive one with an exclamation mark. */
const entriesOf = (menu: Choice[]) =>
  menu.map(({ text, destructive }) => (destructive ? `${text}!` : text));

it.each<[Partial<Order>, string[]]>([
  [{ status: 'IN_PROGRESS', can_be_resubmitted: true }, [similar, details]],
  [{ status: 'BIDDING' }, ['Switch to private order', similar, details, 'Cancel order!']],
  [{ status: 'BIDDING', is_private: true }, [similar, details, 'Cancel order!']],
  [
    { status: 'CANCELED', can_be_resubmitted: true },
    [similar, 'Resubmit order', 'Lock order!', details],
  ],
  [{ status: 'CANCELED', locked: true }, [similar, 'Archive order!', details]],
  [{ status: 'COMPLETED' }, [similar, 'Lock order!', details]],
  [{ status: 'LOCKED', locked: true }, [similar, 'Archive order!', details]],
  [{ status: 'CLOSED' }, []],
])('a customer with %j', (fields, entries) => {
  Constants.settings = { available_private_order: true } as CustomerSettings;
  expect(entriesOf(customerMenu(order(fields), actions))).toEqual(entries);
});

it('private orders are offered only to who may have them', () => {
  Constants.settings = { available_private_order: false };
  const menu = customerMenu(order({ status: 'BIDDING' }), actions);
  expect(entriesOf(menu)).toEqual([similar, details, 'Cancel order!']);
});

it.each<[Partial<Order>, string[]]>([
  [{}, ['Mark as spam!', 'Add to saved orders', 'Hide order']],
  [
    { saved: true, hidden: true, spam_info: { is_spam: true, is_spam_admin_unmark: false } },
    ['Not spam', 'Remove from saved orders', 'Unhide order'],
  ],
])('a writer with %j', (fields, entries) => {
  expect(entriesOf(writerMenu(order(fields), actions))).toEqual(entries);
});
