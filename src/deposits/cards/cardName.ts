import type { SavedCard } from '@/core/records/billing';
import { capitalized } from '@/ui/text/capitalized';

/** The server's masked number with its first four characters replaced by "**** ". */
export const maskStart = (card: string) => `**** ${card.slice(4)}`;

/** "Visa **** 4242" */
export const cardName = ({ card_type: type, card }: Pick<SavedCard, 'card_type' | 'card'>) =>
  `${capitalized(type)} ${card}`.trim();
