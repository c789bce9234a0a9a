import type { SavedCard } from '@/core/records/billing';
import { capitalized } from '@/ui/text/capitalized';

/** The last digits of a card behind four stars, in place of the server's longer mask. */
export const shortNumber = (card: string) => `**** ${card.slice(4)}`;

/** "Visa **** 4242" */
export const cardName = ({ card_type: type, card }: Pick<SavedCard, 'card_type' | 'card'>) =>
  `${capitalized(type)} ${card}`.trim();
