/*
 * Pins down how a place from the search becomes a carousel card or a map marker, above all what
 * stands in for missing fields. Each case adds a few fields to the same bare place.
 */
import { fallbackImageUris } from '@/components/ZANDImage/fallbackImageUris';

import { mapPlacesToCarouselItems, mapPlacesToMapItems } from './placeItems';

const place = { fsq_place_id: 'p1', name: 'Fig & Ember' };
const photo = { prefix: 'https://a.example/', suffix: '/1.jpg' };

// toMatchObject compares just the fields a row names. Half a photo gives the fallback although a
// whole one follows, because only the first photo is looked at. In the map address spaces become +
// and the ampersand %26, so the name can't break the query.
test.each([
  ['nothing but a name', {}, { description: '', category: '', imageUrl: fallbackImageUris.property }],
  ['a price', { price: 3 }, { priceLevel: '$$$' }],
  ['no price', { price: 0 }, { priceLevel: undefined }],
  ['a photo', { photos: [photo] }, { imageUrl: 'https://a.example/300x200/1.jpg' }],
  ['half a photo', { photos: [{ prefix: photo.prefix }, photo] }, { imageUrl: fallbackImageUris.property }],
  ['a category', { categories: [{ name: 'Long Name' }] }, { description: 'Long Name', category: 'Long Name' }],
  [
    'a short category',
    { categories: [{ name: 'Long Name', short_name: 'Name' }], description: 'Open late' },
    { description: 'Open late', category: 'Name' },
  ],
  ['a web site', { website: 'https://fig.example' }, { actionUrl: 'https://fig.example' }],
  [
    'an address alone',
    { location: { formatted_address: '1 Mill Road' } },
    { actionUrl: 'https://www.google.com/maps/search/?api=1&query=Fig+%26+Ember+1+Mill+Road' },
  ],
])('a place with %s', (_name, known, expected) => {
  expect(mapPlacesToCarouselItems([{ ...place, ...known }])).toMatchObject([
    { id: 'p1', title: 'Fig & Ember', ...expected },
  ]);
});

test('the map shows only what has a position', () => {
  // Zero is a real coordinate and stays, while a missing or null one drops the place.
  const places = [
    { ...place, latitude: 0, longitude: 0 },
    { ...place, latitude: 1 },
    { ...place, latitude: 1, longitude: null },
  ];
  expect(mapPlacesToMapItems(places)).toMatchObject([{ latitude: 0, longitude: 0 }]);
});
