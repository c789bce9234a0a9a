import { cleanHtml } from './cleanHtml';

test('formatting stays as it is', () => {
  const text =
    '<h2 class="ql-align-center">A</h2><p style="text-align: center">b <b>c</b><br><i>d</i></p>' +
    '<ul><li>e &amp; f</li></ul><a href="https://a.example/?b&amp;c">g</a>' +
    '<table><tbody><tr><td colspan="2">h</td></tr></tbody></table><img src="https://a.example/i.png">';
  expect(cleanHtml(text)).toBe(text);
});

test.each([
  ['<script>alert(1)</script>a', 'a'],
  ['<p onclick="alert(1)" onmouseover=alert(1)>a</p>', '<p>a</p>'],
  ['<img src=x onerror=alert(1)>', '<img>'],
  ['<a href="javascript:alert(1)">a</a>', '<a>a</a>'],
  ['<a href=" &#106;ava&#9;script:alert(1)">a</a>', '<a>a</a>'],
  ['<img src="data:image/svg+xml,<svg onload=alert(1)>">', '<img>'],
  ['<svg onload=alert(1)><a xlink:href="javascript:alert(1)">x</a></svg>a', 'a'],
  ['<iframe srcdoc="<script>alert(1)</script>"></iframe>a', 'a'],
  ['<xmp><img src=x onerror=alert(1)></xmp>a', 'a'],
  ['<noscript><p title="</noscript><img src=x onerror=alert(1)>"></noscript>a', 'a'],
  ['<textarea></textarea><img src=x onerror=alert(1)>', '<img>'],
  ['<o:p>a</o:p><custom-tag onclick="x()">b</custom-tag>', 'ab'],
  ['<p title="&quot;><script>">a</p>', '<p title="&quot;&gt;&lt;script&gt;">a</p>'],
  ['&lt;script&gt;alert(1)&lt;/script&gt;', '&lt;script&gt;alert(1)&lt;/script&gt;'],
  ['<!--><script>alert(1)</script>a', 'a'],
  [
    '<p style="position:fixed;top:0;color:red;background:url(https://a.example);margin:-99px">a</p>',
    '<p style="color:red">a</p>',
  ],
])('%s runs nothing', (html, expected) => {
  expect(cleanHtml(html)).toBe(expected);
});
