/*
 * Builds a summary answer for 98 hotels from compact tables of hotels, rates, names and error
 * codes. The list of codes sets the order of the answer. A code that has a row in `hotels` becomes
 * an available stay with its rates, and one without becomes a failed stay whose error depends on
 * the two lists of known failures. Rates name their hotel, plan and room by code, and the name
 * tables are searched first for a special name and then for the general one. Amounts are added in
 * whole cents to keep the sums exact.
 */
import type { SummaryRetrieveResponse, SummaryRoomRate, SummaryRoomStay } from '@/services/availability/types';

import { makeTaxLine } from './makeTaxLine';

/** Hotels that can be booked. A tax is charged for each night, unless it stands there for the stay. */
const hotels: [code: string, brand: string | undefined, name: string, taxes?: string][] = [
  ['15313', 'MD', 'Mardrel Collection Property 15313'],
  ['15712', 'MD', 'Mardrel Collection Property 15712', '3'],
  ['09745', 'RS', 'Roamstead by Zandoro Orlando Downtown', '13 14'],
  ['48757', 'ZH', 'Zandoro Orlando Test Hotel - Do Not Use'],
  ['02051', 'TV', 'Tavrel Inn by Zandoro Test Site', '13 10 13 6 1'],
  ['48751', 'ZV', 'Zandoro Vacation Ownership Resort Orlando'],
  ['51485', 'KV', 'KORV by Zandoro Orlando'],
  ['53041', 'TV', 'Tavrel Inn by Zandoro Orlando University Area, Test Property', '10 15 12 27 9/stay'],
  ['53042', 'VR', 'Vernosa by Zandoro Orlando Convention Area', '6 15'],
  ['06588', 'TV', 'Tavrel Inn by Zandoro Orlando Convention Area', '13'],
  ['06457', undefined, 'Certification Test Property', '3'],
  ['49337', 'ZG', 'Zandoro Garden Lake Buena Vista', '10 15'],
  ['30449', 'BL', 'Belcora Plaza by Zandoro Orlando'],
  ['53045', 'VR', 'Vernosa by Zandoro Orlando South', '15 3 10 11'],
  ['14917', 'TV', 'Tavrel Inn & Suites by Zandoro Orlando Airport - Test', '3 15 9'],
  ['09574', 'TV', 'Tavrel Inn by Zandoro Orlando Airport Area'],
  ['06543', 'TV', 'Tavrel Inn by Zandoro Orlando', '1'],
  ['25696', 'CV', 'Calvenly Inn & Suites by Zandoro Orlando', '13'],
  ['15034', 'RS', 'Roamstead by Zandoro Orlando', '13'],
  ['18649', 'CB', 'Corbel House Inn by Zandoro Orlando Airport Area', '10 13'],
  ['48001', 'TS', 'Tressal Suites by Zandoro Orlando', '13 14'],
  ['07113', 'CB', 'Corbel House Express by Zandoro Kissimmee', '13'],
  ['02511', 'OV', 'Orvo 9 Test', '10 13 2 12'],
  ['17679', 'CV', 'Calvenly Inn & Suites by Zandoro Kissimmee - Test', '15 4'],
  ['50828', 'ZH', 'Zandoro Resort Celebration Area'],
  ['13295', 'TV', 'Tavrel Inn by Zandoro Cocoa Beach', '4 13'],
  ['06431', 'TV', 'Tavrel Inn by Zandoro Cocoa', '13 4'],
  ['50302', 'CV', 'Calvenly Inn & Suites Test Property - Do Not Use', '3 13'],
  ['01215', 'BL', 'Belcora by Zandoro Titusville', '6 3 15'],
  ['00846', 'BL', 'Belcora by Zandoro Lakeland', '3 15 16'],
  ['49908', 'TS', 'Tressal Suites by Zandoro Abu Dhabi', '10 3 19 15 14'],
  ['47828', 'TS', 'Tressal Suites by Zandoro Dubai', '4 19 13 10'],
];

/**
 * Rates of these two hotels are in AED, those of the others in USD.
 */
const hotelsInEmirates = ['49908', '47828'];

/**
 * One rate, with `money` before taxes. The tax amounts pair by position with the tax codes in the
 * hotel's row, so there may not be more amounts than codes. A rate without amounts has no taxes,
 * whereas an amount of 0 still produces a tax line.
 */
type Rate = [
  hotel: string,
  plan: string,
  room: string,
  units: number,
  money: number,
  points: number,
  ...taxes: number[],
];

/**
 * For hotel 09745 with the taxes '13 14', the SRB6 row reads as 38.5 before tax, 4.81 sales tax
 * and 10 service charge, which makes 53.31. Rows of a hotel keep this order in the answer. A code
 * may occur twice in a hotel's taxes, as 13 does for 02051, and then takes two amounts.
 */
const rates: Rate[] = [
  ['15712', 'SRB7', '0KN', 50, 103.2, 1000, 15],
  ['15712', 'SRB', '0KN', 50, 0, 7500],
  ['15712', 'TT02', '1BD', 50, 50, 0],
  ['09745', 'SRB6', 'NK1', 985, 38.5, 1500, 4.81, 10],
  ['09745', 'SRB', 'NK1', 985, 0, 7500],
  ['09745', 'L02', 'NK1', 983, 41.25, 0, 5.16, 10],
  ['48757', 'SRB', '6PN', 999, 0, 30_000],
  ['02051', 'SRB6', 'ENK1', 7, 112, 3000, 6.72, 6.72, 8.96, 0.84, 7.58],
  ['02051', 'SRB', 'END2', 8, 0, 15_000],
  ['02051', 'LNY4', 'END2', 8, 99, 0, 5.94, 5.94, 7.92, 0.74, 6.7],
  ['48751', 'SRB7', '1BD', 40, 143.2, 8000],
  ['48751', 'RROD', '1BD', 40, 179, 0],
  ['51485', 'SRB7', 'PD1', 9999, 80, 2000],
  ['51485', 'RROD', 'PD1', 9999, 100, 0],
  ['53041', 'SRB7', 'ENK1', 50, 59.96, 3000, 2.85, 3.9, 10, 0, 6],
  ['53041', 'SRB', 'ENK1', 50, 0, 15_000],
  ['53041', 'SWK', 'ENK1', 50, 68.9, 0, 3.27, 4.48, 10, 0, 6.89],
  ['53042', 'SRB7', 'ENK1', 6, 599.4, 2000, 4.5, 86.91],
  ['53042', 'SRB', 'ENK1', 6, 0, 15_000],
  ['53042', 'RROD', 'ENK1', 6, 999, 0, 7.49, 144.86],
  ['06588', 'SRB6', 'NDD1', 201, 90.3, 1500, 11.29],
  ['06588', 'SRB', 'NDD1', 201, 0, 7500],
  ['06588', 'LEVC', 'NDD1', 201, 99.77, 0, 12.47],
  ['06457', 'EXPEDIA', '1K', 11, 75, 0, 4.13],
  ['49337', 'SRB6-', '0DN', 210, 50, 3000, 3, 3.25],
  ['49337', 'SRB', '0DN', 210, 0, 15_000],
  ['49337', 'DISAAA', '0DN', 210, 150, 0, 9, 9.75],
  ['30449', 'SRB', 'rrod1', 100, 0, 30_000],
  ['53045', 'SRB6', 'ENK1', 3, 70, 3000, 4.55, 3.5, 4.2, 2.13],
  ['53045', 'SRB', 'ENK1', 3, 0, 15_000],
  ['14917', 'SRB6', 'NK1', 14, 70, 1500, 7.07, 4.55, 10],
  ['14917', 'SRB', 'NK1', 14, 0, 7500],
  ['14917', 'SML', 'NDD1', 6, 80, 0, 8.08, 5.2, 10],
  ['09574', 'SRB6', 'PD1', 1, 62.3, 1500],
  ['09574', 'SRB', 'DD1', 2, 0, 7500],
  ['09574', 'SZR2P', 'PD1', 1, 74.14, 0],
  ['06543', 'SRB7', 'DT1', 9998, 80, 0, 0],
  ['25696', 'SRB7', 'DD1', 100, 50.4, 1000, 6.3],
  ['25696', 'SRB', 'DD1', 100, 0, 7500],
  ['15034', 'SRB6', 'NDD1', 37, 140, 1500, 17.5],
  ['15034', 'SRB', 'NDD1', 37, 0, 7500],
  ['18649', 'SRB6', 'K11', 6, 55.3, 1500, 3.59, 6.13],
  ['18649', 'SRB', 'DD1', 9, 0, 7500],
  ['48001', 'SRB6', 'SND2', 99, 160.3, 6000, 10.42, 9.62],
  ['48001', 'SRB', 'S11', 99, 0, 30_000],
  ['07113', 'SRB6', 'K12', 2, 248.5, 1500, 32.31],
  ['07113', 'SRB', 'K12', 2, 0, 7500],
  ['07113', 'RROD', 'K12', 2, 355, 0, 46.15],
  ['02511', 'SRB7', 'DD1', 813, 31.96, 4000, 2.5, 2.08, 8, 10],
  ['02511', 'SRB', 'DD1', 813, 0, 30_000],
  ['17679', 'SRB7', 'NK1', 1, 143.4, 1000, 12.55, 6.81],
  ['17679', 'SRB', 'NK1', 1, 0, 7500],
  ['17679', 'RROD', 'NK1', 1, 179.25, 0, 15.68, 8.51],
  ['50828', 'SRB6', '6PN', 100, 77, 3000],
  ['50828', 'SRB', '6PN', 100, 0, 15_000],
  ['50828', 'SDC1', '6PN', 100, 95, 0],
  ['13295', 'SRB6', 'BNK1', 15, 70, 1500, 3.5, 4.9],
  ['13295', 'SRB', 'BNK1', 15, 0, 7500],
  ['13295', 'SZR1CN', 'BNK1', 15, 73.5, 0, 3.68, 5.15],
  ['06431', 'SRB6', 'NK1', 14, 48.27, 1500, 3.38, 2.41],
  ['06431', 'SRB', 'NK1', 14, 0, 7500],
  ['06431', 'SDI', 'NK1', 14, 63.95, 0, 4.48, 3.2],
  ['50302', 'LEVC', 'NK1', 36, 99.77, 0, 3.99, 6.24],
  ['01215', 'SRB6', '1CN', 999, 82.3, 3000, 0.62, 1.75, 2.88],
  ['01215', 'SRB', '0KP', 999, 0, 15_000],
  ['00846', 'SRB6', 'NK1', 50, 96.3, 3000, 1.44, 4.33, 0.36],
  ['00846', 'SRB', '0KP', 50, 0, 15_000],
  ['00846', 'LEVC', '0KP', 50, 99.77, 0, 1.5, 4.49, 0.37],
  ['49908', 'SRB6', 'NTT1', 1, 350, 6000, 21, 15, 17.5, 14, 35],
  ['49908', 'SRB', 'ENK1', 99, 0, 30_000],
  ['49908', 'SDI', 'NTT1', 1, 425, 0, 25.5, 15, 21.25, 17, 42.5],
  ['47828', 'SRB6', 'NTT4', 4, 175, 6000, 17.5, 8.75, 17.5, 15],
  ['47828', 'SRB', 'K11', 48, 0, 30_000],
  ['47828', 'Dubai Testing rate', 'K11', 48, 200, 0, 20, 10, 20, 15],
];

/** A hotel may have a name of its own for a tax. */
const taxNames: Record<string, string> = {
  '1': 'Bed Tax',
  '2': 'City Hotel Fee',
  '3': 'City Tax',
  '3 15712': 'City Tax 15.00 per Night',
  '3 53045': 'City Tax 5%',
  '4': 'County Tax',
  '4 13295': 'Sales Tax',
  '6': 'Federal Tax 0.75%',
  '6 53042': 'Test Tax 0.75% from January 1, 2026',
  '9': 'Maintenance Fee',
  '10': 'Occupancy Tax',
  '10 49337': 'Room Tax',
  '11': 'Test Fee',
  '12': 'Resort Fee 10.00 per Night',
  '13': 'Sales Tax',
  '13 15034': 'State Tax',
  '14': 'Service Charge',
  '15': 'State Tax',
  '15 17679': 'State Occupancy Tax',
  '16': 'Service Charge 0.375%',
  '19': 'Value Added Tax',
  '27': 'Miscellaneous Fees',
};
/**
 * The code alone decides between FEE and TAX, not the name: '14', a service charge, goes out as
 * TAX.
 */
const feeCodes = ['2', '9', '12'];

/** A brand may have a name of its own for a plan. */
const planNames: Record<string, string> = {
  SRB: 'Nivaro - SRB',
  'SRB TV': 'Free Nights',
  'SRB BL': 'Free Nights',
  SRB6: 'Tessaro - SRB6',
  'SRB6 TS': 'Zandoro Rewards Tessaro',
  'SRB6-': 'Zandoro Garden Tessaro - SRB6',
  SRB7: 'SRB7 20%',
  'SRB7 KV': 'SRB7',
  RROD: 'Best Available Rate',
  'RROD CB': 'Corbel House Daily Rate',
  LEVC: 'Lodging Program Virtual Credit Card',
  SDI: 'Save 15 Percent per Night',
  'SDI TS': 'Tressal Suites Winter Promotion',
  TT02: 'Test Rate with Tax Included',
  L02: "General Manager's Special",
  LNY4: 'Additional Opaque Rate',
  SWK: 'Extended Stay Rate',
  EXPEDIA: 'Online Travel Agency Prepaid',
  DISAAA: 'Motoring Club Member Rate',
  SML: 'Military Rate',
  SDC1: 'Zandoro Rewards Best Available Rate + 1000 Bonus Points',
  SZR2P: 'Member Advance Purchase Rate, Non-Refundable',
  SZR1CN: 'Global Sales Member Rate',
  'Dubai Testing rate': 'DXBT',
};

/**
 * Names depend on the room code alone, whatever the hotel. The lookup asserts that a name exists,
 * so a new room code in `rates` needs a row here or its name will be undefined. Case counts:
 * 'rrod1' is a room and 'RROD' a plan.
 */
const roomNames: Record<string, string> = {
  '0DN': 'Two Double Beds, Non-Smoking',
  '0KN': '0KN One King Bed, Non-Smoking',
  '0KP': 'One King Bed, Pool View, Non-Smoking',
  '1BD': 'One Bedroom Suite',
  '1CN': 'One Queen Bed, City View, Non-Smoking',
  '1K': 'One King Bed',
  '6PN': 'Presidential Suite, Non-Smoking',
  BNK1: 'One King Bed, Beach View, Non-Smoking',
  DD1: 'Two Double Beds, Smoking',
  DT1: 'Deluxe Twin Room',
  END2: 'Efficiency, Two Double Beds, Non-Smoking',
  ENK1: 'Efficiency, One King Bed, Non-Smoking',
  K11: 'One King Bed, Standard Room K11',
  K12: 'One King Bed, Superior Room, Non-Smoking',
  NDD1: 'Two Double Beds, Non-Smoking',
  NK1: 'One King Bed, Non-Smoking',
  NTT1: 'Two Twin Beds, Non-Smoking',
  NTT4: 'NTT4',
  PD1: 'Premium Double Room',
  rrod1: 'One King Bed, Plaza View',
  S11: 'Studio Suite, One King Bed',
  SND2: 'Studio Suite, Two Queen Beds, Garden View, Non-Smoking',
};

/** Hotels whose codes are known, but which have no room that fits. */
const withoutMatch: [code: string, brand: string, name: string][] = [
  ['12850', 'SK', 'Skerrow Training Property'],
  ['04963', 'SK', 'Skerrow by Zandoro Orlando Convention Area'],
  ['04956', 'OV', 'Orvo 9 by Zandoro Orlando'],
  ['09857', 'BL', 'Training Property 9857'],
  ['04597', 'ZV', 'Zandoro Vacation Ownership Orlando Lakes'],
  ['49720', 'BL', 'Test Property 49720'],
  ['49396', 'BL', 'Belcora Test Property'],
];

/**
 * Separated by exactly one blank, as a second one would add an empty code. A code listed here
 * still has to stand in `codes` to appear in the answer.
 */
const invalidCodes = 'MCOAX MCOBX 53044 01651 MCOCX 25635 52698 53054 52720 52719 52718 51482'.split(' ');

/** All hotels in the order of the answer. For those that stand nowhere above the service has failed. */
const codes = `
  15313 15712 09745 48757 02051 48751 53506 12850 04963 04956 08947 51485 53041 MCOAX 42551 MCOBX 53044 27953 53042 06588
  06457 01651 49337 08916 09857 04597 30449 53045 03015 05554 14917 47349 06929 53043 22783 09574 17844 30839 06543 49720
  49396 51825 50998 25696 15034 09575 18649 48001 MCOCX 14940 17833 46252 46506 07113 37370 51245 51227 09483 51230 02511
  52110 46666 17679 13604 51455 00127 50828 23775 52361 25635 06134 41110 13295 28396 29875 17540 52698 53054 01207 52720
  02554 29274 52719 52718 20031 06431 06808 48865 46907 50302 18825 06634 01215 04408 51482 00846 49908 47828
`;

/**
 * Rounding is needed because a product such as 4.35 * 100 falls just short of 435 in floating
 * point.
 */
const toCents = (amount: number): number => Math.round(amount * 100);

/** Exact to the cent. */
const addUp = (...amounts: number[]): number => amounts.reduce((sum, amount) => sum + toCents(amount), 0) / 100;

/** "9/stay" is the tax 9, charged once for the stay. */
const readTax = (text: string, amount: number, hotelCode: string) => {
  // Without a slash `perStay` is undefined, which means a charge for each night.
  const [code = '', perStay] = text.split('/');
  // The name for this hotel goes before the general one: tax 13 is 'State Tax' at 15034 and 'Sales
  // Tax' where no special name exists. The frequency '12' marks a charge for the stay and '1' one
  // for the night, and `makeRate` relies on these values to sort the amounts.
  return makeTaxLine({
    code,
    name: taxNames[`${code} ${hotelCode}`] ?? taxNames[code]!,
    cents: toCents(amount),
    day: '2025-11-12',
    type: feeCodes.includes(code) ? 'FEE' : 'TAX',
    chargeFrequency: perStay ? '12' : '1',
  });
};

/**
 * Plain SRB gets '30', and its variants SRB6, SRB6- and SRB7 get '29'. Other plans get no such
 * field at all. The points play no part, so an SRB7 rate with 0 points has the field as well.
 */
const readRedemption = (plan: string): Pick<SummaryRoomRate, 'redemptionType'> =>
  plan.startsWith('SRB') ? { redemptionType: plan === 'SRB' ? '30' : '29' } : {};

/**
 * Expands one row into a rate. `taxCodes` are those of the hotel, still with their '/stay'
 * endings, in the order of the amounts.
 */
function makeRate(
  [hotelCode, plan, room, units, money, points, ...amounts]: Rate,
  taxCodes: string[],
): SummaryRoomRate {
  // Amounts lead the loop, so a points rate without amounts gets no tax lines even though its
  // hotel has taxes.
  const taxes = amounts.map((amount, index) => readTax(taxCodes[index]!, amount, hotelCode));
  // Filters by position, since `taxes` and `amounts` run in parallel. For SRB7 at 53041 this keeps
  // 2.85, 3.9, 10 and 0 and drops the 6 for the stay.
  const nightly = amounts.filter((_, index) => taxes[index]?.chargeFrequency === '1');
  // The average after tax takes only the nightly taxes, the total takes all of them, and neither
  // is multiplied by a number of nights. Spreading 0 or false adds nothing, so a rate without
  // points lacks both quantity fields, and one without tax lines lacks `totalTaxAmount`.
  return {
    priceDisplayType: 'RRT',
    ratePlanCode: plan,
    roomTypeCode: room,
    numberOfUnits: String(units),
    ...readRedemption(plan),
    averageAmountAfterTax: addUp(money, ...nightly),
    averageAmountBeforeTax: money,
    averageAmountToDisplay: money,
    currencyCode: hotelsInEmirates.includes(hotelCode) ? 'AED' : 'USD',
    ...(points && { totalRedemptionQuantity: String(points), redemptionQuantity: String(points) }),
    taxes,
    totalAmountToDisplay: money,
    totalAmountBeforeTax: money,
    totalAmountAfterTax: addUp(money, ...amounts),
    ...(taxes.length > 0 && { totalTaxAmount: addUp(...amounts) }),
  };
}

/**
 * A hotel without taxes falls back to an empty string, which splits into one empty code. That does
 * no harm as long as its rates list no amounts.
 */
function makeAvailableStay([hotelCode, brandCode, hotelName, taxes = '']: (typeof hotels)[number]): SummaryRoomStay {
  // Keeps the order of the table, which the lists of plans and rates below take over.
  const ownRates = rates.filter(([hotel]) => hotel === hotelCode);
  // Two plans may sell the same room, which should be described once. Hotel 02051 has ENK1, END2
  // and END2, so the set leaves ENK1 and END2 in order of first use.
  const rooms = [...new Set(ownRates.map(([, , room]) => room))];
  // A hotel without rates, such as 15313, omits `roomTypes` and `ratePlans` but keeps an empty
  // `roomRates`. Without a brand, as for 06457, the field is left out, and the special plan name
  // is not found, so the general one applies. Plans are not reduced like rooms: a plan with two
  // rows would be listed twice.
  return {
    basicPropertyInfo: { hotelCode, ...(brandCode && { brandCode }), hotelName, availabilityStatus: 'Available' },
    ...(ownRates.length > 0 && {
      roomTypes: rooms.map((room) => ({ roomTypeCode: room, roomName: roomNames[room]! })),
      ratePlans: ownRates.map(([, plan]) => ({
        ratePlanCode: plan,
        ratePlanName: planNames[`${plan} ${brandCode}`] ?? planNames[plan]!,
      })),
    }),
    roomRates: ownRates.map((rate) => makeRate(rate, taxes.split(' '))),
  };
}

/**
 * Picks the reason for a code that has no row in `hotels`.
 */
function findError(hotelCode: string): [errorCode: string, errorMessage: string] {
  if (invalidCodes.includes(hotelCode)) return ['392', 'Invalid hotel code'];
  // System error is the fallback, so a code that was merely forgotten in the tables also ends up
  // as 448.
  return withoutMatch.some(([code]) => code === hotelCode) ? ['425', 'No match found'] : ['448', 'System error'];
}

/**
 * Builds a stay without rates that carries its error in `basicPropertyInfo`, where an available
 * stay has no error code.
 */
function makeFailedStay(hotelCode: string): SummaryRoomStay {
  const [errorCode, errorMessage] = findError(hotelCode);
  // Only hotels in `withoutMatch` have a known brand and name. For the others the empty list lets
  // the brand default to null and leaves the name undefined.
  const [, brandCode = null, hotelName] = withoutMatch.find(([code]) => code === hotelCode) ?? [];
  // `as const` keeps the status as the literal 'UnAvailable' instead of widening it to string.
  const error = { availabilityStatus: 'UnAvailable', errorMessage, errorCode } as const;
  // The brand stays in the answer as null, while an unknown name is left out altogether.
  return {
    basicPropertyInfo: { hotelCode, brandCode, ...(hotelName && { hotelName }), ...error },
    roomRates: [],
  };
}

/** Hotels with rates of every kind, with some, with none, and hotels without an answer. */
export const summaryRetrieveDocument: SummaryRetrieveResponse = {
  roomStays: codes
    .trim()
    .split(/\s+/)
    .map((code) => {
      // The codes arrive here trimmed and split at runs of white space. Without the trim, the line
      // breaks at both ends of the text would add two empty codes, each with a failed stay.
      const hotel = hotels.find(([available]) => available === code);
      // `hotels` is asked first, so a row there outweighs an entry in the lists of failures. A
      // hotel that has a row but is missing from `codes` doesn't appear.
      return hotel ? makeAvailableStay(hotel) : makeFailedStay(code);
    }),
};
