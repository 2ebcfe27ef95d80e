/*
 * Checks how `groupRoomTypes` sorts rates into rows, above all when rooms share a code and only
 * the units left can tell them apart. Rooms and rates are written as short texts, which `readRoom`
 * and `readRate` turn into partial records, and the table compares rows as texts as well. Later
 * tests cover counts and flags sent as strings, and the link from a rate to its plan.
 */
import type { RoomRate, RoomStay, RoomType } from '@/services/availability/types';

import { groupRoomTypes } from './roomTypeGroups';

/** "NDD1 24 Two Doubles": code, units left, name. */
const readRoom = (text: string) => {
  // Whatever follows the second word is the name, so it may contain spaces. The cast hides that
  // the other fields of a room are absent.
  const [roomTypeCode, units, ...name] = text.split(' ');
  return { roomTypeCode, noOfUnits: Number(units), roomName: name.join(' ') } as RoomType;
};

/** "NDD1 24 A": code, units left, plan. */
const readRate = (text: string) => {
  const [roomTypeCode, units, ratePlanCode] = text.split(' ');
  return { roomTypeCode, numberOfUnits: Number(units), ratePlanCode } as RoomRate;
};

// Each case holds its name, the rooms, the rates and the expected rows. Where rooms become one,
// the last room of the code gives the row its name, hence "Two Doubles, View" in the last two
// cases. In the final one 7 matches neither 24 nor 20, so both rates go to the merged row.
test.each([
  [
    'rooms keep the order of the service',
    ['B 1 Suite', 'A 2 King'],
    ['A 2 P', 'B 1 P', 'A 2 Q'],
    ['B Suite P', 'A King P Q'],
  ],
  ['a room without a rate is left out', ['A 2 King', 'B 1 Suite'], ['B 1 P'], ['B Suite P']],
  [
    'rooms that share a code are told apart by the units left',
    ['NDD1 24 Two Doubles', 'NDD1 20 Two Doubles, View'],
    ['NDD1 24 P', 'NDD1 20 P', 'NDD1 20 Q'],
    ['NDD1 Two Doubles P', 'NDD1-2 Two Doubles, View P Q'],
  ],
  [
    'they keep their places among the others',
    ['NDD1 24 Two Doubles', 'NK1 3 King', 'NDD1 20 Two Doubles, View'],
    ['NDD1 24 P', 'NDD1 20 P', 'NK1 3 P'],
    ['NDD1 Two Doubles P', 'NK1 King P', 'NDD1-2 Two Doubles, View P'],
  ],
  [
    'rooms with as many units left become one',
    ['NDD1 24 Two Doubles', 'NDD1 24 Two Doubles, View'],
    ['NDD1 24 P', 'NDD1 24 Q'],
    ['NDD1 Two Doubles, View P Q'],
  ],
  [
    'so do rooms when a rate belongs to none of them',
    ['NDD1 24 Two Doubles', 'NDD1 20 Two Doubles, View'],
    ['NDD1 24 P', 'NDD1 7 Q'],
    ['NDD1 Two Doubles, View P Q'],
  ],
])('%s', (_, rooms, rates, expected) => {
  const stay = { roomTypes: rooms.map(readRoom), roomRates: rates.map(readRate) };
  const rows = groupRoomTypes(stay);
  // A row reads as key, name, then its plans: "NDD1-2 Two Doubles, View P Q" is the second room of
  // its code with two rates.
  expect(rows.map((row) => [row.key, row.roomName, ...row.rates.map((rate) => rate.ratePlanCode)].join(' '))).toEqual(
    expected,
  );
});

/**
 * The cast keeps the declared type although every value is now a string, as with 24 becoming "24".
 */
const writeTexts = <T extends object>(record: T) =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, String(value)])) as T;

test('rooms whose counts and flags come as texts are the same rooms', () => {
  // False matters here: as the text "false" it is truthy, so a plain cast to boolean would fail
  // this test.
  const flags = { accessible: false, nonSmoking: true };
  const roomTypes = ['NDD1 24 Two Doubles', 'NDD1 20 View'].map((text) => ({ ...readRoom(text), ...flags }));
  const roomRates = ['NDD1 24 P', 'NDD1 20 Q'].map(readRate);
  const rows = groupRoomTypes({ roomTypes, roomRates });
  expect(rows.map(({ roomType }) => roomType)).toEqual(roomTypes);
  expect(groupRoomTypes({ roomTypes: roomTypes.map(writeTexts), roomRates })).toEqual(rows);
  // Were "24" not matched with 24, the rates would belong to no room, the two rooms would merge
  // and the lengths would be [2].
  const fromTexts = groupRoomTypes({ roomTypes, roomRates: roomRates.map(writeTexts) });
  expect(fromTexts.map(({ rates }) => rates.length)).toEqual([1, 1]);
});

test('a rate knows its plan, if there is one', () => {
  const plan = { ratePlanCode: 'P', ratePlanName: 'Flexible', ratePlanDescription: '' };
  const stay: Partial<RoomStay> = {
    roomTypes: [readRoom('A 2 King')],
    roomRates: ['A 2 P', 'A 2 Q'].map(readRate),
    ratePlans: [plan],
  };
  // Plan Q isn't among the stay's plans; its rate is kept, with an undefined plan.
  expect(groupRoomTypes(stay)[0]?.rates.map(({ ratePlan }) => ratePlan)).toEqual([plan, undefined]);
  expect(groupRoomTypes(undefined)).toEqual([]);
});
