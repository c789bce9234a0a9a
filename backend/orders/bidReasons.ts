import type { BidReason, DeclineType } from '@/core/records/contract';

const named = (rows: [id: number, name: string][]): BidReason[] =>
  rows.map(([id, name]) => ({ id, name }));

/** Why a writer takes a bid back. */
export const BID_CANCEL_REASONS = named([
  [1, 'I cannot meet the deadline'],
  [2, 'The instructions are not clear'],
  [3, 'The customer does not answer'],
  [4, 'I have taken on other work'],
  [5, 'Other'],
]);

/** Why a writer asks for another price. */
export const PRICE_EDIT_REASONS = named([
  [1, 'The instructions have changed'],
  [2, 'The files ask for more work than the description'],
  [3, 'I agreed on the price with the customer'],
  [4, 'I made a mistake in my bid'],
]);

/** With this reason, the writer has to write a text. */
export const OTHER_DECLINE = 'other';

/** Why a writer turns an invitation down. */
export const DECLINE_REASONS: DeclineType[] = [
  { value: 'no_time', title: 'I have no time for this order' },
  { value: 'deadline', title: 'The deadline is too short' },
  { value: 'subject', title: 'This is not my subject' },
  { value: 'price', title: 'The price is too low' },
  { value: OTHER_DECLINE, title: 'Other' },
];

/** The reason as the customer reads it. */
export function declineReason(code: string, text: string): string {
  if (code === OTHER_DECLINE && text) return text;
  return DECLINE_REASONS.find(({ value }) => value === code)?.title ?? code;
}
