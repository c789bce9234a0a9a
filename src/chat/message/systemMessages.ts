type SystemMessageKind = 'changed' | 'reopened' | 'ended' | 'completed';

/** The kinds of system messages, recognized by phrases in their texts. The first match counts. */
const kinds: [SystemMessageKind, string[]][] = [
  [
    'changed',
    [
      'changed the bid from',
      'has adjusted the bid price',
      'Customer updated the assignment size from',
      'has been marked for revision',
      'Please review',
    ],
  ],
  ['reopened', ['bid was resubmitted', 'reinstated the bid']],
  ['ended', ['The bid was canceled', 'The order was canceled', 'declined this bid']],
  ['completed', ['The order was completed']],
];

export const systemMessageKind = (text = '') =>
  kinds.find(([, phrases]) => phrases.some((phrase) => text.includes(phrase)))?.[0];
