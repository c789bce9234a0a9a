import { createContext, useContext } from 'react';
import { Constants } from '@/core/constants';
import { useValue } from '@/core/live/useValue';
import type { Directory } from '@/core/records/directory';
import type { OrderFormModel } from './OrderFormModel';

export const OrderFormContext = createContext<OrderFormModel | null>(null);

/** The steps of a form, as they are now. */
export const useSteps = ({ draft, state, stepsOf }: OrderFormModel) =>
  stepsOf(useValue(draft.fields), useValue(state));

/** The form that a step belongs to, as it is now. */
export function useOrderForm() {
  const model = useContext(OrderFormContext);
  if (!model) throw new Error('A step of the order form stands outside of it');
  const directory: Partial<Directory> | null = useValue(Constants.directory);
  return {
    model,
    steps: useSteps(model),
    assignmentTypeCheck: useValue(model.state).assignmentTypeCheck,
    fields: useValue(model.draft.fields),
    refused: useValue(model.draft.refused),
    order: useValue(model.draft.order),
    directoryInfo: directory ?? {},
  };
}
