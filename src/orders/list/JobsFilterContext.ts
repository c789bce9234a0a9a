import { createContext } from 'react';

/** Tells the screen around a list of jobs which filter the list has now. */
export const JobsFilterContext = createContext<(filter: string) => void>(() => undefined);
