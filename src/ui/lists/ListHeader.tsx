import { memo, type ReactNode } from 'react';

interface ListHeaderProps {
  isOutOfSight: boolean;
  /** Nothing when the list has no header now. */
  children: ReactNode;
}

/** Does not appear or disappear out of sight: on phones, the rows below it would jump. */
export const ListHeader = memo(
  function ListHeader({ children }: ListHeaderProps) {
    return children;
  },
  (shown, next) => next.isOutOfSight && !shown.children !== !next.children,
);
