import { changeOrder } from './changeOrder';
import { Orders } from '.';

/** Offers a draft to the writers; once, also when the answer is lost on its way. */
export const placeDraft = (id: number) =>
  changeOrder(id, () => Orders.placeOrder(id), ({ status }) => status !== 'DRAFT');
