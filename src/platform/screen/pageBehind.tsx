import type { ReactNode } from 'react';

/** Contains the pages. In a browser, `useDialogFocus` makes what is behind a dialog unreachable. */
export function PageBehind({ children }: { children: ReactNode }) {
  return children;
}
