/*
 * Checks the card by its accessible name and by what a press calls, with the real store behind it.
 * `rate` and `hotel` build the default data, a test overrides a few fields, and `show` renders the
 * card and hands back its mocked callbacks. The store outlives a single test, so the search with
 * points and the special rate are switched off again after each one.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { SpecialRateType } from '@/content/constants';
import { localeUtils } from '@/content/localeUtils';
import type { SummaryRoomRate } from '@/services/availability/types';
import { queryClient } from '@/store/queryClient';
import { setBookWithPoints, setCoupon, setSpecialRateType } from '@/store/slices/bookingSlice';
import { store } from '@/store/store';

import { renderComponent } from '../../../jest/renderComponent';
import { PropertyCard } from './PropertyCard';
import { PropertyCardIds } from './PropertyCardIds';
import type { CardHotel, PropertyCardProps } from './types';

/**
 * The default display type gives the caption "Daily Rate" and no total, although an amount for the
 * whole stay is set. Tests that want a total must choose 'TPD' or 'CMA'.
 */
const rate = (fields: Partial<SummaryRoomRate>): SummaryRoomRate => ({
  priceDisplayType: 'default',
  ratePlanCode: 'SPD4',
  roomTypeCode: 'NK1',
  numberOfUnits: '3',
  currencyCode: 'USD',
  averageAmountAfterTax: 100,
  averageAmountBeforeTax: 90,
  averageAmountToDisplay: 89.99,
  totalAmountToDisplay: 1234.56,
  totalAmountBeforeTax: 270,
  totalAmountAfterTax: 300,
  taxes: [],
  ...fields,
});
const free = rate({ redemptionType: '30', redemptionQuantity: '15000', averageAmountToDisplay: 0 });
/**
 * The totals are those of three nights: 3 × 3,000 points and 3 × 45.5 in money. 'TPD' is one of
 * the types for which `getStayTotal` gives a total.
 */
const discounted = rate({
  redemptionType: '29',
  redemptionQuantity: '3000',
  totalRedemptionQuantity: '9000',
  averageAmountToDisplay: 45.5,
  totalAmountToDisplay: 136.5,
  priceDisplayType: 'TPD',
});

/**
 * The empty lists matter: if `filterAmenities` or `cardImages` were undefined, the card would
 * enable its own requests for them.
 */
const hotel: CardHotel = {
  hotelCode: '00123',
  hotelName: 'Tressal',
  brand: 'TR',
  rating: 4.5,
  distance: '3.2',
  availabilityStatus: 'Available',
  roomRates: rate({}),
  allRoomRates: [rate({})],
  filterAmenities: [],
  cardImages: [],
};
/**
 * The start of the label for `hotel`, up to where a tag or price follows. It has no location,
 * since the hotel has no city and `hideLocation` is true by default.
 */
const named = 'Tressal, 3.2 miles away, 4.5 Overall rating: 4.5 out of 5 stars';

// The card asks for the unit once, when it mounts, so the mock has to be in place before anything
// is rendered. True gives miles.
beforeEach(() => void jest.spyOn(localeUtils, 'getIsUSLocale').mockReturnValue(true));
afterEach(() => {
  store.dispatch(setBookWithPoints(false));
  store.dispatch(setSpecialRateType(SpecialRateType.STANDARD));
});

afterAll(() => queryClient.clear());

/**
 * `props` are spread last, so a test can replace the property or a callback as well as add
 * options.
 */
const show = async (property: CardHotel, props: Partial<PropertyCardProps<CardHotel>> = {}) => {
  const actions = { onPress: jest.fn(), onWishlistPress: jest.fn() };
  await renderComponent(<PropertyCard {...actions} property={property} {...props} />);
  return actions;
};
const getCard = () => screen.getByTestId('search-results-property-card-Tressal');
const taken = { availabilityStatus: 'UnAvailable', roomRates: undefined, allRoomRates: [] };
/**
 * With no availability status the price counts as still loading, but only while `isRateLoading` is
 * true. `taken` has a status and is therefore "No Availability" at once.
 */
const unpriced = { ...taken, availabilityStatus: undefined };

// Each row has a name, the fields laid over `hotel`, the end of the label and `isRateLoading`. For
// "the whole stay", 'CMA' with an average of 89.99 and a total of 1234.56 passes every check in
// `getStayTotal`; `freeStay` stops the same total two rows on.
test.each<[string, Partial<CardHotel>, string, boolean]>([
  ['money', {}, 'From $89.99 USD/Night Daily Rate', false],
  ['euros', { roomRates: rate({ currencyCode: 'EUR' }) }, 'From €89.99 EUR/Night Daily Rate', false],
  [
    'the whole stay',
    { roomRates: rate({ priceDisplayType: 'CMA' }) },
    'From $89.99 USD/Night Taxes & fees included, Total $1,234.56 USD',
    false,
  ],
  [
    'a stay for free',
    { freeStay: true, roomRates: rate({ priceDisplayType: 'TPD' }) },
    'From $89.99 USD/Night Fees included',
    false,
  ],
  ['no room', taken, 'No Availability', false],
  ['a price of 0', { roomRates: rate({ averageAmountToDisplay: 0 }) }, 'No Availability', false],
  ['prices on their way', unpriced, 'Loading...', true],
  ['a price that came before the others', {}, 'From $89.99 USD/Night Daily Rate', true],
  ['prices that could not be loaded', { ...unpriced, pricesFailed: true }, "Prices couldn't be loaded", false],
])('says everything in one sentence: %s', async (_name, fields, price, isRateLoading) => {
  await show({ ...hotel, ...fields }, { isRateLoading });
  expect(getCard()).toHaveAccessibleName(`${named}, ${price}`);
});

// '0.0' is a truthy string, so the label has to go by the number that `getRating` makes of it: 0,
// which is left out.
test.each([undefined, null, '', '0.0'])('a hotel that nobody has rated (%j) says nothing of stars', async (rating) => {
  await show({ ...hotel, rating });
  expect(getCard()).toHaveAccessibleName('Tressal, 3.2 miles away, From $89.99 USD/Night Daily Rate');
  expect(screen.queryByTestId('property-card-star-rating-left', { includeHiddenElements: true })).toBeNull();
});

// Points alone come from `free`, points and money from `discounted`; with both, the free night is
// said first. Only the rate with money has a total, hence none in the first row.
test.each([
  ['alone', [free], '15,000 Points'],
  // A dearer rate's money doesn't go with these points.
  [
    'and money',
    [rate({ ...discounted, redemptionQuantity: '6000', averageAmountToDisplay: 9 }), discounted],
    '3,000 Points + $45.5 USD, Total 9,000 Pts + $136.50 USD',
  ],
  [
    'both',
    [discounted, free],
    '15,000 Points Free Night, 3,000 Points Discounted Night + $45.5 USD, Total 9,000 Pts + $136.50 USD',
  ],
])('points: %s', async (_name, allRoomRates, price) => {
  store.dispatch(setBookWithPoints(true));
  await show({ ...hotel, allRoomRates });
  expect(getCard()).toHaveAccessibleName(`${named}, ${price}`);
  expect(screen.queryByRole('button', { name: 'Price Calendar' })).toBeNull();
});

// The default rate has no redemption fields, so the search with points finds no price. The card
// then renders nothing unless `hideAvailability` or `children` keeps it, and with children the
// label shrinks to the name.
test('a search with points leaves out hotels that take none, but no favourite and no stay', async () => {
  store.dispatch(setBookWithPoints(true));
  await show(hotel);
  expect(screen.toJSON()).toBeNull();
  await show(hotel, { hideAvailability: true });
  expect(getCard()).toHaveAccessibleName(named);
  await show(hotel, { children: <Text>Jan 14 – 17</Text> });
  expect(getCard()).toHaveAccessibleName('Tressal');
  screen.getByText('Jan 14 – 17');
});

// 'CMA' would normally add a total, so this fails if `hideAvailability` drops the price alone.
// Looking for a dollar sign among hidden elements also covers the texts that the label doesn't
// speak for.
test('a card without prices doesn’t tell those of the whole stay either', async () => {
  await show({ ...hotel, roomRates: rate({ priceDisplayType: 'CMA' }) }, { hideAvailability: true });
  expect(getCard()).toHaveAccessibleName(named);
  expect(screen.queryByText(/\$/, { includeHiddenElements: true })).toBeNull();
});

test('the card, its price calendar and its heart each do one thing', async () => {
  const { onPress, onWishlistPress } = await show(hotel);
  fireEvent.press(getCard());
  expect(onPress.mock.calls).toEqual([[hotel]]);
  fireEvent.press(screen.getByRole('button', { name: 'Price Calendar' }));
  expect(onPress.mock.calls.slice(1)).toEqual([[hotel, true]]);
  fireEvent.press(screen.getByRole('button', { name: 'Add to Favorites' }));
  expect(onWishlistPress.mock.calls).toEqual([[hotel]]);
  // Still the two calls from the card and the calendar: pressing the heart must not open the hotel
  // as well.
  expect(onPress).toHaveBeenCalledTimes(2);
});

// The last column counts calls of `onPress`: a stay gets 2, one from the press and one from the
// accessibility action, and a plain card gets 0. The heart stays blocked in both.
test.each([
  ['card waits', {}, 0],
  ['stay opens all the same', { children: <Text>Jan 14 – 17</Text> }, 2],
])('while its heart is being changed, the %s', async (_name, props, presses) => {
  const { onPress, onWishlistPress } = await show(hotel, { isFavorite: true, wishlistDisabled: true, ...props });
  fireEvent.press(getCard());
  // Screen readers can activate the card by this action instead of a press, so a disabled card has
  // to refuse it separately.
  fireEvent(getCard(), 'accessibilityAction', { nativeEvent: { actionName: 'activate' } });
  fireEvent.press(screen.getByRole('button', { name: 'Remove from Favorites' }));
  expect([onPress, onWishlistPress].map(({ mock }) => mock.calls.length)).toEqual([presses, 0]);
});

// An empty headline counts as given and leaves no stray comma at the start, which the anchored
// pattern would catch.
test.each([
  ['New here', 'New here, Tressal'],
  ['', 'Tressal'],
])('a headline of "%s"', async (cardHeadlineBadgeTitle, start) => {
  await show({ ...hotel, cardHeadlineBadgeTitle });
  expect(getCard().props.accessibilityLabel).toMatch(new RegExp(`^${start}, 3.2`));
});

test('a rate of the group that was asked for has its tag', async () => {
  await show({ ...hotel, ratePlans: 'GATHRA26' });
  // The card is already mounted, so the dispatches go inside `act` to let it render again before
  // the checks. The coupon differs from the rate plan in case and has spaces around it, and still
  // has to match.
  await act(async () => {
    store.dispatch(setSpecialRateType(SpecialRateType.GROUP_CODE));
    store.dispatch(setCoupon(' gathra26 '));
  });
  expect(getCard().props.accessibilityLabel).toContain('stars, Group Rate, From');
  expect(screen.getByTestId(PropertyCardIds.propertyCardHotelName, { includeHiddenElements: true })).toHaveTextContent(
    'Tressal',
  );
});
