/*
 * Checks that the location lines come from the hotel alone as soon as it has any part of an
 * address.
 */
import { makeReservation } from '@/booking/stays/testing/makeReservation';

import { getLocationLines } from './useHomeUpcomingStayCard';

test('a hotel without a state borrows none from the guest’s own address', () => {
  const stay = makeReservation('C1', { rooms: { cityName: 'Tampa', state: 'FL', countryCode: 'US' } });
  // The empty state is dropped instead of being filled with FL.
  const hotel = { propertyCity: 'Berlin', propertyState: '', propertyCountryCode: 'DE' };
  expect(getLocationLines(stay, hotel)).toEqual(['Berlin', 'DE']);
});
