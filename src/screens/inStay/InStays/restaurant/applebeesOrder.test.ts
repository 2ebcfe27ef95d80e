/*
 * Checks the rules around ordering without drawing anything: where the order address leads, when a
 * hotel can be delivered to, and how the editors' texts become the offer. The functions under test
 * are pure, so tables of input and result are enough.
 */
import type { DeliveryAvailability, ReservationProperty } from '@/services/reservations/types';

import { buildApplebeesOrderUrl, canOrderFromApplebees, getApplebeesEmFromProperty } from './applebeesOrder';
import { transformApplebeesInterstitial } from './useGetApplebeesInterstitial';

/**
 * Addresses are compared as whole strings, so the order of these parameters must match the order
 * in buildApplebeesOrderUrl.
 */
const campaign =
  'utm_id=Zandoro&utm_partner=Zandoro&utm_campaign=zandoro_free_delivery&utm_medium=Partnership&utm_source=Zandoro_app';

test.each([
  ['prod', 'a+b/c=', 'restaurants.example', '&em=a%2Bb%2Fc%3D'],
  ['prod1', '', 'restaurants.example', ''],
  ['stage', undefined, 'qa.restaurants.example', ''],
])('orders in %s for "%s" go to %s', (environment, em, host, ending) => {
  expect(buildApplebeesOrderUrl({ environment, em })).toBe(`https://${host}/en/partners/zandoro?${campaign}${ending}`);
});

const entry = (brand: string, available: boolean, encryptedPayload: string): DeliveryAvailability => ({
  brand,
  available,
  encryptedPayload,
});

test.each<[DeliveryAvailability[] | undefined, boolean, string | undefined]>([
  [undefined, false, undefined],
  [[entry('OTHER', true, 'o')], false, undefined],
  [[entry('OTHER', true, 'o'), entry('APPB', true, 'a')], true, 'a'],
  // The first entry alone names the hotel.
  [[entry('APPB', false, 'a'), entry('APPB', true, 'b')], true, undefined],
])('with %j a hotel is delivered to: %s, as "%s"', (deliveryAvailability, canOrder, em) => {
  // The cast allows a property with just the one field that both functions read.
  const property = { deliveryAvailability } as ReservationProperty;
  expect([canOrderFromApplebees(property), getApplebeesEmFromProperty(property)]).toEqual([canOrder, em]);
});

test('the offer names the hotel’s address wherever editors want it, whatever signs it holds', () => {
  const items = [{ title: ' <b>Free</b> ', body: { plaintext: '<p>To ${hotelAddress}. ${hotelAddress}!</p>' } }];
  // In String.replace the signs $& would stand for the matched text. The address must come out as
  // written, in both places where the body names it.
  const offer = transformApplebeesInterstitial({ data: { applebeesInterstitial: { items } } }, '1 $& Street');
  expect(offer).toMatchObject({ title: 'Free', body: 'To 1 $& Street. 1 $& Street!', subtitle: '' });
});
