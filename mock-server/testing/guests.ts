/*
 * Lets tests act as guests by calling the company's request function directly. A test opens a
 * company, may sign in for a token, and passes both to ask for queries or send for forms. To book,
 * it finds open hotels, gets the rates of one, picks a rate and turns it into form fields. The
 * helpers keep no state between calls; what a guest has done lives in the company passed along.
 */
import type { RoomRate, RoomStay, SummaryRoomStay } from '@/services/availability/types';
import type { MultiPropertySearchItem } from '@/services/search/types';

import { createCompany, type CompanyOptions } from '../app';
import { makeCard } from '../world/wallet';

/** What the company's tests do as guests: search, sign in, ask for prices and book. */

export const today = '2026-05-04';
export const availability = '/ZORServices/hotel/availability';
export const booking = '/TQRServices/services/booking';
const ORLANDO = { latitude: '28.53834', longitude: '-81.37924' };

export type Company = ReturnType<typeof createCompany>;

/**
 * Each call makes a new company. The options come last, so a test can set another day.
 */
export const open = (options: CompanyOptions = {}): Company => createCompany({ today, ...options });

type Texts = { [name: string]: string };

/**
 * Without a token there is no header at all, and the request is a guest's.
 */
const identify = (token?: string): Texts => (token ? { Authorization: `Bearer ${token}` } : {});

/**
 * Answer is only a promise to the compiler: neither the status nor the shape is checked, so an
 * error body comes back like any other.
 */
export async function ask<Answer>(company: Company, path: string, query: Texts = {}, token?: string) {
  const answer = await company.request(`${path}?${new URLSearchParams(query)}`, { headers: identify(token) });
  return (await answer.json()) as Answer;
}

/** Node knows only its own URLSearchParams as a form, and the tests' set-up replaces it. */
export const makeForm = (fields: Texts, headers: Texts = {}) => ({
  method: 'POST',
  headers: { 'Content-Type': 'application/x-www-form-urlencoded', ...headers },
  body: new URLSearchParams(fields).toString(),
});

/**
 * Headers given here are spread last and replace the token's or the form's own.
 */
export async function send<Answer>(company: Company, path: string, fields: Texts, token?: string, headers?: Texts) {
  const form = makeForm(fields, { ...identify(token), ...headers });
  return (await (await company.request(path, form)).json()) as Answer;
}

export async function signIn(company: Company, email: string) {
  const tokens = await ask<{ access_token: string }>(company, '/mock/login', { email });
  // The middle part of the token holds the claims as base64url JSON. It is read without checking
  // the signature, just to learn the member number.
  const claims = JSON.parse(Buffer.from(tokens.access_token.split('.')[1] ?? '', 'base64url').toString()) as {
    membership_number: string;
  };
  return { token: tokens.access_token, number: claims.membership_number };
}

export type Party = {
  adultCount?: string;
  childCount?: string;
  roomTypeNumberOfUnits?: string;
  promotionCode?: string;
};

export const range = (from: string, to: string) => ({ stayDateRangeStart: from, stayDateRangeEnd: to });

/**
 * Takes one hotel code or several joined by commas. The party is spread last, so its adultCount
 * replaces the two adults.
 */
export async function summarise(company: Company, hotelCode: string, from: string, to: string, party: Party = {}) {
  const query = { hotelCode, ...range(from, to), adultCount: '2', ...party };
  return (await ask<{ roomStays: SummaryRoomStay[] }>(company, `${availability}/summaryRetrieve`, query)).roomStays;
}

export async function getRates(company: Company, hotelCode: string, from: string, to: string, party: Party = {}) {
  const query = { hotelCode, ...range(from, to), adultCount: '2', ...party };
  const { roomStays } = await ask<{ roomStays: RoomStay[] }>(company, `${availability}/detailRetrieve`, query);
  // Only the first room stay counts, as one hotel is asked for; without one the list is empty.
  return roomStays[0]?.roomRates ?? [];
}

export const findRate = (rates: readonly RoomRate[], plan: string, room?: string): RoomRate => {
  // Without a room, the first rate of that plan wins, whatever its room type.
  const rate = rates.find((one) => one.ratePlanCode === plan && (!room || one.roomTypeCode === room));
  if (!rate) throw new Error(`No rate ${plan}`);
  return rate;
};

export const cardToken = makeCard('visa', '4242424242424242', '').token;

const guest = {
  ccToken: cardToken,
  customerFirstName: 'Ada',
  customerLastName: 'Björk',
  customerEmail: 'ada@guests.example',
  customerAddress: '1 Mill Lane',
};

export type Confirmed = { roomDetails?: { confirmation: string }[]; errorText?: string };

/**
 * The total is the rate's own while the dates are fixed at three nights, 2 to 5 June. For a rate
 * of other nights, pass its dates in fields, which replace the defaults.
 */
export const wish = (hotelId: string, rate: RoomRate, fields: Texts = {}) => ({
  ...guest,
  hotelId,
  ratePlanCode: rate.ratePlanCode,
  roomTypeCode: rate.roomTypeCode,
  checkInDate: '06/02/2026',
  checkOutDate: '06/05/2026',
  noOfRooms: '1',
  noOfAdults: '2',
  noOfChildren: '0',
  totalAfterTax: String(rate.totalAmountAfterTax),
  ...fields,
});

/** Hotels of Orlando that are open for the whole stay of the tests below. */
export async function findOpenHotels(company: Company, from = '06-02-2026', to = '06-05-2026'): Promise<string[]> {
  const search = { ...ORLANDO, radius: '15', distanceUnit: 'mile' };
  const found = await ask<{ availability: { altSell: { availability: MultiPropertySearchItem[] } } }>(
    company,
    '/TQRServices/services/search/getMultiPropertySearch',
    search,
  );
  const codes = found.availability.altSell.availability.map((hotel) => hotel.hotelCode);
  // Ends the test here if the search finds more or fewer hotels, before anything is built on them.
  expect(codes).toHaveLength(200);
  const stays = await summarise(company, codes.join(','), from, to);
  // A hotel without a room has an empty list of rates, as failHotel makes it, and drops out; so
  // does one with any number other than three.
  return stays.filter((stay) => stay.roomRates.length === 3).map((stay) => stay.basicPropertyInfo.hotelCode);
}

/**
 * Throws instead of returning undefined, so a test stops with a clear reason rather than asking
 * for a hotel without a code.
 */
export const firstOf = (codes: readonly string[]): string => {
  if (!codes[0]) throw new Error('Every hotel is closed');
  return codes[0];
};

/**
 * Whole cents can be added and compared exactly. The rounding matters: 19.99 * 100 gives
 * 1998.9999999999998, which becomes 1999. An empty text counts as 0.
 */
export const cents = (amount: number | string): number => Math.round(Number(amount) * 100);
