/*
 * Defines the room filters and the plain functions that look them up, toggle them and apply them
 * to groups of rooms. Chosen filters travel as ids, and findChosen turns them back into entries
 * with their tests.
 */
import type { RoomTypeGroup } from '@/booking/property/roomTypeGroups';
import type { RoomType } from '@/services/availability/types';

/**
 * Quantities of 1 and 2 give 3. A missing quantity adds 0, and a room without bed types counts 0,
 * so it fits neither bed chip.
 */
const countBeds = ({ bedTypes = [] }: RoomType): number =>
  bedTypes.reduce((sum, { quantity = 0 }) => sum + quantity, 0);

/** The chips above the rooms, in their order. Of those that count beds only one can be on. */
export const roomFilters = [
  { id: 'oneBed', label: 'oneBed', countsBeds: true, fits: (room: RoomType) => countBeds(room) === 1 },
  { id: 'twoPlusBeds', label: 'twoMoreBeds', countsBeds: true, fits: (room: RoomType) => countBeds(room) >= 2 },
  { id: 'accessibleRoom', label: 'accessibleRoom', countsBeds: false, fits: ({ accessible }: RoomType) => accessible },
  { id: 'nonSmoking', label: 'noSmokingRoom', countsBeds: false, fits: ({ nonSmoking }: RoomType) => nonSmoking },
] as const;

export type RoomFilter = (typeof roomFilters)[number];
export type RoomFilterId = RoomFilter['id'];

export const findChosen = (chosen: readonly RoomFilterId[]): RoomFilter[] =>
  roomFilters.filter(({ id }) => chosen.includes(id));

/**
 * A pressed bed chip replaces the other one: with oneBed and nonSmoking on, pressing twoPlusBeds
 * gives nonSmoking, twoPlusBeds. Pressing a chip that is on just removes it.
 */
export function toggleFilter(chosen: readonly RoomFilterId[], pressed: RoomFilter): RoomFilterId[] {
  if (chosen.includes(pressed.id)) return chosen.filter((id) => id !== pressed.id);
  const others = findChosen(chosen).filter(({ countsBeds }) => !(countsBeds && pressed.countsBeds));
  return [...others.map(({ id }) => id), pressed.id];
}

/**
 * A room must pass every chosen test. With none chosen, every() on an empty list is true and all
 * rooms stay.
 */
export const filterRooms = (rooms: readonly RoomTypeGroup[], chosen: readonly RoomFilterId[]): RoomTypeGroup[] =>
  rooms.filter(({ roomType }) => findChosen(chosen).every(({ fits }) => fits(roomType)));
