import { createHmac, randomBytes } from 'node:crypto';

const KEY = randomBytes(32);
const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');

export function jsonWebToken(payload: object): string {
  const content = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(payload)}`;
  return `${content}.${createHmac('sha256', KEY).update(content).digest('base64url')}`;
}
