import { useIsFocused } from '@react-navigation/native';
import { useValue } from '@/core/live/useValue';
import { isSought } from '@/core/saving/once';
import { LoadingOverlay } from '@/ui/LoadingOverlay';

/** Covers the screen while a payment is looked for whose answer was lost; once, if several are open. */
export function PaymentSearch() {
  const isSearching = useValue(isSought);
  const isFocused = useIsFocused();
  return <LoadingOverlay shown={isSearching && isFocused} />;
}
