import { phoneOf } from './phoneOf';

const tokenOf = (payload: object) =>
  `e30.${Buffer.from(JSON.stringify(payload)).toString('base64url')}.signature`;

test.each([
  ['with a phone', tokenOf({ phone: '+1******188' }), '+1******188'],
  ['without a phone', tokenOf({ user: 5 }), '****'],
  ['with an empty phone', tokenOf({ phone: null }), '****'],
  ['that cannot be read', 'no token', '****'],
])('a token %s', (_kind, token, phone) => {
  expect(phoneOf(token)).toBe(phone);
});
