/*
 * Renders the order summary card in its booking and comparison forms and checks the texts, the
 * spoken labels and the callbacks. The booking form gets its dates through the store, so they are
 * dispatched before rendering, while hotel, room and rate come as props. The visible texts are
 * joined with "|" into one string, so a case checks their order as well as their wording.
 */
import { fireEventAsync, screen } from '@testing-library/react-native';

import { setEndDate, setStartDate } from '@/store/slices/bookingSlice';
import { store } from '@/store/store';
import type { SelectedRate } from '@/store/types/selection';

import { readTexts } from '../../../../../jest/readTexts';
import { renderComponent } from '../../../../../jest/renderComponent';
import { BookingIds } from '../BookingIds';
import { OrderSummaryCard } from './OrderSummaryCard';

/**
 * The amounts add up, 100 + 12 = 112, so each figure in the expected texts can be traced to one
 * field.
 */
const price = {
  currencyCode: 'USD',
  totalAmountBeforeTax: 100,
  totalTaxAmount: 12,
  totalAmountAfterTax: 112,
} as SelectedRate;
/**
 * The quantity is for one night: a stay of three nights expects 15,000 in the rate's line and 3 ×
 * 15,000 = 45,000 in the total.
 */
const points = { redemptionQuantity: 15_000, currencyCode: 'USD' };
const plan = { ratePlan: { ratePlanCode: 'RROD', ratePlanName: 'Sale Rate' } } as Partial<SelectedRate>;
const link = 'Cancellation, Room & Rate Details';

// A row holds the case's name, the rate's fields, the end date and the texts expected after "1
// Room, ". All stays start on 2027-07-09, so an end on 2027-07-11 makes 2 nights. The rate is laid
// over the money price at rendering, so the case paid in points alone carries money amounts too,
// and its $0.00 of taxes shows that the card leaves them out.
test.each<[string, Partial<SelectedRate>, string, string]>([
  [
    'money',
    { ...price, ...plan },
    '2027-07-11',
    '2 Nights|2 Adults, 0 Children|Sale Rate|$100.00 USD|Taxes & Fees Total|$12.00 USD|Total for Stay|$112.00 USD',
  ],
  [
    'points for a night',
    { ...points, redemptionType: '30' },
    '2027-07-10',
    '1 Night|2 Adults, 0 Children|Free Night|15,000 Points|Taxes & Fees Total|$0.00 USD|Total for Stay|15,000 Points',
  ],
  [
    'points and money',
    { ...price, ...points, redemptionType: '29' },
    '2027-07-12',
    '3 Nights|2 Adults, 0 Children|Free Nights|15,000 Points|+ $100.00 USD|Taxes & Fees Total|$12.00 USD|' +
      'Total for Stay|45,000 Points|+ $112.00 USD',
  ],
])('a booking for %s', async (_, rate, endDate, expected) => {
  store.dispatch(setStartDate('2027-07-09'));
  store.dispatch(setEndDate(endDate));
  const onRateDetailsPress = jest.fn();
  await renderComponent(
    <OrderSummaryCard.Booking
      adultCount={2}
      childCount={0}
      onRateDetailsPress={onRateDetailsPress}
      roomCount={1}
      selectedProperty={{ hotelName: 'Totavra' }}
      selectedRate={{ ...price, ...rate }}
      selectedRoom={{ roomName: 'King Room', roomDescription: '' }}
    />,
  );
  // Non-breaking spaces become plain ones, so the expected strings can be typed with ordinary
  // spaces.
  const texts = readTexts().join('|').replaceAll('\u00a0', ' ');
  // The hotel's name must be all that stands before the check-in. What lies between that and the
  // room's name isn't compared.
  expect(texts.slice(0, texts.indexOf('|Check-In'))).toBe('Totavra');
  expect(texts.slice(texts.indexOf('King Room'))).toBe(`King Room|1 Room, ${expected}|${link}`);
  await fireEventAsync.press(screen.getByText(link));
  expect(onRateDetailsPress).toHaveBeenCalledTimes(1);
});

const open = (selectedRate: SelectedRate) =>
  renderComponent(<OrderSummaryCard.Booking roomCount={1} selectedRate={selectedRate} />);

// With money alone the row is read out as one label. With points the row is no accessible element
// itself, which leaves its parts to be reached singly.
test('screen readers hear an amount with its name, and points as well', async () => {
  const { unmountAsync } = await open(price);
  expect(screen.getByTestId(BookingIds.totalForStayDetails).props.accessibilityLabel).toMatch(/^Total for Stay, \$112/);
  await unmountAsync();
  await open({ ...price, ...points, redemptionType: '30' });
  expect(screen.getByTestId(BookingIds.totalForStayDetails).props.accessible).toBe(false);
});

/**
 * Finds the header by its role and title, which works whether the card is open or closed.
 */
const pressHeader = () => fireEventAsync.press(screen.getByRole('button', { name: 'Before' }));

test('a stay to compare opens and closes, and says how it was before', async () => {
  const onHeaderPressAnalytics = jest.fn();
  await renderComponent(
    <OrderSummaryCard.CompareReservation
      adultCount={1}
      checkInDateFormatted="Jul 9"
      checkOutDateFormatted="Jul 10"
      childCount={1}
      nightCount={0}
      onHeaderPressAnalytics={onHeaderPressAnalytics}
      onRateDetailsPress={jest.fn()}
      roomCount={0}
      title="Before"
    />,
  );
  // Zero rooms and nights must still be written, in the plural, and a single adult or child in the
  // singular.
  expect(readTexts()).toEqual(expect.arrayContaining(['0 Rooms, 0 Nights', '1 Adult, 1 Child']));
  await pressHeader();
  expect(readTexts()).toEqual(['Before']);
  await pressHeader();
  expect(screen.getByText(link)).toBeOnTheScreen();
  // The callback receives true for the press that closes the card and false for the one that opens
  // it again.
  expect(onHeaderPressAnalytics.mock.calls).toEqual([[true], [false]]);
});
