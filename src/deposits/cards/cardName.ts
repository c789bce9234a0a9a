import type { SavedCard } from '@/core/records/billing';

/** The server masks the first digits; four stars stand for them. */
export const shortNumber = (card: string) => `**** ${card.slice(4)}`;

/** "Visa **** 4242" */
export const cardName = ({ card_type: type, card }: Pick<SavedCard, 'card_type' | 'card'>) =>
  `${type.charAt(0).toUpperCase()}${type.slice(1)} ${card}`.trim();
