import { getNumber, makeSeed } from '../world/chance';
import { toIso } from '../world/dates';
import { findHotel } from '../world/hotels';
import { getCheckOut, getStayState, type Reservation } from '../world/reservations';
import {
  getMockCanaryData,
  MOCK_FEATURES,
  MOCK_PHASE,
  type MockCheckInDetails,
  mockCheckInDetails,
  mockMobileKey,
} from './mockCanaryData';

export interface StayMessage {
  isFromGuest: boolean;
  text: string;
}

/** In hundredths of the hotel's currency, added to the room's bill. */
export interface StayCharge {
  id: string;
  amount: number;
}

/** What the guest-messaging vendor knows of one stay, and what its guest has done there. */
export type StayRecord = ReturnType<typeof getMockCanaryData> & {
  /** The day of arrival for which it was begun. */
  checkIn: number;
  messages: readonly StayMessage[];
  charges: readonly StayCharge[];
};

export type Features = Partial<typeof MOCK_FEATURES>;

/** How far some members are with the stay that is under way, by first name. Everybody else has yet to check in. */
const beginnings: { [firstName: string]: readonly [phase: string, features: Features] } = {
  Odile: ['during-stay', {}],
  Pavel: ['during-stay', { isCheckedIn: true }],
  Dina: ['during-stay', { isCheckedIn: true, digitalKeyActivated: true }],
  Amos: ['checkout-waiting', { isCheckedIn: true, digitalKeyActivated: true }],
};

export function getRoomNumber({ confirmation, hotelCode }: Reservation): string {
  const seed = makeSeed(confirmation);
  return `${getNumber(seed, 1, 1, findHotel(hotelCode)?.floors ?? 1)}${getNumber(seed, 2, 10, 28)}`;
}

/** Without the fraction of a second. */
const writeTime = (): string => new Date().toISOString().replace(/\.\d+/, '');

const nameGuest = (details: MockCheckInDetails, stay: Reservation): MockCheckInDetails => ({
  ...details,
  slug: getCheckOutSlug(stay),
  clientFirstName: stay.guest.firstName,
  clientLastName: stay.guest.lastName,
  arrivalDate: toIso(stay.checkIn),
  departureDate: toIso(getCheckOut(stay)),
  roomNumber: getRoomNumber(stay),
});

export function beginStay(stay: Reservation, phase = MOCK_PHASE, features: Features = {}): StayRecord {
  const data = getMockCanaryData(phase, { ...MOCK_FEATURES, lateCheckout: true, ...features });
  const checkInDetails = data.checkInDetails && nameGuest(data.checkInDetails, stay);
  return { ...data, checkInDetails, checkIn: stay.checkIn, messages: [], charges: [] };
}

/** As the stay was left. One that has moved to other days begins anew, as the sample's stays do each day. */
export function readStay(stay: Reservation, kept: StayRecord | undefined, today: number): StayRecord {
  if (kept?.checkIn === stay.checkIn) return kept;
  // The sample's stays began earlier: nobody has checked into a room that was booked for tonight.
  const isInHouse = getStayState(stay, today) === 'current' && stay.checkIn < today;
  const [phase, features] = (isInHouse && beginnings[stay.guest.firstName]) || [];
  return beginStay(stay, phase, features);
}

/** Begins the check-in, or goes on with it. */
const getDetails = ({ checkInDetails }: StayRecord, stay: Reservation) =>
  checkInDetails ?? nameGuest(mockCheckInDetails, stay);

export const register = (record: StayRecord, stay: Reservation): StayRecord => ({
  ...record,
  checkInDetails: { ...getDetails(record, stay), isRegistrationCardSubmitted: true },
});

/** With the guest's papers the check-in is sent, and the hotel makes a key. */
export const checkIn = (record: StayRecord, stay: Reservation): StayRecord => ({
  ...record,
  checkInDetails: { ...getDetails(record, stay), isIdSubmitted: true, submittedAt: writeTime() },
  keys: [mockMobileKey],
});

export const activateKey = (record: StayRecord): StayRecord => ({
  ...record,
  keys: record.keys.map((key) => ({ ...key, status: 'activated', isActivated: true })),
});

export const addCharge = (record: StayRecord, id: string, amount: number): StayRecord => ({
  ...record,
  charges: [...record.charges, { id, amount }],
});

export const checkOut = (record: StayRecord, stay: Reservation): StayRecord => ({
  ...record,
  checkInDetails: { ...getDetails(record, stay), allStepsCompletedAt: writeTime() },
  isCheckOutComplete: true,
});

const CHECK_OUT = 'check-out-';
export const getCheckOutSlug = ({ confirmation }: Reservation): string => CHECK_OUT + confirmation;
export const readCheckOutSlug = (slug: string): string => slug.replace(CHECK_OUT, '');
