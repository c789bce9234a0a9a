import { useIsFocused } from '@react-navigation/native';
import { useValue } from '@/core/live/useValue';
import { isPaymentSought } from '@/core/saving/payOnce';
import { LoadingOverlay } from '@/ui/LoadingOverlay';

/** Covers the screen while a payment is looked for whose answer was lost; once, if several are open. */
export function PaymentSearch() {
  const isSought = useValue(isPaymentSought);
  const isFocused = useIsFocused();
  return <LoadingOverlay shown={isSought && isFocused} />;
}
