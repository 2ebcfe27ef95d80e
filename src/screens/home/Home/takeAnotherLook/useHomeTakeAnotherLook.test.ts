/*
 * Checks how offers with differing field names become hotels; toMatchObject compares only the
 * fields that a row lists.
 */
import { toTakeAnotherLookProperty } from './useHomeTakeAnotherLook';

// An empty hotelCode wins over propertyCode, but null gives way to it. A rating in words becomes
// NaN, a missing one 0.
test.each([
  [
    { hotelCode: 12, title: 'Inn', city: 'Ames', stars: '4.5', image: { url: 'a.jpg' }, ctaUrl: '/12' },
    { hotelCode: '12', title: 'Inn', location: 'Ames', starRating: 4.5, asset: { _dmS7Url: 'a.jpg' }, pdpUrl: '/12' },
  ],
  [{ hotelCode: '', propertyCode: '34' }, { hotelCode: '' }],
  [{ hotelCode: null, propertyCode: '34' }, { hotelCode: '34' }],
  [{ starRating: 'new' }, { starRating: Number.NaN, title: '', location: '' }],
  [{}, { hotelCode: '', starRating: 0, position: '2' }],
])('of %j it shows %j', (offer, property) => {
  expect(toTakeAnotherLookProperty(offer, 2)).toMatchObject(property);
});
