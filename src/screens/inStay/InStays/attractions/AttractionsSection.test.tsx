/*
 * Runs the attractions section inside a real navigator, with the place search, the link opener and
 * the event sender replaced by mocks. One test follows a single visit from a failed search through
 * a successful one to a press on a place and on the last card. The steps build on each other, so
 * their order can't be changed.
 */
import { act, fireEventAsync, screen, waitFor } from '@testing-library/react-native';

import { openExternalLink } from '@/auth/links/openExternalLink';
import { makeReservation } from '@/booking/stays/testing/makeReservation';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import { foursquareService } from '@/services/places/foursquareService';
import type { ReservationProperty } from '@/services/reservations/types';

import { renderScreen } from '../../../../../jest/renderScreen';
import { AttractionsSection } from './AttractionsSection';

jest.mock('@/auth/links/openExternalLink', () => ({ openExternalLink: jest.fn(async () => undefined) }));

const search = jest.spyOn(foursquareService, 'searchNearbyPlaces');
const sendEvent = jest.spyOn(experiencePlatform, 'sendEvent').mockResolvedValue();
/**
 * Only the fields that the section reads are given, hence the cast.
 */
const property = { latitude: '28.5', longitude: '-81.4', propertyName: 'Pier Inn' } as ReservationProperty;
const stay = makeReservation('H1', {});
const Section = () => <AttractionsSection property={property} stay={stay} />;

test('places near the hotel open their pages and lead to all others; a failed search is made up for later', async () => {
  for (const level of ['error', 'info'] as const) jest.spyOn(console, level).mockImplementation();
  // Fails the first call only; the section has no places then and must leave out its title as
  // well.
  search.mockRejectedValueOnce(new Error('down'));
  await renderScreen(Section, Screens.InStays, undefined, [Screens.AreaAttractions]);
  await waitFor(() => expect(search).toHaveBeenCalledTimes(1));
  expect(screen.queryByText('Local Attractions & Experiences')).not.toBeOnTheScreen();

  // One place has a description and no website, the other the reverse. The first therefore gets
  // the button name 'Larch Park. A pond', the second just 'Fig Tree'.
  search.mockResolvedValue([
    { fsq_place_id: '1', name: 'Larch Park', description: 'A pond' },
    { fsq_place_id: '2', name: 'Fig Tree', website: 'https://fig.example' },
  ]);
  // Leaving and coming back switches the section's focus off and on, which enables the query again
  // and so repeats the failed search.
  await act(async () => rootNavigationRef.navigate(Screens.AreaAttractions as never));
  await act(async () => rootNavigationRef.goBack());
  await screen.findByRole('button', { name: 'Larch Park. A pond' });
  await fireEventAsync.press(screen.getByRole('button', { name: 'Fig Tree' }));
  await waitFor(() =>
    expect(openExternalLink).toHaveBeenCalledWith('https://fig.example', undefined, expect.anything()),
  );
  // Positions count from 1, so the second place is reported with '2. ' before its name.
  expect(sendEvent.mock.lastCall).toMatchObject([{ cardClick: { cardText: '2. Fig Tree' } }]);

  await fireEventAsync.press(screen.getByRole('button', { name: 'Keep Exploring' }));
  const { brandId: brandCode, propertyCode: hotelCode } = stay.rooms;
  expect(rootNavigationRef.getCurrentRoute()).toMatchObject({
    name: Screens.AreaAttractions,
    params: { hotelLatitude: '28.5', hotelLongitude: '-81.4', hotelName: 'Pier Inn', brandCode, hotelCode },
  });
});
