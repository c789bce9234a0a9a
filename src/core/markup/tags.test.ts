import { cleanText } from '../orders/cleanText';
import { isHtml, escapeLooseSigns } from './tags';

test.each([
  ['Show that a<b and c>d hold', false],
  ['A List<String> of 3 < 4', false],
  ['If x<y-1 and speed<time and c=5, then cost>5', false],
  ['<td nowrap>a', true],
  ['<p>One</p>', true],
  ['a<br/>b', true],
  ['<a href="x">y', true],
  ['<o:p>a</o:p>', true],
])('%s is formatted: %s', (text, formatted) => expect(isHtml(text)).toBe(formatted));

test('a "<" that begins no tag is escaped, also beside real tags', () => {
  expect(escapeLooseSigns('<p title="a<b">Is a<b and c>d?</p>')).toBe(
    '<p title="a<b">Is a&lt;b and c>d?</p>',
  );
});

test.each([
  ['<'.repeat(100_000)],
  ['<a href="https://a.example">'.repeat(5_000)],
  [`<a ${' '.repeat(100_000)}`],
  [`<a ${'b '.repeat(50_000)}`],
  ['<a href="'.repeat(20_001)],
])('a text that goes on like "%.12s" is read in one pass', (text) => {
  const start = performance.now();
  escapeLooseSigns(text);
  cleanText(text);
  // Reading to the end of the text from each "<" would take minutes.
  expect(performance.now() - start).toBeLessThan(2_000);
});
