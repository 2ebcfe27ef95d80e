/*
 * These tests check how charges are spread over days, how a stay's price is summed up and written,
 * and which dates a booking shows. The hooks run inside Providers and read the one shared store,
 * so what a test dispatches stays there for the next. Single charges and rates are built by hand
 * first; the last test then takes rates from the mock company and sends them through the same
 * summary.
 */
import { renderHookAsync } from '@testing-library/react-native';

import type { RateTax, RoomStay } from '@/services/availability/types';
import { setLanguage } from '@/store/slices/appSlice';
import { setEndDate, setStartDate } from '@/store/slices/bookingSlice';
import { store } from '@/store/store';

import { Providers } from '../../../jest/renderComponent';
import { createCompany } from '../../../mock-server/app';
import { countDueDays, groupTaxesByDate } from './groupTaxesByDate';
import { useBookingDates } from './useBookingDates';
import { type SummarizedRate, usePricingSummary } from './usePricingSummary';

// The language decides how points are written, so one left at "de-de" would change the texts that
// later tests expect.
afterEach(() => store.dispatch(setLanguage('en-us')));

/**
 * Two nights, 9 to 10 and 10 to 11 July. Totals for the stay below count on this.
 */
const dates = { startDate: '2026-07-09', endDate: '2026-07-11' };

/**
 * What the test passes as stay is spread last and so replaces the defaults, even when it is 0 or
 * an empty string.
 */
async function summarize(rate: SummarizedRate | null, stay: { roomCount?: number; endDate?: string } = {}) {
  const { result } = await renderHookAsync(() => usePricingSummary({ rate, roomCount: 1, ...dates, ...stay }), {
    wrapper: Providers,
  });
  return result.current;
}

/**
 * Unless a test says otherwise, 6.00 falls due on 9 and again on 10 July: both the effective and
 * the expiry date count.
 */
const charge = (fields: Partial<RateTax>): RateTax => ({
  code: '3',
  amount: '6.00',
  percent: '',
  frequency: '',
  effectiveDate: '2026-07-09',
  expireDate: '2026-07-10',
  chargeFrequency: '1',
  type: 'TAX',
  name: 'City Tax',
  ...fields,
});

/** "2026-07-09 City Tax, City Tax". */
const listDays = (taxes: RateTax[]) =>
  groupTaxesByDate(taxes).map(({ date, taxes: due }) => `${date} ${due.map(({ name }) => name).join(', ')}`);

// Frequencies '' and '0' parse to NaN and 0, which both fall back to once a day. '-1' stays
// negative and is raised to zero times, so no day is listed. Unreadable dates fail the comparison
// of first and last day, just as reversed ones do.
test.each<[string, Partial<RateTax>, string[]]>([
  ['the last day counts', {}, ['2026-07-09 City Tax', '2026-07-10 City Tax']],
  ['twice a day', { chargeFrequency: '2', expireDate: '2026-07-09' }, ['2026-07-09 City Tax, City Tax']],
  ['once for the stay', { chargeFrequency: '12' }, ['2026-07-09 City Tax']],
  ['no frequency', { chargeFrequency: '', expireDate: '2026-07-09' }, ['2026-07-09 City Tax']],
  ['frequency 0', { chargeFrequency: '0', expireDate: '2026-07-09' }, ['2026-07-09 City Tax']],
  ['never', { chargeFrequency: '-1' }, []],
  ['ended before it began', { expireDate: '2026-07-08' }, []],
  ['dates that nobody can read', { effectiveDate: 'soon' }, []],
])('a charge on its days: %s', (_name, fields, expected) => {
  expect(listDays([charge(fields)])).toEqual(expected);
});

test('a booked charge for the stay is due once, also when the service writes its frequency as a number', () => {
  // The number has to be turned into text before it is compared with '12'. Read as a daily
  // frequency it would give 12 times on 2 days, which is 24.
  expect(countDueDays({ effectiveDate: '2026-07-09', expireDate: '2026-07-10', chargeFrequency: 12 })).toBe(1);
});

test('days follow one another, and charges of a day stand by their names', () => {
  const later = charge({ name: 'State Tax 6%', effectiveDate: '2026-07-10' });
  // The charge that starts last is put in first, so the expected order can't come from the input.
  const taxes = [later, charge({ name: 'Resort Tax 6%' }), charge({ name: 'County Tax 0.5%' })];
  expect(listDays(taxes)).toEqual([
    '2026-07-09 County Tax 0.5%, Resort Tax 6%',
    '2026-07-10 County Tax 0.5%, Resort Tax 6%, State Tax 6%',
  ]);
});

const money = { currencyCode: 'USD', totalAmountBeforeTax: 100, totalAmountAfterTax: 112.5, totalTaxAmount: 12.5 };

test('a rate in points shows no money, and its charges count for nothing', async () => {
  // Two nights at 15,000 points make 30,000. The money figures 100 and 112.5 pass through while
  // their texts are null, and neither the tax amount of 12.5 nor the charge of 6.00 a day reaches
  // the totals.
  const rate: SummarizedRate = { ...money, redemptionType: '30', redemptionQuantity: 15_000, taxes: [charge({})] };
  expect(await summarize(rate)).toMatchObject({
    isPointsOnly: true,
    pointsFormatted: '15,000',
    pointsTotalFormatted: '30,000',
    rateTotal: 100,
    rateTotalFormatted: null,
    totalForStay: 112.5,
    totalForStayFormatted: null,
    taxesAndFeesTotalFormatted: '$0.00 USD',
    taxesAndServiceChargesTotal: 0,
  });
});

test('a rate in points and money shows both; the company’s points for the stay count', async () => {
  store.dispatch(setLanguage('de-de'));
  const rate: SummarizedRate = { ...money, redemptionType: '29', redemptionQuantity: 6000, currencyCode: 'EUR' };
  // Twice 6000 would be 12,000, so 11.000 can only come from totalRedemptionQuantity. The points
  // are grouped the German way, while the money keeps its decimal point.
  expect(await summarize({ ...rate, totalRedemptionQuantity: 11_000 })).toMatchObject({
    isPointsAndCash: true,
    pointsFormatted: '6.000',
    pointsTotalFormatted: '11.000',
    rateTotalFormatted: '100.00 EUR',
    totalForStayFormatted: '112.50 EUR',
  });
});

test.each([
  [{}, 'Room', 2, 'Nights'],
  [{ roomCount: 2, endDate: '2026-07-10' }, 'Rooms', 1, 'Night'],
  [{ roomCount: 0, endDate: '' }, 'Room', 0, 'Night'],
  [{ endDate: '2026-07-07' }, 'Room', 2, 'Nights'],
])('%j is %s, %d %s', async (stay, room, nights, night) => {
  // Without a rate there is no currency either, and the price is an empty text instead of a zero.
  // No rooms and no nights take the singular, and an end two days before the start still counts as
  // 2 nights.
  expect(await summarize(null, stay)).toMatchObject({
    daysLength: nights,
    nightCountText: night,
    roomCountText: room,
    rateTotal: 0,
    rateTotalFormatted: '',
  });
});

test('a booking shows the dates that it asks for, also when the first of them has passed', async () => {
  // The clock is set before the dates are dispatched, so 9 July is still today when the store gets
  // it. Months count from 0 here: 6 is July.
  jest.useFakeTimers({ now: new Date(2026, 6, 9, 22) });
  store.dispatch(setStartDate('2026-07-09'));
  store.dispatch(setEndDate('2026-07-10'));
  const { result, rerenderAsync } = await renderHookAsync(() => useBookingDates(), { wrapper: Providers });
  const shown = { ...dates, endDate: '2026-07-10', checkInDateFormatted: 'Jul 9', checkOutDateFormatted: 'Jul 10' };
  expect(result.current).toEqual(shown);
  // The next morning the first date lies in the past. The rerender makes the hook work out its
  // texts again under the new day.
  jest.setSystemTime(new Date(2026, 6, 10, 8));
  await rerenderAsync(undefined);
  expect(result.current).toEqual(shown);
  jest.useRealTimers();
});

const company = createCompany({ today: '2026-05-04' });

async function listRates(hotelCode: string, nights: number, rooms: number) {
  // Days beyond the end of May roll over: 30 nights give 10 + 30 = 40 May, which is 9 June.
  // Staying in UTC keeps the day from shifting with the machine's time zone.
  const lastDay = new Date(Date.UTC(2026, 4, 10 + nights)).toISOString().slice(0, 10);
  const [year, month, day] = lastDay.split('-');
  // The service is asked with month-day-year, while the summary needs the "yyyy-MM-dd" that is
  // returned as endDate.
  const query = `hotelCode=${hotelCode}&stayDateRangeStart=05-10-2026&stayDateRangeEnd=${month}-${day}-${year}`;
  const party = `adultCount=${rooms}&childCount=0&roomTypeNumberOfUnits=${rooms}&rateTypeFilter=all`;
  const answer = await company.request(`/ZORServices/hotel/availability/detailRetrieve?${query}&${party}`);
  const { roomStays } = (await answer.json()) as { roomStays: RoomStay[] };
  return { rates: roomStays[0]?.roomRates ?? [], endDate: lastDay };
}

/**
 * Sums of fractions can differ in their last binary digits, so amounts are compared as whole
 * cents.
 */
const toCents = (amount: number) => Math.round(amount * 100);

test.each([
  ['59234', 'USD', 1, 1],
  ['59234', 'USD', 30, 9],
  ['67187', 'EUR', 30, 1],
  ['67187', 'EUR', 1, 9],
  ['02189', 'JPY', 30, 9],
])('hotel %s in %s, %d nights, %d rooms: the parts add up to the total', async (hotel, currencyCode, nights, rooms) => {
  const { rates, endDate } = await listRates(hotel, nights, rooms);
  const rate = rates.find(({ redemptionType }) => !redemptionType);
  // A rate that wasn't found has to fail here, for a summary of null is all zeros and its parts
  // would add up too.
  expect(rate).toMatchObject({ currencyCode });
  const summary = await summarize(rate ?? null, { roomCount: rooms, endDate });
  const charges = toCents(summary.feesTotal) + toCents(summary.taxesAndServiceChargesTotal);
  expect(charges).toBe(toCents(summary.taxesAndFeesTotal));
  expect(toCents(summary.rateTotal) + charges).toBe(toCents(summary.totalForStay));
  expect(summary.taxesByDate).toHaveLength(nights);
});
