import { randomUUID } from 'expo-crypto';
import { needPicked } from '@/platform/files/keptFiles';
import { session, signedOut, userChanged } from '../../auth/session';
import type { PickedFile } from '../../files/pickedFile';
import { ValueSubject } from '../../live/subject';
import type { DraftFields } from '../../records/orderDraft';
import { readVisitorsOrder, storeVisitorsOrder } from './storedVisitorsOrder';

/** What somebody orders before having an account. */
export interface VisitorsOrder {
  /** What the form shows. */
  fields: DraftFields;
  files: PickedFile[];
  /** Whom the visitor wants to hire with this order. */
  writer?: number;
  /**
   * There once the order is submitted. It names the order to the server, which gives it to the
   * account that signs up with it.
   */
  uniqueId?: string;
  /** The price at which it was submitted; cents. */
  agreed?: number;
  /** Its draft, once the server has it. */
  draftId?: number;
  /** The customer who has gone on with it after signing in. To others it does not exist. */
  customer?: number;
}

const NOTHING: VisitorsOrder = { fields: {}, files: [] };

/**
 * The one record of a visitor's order. The form writes it at every change, and the phone keeps it
 * until the server has all of it.
 */
class VisitorsOrderRecord extends ValueSubject<VisitorsOrder> {
  /** What the phone holds: it may belong to a customer who is not signed in now. */
  private kept = NOTHING;

  constructor() {
    super(NOTHING);
    userChanged.subscribe(() => this.show());
    signedOut.subscribe(() => {
      // The server has given the former name to the account that was left.
      if (this.value.uniqueId) this.change({ uniqueId: randomUUID() });
    });
  }

  /** Something waits for a form to go on with it, and not for being placed. */
  get isBegun() {
    const { fields, files, writer, uniqueId } = this.value;
    return !uniqueId && (Object.keys(fields).length + files.length > 0 || writer !== undefined);
  }

  /** Takes up what the last run has left. */
  async restore() {
    const stored = await readVisitorsOrder();
    if (stored) this.keep(stored);
  }

  change(changes: Partial<VisitorsOrder>) {
    this.keep({ ...this.value, ...changes });
  }

  /** It is placed as soon as there is a customer, with all changes made until then. */
  submit(agreed?: number) {
    this.change({ agreed, uniqueId: randomUUID() });
  }

  /** The server has it, or nobody wants it any more. A chosen writer waits for the next order. */
  drop() {
    const { writer, customer } = this.value;
    this.keep({ ...NOTHING, writer, customer });
  }

  private keep(order: VisitorsOrder) {
    this.kept = order;
    this.show();
    needPicked(order.files.map(({ path }) => path));
    void storeVisitorsOrder(order);
  }

  private show() {
    const { customer } = this.kept;
    const isOwn = customer === undefined || customer === session.user?.id;
    this.next(isOwn ? this.kept : NOTHING);
  }
}

export const visitorsOrder = new VisitorsOrderRecord();
