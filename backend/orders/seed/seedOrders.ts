import type { OrderRow } from '../../records/order';
import { customerOrders } from './customerOrders';
import { marketOrders } from './marketOrders';

/** All orders that a start begins with, newest first. */
export const seedOrders = (): OrderRow[] =>
  [...customerOrders(), ...marketOrders()].sort((one, other) =>
    other.created.localeCompare(one.created),
  );
