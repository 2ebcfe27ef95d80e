/*
 * Checks getOurBrands against canned answers: which address it asks, how it completes pictures,
 * logos and category names, and that an answer with missing parts rejects.
 */
import { setEnvironment } from '@/store/slices/appSlice';
import { store } from '@/store/store';

import { answerRequests } from '../../../../../jest/answerRequests';
import { getOurBrands } from './getOurBrands';

/**
 * The same address stands in both places, so a test sees whether each of them is completed.
 */
const picture = (src: string) => ({ src, variations: [{ url: src }] });
const brand = (fields: object) => ({ brandCode: 'tv', categoryId: 'inn', images: [], ...fields });

// getOurBrands reads the host from the store, so an environment must be chosen before it runs.
beforeAll(() => store.dispatch(setEnvironment('prod')));

test('pictures get whole addresses, and brands the name of their category', async () => {
  const host = store.getState().app.environmentConfig.aemEndpoint;
  const categories = [{ categoryId: 'inn', label: 'Inns' }];
  const brands = [
    brand({ images: [picture('/content/dam/a.jpg'), picture('https://a.example/b.jpg')], logo: '/l.svg' }),
    brand({ categoryId: 'spa', logo: '' }),
  ];
  // The second group has neither categories nor a picture, and must still come through.
  const sent = answerRequests({ results: [{ id: 'a', categories, image: picture('/c.jpg'), brands }, { brands }] });
  const [group, other] = await getOurBrands('EN-US');
  expect(sent.map(({ url }) => url)).toEqual(['/api/v1/brand/all/details/en-us']);
  expect(group?.image).toEqual(picture(`${host}/c.jpg`));
  expect(group?.brands).toMatchObject([
    {
      categoryLabel: 'Inns',
      images: [picture(`${host}/content/dam/a.jpg`), picture('https://a.example/b.jpg')],
      logo: `${host}/l.svg`,
    },
    { categoryLabel: undefined, logo: '' },
  ]);
  // Stricter than a check for undefined: the key itself must be absent.
  expect(other).not.toHaveProperty('image');
});

// Each body lacks something that the mapping reads. The pattern below also accepts the TypeError
// that comes from reading a missing list or address.
test.each([
  ['no groups', {}],
  ['a group without brands', { results: [{ id: 'a' }] }],
  ['a brand without pictures', { results: [{ brands: [{}] }] }],
  ['a picture without an address', { results: [{ brands: [brand({ images: [{ variations: [] }] })] }] }],
])('%s: the answer counts as a failure', async (_, body) => {
  answerRequests(body);
  await expect(getOurBrands()).rejects.toThrow(/^(Failed to fetch brand details|Cannot read)/);
});
