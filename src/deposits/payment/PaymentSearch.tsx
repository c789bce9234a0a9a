import { useValue } from '@/core/live/useValue';
import { isPaymentSought } from '@/core/saving/payOnce';
import { LoadingOverlay } from '@/ui/LoadingOverlay';

/** Covers the screen while a payment is looked for whose answer was lost. */
export const PaymentSearch = () => <LoadingOverlay shown={useValue(isPaymentSought)} />;
