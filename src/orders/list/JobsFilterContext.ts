import { createContext } from 'react';
import type { OrderListStatus } from '@/core/records/order';

/** Tells the screen around the lists of jobs which filter one of them has now. */
export const JobsFilterContext = createContext<
  ((status: OrderListStatus, filter: string | undefined) => void) | undefined
>(undefined);
