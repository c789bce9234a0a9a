import { htmlBlocks } from './htmlBlocks';

/** The blocks as lines: distance, depth, heading, marker, then the text with its marks. */
const drawn = (html: string) =>
  htmlBlocks(html).map(({ runs, marker, depth, heading, apart }) =>
    [
      apart ? '^' : '',
      '>'.repeat(depth),
      heading ? `${heading}#` : '',
      marker ? `${marker} ` : '',
      ...runs.map(({ text, marks }) =>
        Object.keys(marks).reduce((inner, name) => `${name}(${inner})`, text),
      ),
    ].join(''),
  );

test.each<[string, string, string[]]>([
  ['paragraphs', '<p>One</p>\n  <p>Two\n lines</p>', ['One', '^Two lines']],
  ['line breaks', '<div>a<br>b<br></div><div><br></div><div>c</div>', ['a\nb', '', 'c']],
  ['a text without a tag', 'a &amp; b\n\nc', ['a & b\n\nc']],
  [
    'marks',
    '<b>a <i>b</i></b> <u>c</u> <s>d</s>',
    ['bold(a )italic(bold(b)) underline(c) strike(d)'],
  ],
  ['headings', '<h2>Title</h2>text', ['2#Title', '^text']],
  [
    'lists',
    '<ol start="3"><li>a<ul><li>b</li></ul></li><li><p>c</p></li></ol>end',
    ['>3. a', '>>• b', '>4. c', '^end'],
  ],
  ['tables', '<table><tr><td>a</td><td>b</td></tr><tr><td>c</td></tr></table>', ['a\u2003b', 'c']],
  ['spaces between tags', ' <p> <b> a</b> <i> b</i> </p> ', ['bold(a) italic(b)']],
  ['unknown tags', '<blink onclick="x()">a</blink><o:p>b</o:p> < c', ['ab < c']],
  [
    'what is no text',
    'a<script>x</script><style>x</style><svg><text>x</text></svg><!-- x -->b',
    ['ab'],
  ],
  ['an unclosed script', 'a<script>alert(1)', ['a']],
])('%s', (_name, html, lines) => {
  expect(drawn(html)).toEqual(lines);
});

test.each([
  ['https://a.example/?b&amp;c', 'https://a.example/?b&c'],
  [' mailto:a@b.example', 'mailto:a@b.example'],
  ['javascript:alert(1)', undefined],
  ['&#106;avascript:alert(1)', undefined],
  ['data:text/html,x', undefined],
  ['intent://x', undefined],
  ['/relative', undefined],
])('a link to %s opens %s', (href, opened) => {
  expect(htmlBlocks(`<a href="${href}">x</a>`)[0]?.runs[0]?.marks.href).toBe(opened);
});

test('a text nested without end is drawn', () => {
  expect(drawn(`${'<div>'.repeat(100_000)}deep`)).toEqual(['deep']);
});
