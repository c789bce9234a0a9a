import type { PaymentCallbackStatus } from '@/core/records/billing';

/** Texts in an address that show how the gateway's page has ended. The first match counts. */
export type PageEnds = readonly (readonly [texts: readonly string[], PaymentCallbackStatus])[];

export const statusOf = (ends: PageEnds, address: string) =>
  ends.find(([texts]) => texts.some((text) => address.includes(text)))?.[1];

/** A web view may write an address a little differently than it was given. */
function plain(address: string) {
  const [page = ''] = address.split('#', 1);
  try {
    return decodeURIComponent(page);
  } catch {
    return page;
  }
}

export const isSamePage = (one: string, other: string) => plain(one) === plain(other);
