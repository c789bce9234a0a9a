import { createContext } from 'react';
import type { OrderListStatus } from '@/core/records/order';

/** Called by each list of jobs with its present filter, which the search of that list uses, too. */
export const JobsFilterContext = createContext<
  ((status: OrderListStatus, filter: string | undefined) => void) | undefined
>(undefined);
