import { QueryObserver } from '@tanstack/react-query';
import { act, fireEventAsync, screen, waitFor } from '@testing-library/react-native';

import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { showAlert } from '@/platform/alert/showAlert';
import type { RateTax } from '@/services/availability/types';
import { queryClient } from '@/store/queryClient';
import { QueryKeys } from '@/store/queryKeys';
import { setEndDate, setSelectedProperty, setStartDate } from '@/store/slices/bookingSlice';
import { store } from '@/store/store';
import type { RateWithPlan, SelectedRoom } from '@/store/types/selection';

import { offerStay } from '../../../../jest/offerStay';
import { readTexts } from '../../../../jest/readTexts';
import { renderScreen } from '../../../../jest/renderScreen';
import { RateDetailsScreen } from './RateDetailsScreen';

jest.mock('@/platform/experiencePlatform/experiencePlatform', () => ({ experiencePlatform: { sendEvent: jest.fn() } }));
jest.mock('@/platform/alert/showAlert', () => ({ showAlert: jest.fn() }));

const hotel = {
  hotelCode: '87041',
  hotelName: 'Totavra',
  address1: '12 Maple Avenue',
  city: 'Orlando',
  state: 'Florida',
};
const room = { roomTypeCode: 'NK1', roomName: 'King Room' } as SelectedRoom;

const rate = {
  ratePlanCode: 'RROD',
  roomTypeCode: 'NK1',
  ratePlan: { ratePlanCode: 'RROD', ratePlanName: 'Flexible', ratePlanDescription: 'Free cancellation.' },
  currencyCode: 'USD',
  averageAmountToDisplay: 33.33,
  totalAmountBeforeTax: 100,
  totalAmountAfterTax: 112,
  totalTaxAmount: 12,
  qualifiedPoints: 1500,
  guaranteePolicyDescription: 'A card is needed.',
  taxes: [] as RateTax[],
  // In the service's order and spelling, by which "12" would come first.
  nightlyRate: ['7/9/2027', '7/12/2027', '7/10/2027', 'never'].map((date) => ({ date, price: 33.33, fee: 0 })),
} as RateWithPlan;

const charge = { amount: '5.00', effectiveDate: '2027-07-09', expireDate: '2027-07-09', chargeFrequency: '1' };
const fee = { ...charge, type: 'FEE', name: 'Resort Fee' } as RateTax;
const tax = { ...charge, amount: '7.00', type: 'TAX', name: 'City Tax' } as RateTax;

beforeEach(() => {
  store.dispatch(setSelectedProperty(hotel));
  store.dispatch(setStartDate('2027-07-09'));
  store.dispatch(setEndDate('2027-07-12'));
});

const open = (fields: Partial<RateWithPlan>, params: { modifyStayConfirmationNumber?: string } = {}) =>
  renderScreen(
    RateDetailsScreen,
    Screens.RateDetails,
    { rate: { ...rate, ...fields }, room, stay: offerStay(), ...params },
    [Screens.ReviewChanges],
  );

const readPrice = () => {
  const texts = readTexts();
  return texts
    .slice(texts.indexOf('Price Per Night') + 1, texts.indexOf('Rate Details'))
    .join('|')
    .replaceAll('\u00a0', ' ');
};

const nights = (price: string) =>
  ['Fri, 07/09/27', 'Sat, 07/10/27', 'Mon, 07/12/27'].map((night) => `${night}|${price}`).join('|');
const before = 'Total Before Taxes and Fees|$100.00 USD';
const earnings = 'You could earn 1500 points on this stay.';

test.each<[string, Partial<RateWithPlan>, string]>([
  [
    'charges with their days',
    { taxes: [tax, fee] },
    `${nights('$33.33 USD')}|${before}|Fees|Fri, 07/09/27|Resort Fee|$5.00 USD|Total Fees|$5.00 USD|` +
      'Estimated Taxes and Service Charges|Fri, 07/09/27|City Tax|$7.00 USD|Total Taxes & Service Charges|$7.00 USD|' +
      `Total for Stay|$112.00 USD|${earnings}`,
  ],
  [
    'charges without days',
    {},
    `${nights('$33.33 USD')}|${before}|Estimated Taxes and Service Charges|Taxes and fees|$12.00 USD|` +
      `Taxes & Fees Total|$12.00 USD|Total for Stay|$112.00 USD|${earnings}`,
  ],
  [
    'points',
    { redemptionType: '30', redemptionQuantity: 15_000, totalAmountBeforeTax: 0, taxes: [tax], qualifiedPoints: 0 },
    `${nights('15,000 Points')}|Total for Stay|45,000 Points`,
  ],
  [
    'points and money',
    { redemptionType: '29', redemptionQuantity: 5000, totalTaxAmount: 0, qualifiedPoints: 0 },
    `${nights('5,000 Points + $33.33 USD')}|${before}|Total for Stay|15,000 Points|+ $112.00 USD`,
  ],
  [
    'a booked stay, whose rate has no average',
    { averageAmountToDisplay: 0, totalTaxAmount: 0, qualifiedPoints: 0 },
    `${nights('$33.33 USD')}|${before}|Total for Stay|$112.00 USD`,
  ],
  [
    'a total that nobody knows',
    { totalAmountAfterTax: undefined, totalTaxAmount: 0 },
    `${nights('$33.33 USD')}|${before}`,
  ],
])('a price: %s', async (_name, fields, expected) => {
  await open(fields);
  expect(readPrice()).toBe(expected);
});

test('what the hotel doesn’t say is left out', async () => {
  await open({});
  expect(screen.getByTestId('rate-details-header-property-name')).toHaveTextContent('Totavra');
  expect(screen.queryByTestId('rate-details-header-address')).toBeNull();
  expect(readTexts().slice(-2)).toEqual(['A card is needed.', 'Select this room and rate']);
});

/** For half a second after a press any other would be its second half. */
async function pressSelect() {
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  await fireEventAsync.press(screen.getByRole('button', { name: 'Select this room and rate' }));
}

test('a rate that has been sold meanwhile is refused however often it is pressed', async () => {
  const oldList = new QueryObserver(queryClient, {
    queryKey: [QueryKeys.GET_DETAIL_RETRIEVE, { hotelCode: hotel.hotelCode }],
    queryFn: async () => [{ roomRates: [] as RateWithPlan[] }],
    initialData: [{ roomRates: [rate] }],
    initialDataUpdatedAt: 1,
    staleTime: 600_000,
    refetchOnMount: false,
  });
  const closeList = oldList.subscribe(() => undefined);
  await open({});
  await pressSelect();
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));
  await pressSelect();
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(2));
  expect(rootNavigationRef.getCurrentRoute()?.name).toBe(Screens.RateDetails);
  closeList();
  queryClient.clear();
});

test('while a stay is changed, the choice leads to the review of the changes', async () => {
  await open({}, { modifyStayConfirmationNumber: '81234567' });
  await pressSelect();
  const review = {
    name: Screens.ReviewChanges,
    params: { propertyName: 'Totavra', confirmationNumber: '81234567' },
  };
  await waitFor(() => expect(rootNavigationRef.getCurrentRoute()).toMatchObject(review));
  expect(store.getState().booking).toMatchObject({ selectedRoom: room, selectedRate: { ratePlanName: 'Flexible' } });
});

test('nobody can take a rate that doesn’t tell its price', async () => {
  await open({ averageAmountToDisplay: 0 });
  expect(screen.getByRole('button', { name: 'Select this room and rate' })).toBeDisabled();
});
