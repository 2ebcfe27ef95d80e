import { mix } from './chance';
import { toIso } from './dates';
import type { Quote } from './prices';

export type Guest = {
  firstName: string;
  lastName: string;
  address: string;
  city: string;
  state: string;
  country: string;
  postalCode: string;
  email: string;
  phone: string;
};

export type ReservedCharge = {
  code: string;
  name: string;
  type: 'TAX' | 'FEE';
  amount: number;
  from: number;
  to: number;
};

/**
 * One booked room. It keeps the price that the guest agreed to, in hundredths of the hotel's currency, because a price
 * may change after the booking.
 */
export type Reservation = {
  confirmation: string;
  /** Rooms that were booked together share it. */
  itinerary: string;
  memberNumber: string;
  hotelCode: string;
  roomId: string;
  planCode: string;
  checkIn: number;
  nights: number;
  adults: number;
  children: number;
  childAges: string;
  guest: Guest;
  bookedOn: number;
  channel: string;
  /** What the guest asked of the hotel. */
  requests: string;
  currency: string;
  nightly: readonly number[];
  charges: readonly ReservedCharge[];
  beforeTax: number;
  taxes: number;
  afterTax: number;
  points: number;
  cancellation?: { number: string; on: number };
  /** Nobody finds it any more. */
  isForgotten?: boolean;
  /** Its points and nights are among the member's. */
  isCredited?: true;
};

export const getCheckOut = ({ checkIn, nights }: Reservation): number => checkIn + nights;

export type Price = Pick<
  Reservation,
  'currency' | 'nightly' | 'charges' | 'beforeTax' | 'taxes' | 'afterTax' | 'points'
>;

export const freezePrice = (quote: Quote): Price => ({
  currency: quote.hotel.country.currency,
  nightly: quote.nightly,
  charges: quote.charges.map(({ rule, amount, from, to }) => ({
    code: rule.code,
    name: rule.name,
    type: rule.type,
    amount,
    from,
    to,
  })),
  beforeTax: quote.beforeTax,
  taxes: quote.fees + quote.taxes,
  afterTax: quote.afterTax,
  points: quote.points,
});

/** A confirmation number in the company's form: five digits, two letters, six digits. */
export const makeConfirmation = (serial: number): string =>
  `8${String(serial % 10_000).padStart(4, '0')}ZA${String(mix(77, serial) % 1_000_000).padStart(6, '0')}`;

export type StayState = 'cancelled' | 'past' | 'current' | 'future';

export function getStayState(reservation: Reservation, today: number): StayState {
  if (reservation.cancellation) return 'cancelled';
  if (getCheckOut(reservation) < today) return 'past';
  return reservation.checkIn <= today ? 'current' : 'future';
}

export const describeStay = ({ confirmation, hotelCode, checkIn }: Reservation): string =>
  `${confirmation} at ${hotelCode} from ${toIso(checkIn)}`;
