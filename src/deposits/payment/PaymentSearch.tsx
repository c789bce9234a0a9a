import { useIsFocused } from '@react-navigation/native';
import { useValue } from '@/core/live/useValue';
import { isSought } from '@/core/saving/once';
import { LoadingOverlay } from '@/ui/LoadingOverlay';

/**
 * Covers the screen with a spinner while the app looks for a payment whose reply was lost. Of
 * several open screens, only the one in front shows it.
 */
export function PaymentSearch() {
  const isSearching = useValue(isSought);
  const isFocused = useIsFocused();
  return <LoadingOverlay shown={isSearching && isFocused} />;
}
