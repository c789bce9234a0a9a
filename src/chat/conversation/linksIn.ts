import { safeAddress } from '@/ui/richText/safeAddress';

interface Piece {
  text: string;
  /** Where the piece leads. */
  address?: string;
}

/** Longer words are not searched: that would take too long. */
const LONGEST = 2_000;
const WEB = /https?:\/\/|www\./i;
const MAIL = /^[\w.+-]{1,64}@[\w-]{1,63}(\.[\w-]{1,63})+$/;
/** Punctuation after an address that belongs to the sentence around it. */
const AFTER = /[.,:;!?'"”’»)\]}>]$/;
const BEFORE = /^[('"“‘«[{<]/;
/** Blanks, and punctuation that in Chinese, Japanese and Arabic separates words without a blank. */
const BETWEEN = /([\s、。〈-】！（），．：；？،؛؟]+)/;

/** Splits a text at the addresses of pages and mailboxes. */
export function linksIn(text: string): Piece[] {
  const pieces: Piece[] = [];
  const add = (piece: string, address?: string) => {
    const last = pieces.at(-1);
    if (!address && last && !last.address) last.text += piece;
    else if (piece) pieces.push({ text: piece, address });
  };

  for (const word of text.split(BETWEEN)) {
    const [start, end] = word.length > LONGEST ? [0, 0] : bounds(word);
    const inner = word.slice(start, end);
    const address = addressOf(inner);
    if (!address) {
      add(word);
      continue;
    }
    add(word.slice(0, start));
    add(inner, address);
    add(word.slice(end));
  }
  return pieces;
}

/** The part of a word that may be an address. */
function bounds(word: string): [start: number, end: number] {
  const web = word.search(WEB);
  let start = Math.max(web, 0);
  let end = word.length;
  if (web < 0) while (start < end && BEFORE.test(word.charAt(start))) start++;
  while (end > start && AFTER.test(word.charAt(end - 1)) && !closesBracket(word, start, end)) end--;
  return [start, end];
}

/** Whether the last bracket belongs to the address, as in ".../Mercury_(planet)". */
function closesBracket(word: string, start: number, end: number) {
  const address = word.slice(start, end);
  return address.endsWith(')') && address.split('(').length >= address.split(')').length;
}

function addressOf(word: string) {
  if (/^www\.[^.]/i.test(word)) return safeAddress(`https://${word}`);
  if (/^https?:\/\/[^/]/i.test(word)) return safeAddress(word);
  return MAIL.test(word) ? safeAddress(`mailto:${word}`) : undefined;
}
