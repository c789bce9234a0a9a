import { answerOf } from './answerOf';
import { Orders } from '.';

/** Offers a draft to the writers; once, also when the answer is lost on its way. */
export const placeDraft = (id: number) =>
  answerOf(Orders.placeOrder(id), id, ({ status }) => status !== 'DRAFT');
