/*
 * Covers the two pure steps behind the legal texts: leading a legal address to its local version,
 * and choosing and sorting the texts for a country. Neither needs a store or a network.
 */
import { localizeLegalUrl } from './localizeLegalUrl';
import { transformPolicies } from './useGetLegalCopy';

const site = 'https://www.zandoro.example';

// A known page loses its `lang` parameter even where no local version exists, as for en-us, while
// other parameters and the fragment stay. Unknown pages and foreign hosts come back untouched,
// `lang` included.
test.each([
  [`${site}/privacy-notice?lang=fr-ca`, 'fr-ca', `${site}/fr-ca/about-us/privacy-notice-more-info`],
  [`${site}/privacy-notice?lang=en-us`, 'en-us', `${site}/privacy-notice`],
  [`${site}/privacy-notice?a=1&lang=ja#top`, 'ja-jp', `${site}/privacy-notice?a=1#top`],
  [`${site}/about-us/terms-of-use-more-info`, 'de-de', `${site}/de-de/about-us/terms-of-use`],
  [`${site}/About-Us/Terms-Of-Use-More-Info/`, 'ES-XL ', `${site}/es-xl/about-us/terms-of-use-more-info`],
  [`${site}/about-us/terms-of-use-more-info`, 'en-gb', `${site}/about-us/terms-of-use-more-info`],
  ['https://zandoro.example/zandoro-rewards/terms', 'pt', 'https://zandoro.example/pt-br/zandoro-rewards/terms'],
  ['https://notzandoro.example/privacy-notice?lang=a', 'fr-ca', 'https://notzandoro.example/privacy-notice?lang=a'],
  [`${site}/deals?lang=fr-ca`, 'fr-ca', `${site}/deals?lang=fr-ca`],
  ['/privacy-notice?lang=a', 'fr-ca', '/privacy-notice?lang=a'],
  ['', 'fr-ca', ''],
])('%s in %s is %s', (address, locale, expected) => {
  expect(localizeLegalUrl(address, locale)).toBe(expected);
});

const item = (html: string, rest: object = {}) => ({ name: { html }, ...rest });
/**
 * Reduces the result to its texts, so that one comparison checks both choice and order.
 */
const namesFor = (items: object[], country?: string) =>
  transformPolicies({ data: { legalCopy: { items } } }, country).map(({ name }) => name?.html);

test('texts are shown in their order, and only where they are meant to be', () => {
  const items = [
    item('second', { order: 2, showOn: ['Usa', 'CA'] }),
    item('last'),
    item('first', { order: 1 }),
    item(' ', { order: 0 }),
    item('only Canada', { showOn: ['ca'] }),
    item('only Australia', { showOn: ['AUS'] }), // a code that merely holds the letters "US"
    item('not here', { hideOn: ['US'] }),
  ];
  // "Usa" is read as US, so "second" stays. "last" has no order and sorts as 99, behind 1 and 2.
  expect(namesFor(items, 'us')).toEqual(['first', 'second', 'last']);
  // The three unordered texts tie at 99 and keep their order from the list.
  expect(namesFor(items, 'CA')).toEqual(['first', 'second', 'last', 'only Canada', 'not here']);
  // Without a country only the blank text drops out of the seven.
  expect(namesFor(items)).toHaveLength(6);
  expect(transformPolicies({ data: null })).toEqual([]);
});
