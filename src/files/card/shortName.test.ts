import { shortName } from './shortName';

it.each([
  ['Chapter one of my thesis 3.pdf', 'Chapter one of my thesis 3.pdf'],
  ['Chapter one of my thesis 12.pdf', 'Chapter one of my...hesis 12.pdf'],
  [`${'\u{1F4D8}'.repeat(30)}.docx`, `${'\u{1F4D8}'.repeat(17)}...${'\u{1F4D8}'.repeat(7)}.docx`],
])('%s reads %s', (name, short) => {
  expect(shortName(name)).toBe(short);
});
