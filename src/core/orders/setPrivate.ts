import { changeOrder } from './changeOrder';
import { Orders } from '.';

/** Shows an order to invited writers only, or to all. */
export const setPrivate = (id: number, isPrivate: boolean) =>
  changeOrder(
    id,
    () => (isPrivate ? Orders.setToPrivateOrder(id) : Orders.setToPublicOrder(id)),
    ({ is_private }) => is_private === isPrivate,
  );
