import { useEffect } from 'react';
import { Profile } from '@/core/profile';
import { useAppEvents } from '@/ui/reading/useAppEvents';

// The last balance known serves when the new one cannot be read.
const read = () => void Profile.getUserBlock().catch(() => undefined);

/** Keeps the user's balance up to date while an order moves money. */
export function useFreshBalance() {
  useEffect(read, []);
  useAppEvents(['updateOrder'], read);
}
