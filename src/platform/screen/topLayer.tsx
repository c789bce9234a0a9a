import type { ReactNode } from 'react';

/** Stands above all that is on the screen when it is mounted. */
export function TopLayer({ children }: { children: ReactNode }) {
  return children;
}

export { Modal } from 'react-native';
