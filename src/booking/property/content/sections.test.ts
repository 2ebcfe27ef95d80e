/*
 * Checks where the dining entry of a hotel leads and how a section is picked from its content.
 * Dining can lead to a list, to a single restaurant or nowhere, depending on how many titles have
 * text.
 */
import type { PropertyContent, PropertyContentSection } from '@/content/fetchers/properties';

import { findSection, resolveDiningNavigation } from './sections';

const elements = (...titles: (string | null)[]) => titles.map((title) => ({ title }));

// A blank title doesn't count: ' ' between two names still leaves a list. The introduction serves
// when no element has a name, and its empty subtitle is left out of the result.
test.each<[string, PropertyContentSection | undefined, object]>([
  ['a list for several restaurants', { elements: elements('Noon', ' ', 'Ember') }, { type: 'list' }],
  ['the only one with a name', { elements: elements(null, 'Noon') }, { type: 'single', restaurant: { title: 'Noon' } }],
  [
    'a breakfast room of which only the introduction tells',
    { elements: null, intro: { title: 'Breakfast', subtitle: '', description: 'Eggs', hours: [] } },
    { type: 'single', restaurant: { '@type': 'dining-intro', title: 'Breakfast', description: 'Eggs', hours: [] } },
  ],
  ['nothing without a name', { elements: elements(''), intro: { title: ' ' } }, { type: 'none' }],
  ['nothing at all', undefined, { type: 'none' }],
])('dining leads to %s', (_, section, target) => {
  expect(resolveDiningNavigation(section)).toEqual(target);
});

/**
 * Takes unknown so that malformed sections can be tried too.
 */
const find = (sections: unknown) => findSection({ sections } as PropertyContent, 'dining');

test('a section is found by its kind, whatever else stands there', () => {
  // The null entry is passed over, and the first of two dining sections is taken.
  expect(find([null, { '@type': 'amenities' }, { '@type': 'dining', title: 'First' }, { '@type': 'dining' }])).toEqual({
    '@type': 'dining',
    title: 'First',
  });
  // An object in place of the list counts as having no sections.
  expect(find({ calloutCards: [] })).toBeUndefined();
  expect(findSection(undefined, 'dining')).toBeUndefined();
});
