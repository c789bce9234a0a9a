import { linksIn } from './linksIn';

test.each<[string, string[]]>([
  ['No address here, 5.30 pm. Is it?', []],
  ['See https://example.org/a?b=c.', ['https://example.org/a?b=c']],
  ['(www.example.org), please', ['https://www.example.org']],
  ['https://example.org/wiki/Sleep_(memory)', ['https://example.org/wiki/Sleep_(memory)']],
  ['(https://example.org/wiki/Sleep_(memory)).', ['https://example.org/wiki/Sleep_(memory)']],
  ['Source:http://example.org!', ['http://example.org']],
  ['请看https://example.org/论文，谢谢。', ['https://example.org/论文']],
  ['Write to <ann.lee@example.org>', ['mailto:ann.lee@example.org']],
  ['javascript:alert(1) and file:///etc', []],
  ['a@b @name www. https://', []],
])('%s', (text, addresses) => {
  const pieces = linksIn(text);
  expect(pieces.map((piece) => piece.text).join('')).toBe(text);
  expect(pieces.flatMap(({ address }) => address ?? [])).toEqual(addresses);
});
