import { Billing } from '@/core/billing';
import { readAmount } from '@/ui/input/amount';

/** The searched amount in cents, typed in dollars; undefined while the text is no amount. */
export const searchedCents = (text: string) => Billing.toAmount(readAmount(text)) || undefined;
