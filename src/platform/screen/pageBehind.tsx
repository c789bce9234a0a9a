import type { ReactNode } from 'react';

/** Holds the pages above which dialogs rise. In a browser each dialog shuts off what it covers. */
export function PageBehind({ children }: { children: ReactNode }) {
  return children;
}
