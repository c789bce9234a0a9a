/** "1,234,567.89" or "1.234.567,89". */
const GROUPED = /^([1-9]\d{0,2}(?:([.,'’\s])\d{3})(?:\2\d{3})*)(?:(?!\2)[.,](\d{0,2}))?$/;
/** "1234.5" or "1234,5". */
const PLAIN = /^(\d*)(?:[.,](\d{0,2}))?$/;
/** "1.500": one and a half, or fifteen hundred? */
const AMBIGUOUS = /^\d+\.\d{3}$/;

const amountOf = (whole = '', cents?: string) =>
  cents === undefined ? whole : `${whole || '0'}.${cents}`;

/** What was typed or pasted into a text. */
function inserted(text: string, before: string) {
  const shorter = Math.min(text.length, before.length);
  let start = 0;
  while (start < shorter && text[start] === before[start]) start += 1;
  let end = 0;
  while (end < shorter - start && text.at(-1 - end) === before.at(-1 - end)) end += 1;
  return text.slice(start, text.length - end);
}

/** The amount after one more key. A second separator and a third decimal are ignored. */
function typedAmount(text: string, before: string) {
  const [whole, cents, ...others] = text.replace(/[^\d.,]/g, '').split(/[.,]/);
  if (others.length > 0) return before;
  // A point typed after the first digit of "1500" would leave $1.50.
  if (cents && cents.length > 2 && !before.includes('.')) return before;
  return amountOf(whole, cents?.slice(0, 2));
}

/** A pasted amount, written in any usual way. One with two meanings changes nothing. */
function pastedAmount(text: string, before: string) {
  const bare = text.replace(/^[^\d.,]+|[^\d.,]+$/g, '');
  const grouped = AMBIGUOUS.test(bare) ? null : GROUPED.exec(bare);
  if (grouped) return amountOf(grouped[1]?.replace(/\D/g, ''), grouped[3]);
  const plain = PLAIN.exec(bare);
  return plain && bare ? amountOf(plain[1], plain[2]) : before;
}

/** Seven digits, a point and two digits. */
const FITTING = /^\d{0,7}(\.\d{0,2})?$/;

const ifFitting = (amount: string, before: string) => (FITTING.test(amount) ? amount : before);

/** The amount that a field shows after a change of its text, with a point before the cents. */
export function readAmount(text: string, before = '') {
  const isTyped = /^(\d*|.)$/.test(inserted(text, before));
  return ifFitting((isTyped ? typedAmount : pastedAmount)(text, before), before);
}

/**
 * Reads the changes of one field. When somebody types "1.000,00", the point seems to stand before the
 * cents until the comma comes. So what is typed in a row is read again as a whole.
 */
export function amountReader() {
  let keys = '';
  let shown = '';
  return (text: string, before = '') => {
    const key = inserted(text, before);
    const isNext = before === shown && key.length === 1 && text === before + key;
    keys = isNext ? keys + key : text;
    const isGrouped = isNext && GROUPED.test(keys) && !AMBIGUOUS.test(keys);
    shown = isGrouped ? ifFitting(pastedAmount(keys, before), before) : readAmount(text, before);
    return shown;
  };
}
