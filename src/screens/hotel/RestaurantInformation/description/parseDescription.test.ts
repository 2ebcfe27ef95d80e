/*
 * Checks parseDescription in a compact notation: read joins the runs of a line into one string,
 * with underscores around italic and asterisks around semi-bold text.
 */
import { parseDescription } from './parseDescription';

/** Paragraphs with their lines; emphasis as editors would write it by hand. */
const read = (html: string) =>
  parseDescription(html).map((lines) =>
    lines.map((runs) =>
      runs.map(({ text, face }) => ({ regular: text, italic: `_${text}_`, semiBold: `*${text}*` })[face]).join(''),
    ),
  );

// A break inside bold text ends up behind it, nested emphasis takes the outer face, and text
// outside paragraphs counts only when no paragraph has content, then without its emphasis.
test.each([
  ['<p>One<br/>Two</p><p class="x">Three</p>', [['One', 'Two'], ['Three']]],
  ['<P>Cut <em>by hand</em>, then <strong>fried</strong>.</P>', [['Cut _by hand_, then *fried*.']]],
  ['<p><b>Open daily<br /></b>from seven</p>', [['*Open daily*', 'from seven']]],
  ['<p><b>Fish <i>and</i> chips</b></p>', [['*Fish and chips*']]],
  ['<p>over\r\n two lines</p>', [['over two lines']]],
  ['<p>&nbsp;</p><p>\u00A0<br></p><p>&nbsp;Left</p>', [['Left']]],
  ['Outside<p>Inside</p>', [['Inside']]],
  ['<p>the chef&#39;s and the cook&#039;s &amp;lt;3</p>', [["the chef's and the cook's &lt;3"]]],
  ['Eggs until <b>four</b>,\ncake<br>from two', [['Eggs until four,\ncake\nfrom two']]],
  ['<p>&nbsp;</p>', []],
  [' \n ', []],
])('reads %j', (html, paragraphs) => {
  expect(read(html)).toEqual(paragraphs);
});
