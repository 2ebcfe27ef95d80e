/*
 * Turns a scene name into SVG text with a painter from a fixed table. Some painters need only the
 * drawing; others also get a hotel, looked up by city and brand at the moment of drawing, and a
 * fixed number where hotel pictures pass a computed seed. Nothing passed to a painter depends on
 * the caller, who chooses just the name and the size.
 */
import { scenes, type Scene } from '../content/scenes';
import { hotels, type Hotel } from '../world/hotels';
import { paintAirport, paintArrival, paintDinner } from './arrivals';
import { paintBreakfast } from './dining';
import { Drawing } from './drawing';
import { paintMeeting } from './facilities';
import { paintRoom } from './guestRoom';
import { paintLobby } from './lobby';
import {
  paintBalcony,
  paintBeach,
  paintCabin,
  paintEvening,
  paintNight,
  paintPier,
  paintRoad,
  paintShip,
  paintWalk,
} from './outdoors';
import { paintPool } from './pool';
import { paintBlueCard, paintDelivery, paintGift, paintRedCard } from './stillLifes';

/** Rooms are those of a hotel that stands for all. */
function findModel(city: string, brand: string): Hotel {
  // City and brand must both match; otherwise the first hotel of the list steps in, so a scene can
  // still be drawn after that hotel is gone. Just an empty list throws.
  const hotel = hotels.find((one) => one.city.name === city && one.brand.code === brand) ?? hotels[0];
  if (!hotel) throw new Error('The company has no hotels');
  return hotel;
}

/**
 * The mapped type demands a painter for each Scene, so a new name without one does not compile.
 */
const painters: { [Name in Scene]: (drawing: Drawing) => void } = {
  'beach-morning': paintBeach,
  'lake-pier': paintPier,
  'city-evening': paintEvening,
  'mountain-road': paintRoad,
  'forest-cabin': paintCabin,
  'pool-terrace': (drawing) => paintPool(drawing, findModel('Orlando', 'DV'), 8),
  'room-sunlight': (drawing) => {
    const hotel = findModel('London', 'ZH');
    const room = hotel.rooms.find(({ code }) => code === 'DK1');
    // Without a room DK1 the sheet stays empty: no other room steps in here.
    if (room) paintRoom(drawing, hotel, 1, room);
  },
  'breakfast-table': (drawing) => paintBreakfast(drawing, findModel('London', 'ZG'), 2),
  'lobby-welcome': (drawing) => paintLobby(drawing, findModel('London', 'ZH'), 1),
  'restaurant-dinner': (drawing) => paintDinner(drawing, findModel('London', 'ZC'), 3),
  'family-arrival': (drawing) => paintArrival(drawing, findModel('Orlando', 'ZH'), 5),
  'couple-balcony': paintBalcony,
  'airport-window': (drawing) => paintAirport(drawing),
  'cruise-ship': paintShip,
  'guided-walk': paintWalk,
  'meeting-room': (drawing) => paintMeeting(drawing, findModel('London', 'ZG'), 4),
  'gift-points': paintGift,
  'night-stars': paintNight,
  'delivery-bag': paintDelivery,
  'credit-card-us': paintBlueCard,
  'credit-card-canada': paintRedCard,
};

export const isScene = (name: string): name is Scene => Object.hasOwn(scenes, name);

/** Draws a picture of no hotel in particular, for the texts of the content platform. */
export function drawScene(name: Scene, width: number, height: number): string {
  const drawing = new Drawing();
  painters[name](drawing);
  return drawing.toSvg(width, height);
}
