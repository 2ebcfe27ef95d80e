import { decodeHtmlEntities } from './searchAlertContent';

test.each([
  ['Save&nbsp;more &amp; <b>stay</b>', 'Save more & stay'],
  ['&amp;lt;b&amp;gt;Save&amp;lt;/b&amp;gt;', 'Save'],
  ['  Up to\n 10% < before &#39;May&#39; ', "Up to 10% < before 'May'"],
])('%s reads "%s"', (headline, text) => {
  expect(decodeHtmlEntities(headline)).toBe(text);
});
