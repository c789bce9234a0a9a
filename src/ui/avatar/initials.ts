const NOBODY = '00';

/** Two letters that stand for a name; a count such as "+3" stands for itself. */
export function initials(name: string | null | undefined) {
  const words = (name ?? '').normalize('NFC').trim().split(/\s+/);
  const [first = '', last] = [words[0], words.length > 1 ? words.at(-1) : undefined];
  if (!first) return NOBODY;
  if (first.startsWith('+')) return first;
  const letters = last
    ? [...first].slice(0, 1).concat([...last].slice(0, 1))
    : [...first].slice(0, 2);
  return letters.join('').toLocaleUpperCase();
}
