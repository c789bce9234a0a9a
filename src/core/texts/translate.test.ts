import { translate, translateAny } from '.';

const BLOCKING = 'from bidding on my order and contacting me in Chat.';

test.each([
  ['CANCEL', {}, 'Cancel'],
  ['Reset_all', {}, 'Reset all'],
  ['ORDERS.BID', {}, ' bid'],
  ['AUTH.TWO_AUTH.SECONDS', {}, 'seconds'],
  ['NOTIFICATIONS.INSTRUCTIONS.p1', {}, 'Notifications screen shows you all important updates.'],
  ['ORDERS.DRAFTS_PARAMS', { count: 3 }, 'Drafts (3)'],
  ['CONFIRM_MSG', { writer_nick: 'Ann' }, 'Confirm that you want to decline the bid of Ann.'],
  [
    'BLOCK_WRITER.CONFIRM_MSG',
    { writer_nick: '$& {{role}}' },
    `Confirm that you want to block $& {{role}} ${BLOCKING}`,
  ],
  [
    'AUTH.CHECK_EMAIL_TEXT',
    { email: 'a@b.co' },
    'inbox for instructions from us on how to reset your password.',
  ],
  ['ONBOARDING.SLIDE1P1', { defaultValue: 'Other' }, 'Tell Us Your Requirements'],
  [
    'NOTIFICATIONS.WRITER_BIDS_LIMIT_REACHED',
    { bids_limit_hours: 24 },
    '# Bidding limit reached! You need to wait **24** hours to restore bids.',
  ],
  ['NOTIFICATIONS.BID_DECLINED', { order_id: null }, "# I've declined your bid from order ****."],
])('%s with %j reads %j', (key, values, text) => {
  expect(translateAny(key, values)).toBe(text);
});

test.each(['AUTH', 'AUTH.NOT_THERE', 'CANCEL.MORE', 'auth.LOGIN', 'AUTH.constructor', ''])(
  '%j has no entry',
  (key) => {
    expect(translateAny(key, { defaultValue: 'Fallback' })).toBe('Fallback');
    expect(translateAny(key)).toBe(key);
  },
);

test('a placeholder is filled at every place it stands', () => {
  const text = translate('AUTH.SOC_AUTH_UNAVAILABLE_MESSAGE', { provider: 'Google' });
  expect(text.match(/Google/g)).toHaveLength(2);
  expect(text).not.toContain('{{');
});

test('misspelt keys and missing placeholders do not compile', () => {
  // @ts-expect-error There is no such key.
  translate('AUTH.LOGIM');
  // @ts-expect-error The product is missing.
  translate('AUTH.LOG_INTO');
  // @ts-expect-error The product is misspelt.
  translate('AUTH.LOG_INTO', { produkt: 'Quorvel' });
  expect(translate('AUTH.LOG_INTO', { product: 'Quorvel' })).toBe('Login to Quorvel');
});
