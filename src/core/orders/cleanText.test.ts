import { cleanText } from './cleanText';

test.each([
  ['<a class="x" href="https://a.example">here</a>, <a href=\'b\'>there</a>', 'here, there'],
  ['one<img src="a.png"\n alt="b"> two<img>', 'one two'],
  ['<p class="Big1">a</p><p class="my-own">b</p>', '<p >a</p><p class="my-own">b</p>'],
  ['<a href="https://a.example">\nhere</a>', '<a href="https://a.example">\nhere</a>'],
  ['3 < 4, and 5 > 4', '3 < 4, and 5 > 4'],
])('%s', (text, sent) => expect(cleanText(text)).toBe(sent));
