import { useIsFocused } from '@react-navigation/native';
import { useValue } from '@/core/live/useValue';
import { isCheckingLostReply } from '@/core/saving/sendOnceBlocking';
import { LoadingOverlay } from '@/ui/LoadingOverlay';

/**
 * Covers the screen with a spinner while the app looks for a payment whose reply was lost. Of
 * several open screens, only the one in front shows it.
 */
export function PaymentSearch() {
  const isSearching = useValue(isCheckingLostReply);
  const isFocused = useIsFocused();
  return <LoadingOverlay shown={isSearching && isFocused} />;
}
