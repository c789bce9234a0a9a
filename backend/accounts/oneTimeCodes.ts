import { createHmac, randomBytes, randomInt } from 'node:crypto';

const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ234567';
const STEP_MS = 30_000;

export function randomCode(digits: number): string {
  return String(randomInt(10 ** digits)).padStart(digits, '0');
}

/** A key as authenticator apps take it: 32 letters and digits, 160 bits. */
export function newAuthenticatorKey(): string {
  return Array.from(randomBytes(32), (byte) => LETTERS[byte % 32]).join('');
}

/** What an authenticator app shows for the key at that time (RFC 6238). */
export function authenticatorCode(key: string, time = Date.now()): string {
  const bits = Array.from(key, (letter) => LETTERS.indexOf(letter).toString(2).padStart(5, '0'));
  const bytes = bits.join('').match(/.{8}/g) ?? [];
  const counter = Buffer.alloc(8);
  counter.writeBigUInt64BE(BigInt(Math.floor(time / STEP_MS)));
  const secret = Buffer.from(bytes.map((byte) => parseInt(byte, 2)));
  const digest = createHmac('sha1', secret).update(counter).digest();
  const offset = (digest.at(-1) ?? 0) & 15;
  const number = digest.readUInt32BE(offset) & 0x7fffffff;
  return String(number % 1_000_000).padStart(6, '0');
}

/** The neighboring codes count too: clocks differ and people type slowly. */
export function isAuthenticatorCode(key: string, code: string): boolean {
  const now = Date.now();
  return [now, now - STEP_MS, now + STEP_MS].some((time) => authenticatorCode(key, time) === code);
}
