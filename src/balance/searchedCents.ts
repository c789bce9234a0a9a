import { Billing } from '@/core/billing';
import { readAmount } from '@/ui/input/amount';

/** The amount that somebody searches for, typed in dollars; nothing until it is one. */
export const searchedCents = (text: string) => Billing.toAmount(readAmount(text)) || undefined;
