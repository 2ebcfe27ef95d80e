import { screen } from '@testing-library/react-native';

import type { CarouselImage } from '@/content/images/types';
import type { RoomDetailsParams } from '@/navigation/bookingParams';
import { Screens } from '@/navigation/screens';

import { renderScreen } from '../../../../jest/renderScreen';
import { RoomsAndRatesIds } from '../shared/RoomsAndRatesIds';
import { RoomDetailsScreen } from './RoomDetailsScreen';

// Draws what a sheet holds: opening and closing are the library's own.
jest.mock('@gorhom/bottom-sheet', () => jest.requireActual<object>('@gorhom/bottom-sheet/mock'));

const images = [
  { title: 'NK1', position: '0', asset: { type: 'image', _dmS7Url: 'https://pictures.example/room.jpg' } },
] as CarouselImage[];

const open = (params: Partial<RoomDetailsParams>) =>
  renderScreen(RoomDetailsScreen, Screens.RoomDetails, { roomTypeCode: 'NK1', roomName: 'King Room', ...params });

// The carousel goes on drawing when a test has ended.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const isShown = (id: string) => screen.queryByTestId(id, { includeHiddenElements: true }) !== null;

test.each<[Partial<RoomDetailsParams>, label: string, hasBadges: [boolean, boolean]]>([
  [{ images, isAccessible: true, numberOfUnits: 1 }, 'King Room, Accessible room, 1 room left!', [true, true]],
  [{ images, numberOfUnits: 5 }, 'King Room, 5 rooms left!', [false, true]],
  [{ images, numberOfUnits: 6 }, 'King Room', [false, false]],
  // Without photos there is nowhere to put them.
  [{ isAccessible: true, numberOfUnits: 0 }, 'King Room, Accessible room', [false, false]],
])('%j is announced as %s', async (params, label, hasBadges) => {
  await open(params);
  expect(screen.getByRole('header', { name: label })).toHaveTextContent('King Room');
  expect([RoomsAndRatesIds.accessibleRoomBadge, RoomsAndRatesIds.roomAvailabilityBadge].map(isShown)).toEqual(
    hasBadges,
  );
});

test('lists of amenities show only when there are any', async () => {
  await open({ hotelAmenities: [{ name: 'Pool', nameEn: 'Pool' }], accessibleAmenities: [] });
  expect(screen.getByText('Pool')).toBeOnTheScreen();
  expect(screen.getByText('Amenities')).toBeOnTheScreen();
  expect(screen.queryByText('Accessible Amenities')).toBeNull();
});
