import { randomUUID } from 'expo-crypto';
import { keepPicked } from '@/platform/files/keptFiles';
import { session, signedOut, userChanged } from '../../auth/session';
import type { PickedFile } from '../../files/pickedFile';
import { ValueSubject } from '../../live/subject';
import { log } from '../../log';
import type { DraftFields, DraftOrder } from '../../records/orderDraft';
import { Storage } from '../../storage';

/** What somebody has begun to order before signing in. */
export interface VisitorsOrder {
  /** Also sent when the visitor signs up: then only the new account may create this order. */
  id: string;
  /** Whose it is; nobody's until a customer signs in. */
  customer?: number;
  /** What the form shows. */
  fields: DraftFields;
  files: PickedFile[];
  /** Whom the visitor wants to hire with it. */
  writer?: number;
  /** The price at which it was submitted, in cents. Only an order that has one is placed. */
  agreed?: number;
  /** Its draft as this phone last saw it, once it is being placed. */
  draft?: DraftOrder;
  /** Why it cannot be placed as it is. */
  refusal?: string;
  /** The writers have it, and only some of its files are still on their way. */
  isPlaced?: boolean;
}

const KEY = 'visitors_orders';
const RETRY_MS = 1000;

const isSubmitted = ({ agreed }: VisitorsOrder) => agreed !== undefined;

/** It was submitted, and its customer has signed in since. */
export const isOnItsWay = (order: VisitorsOrder) =>
  isSubmitted(order) && order.customer !== undefined;

/** It can be placed now. */
export const isDue = (order: VisitorsOrder) => isOnItsWay(order) && !order.refusal;

const isEmpty = ({ fields, files, writer }: VisitorsOrder) =>
  Object.keys(fields).length + files.length === 0 && writer === undefined;

/**
 * A visitor's order is nobody's until a customer signs in, then theirs for good. Only "Submit"
 * places it, and opening or changing it in a form takes that back. The phone keeps it until the
 * server has all of it. The value holds the orders of the signed-in customer or, while no customer
 * is signed in, those that are nobody's.
 */
class VisitorsOrders extends ValueSubject<VisitorsOrder[]> {
  private all: VisitorsOrder[] = [];

  constructor() {
    super([]);
    userChanged.subscribe(() => this.all.length > 0 && this.keep(this.all));
    // The user who signed out may have signed up with the id of an order that is nobody's. It gets
    // a new id, so that the next account may create it.
    signedOut.subscribe(() => this.all.length > 0 && this.keep(this.all.map(withNewName)));
  }

  /** What the order form goes on with. */
  get begun() {
    return this.value.findLast((order) => !isOnItsWay(order));
  }

  /** The order that a visitor has submitted and that is placed once they have signed in. */
  get submitted() {
    return this.value.find((order) => isSubmitted(order) && !order.customer);
  }

  /** Reads the orders that the phone has stored. */
  async restore() {
    try {
      const stored = await Storage.getData(KEY);
      // The store cannot be read now. Tries again soon: a new order would overwrite those in it.
      if (stored === undefined) return void setTimeout(() => void this.restore(), RETRY_MS);
      this.keep(JSON.parse(stored ?? '[]') as VisitorsOrder[]);
    } catch (failure) {
      log('Read the orders of visitors', failure);
    }
  }

  /** Stores these changes. The first one creates the order, and an empty order is removed. */
  change(id = randomUUID(), changes: Partial<VisitorsOrder>) {
    const order = this.all.find((each) => each.id === id) ?? { id, fields: {}, files: [] };
    this.keep([...this.all.filter((each) => each !== order), { ...order, ...changes }]);
  }

  /** The server has it, or nobody wants it any more. */
  drop(id: string) {
    this.keep(this.all.filter((order) => order.id !== id));
  }

  private keep(orders: VisitorsOrder[]) {
    const customer = session.user?.role === 'customer' ? session.user.id : undefined;
    const begun = orders.filter((order) => !isEmpty(order));
    this.all = begun.map((order) => ({ ...order, customer: order.customer ?? customer }));
    this.next(this.all.filter((order) => order.customer === customer));
    keepPicked(this.all.flatMap(({ files }) => files.map(({ path }) => path)));
    if (this.all.length === 0) void Storage.removeData(KEY);
    else void Storage.storeData(KEY, JSON.stringify(this.all, withoutContent));
  }
}

const withNewName = (order: VisitorsOrder) =>
  order.customer ? order : { ...order, id: randomUUID() };

/** A browser's files don't outlast their page. */
const withoutContent = (key: string, value: unknown) => (key === 'blob' ? undefined : value);

export const visitorsOrders = new VisitorsOrders();
