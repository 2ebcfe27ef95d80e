/*
 * Turns a table of room templates into the rooms of one hotel. makeRooms gets the templates that
 * suit the hotel's kind, spread over wings in the largest hotel, sorts them by factor and then
 * works out units and isBasic with the help of a room's place in that order. The price function
 * multiplies the night's base rate by the factor, so this table decides how the rooms of a hotel
 * compare in price.
 */
import type { BrandClass } from './brands';
import { getNumber } from './chance';

export type Bed = { code: string; name: string; quantity: number };

/**
 * A factor of 1450 turns a base rate of 100 into 145, before extra adults and the rate plan's
 * share.
 */
export type Room = {
  /** Unique in its hotel, which a code isn't always. */
  id: string;
  code: string;
  name: string;
  beds: readonly Bed[];
  sleeps: number;
  /** Thousandths of the hotel's cheapest room. */
  factor: number;
  /** How many there are. */
  units: number;
  /**
   * Some are left whenever the hotel is open. That holds for the cheapest room of each size, so that a night has one
   * price, and for those that are there to be seen.
   */
  isBasic: boolean;
  features: readonly string[];
  isAccessible: boolean;
  isSmoking: boolean;
};

/**
 * The fields left out of Room are worked out by makeRooms or may be omitted in the table: features
 * then count as none, and the two flags as false.
 */
type Template = Omit<Room, 'id' | 'units' | 'isBasic' | 'features' | 'isAccessible' | 'isSmoking'> & {
  /** Share of the hotel's rooms, in hundredths. */
  share: number;
  kinds: readonly BrandClass[];
  features?: readonly string[];
  isAccessible?: true;
  isSmoking?: true;
  /** Shares its code with another room; only some brands have such rooms. */
  isTwin?: true;
};

const king: Bed = { code: '3', name: 'King', quantity: 1 };
const queen: Bed = { code: '5', name: 'Queen', quantity: 1 };
const sofaBed: Bed = { code: '7', name: 'Sofa Bed', quantity: 1 };
const twoDoubles: Bed = { code: '1', name: 'Double', quantity: 2 };
const twoQueens: Bed = { ...queen, quantity: 2 };

const simple = ['economy', 'midscale'] as const;
const fine = ['upscale', 'luxury', 'casino'] as const;

/**
 * Each kind of hotel has a template at factor 1000 and none below, so that the base rate is the
 * price of its cheapest room. The shares of a kind come only near a hundred (92 for economy, 102
 * for resort), so units needn't add up to the hotel's total. Templates of equal factor keep this
 * order after sorting.
 */
const templates: readonly Template[] = [
  { code: 'NQ1', name: '1 Queen Bed, Non-Smoking', beds: [queen], sleeps: 2, factor: 1000, share: 30, kinds: simple },
  {
    code: 'SQ1',
    name: '1 Queen Bed, Smoking',
    beds: [queen],
    sleeps: 2,
    factor: 1000,
    share: 8,
    kinds: ['economy'],
    isSmoking: true,
  },
  {
    code: 'NDD1',
    name: '2 Double Beds, Second Floor, Non-Smoking',
    beds: [twoDoubles],
    sleeps: 4,
    factor: 1040,
    share: 12,
    kinds: ['midscale'],
    isTwin: true,
  },
  {
    code: 'NDD1',
    name: '2 Double Beds, Non-Smoking',
    beds: [twoDoubles],
    sleeps: 4,
    factor: 1080,
    share: 30,
    kinds: simple,
  },
  { code: 'NK1', name: '1 King Bed, Non-Smoking', beds: [king], sleeps: 2, factor: 1120, share: 20, kinds: simple },
  {
    code: 'ANQ1',
    name: '1 Queen Bed, Accessible, Roll-In Shower, Non-Smoking',
    beds: [queen],
    sleeps: 2,
    factor: 1000,
    share: 4,
    kinds: [...simple, 'extended'],
    isAccessible: true,
    features: ['Roll-In Shower', 'Bathroom Grab Bars', 'Visual Emergency Alarm'],
  },
  {
    code: 'NKS1',
    name: '1 King Bed, Suite with Sofa Bed, Non-Smoking',
    beds: [king, sofaBed],
    sleeps: 4,
    factor: 1450,
    share: 8,
    kinds: ['midscale'],
    features: ['Sofa Bed', 'Separate Sitting Area'],
  },
  {
    code: 'DK1',
    name: 'Deluxe Room, 1 King Bed',
    beds: [king],
    sleeps: 3,
    factor: 1000,
    share: 38,
    kinds: fine,
    features: ['Rain Shower'],
  },
  {
    code: 'DQQ1',
    name: 'Deluxe Room, 2 Queen Beds',
    beds: [twoQueens],
    sleeps: 4,
    factor: 1060,
    share: 30,
    kinds: fine,
  },
  {
    code: 'ADK1',
    name: 'Deluxe Room, 1 King Bed, Accessible, Roll-In Shower',
    beds: [king],
    sleeps: 2,
    factor: 1000,
    share: 5,
    kinds: [...fine, 'resort'],
    isAccessible: true,
    features: ['Roll-In Shower', 'Bathroom Grab Bars', 'Visual Emergency Alarm'],
  },
  {
    code: 'VK1',
    name: 'City View Room, 1 King Bed, High Floor',
    beds: [king],
    sleeps: 3,
    factor: 1220,
    share: 14,
    kinds: fine,
    features: ['City View', 'Rain Shower'],
  },
  {
    code: 'STK1',
    name: 'Corner Suite, 1 King Bed with Living Room',
    beds: [king, sofaBed],
    sleeps: 4,
    factor: 1780,
    share: 6,
    kinds: fine,
    features: ['Living Room', 'Sofa Bed', 'Bathtub'],
  },
  {
    code: 'EST1',
    name: 'Studio Suite, 1 Queen Bed with Kitchen',
    beds: [queen],
    sleeps: 2,
    factor: 1000,
    share: 50,
    kinds: ['extended'],
    features: ['Full Kitchen', 'Dishwasher'],
  },
  {
    code: 'EQQ1',
    name: 'Studio Suite, 2 Queen Beds with Kitchen',
    beds: [twoQueens],
    sleeps: 4,
    factor: 1160,
    share: 30,
    kinds: ['extended'],
    features: ['Full Kitchen', 'Dishwasher'],
  },
  {
    code: 'E1B1',
    name: 'One-Bedroom Suite, 1 King Bed with Kitchen',
    beds: [king, sofaBed],
    sleeps: 4,
    factor: 1380,
    share: 15,
    kinds: ['extended'],
    features: ['Full Kitchen', 'Dishwasher', 'Living Room'],
  },
  {
    code: 'RGQ1',
    name: 'Garden Room, 2 Queen Beds',
    beds: [twoQueens],
    sleeps: 4,
    factor: 1000,
    share: 45,
    kinds: ['resort'],
    features: ['Patio'],
  },
  {
    code: 'RPK1',
    name: 'Pool View Room, 1 King Bed with Balcony',
    beds: [king],
    sleeps: 3,
    factor: 1180,
    share: 25,
    kinds: ['resort'],
    features: ['Balcony', 'Pool View'],
  },
  {
    code: '1BD',
    name: 'One-Bedroom Condo, 1 King Bed with Kitchen',
    beds: [king, sofaBed],
    sleeps: 4,
    factor: 1520,
    share: 18,
    kinds: ['resort'],
    features: ['Full Kitchen', 'Balcony', 'Living Room'],
  },
  {
    code: '2BD',
    name: 'Two-Bedroom Condo, 1 King and 2 Queen Beds',
    beds: [king, twoQueens],
    sleeps: 6,
    factor: 2100,
    share: 9,
    kinds: ['resort'],
    features: ['Full Kitchen', 'Balcony', 'Living Room', '2 Bathrooms'],
  },
];

const basics = [
  'Free WiFi',
  'HDTV',
  'Air Conditioning',
  'Desk',
  'Coffee/Tea Maker',
  'Hair Dryer',
  'Iron',
  'Ironing Board',
  'Alarm Clock',
];
/**
 * Typed by kind, so a new brand class won't compile without a list; economy needs its empty one
 * because makeRooms spreads it.
 */
const extras: { [Kind in BrandClass]: readonly string[] } = {
  economy: [],
  midscale: ['Mini-Refrigerator', 'Microwave'],
  upscale: ['Minibar', 'Safe', 'Bathrobes'],
  luxury: ['Minibar', 'Safe', 'Bathrobes', 'Turndown Service'],
  extended: ['Refrigerator', 'Microwave', 'Stovetop'],
  resort: ['Mini-Refrigerator', 'Safe'],
  casino: ['Minibar', 'Safe'],
};

/** In the largest hotel each kind of room comes in every wing, with a code of its own. */
const wings = ['Lake Wing', 'Garden Wing', 'Palm Court', 'North Tower', 'South Tower', 'Old House'];

/**
 * In the third wing DK1 becomes DK1C, with factor 1000 + 50 and a sixth of the 38 hundredths.
 * There must be a letter for every wing: charAt past the end gives an empty string, and the code
 * would stay without its suffix.
 */
const spread = (kinds: readonly Template[]): Template[] =>
  wings.flatMap((wing, index) =>
    kinds.map((template) => ({
      ...template,
      code: `${template.code}${'ABCDEF'.charAt(index)}`,
      name: `${template.name}, ${wing}`,
      factor: template.factor + 25 * index,
      share: template.share / wings.length,
    })),
  );

type House = { kind: BrandClass; seed: number; totalUnits: number; isSmokeFree: boolean };
/**
 * hasTwins lets in the templates that share a code; isLargest brings the wings and makes every
 * room basic.
 */
type Choice = { hasTwins: boolean; isLargest: boolean };

const chooseTemplates = ({ kind, isSmokeFree }: House, { hasTwins, isLargest }: Choice): Template[] => {
  const own = templates.filter(
    ({ kinds, isSmoking, isTwin }) => kinds.includes(kind) && !(isSmoking && isSmokeFree) && (!isTwin || hasTwins),
  );
  return isLargest ? spread(own) : own;
};

/** Cheapest first. */
export function makeRooms(house: House, choice: Choice): readonly Room[] {
  // With 120 units in all, a share of 14 gives 16.8, so 17, shifted by the draw; very small
  // results are raised to 2. The draw is keyed by the place in the sorted list, so a template
  // added or given another factor can change the units of other rooms.
  const { kind, seed, totalUnits } = house;
  // Sorting has to come first, because isBasic searches only the rooms before this one for a
  // cheaper one that sleeps as many. In an upscale hotel VK1 (1220, sleeps 3) isn't basic, since
  // DK1 sleeps 3 for 1000; DQQ1 is, as nothing before it sleeps 4; and ADK1 is, because DK1 costs
  // the same, not less. Rooms that share a code are basic whatever they cost, and the suffix -2
  // keeps their ids apart.
  return chooseTemplates(house, choice)
    .toSorted((one, other) => one.factor - other.factor)
    .map(({ share, isTwin, features = [], isAccessible = false, isSmoking = false, ...room }, index, all) => ({
      id: isTwin ? `${room.code}-2` : room.code,
      code: room.code,
      name: room.name,
      beds: room.beds,
      sleeps: room.sleeps,
      factor: room.factor,
      isBasic:
        choice.isLargest ||
        all.filter(({ code }) => code === room.code).length > 1 ||
        !all.slice(0, index).some(({ sleeps, factor }) => sleeps >= room.sleeps && factor < room.factor),
      isAccessible,
      isSmoking,
      features: [...features, ...basics, ...extras[kind]],
      units: Math.max(2, Math.round((totalUnits * share) / 100) + getNumber(seed, 200 + index, -1, 1)),
    }));
}

/**
 * The room's own features come first, then the basics, then what the kind of hotel adds.
 */
export const describeRoom = (room: Room): string => room.features.join(', ');
