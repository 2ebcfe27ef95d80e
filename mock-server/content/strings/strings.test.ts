import english from '../../../src/content/strings/en-us.json';
import german from './de-de.json';

type Texts = { readonly [name: string]: string | Texts };

/** Every path with what must survive translation: placeholders, tokens, lines, and whether there is a text at all. */
const getOutline = (texts: Texts, path = ''): string[] =>
  Object.entries(texts).flatMap(([name, text]) => {
    const here = path ? `${path}.${name}` : name;
    if (typeof text !== 'string') return getOutline(text, here);
    const filled =
      text
        .match(/\{\{[^}]+\}\}|\$\{\w+\}/g)
        ?.toSorted()
        .join(' ') ?? '';
    return `${here}: ${filled} in ${text && text.split('\n').length} lines`;
  });

test('German has every English text, with the same placeholders', () => {
  expect(getOutline(german)).toEqual(getOutline(english));
});
