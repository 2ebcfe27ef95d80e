import type { MobileScreenContent } from '@/content/types';

import { mapToDiscoverMoreCards } from './useGetHomeDiscoverMore';

const cta = (fields: object) => ({ type: 'MobileScreenGenericCtaModel', title: { plaintext: 'Brands' }, ...fields });
const section = (...items: object[]) => ({
  type: 'MobileScreenGenericContainerModel',
  id: 'discover-more-section',
  items,
});
const describe = (...containers: object[][]) =>
  ({ data: { mobileScreenGenericContainerList: { items: containers.map((items) => ({ items })) } } }) as unknown;

const url = 'https://a.example';

test.each([
  [
    'cards keep their place when others are left out',
    [[section(section(), cta({ title: null, url }), cta({ url }))]],
    ['1'],
  ],
  ['a card without a way on is left out', [[section(cta({ id: 'a' }), cta({ id: 'b', screen: 'OurBrands' }))]], ['b']],
  [
    'the first section counts',
    [[cta({ url })], [section(cta({ id: 'a', url }))], [section(cta({ id: 'b', url }))]],
    ['a'],
  ],
  ['an empty one too', [[section()], [section(cta({ id: 'b', url }))]], []],
  ['no section', [[cta({ url })]], []],
])('%s', (_name, containers, ids) => {
  const cards = mapToDiscoverMoreCards(describe(...containers) as MobileScreenContent);
  expect(cards.map(({ id }) => id)).toEqual(ids);
});
