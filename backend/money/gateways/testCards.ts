import type { CardOutcome } from '../../records/deposit';

interface TestCard {
  number: string;
  outcome: CardOutcome;
  title: string;
}

/** Their numbers decide what the bank says; any other card pays. */
export const testCards: TestCard[] = [
  { number: '4242 4242 4242 4242', outcome: 'paid', title: 'Pays' },
  { number: '4000 0000 0000 0002', outcome: 'declined', title: 'Is declined' },
  { number: '4000 0000 0000 3220', outcome: 'secure', title: 'Asks for 3-D Secure' },
  { number: '4000 0027 6000 3184', outcome: 'resign', title: 'Is signed again later' },
  { number: '4000 0000 0000 0077', outcome: 'pending', title: 'Is pending for 8 seconds' },
  { number: '4000 0000 0000 0119', outcome: 'silent', title: 'Pays, but we get no answer' },
];

const lastDigits = (card: string) => card.replace(/\D/g, '').slice(-4);

/** Also takes a masked number. */
export const cardOutcomeOf = (card: string): CardOutcome =>
  testCards.find(({ number }) => lastDigits(number) === lastDigits(card))?.outcome ?? 'paid';
