/*
 * Turns a picture kind and a hotel into SVG text. A kind that arrives as plain text is checked
 * against the painter table; its painter then adds shapes to a fresh Drawing, which is written out
 * at the wanted size. The variant serves twice: it feeds the seed, and for rooms and bathrooms it
 * is also the room code.
 */
import { makeSeed } from '../world/chance';
import type { Hotel } from '../world/hotels';
import { paintCity } from './city';
import { paintBar, paintBreakfast, paintRestaurant } from './dining';
import { Drawing } from './drawing';
import { paintFacade } from './facade';
import { paintBathroom, paintGym, paintMeeting } from './facilities';
import { paintRoom } from './guestRoom';
import { paintLobby } from './lobby';
import { paintPool, paintSpa } from './pool';

type Painter = (drawing: Drawing, hotel: Hotel, seed: number, variant: string) => void;

/**
 * An unknown code gives the first room; a hotel without rooms gives undefined.
 */
const findRoom = ({ rooms }: Hotel, code: string) => rooms.find((room) => room.code === code) ?? rooms[0];

/** What a hotel can show of itself. */
const painters = {
  facade: paintFacade,
  lobby: paintLobby,
  room: (drawing, hotel, seed, variant) => {
    const room = findRoom(hotel, variant);
    if (room) paintRoom(drawing, hotel, seed, room);
  },
  bathroom: (drawing, hotel, seed, variant) => paintBathroom(drawing, hotel, seed, findRoom(hotel, variant)),
  pool: paintPool,
  spa: paintSpa,
  restaurant: paintRestaurant,
  breakfast: paintBreakfast,
  bar: paintBar,
  gym: paintGym,
  meeting: paintMeeting,
  city: paintCity,
} satisfies Record<string, Painter>;

export type PictureKind = keyof typeof painters;

/**
 * Looks at own keys only, so an inherited name such as 'toString' is turned down.
 */
export const isPictureKind = (kind: string): kind is PictureKind => Object.hasOwn(painters, kind);

/** Draws one picture as SVG. The same hotel, kind and variant always give the same picture. */
export function drawPicture(kind: PictureKind, hotel: Hotel, variant: string, width: number, height: number): string {
  const drawing = new Drawing();
  const paint: Painter = painters[kind];
  // The kind is not part of the seed: facade and lobby of one hotel share it when the variant is
  // the same.
  paint(drawing, hotel, makeSeed(hotel.code + variant), variant);
  return drawing.toSvg(width, height);
}
