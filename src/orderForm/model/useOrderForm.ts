import { createContext, useContext } from 'react';
import { useValue } from '@/core/live/useValue';
import type { OrderFormModel } from './OrderFormModel';

export const OrderFormContext = createContext<OrderFormModel | null>(null);

/** The form that a step belongs to, as it is now. */
export function useOrderForm() {
  const model = useContext(OrderFormContext);
  if (!model) throw new Error('A step of the order form stands outside of it');
  return { ...useValue(model.state), order: useValue(model.draft.order), model };
}
