import type { ReactNode } from 'react';
import { Profile } from '@/core/profile';
import { RecordFrame } from '@/ui/reading/RecordFrame';
import { useRecord } from '@/ui/reading/useRecord';

/**
 * Passes the user's balance in cents to its children. Reads it if the start of the app could not.
 */
export function BalanceFrame({ children }: { children: (balance: number) => ReactNode }) {
  const block = useRecord(async () => Profile.currentUserBlock ?? Profile.getUserBlock());
  return (
    <RecordFrame of={block} failed="Your balance could not be loaded">
      {({ balance }) => children(balance)}
    </RecordFrame>
  );
}
