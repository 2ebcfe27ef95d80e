import { getTextHighlight } from './getTextHighlight';
import { getUnicodeCharacter } from './getUnicodeCharacter';
import { parseHtmlWithLinks } from './parseHtmlWithLinks';
import { parseTierTable } from './parseTierTable';
import { capitalizeFirstLetter, cardDescriptionToPlainText, removeEditingCharacters } from './plainText';
import { sanitizeRichText, sanitizeWebViewHtml } from './sanitizeHtml';

jest.mock('@/content/appConfig/getAppConfigSnapshot', () => ({
  getAppConfigSnapshot: () => ({
    unicodeCharacters: [
      { name: 'Pool', value: String.raw`\uE001` },
      { name: 'Bar' },
      { name: 'check-in-out', value: String.raw`\uE95E` },
    ],
  }),
}));

const text = (content: string) => ({ type: 'text', content });
const link = (content: string, url: string) => ({ type: 'link', content, url });

test.each([
  ['', false, []],
  [' <p>&nbsp;</p> ', false, []],
  ['<p>Plain &amp; simple</p>', false, [text('Plain & simple')]],
  [
    'Rewards&reg; &ndash; <i>the guest&rsquo;s</i> &amp;reg; &copy',
    false,
    [text('Rewards® – the guest’s &reg; &copy')],
  ],
  [
    'See <b>our</b> <a class="x" href="https://a.example/?b=1&amp;c=2" target="_blank">ter<i>ms</i></a> first.',
    false,
    [text('See our '), link('terms', 'https://a.example/?b=1&c=2'), text(' first.')],
  ],
  ['<a href="/legal"></a>', false, [link('', '/legal')]],
  ['<a href="javascript:alert(1)">Run</a>', false, [text('Run')]],
  ['<A HREF="Java\nScript:x">Run</A>', false, [text('Run')]],
  ["<a href='https://a.example'>Quoted once</a>", false, [text('Quoted once')]],
  ['<p class="a">One&nbsp;two</p><p>Three</p>', true, [text('One\u00A0two\nThree\n')]],
])('finds the links in %s', (html, decode, runs) => {
  expect(parseHtmlWithLinks(html, decode)).toEqual(runs);
});

test.each([
  ['', ''],
  ['<div><p class="a"><b>Stay</b> <span>longer</span><br/></p></div>', '<p><b>Stay</b> longer<br></p>'],
  ['<ul><li class="x">One</li><li>Two</li></ul>', '<ul>• One\n• Two\n</ul>'],
  ['Mon&ndash;Fri <a href="https://a.example">call</a>', 'Mon–Fri <a href="https://a.example">call</a>'],
  ['<a href="JAVASCRIPT:alert(1)">Win</a>', 'Win'],
  ['<a href=javascript:alert(1)>Win</a>', 'Win'],
  ['<a href="https://a.example" onclick="steal()">Win</a>', '<a href="https://a.example">Win</a>'],
  ['<a href="tel:+12125550100">Call</a>', '<a href="tel:+12125550100">Call</a>'],
  ['<script>steal()</script>&lt;script&gt;steal()&lt;/script&gt;Safe', 'Safe'],
  ['&lt;b onmouseover=steal()&gt;Bold&lt;/b&gt;', '<b>Bold</b>'],
  ['<scr<script></script>ipt>steal()', 'steal()'],
])('leaves simple formatting of %s', (html, safe) => {
  expect(sanitizeRichText(html)).toBe(safe);
});

test.each([
  ['<p class="a" style="color: red; text-align : Center">Hi</p>', '<p style="text-align:center">Hi</p>'],
  [
    '<a href="https://a.example/?q=1">a</a><a href=/b>b</a>',
    '<a href="https://a.example/?q=1">a</a><a href="/b">b</a>',
  ],
  ['<a href="//a.example">a</a><a href="mailto:a@b.example">b</a>', '<a>a</a><a>b</a>'],
  ['<a href=\'https://a.example/"onclick="x\'>a</a>', '<a href="https://a.example/&quot;onclick=&quot;x">a</a>'],
  ['5 < 6 <!-- <b>no</b> --> &amp; <IMG src=x onerror="a>b">7', '5 &lt; 6  &amp; 7'],
  ['<svg><style>x</style><sup>2</sup></svg>', '<sup>2</sup>'],
])('makes %s safe for a web view', (html, safe) => {
  expect(sanitizeWebViewHtml(html)).toBe(safe);
});

test('reads label and value of each full row of the first table', () => {
  const html = `<p>Out</p><table class="t"><tr><th>Level</th><th>Nights</th></tr>
    <TR><td><b>Gold</b></td><td> 5 &amp; more </td><td>x</td></TR><tr><td>Blue</td><td> </td></tr></table>
    <table><tr><td>a</td><td>b</td></tr></table>`;
  expect(parseTierTable(html)).toEqual([{ label: 'Gold', value: '5 & more' }]);
  expect(parseTierTable('')).toEqual([]);
});

test.each([
  [undefined, ''],
  [{ plaintext: '  ', markdown: ' **Earn** ', html: '<p>x</p>' }, '**Earn**'],
  [{ plaintext: null, html: '<p>Caf&eacute; &amp; bar</p>' }, 'Café & bar'],
])('takes the plainest form of %j', (content, plain) => {
  expect(cardDescriptionToPlainText(content)).toBe(plain);
});

test('makes one line of an edited text', () => {
  expect(
    removeEditingCharacters('<p>Open&nbsp;daily</p>\r\n<p>from&#x0D;7&amp;nbsp;am \u00A0 &quot;sharp&quot;</p>'),
  ).toBe('Open daily from 7 am "sharp"');
});

test.each([
  ['Paris, PARIS', 'paris', ['Paris', ', ', 'PARIS']],
  ['aaa', 'aa', ['aa', 'a']],
  ['Rome', 'x', ['Rome']],
  ['', 'x', []],
  ['Rome', '', ['Rome']],
])('cuts %s at %s', (whole, term, pieces) => {
  expect(getTextHighlight(whole, term)).toEqual(pieces);
});

test('writes a label as a sentence', () => {
  expect(capitalizeFirstLetter('No Availability')).toBe('No availability');
  expect(capitalizeFirstLetter('')).toBe('');
});

test.each([
  ['Pool', '\uE001'],
  ['Bar', '\uE95E'],
  ['Spa', '\uE95E'],
])('draws the amenity %s as its entry says, or else as any', (name, glyph) => {
  expect(getUnicodeCharacter(name)).toBe(glyph);
});
