import { act, renderHookAsync, waitFor } from '@testing-library/react-native';

import { useMemberData } from '@/auth/member/useMemberData';
import { logout } from '@/auth/session/session';
import { zrCorviaSubscriptionAmountQuery } from '@/content/contentQueries';
import type { RoomRateDetailsParams } from '@/navigation/bookingParams';
import { Screens } from '@/navigation/screens';
import { queryClient } from '@/store/queryClient';
import { setEndDate, setStartDate } from '@/store/slices/bookingSlice';
import { store } from '@/store/store';

import { connectToCompany } from '../../../../jest/connectToCompany';
import { makeTrouble } from '../../../../jest/makeTrouble';
import { Providers } from '../../../../jest/renderComponent';
import { readTexts } from '../../../../jest/readTexts';
import { renderScreen } from '../../../../jest/renderScreen';
import { signInAs } from '../../../../jest/signInAs';
import { RoomRateDetailsScreen } from './RoomRateDetailsScreen';
import { useCorviaSubscriptionEligibility } from './useCorviaSubscriptionEligibility';

/** As a reservation tells it: totals and a name. */
const selectedRate = {
  currencyCode: 'EUR',
  totalAmountBeforeTax: 1234.5,
  totalTaxAmount: 100,
  totalAmountAfterTax: 1334.5,
  taxes: [],
  ratePlanName: 'Flexible',
};

const open = (params: Partial<RoomRateDetailsParams> = {}) =>
  renderScreen(RoomRateDetailsScreen, Screens.RoomRateDetails, {
    selectedRate,
    roomCount: 1,
    selectedRoom: { roomName: 'King Room', roomDescription: '' },
    selectedProperty: { hotelName: 'Totavra' },
    startDate: '2027-07-09',
    endDate: '2027-07-11',
    adultCount: 1,
    childCount: 0,
    ...params,
  });

const readPage = () => readTexts().map((text) => text.replaceAll('\u00a0', ' '));
const header = ['Totavra', 'Check-In', 'Jul 9', 'Checkout', 'Jul 11', 'King Room'];
const totals = ['Total Before Taxes & Fees', '1,234.50 EUR', 'Total for Stay', '1,334.50 EUR'];

test('a stay shows its own dates and nights, whatever is being searched for', async () => {
  store.dispatch(setStartDate('2027-08-01'));
  store.dispatch(setEndDate('2027-08-08'));
  await open();
  const nights = ['Fri, 07/09/27', '617.25 EUR', 'Sat, 07/10/27', '617.25 EUR'];
  const summary = ['1 Room, 2 Nights', '1 Adult, 0 Children', 'Flexible', 'Date', 'Price Per Night'];
  expect(readPage()).toEqual([
    ...header,
    ...summary,
    ...nights,
    ...totals,
    'Room Details',
    'Room details will be displayed here when available.',
    'Disclaimer',
    expect.any(String),
  ]);
});

test('the taxes of a booked stay hold its fees, and their total says so', async () => {
  const days = { effectiveDate: '2027-07-09', expireDate: '2027-07-09', chargeFrequency: '1' };
  const charge = { code: 'charge-0', name: 'Resort Fee', amount: '100', percent: '', frequency: '', ...days };
  await open({ selectedRate: { ...selectedRate, taxes: [{ ...charge, type: '' }] } });
  expect(readPage().join('|')).toContain('|Resort Fee|100.00 EUR|Taxes & Fees Total|100.00 EUR|');
});

test('dates that can’t be read cost the nights alone', async () => {
  await open({ startDate: 'soon', roomCount: 2 });
  expect(readPage()).toEqual(expect.arrayContaining(['2 Rooms, 0 Night', 'Price Per Night', ...totals]));
});

test.each([
  ['a guest', undefined, 'SZR1C', false, undefined],
  ['a member', 'greta@guests.example', 'SZR1C', true, false],
  ['a member at another rate', 'greta@guests.example', 'RROD', false, false],
  ['a subscriber', 'pavel@guests.example', 'SZR1C', false, true],
  ['a member of whom nobody knows', 'pavel@guests.example', 'SZR1C', false, undefined],
])('%s, %s, at rate %s buys the subscription: %s', async (name, email, ratePlanCode, isShown, isSubscriber) => {
  const company = connectToCompany();
  if (name.endsWith('knows')) {
    jest.spyOn(console, 'error').mockImplementation();
    await makeTrouble(company, { path: '/ZORServices/loyalty/V4/member/profile', kind: 'httpError' });
  }
  if (email) await signInAs(company, email);
  queryClient.setQueryData(zrCorviaSubscriptionAmountQuery.queryKey, 95);
  const { result } = await renderHookAsync(
    () => [useCorviaSubscriptionEligibility({ ratePlanCode }), useMemberData()] as const,
    { wrapper: Providers },
  );
  const member = { isLoading: false, isZandoroRewardsCorvia: isSubscriber };
  await waitFor(() => expect(result.current[1]).toMatchObject(member));
  expect(result.current[0]).toEqual({ showCorviaSubscription: isShown, subscriptionPriceFormatted: '$95.00 USD' });
  await act(logout);
});
