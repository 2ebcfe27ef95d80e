import { bundledAppConfig } from '@/content/appConfig/normalizeAppConfig';
import { getAppConfigQuery } from '@/content/appConfig/useGetAppConfig';
import { queryClient } from '@/store/queryClient';
import { store } from '@/store/store';

import { buildDetailRetrieveSearchCriteria } from '../property/detailCriteria';
import { buildSummaryRetrieveSearchCriteria } from '../search/summaryCriteria';
import type { BookingCriteria } from './rateEligibility';

const booking: BookingCriteria = {
  startDate: '2027-06-03',
  endDate: '2027-06-05',
  propertyDates: null,
  adults: 2,
  children: 0,
  childrenAges: [],
  roomCount: 0,
  specialRate: 'Standard',
  specialRateType: 'standard',
  coupon: null,
  bookWithPoints: false,
};

const calendarRate = { specialRate: 'AAA', specialRateType: 'AAA' } as const;
const member = { paymentCardAccounts: [{ typeCode: 'X' }, { typeCode: '' }, { typeCode: ' ZRC ' }] };
const canadian = { paymentCardAccounts: [{ typeCode: 'czc' }] };
const subscriber = { isZandoroRewardsCorvia: true };

const { environment, language } = store.getState().app;
const { queryKey: configKey } = getAppConfigQuery(environment, language);
beforeEach(() => void queryClient.setQueryData(configKey, bundledAppConfig));
afterEach(() => queryClient.clear());

const guest = {
  includeZRScp: false,
  includeCorviaRate: false,
  includeCCRate: false,
  includeCorpGrpRate: false,
  roomTypeNumberOfUnits: 1,
  rateTypeFilter: 'all',
};
const signedIn = { ...guest, includeZRScp: true };
const special = { ...guest, includeCorpGrpRate: true };
const cards = { accountTypeCodes: 'X#ZRC', includeCCRate: true };

type Case = [string, Partial<BookingCriteria>, object | null, object, object?];

const cases: Case[] = [
  ['a guest', {}, null, guest],
  ['a special rate', calendarRate, null, { ...special, promotionCode: '1000008323' }],
  ['an official', { specialRateType: 'government-per-diem' }, null, { ...special, promotionCode: '1000011084' }],
  ['a veteran', { specialRateType: 'veteran/military' }, null, { ...special, promotionCode: '1000022313' }],
  ['a senior', { specialRateType: 'senior' }, null, { ...special, promotionCode: '1000011086' }],
  [
    'a corporate code',
    { specialRateType: 'corporate-code', coupon: ' 1000037915 ' },
    null,
    { ...special, promotionCode: '1000037915' },
  ],
  ['a group code', { specialRateType: 'group-code', coupon: ' G1 ' }, null, { ...special, invBlockCode: 'G1' }],
  ['a corporate rate without a code', { specialRateType: 'corporate-code', coupon: '' }, null, special],
  ['a left-over code', { coupon: 'G1' }, null, special],
  ['an unknown special rate', { specialRateType: 'new' as 'standard' }, null, guest],
  [
    'the rate of a pricing calendar',
    { propertyDates: { startDate: '2027-06-03', endDate: '2027-06-05', ...calendarRate } },
    null,
    { ...special, promotionCode: '1000008323' },
  ],
  [
    'the rate of a pricing calendar for other dates',
    { propertyDates: { startDate: '2027-06-03', endDate: '2027-06-06', ...calendarRate } },
    null,
    guest,
  ],
  ['a member with cards', {}, member, { ...signedIn, ...cards }],
  ['a subscriber', {}, subscriber, { ...signedIn, includeCorviaRate: true }],
  [
    'a Canadian cardholder',
    {},
    canadian,
    { ...signedIn, accountTypeCodes: 'czc' },
    { ...signedIn, accountTypeCodes: 'czc', includeCCRate: true },
  ],
];

const others = { appConfig: bundledAppConfig, language: 'en-us' };

test.each(cases)('%s asks for the rates that count', (_, fields, profile, expected, expectedForRooms = expected) => {
  const inputs = {
    ...others,
    booking: { ...booking, ...fields },
    memberProfile: profile ?? member, // what is left of a member who has signed out
    isAuthenticated: profile !== null,
  };
  const party = { adultCount: 2, childCount: 0 };
  expect(buildSummaryRetrieveSearchCriteria({ ...inputs, hotelCodes: ['00123'] })).toEqual({
    ...party,
    hotelCode: ['00123'],
    stayDateRangeStart: '06-03-2027',
    stayDateRangeEnd: '06-05-2027',
    languageCode: 'en-us',
    ...expected,
  });
  const stay = { hotelCode: '00123', stayDateRangeStart: '2027-06-03', stayDateRangeEnd: '2027-06-05' };
  expect(buildDetailRetrieveSearchCriteria({ ...inputs, ...stay })).toEqual({
    ...party,
    ...stay,
    language: 'en-us',
    ...expectedForRooms,
  });
});

test('points buy no special rates', () => {
  const withPoints = { ...booking, ...calendarRate, bookWithPoints: true };
  const inputs = { ...others, booking: withPoints, memberProfile: member, isAuthenticated: true, hotelCodes: [] };
  const criteria = buildSummaryRetrieveSearchCriteria(inputs);
  expect(criteria).toMatchObject({ includeCorpGrpRate: false, rateTypeFilter: 'loyalty', accountTypeCodes: 'X#ZRC' });
  expect(criteria.promotionCode).toBeUndefined();
});

test('ages that are not chosen yet are left out; cards count only once the company has named them', () => {
  queryClient.clear();
  const inputs = { ...others, memberProfile: member, isAuthenticated: true };
  const family = { ...booking, children: 3, childrenAges: [4, null, 0], roomCount: 2 };
  const stay = { hotelCode: '1', stayDateRangeStart: family.startDate, stayDateRangeEnd: family.endDate };
  const expected = { childCount: 3, roomTypeNumberOfUnits: 2, includeCCRate: false };
  expect(buildSummaryRetrieveSearchCriteria({ ...inputs, booking: family, hotelCodes: [] })).toMatchObject({
    ...expected,
    childAges: ['4', '0'],
  });
  expect(buildDetailRetrieveSearchCriteria({ ...inputs, booking: family, ...stay })).toMatchObject({
    ...expected,
    childAges: '4-0',
  });
});
