/*
 * Builds the site paths of brand logos and of hotel and room pictures, and lists the pictures of a
 * hotel or a room with a category and a caption. The hotel's list comes from one table of
 * subjects, filtered by the hotel's amenity codes. Both lists take their paths from the same
 * function, so a path has one form wherever it is used.
 */
import type { Hotel } from '../world/hotels';
import type { Room } from '../world/rooms';
import type { PictureKind } from './drawPicture';

/** Where pictures are served, as site paths. They stay the same for ever, so that they can be kept. */

export const getLogoPath = (brandCode: string): string => `/pictures/brand/${brandCode.toLowerCase()}.svg`;

/**
 * The last part may be a room code instead of a number. The hotel's own room picture uses the code
 * of its first room, so it shares its path with that room's picture; a hotel without rooms falls
 * back to 1.
 */
export const getPicturePath = (hotel: Hotel, kind: PictureKind, number: number | string = 1): string =>
  `/pictures/hotel/${hotel.code}/${kind}-${number}.svg`;

export type HotelPicture = { kind: PictureKind; category: string; path: string; text: string };

/**
 * The order here is the order of the hotel's list. A subject without an amenity is kept for every
 * hotel; the others need their exact code among the hotel's amenity codes.
 */
const subjects: readonly { kind: PictureKind; category: string; text: string; amenity?: string }[] = [
  { kind: 'facade', category: 'Exterior View', text: 'Exterior of' },
  { kind: 'lobby', category: 'Lobby View', text: 'Lobby of' },
  { kind: 'room', category: 'Guest Room', text: 'Guest room at' },
  { kind: 'pool', category: 'Pool View', text: 'Pool at', amenity: 'POOL' },
  { kind: 'restaurant', category: 'Restaurant', text: 'Restaurant at', amenity: 'RSTRNT' },
  { kind: 'breakfast', category: 'Breakfast', text: 'Breakfast at', amenity: 'BRKFST' },
  { kind: 'bar', category: 'Bar', text: 'Bar at', amenity: 'BAR' },
  { kind: 'spa', category: 'Spa', text: 'Spa with indoor pool at', amenity: 'SPA' },
  { kind: 'gym', category: 'Fitness Center', text: 'Fitness center at', amenity: 'GYM' },
  { kind: 'meeting', category: 'Meeting Room', text: 'Meeting room at', amenity: 'b_meet' },
  { kind: 'city', category: 'Area', text: 'The area around' },
];

/** Only what the hotel has. */
export const getHotelPictures = (hotel: Hotel): HotelPicture[] =>
  subjects
    .filter(({ amenity }) => !amenity || hotel.amenityCodes.includes(amenity))
    .map(({ kind, category, text }) => ({
      kind,
      category,
      path: getPicturePath(hotel, kind, kind === 'room' ? (hotel.rooms[0]?.code ?? 1) : 1),
      text: `${text} ${hotel.name}`,
    }));

export const getRoomPictures = (hotel: Hotel, room: Room): HotelPicture[] => [
  { kind: 'room', category: 'Guest Room', path: getPicturePath(hotel, 'room', room.code), text: room.name },
  {
    kind: 'bathroom',
    category: 'Bathroom',
    path: getPicturePath(hotel, 'bathroom', room.code),
    text: `Bathroom, ${room.name}`,
  },
];
