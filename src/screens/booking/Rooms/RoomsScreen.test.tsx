/*
 * Runs the rooms screen against the app's own store, query client and session, with the booking
 * and loyalty services spied on and the alert, the sign-in and the event platform mocked. A test
 * usually prepares the answers, opens the screen, presses a rate, and then checks the route, the
 * store and the alerts. Store, query client and spies are shared by the tests, so a common
 * starting point is set before each one. After each one the last press is waited out and the
 * session cleared, in that order.
 */
import { StackActions } from '@react-navigation/native';
import { onlineManager } from '@tanstack/react-query';
import { act, cleanupAsync, fireEvent, fireEventAsync, screen, waitFor } from '@testing-library/react-native';

import { clearSession, persistLoyaltyCredentials } from '@/auth/session/session';
import { signIn } from '@/auth/session/signIn';
import { defer } from '@/auth/testing/defer';
import { makeTokens } from '@/auth/testing/tokens';
import { bundledAppConfig } from '@/content/appConfig/normalizeAppConfig';
import { getAppConfigQuery } from '@/content/appConfig/useGetAppConfig';
import { SpecialRateType } from '@/content/constants';
import { holdScreen } from '@/navigation/heldScreens';
import type { RouteParams } from '@/navigation/routeParams';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { showAlert } from '@/platform/alert/showAlert';
import type { PropertyFeeResponse, RoomRate, RoomStay, RoomType } from '@/services/availability/types';
import { bookingService } from '@/services/bookingService';
import { loyaltyService } from '@/services/loyaltyService';
import type { MemberProfileResult } from '@/services/member/types';
import type { PropertySearchResponse } from '@/services/search/types';
import { queryClient } from '@/store/queryClient';
import { QueryKeys } from '@/store/queryKeys';
import * as booking from '@/store/slices/bookingSlice';
import { setPendingDestination, setTrackingParams } from '@/store/slices/deeplinkSlice';
import { type OpenOrder, setOpenOrders } from '@/store/slices/ordersSlice';
import { store } from '@/store/store';
import type { CurrentStay } from '@/store/types/currentStay';

import { readTexts } from '../../../../jest/readTexts';
import { renderScreen } from '../../../../jest/renderScreen';
import { stopClock } from '../../../../jest/stopClock';
import { RoomsScreen } from './RoomsScreen';

// Jest hoists these mocks above the imports, so the screen and whatever it loads get them as well.
jest.mock('@/platform/experiencePlatform/experiencePlatform', () => ({ experiencePlatform: { sendEvent: jest.fn() } }));
jest.mock('@/platform/alert/showAlert', () => ({ showAlert: jest.fn() }));
jest.mock('@/auth/session/signIn', () => ({ signIn: jest.fn() }));

/**
 * The cast allows a room with few fields. The quantity of beds is what the chips filter by: room A
 * has 1 and room B has 2.
 */
const readRoom = (roomTypeCode: string, quantity: number) =>
  ({ roomTypeCode, roomName: `Room ${roomTypeCode}`, noOfUnits: 9, bedTypes: [{ quantity }] }) as RoomType;
/**
 * The given price is spread last and so overrides the defaults: an explicit undefined for
 * totalAmountAfterTax takes the 300 away.
 */
const makeRate = (roomTypeCode: string, ratePlanCode: string, price: Partial<RoomRate>) =>
  ({ roomTypeCode, ratePlanCode, currencyCode: 'USD', totalAmountAfterTax: 300, ...price }) as RoomRate;
/**
 * Rate plans by code, with the names that the tests look for on the buttons. SZR1 has a plan here
 * but no rate in the stay below; the test that needs one adds it.
 */
const plans = { FLEX: 'Flexible', SZR1C: 'Corvia', SZR1: 'Member', FREE: 'Free Nights' };

/**
 * The usual answer of askForRooms. Tests pick rates by position, so their order matters: the first
 * two are in money for room A, the third is in points, and slice(1) drops the flexible rate of A.
 * Room B has an average of 0, and its button must not match /^Flexible, /, or findRate would meet
 * two.
 */
const stay: Partial<RoomStay> = {
  roomTypes: [readRoom('A', 1), readRoom('B', 2)],
  ratePlans: Object.entries(plans).map(([ratePlanCode, ratePlanName]) => ({
    ratePlanCode,
    ratePlanName,
    ratePlanDescription: '',
    autoEnrollmentIndicator: 'true',
  })),
  roomRates: [
    makeRate('A', 'FLEX', { averageAmountToDisplay: 100 }),
    makeRate('A', 'SZR1C', { averageAmountToDisplay: 85 }),
    makeRate('A', 'FREE', { redemptionType: '30', redemptionQuantity: 15_000 }),
    makeRate('B', 'FLEX', { averageAmountToDisplay: 0 }),
  ],
};

/**
 * The app config is cached by these two values, which lets beforeEach put it in place before the
 * screen asks for it.
 */
const { environment, language } = store.getState().app;
const askForRooms = jest.spyOn(bookingService, 'getDetailRetrieve');
const askForProfile = jest.spyOn(loyaltyService, 'getMemberProfile');
jest.spyOn(bookingService, 'getRoomImages').mockResolvedValue([]);
/**
 * No fee unless a test says otherwise. The tests about the fee override this for a single call.
 */
const askForFee = jest.spyOn(bookingService, 'getPropertyFee').mockResolvedValue({});

/**
 * The profile holds nothing but the balance, so this member isn't marked as a subscriber.
 */
const setPoints = (available: number) =>
  askForProfile.mockResolvedValue({ currencies: [{ typeCode: 'POINTS', available }] } as MemberProfileResult);

beforeEach(() => {
  // The manager is shared, and the test without a network switches it off.
  onlineManager.setOnline(true);
  jest.mocked(showAlert).mockClear();
  // After a reset signIn returns undefined, which stands for a guest who closes the sign-in. A
  // test that wants a member calls letSignIn.
  jest.mocked(signIn).mockReset();
  askForRooms.mockReset().mockResolvedValue([stay as RoomStay]);
  queryClient.setQueryData(getAppConfigQuery(environment, language).queryKey, bundledAppConfig);
  store.dispatch(booking.discardBookingModificationState());
  store.dispatch(booking.setSelectedProperty({ hotelCode: '59234', hotelName: 'Surplo', brand: 'SH' }));
});

/**
 * The listed screens are the routes besides Rooms that the tests push or expect to reach.
 */
async function open(params?: RouteParams[typeof Screens.Rooms]) {
  await renderScreen(RoomsScreen, Screens.Rooms, params, [
    Screens.Booking,
    Screens.Confirmation,
    Screens.ReviewChanges,
    Screens.RoomDetails,
  ]);
}

/**
 * Waits for the button and fails if several match. The accessible name begins with the rate and
 * goes on with the price, so /^Flexible, \$100/ checks both.
 */
const findRate = (name: RegExp) => screen.findByRole('button', { name });
const press = async (name: RegExp) => fireEventAsync.press(await findRate(name));
const pressTab = async (name: string) => fireEventAsync.press(await screen.findByRole('tab', { name }));
/**
 * Passes at once if the route is already on top. A test that expects the guest to stay therefore
 * also checks something that the press has caused, such as an alert or the call of signIn.
 */
const expectRoute = (name: string) => waitFor(() => expect(rootNavigationRef.getCurrentRoute()?.name).toBe(name));
const getRoutes = () => rootNavigationRef.getRootState()?.routes ?? [];
/**
 * A push adds a route even when one of the same name is in the stack, which lets a test pile up
 * several.
 */
const goTo = (name: string) => act(async () => rootNavigationRef.dispatch(StackActions.push(name)));
/**
 * Titles in the order of their alerts. Comparing the whole list also shows that no other alert
 * came.
 */
const getAlerts = () => jest.mocked(showAlert).mock.calls.map(([title]) => title);

/**
 * The tokens are stored before the promise resolves, so whoever awaits signIn finds the session in
 * place. What is passed as meanwhile runs between the two, while the caller is still waiting.
 */
const letSignIn = (meanwhile?: () => void) =>
  jest.mocked(signIn).mockImplementation(async () => {
    const tokens = makeTokens('1');
    persistLoyaltyCredentials(tokens);
    meanwhile?.();
    return tokens;
  });

/** For half a second after a press any other would be its second half. */
const endPress = () => act(() => new Promise((resolve) => setTimeout(resolve, 500)));

afterEach(async () => {
  // Otherwise the first press of the next test could be taken for the second half of this one's
  // last.
  await endPress();
  await act(clearSession);
});

test('a rate in money is taken at once, with what the booking needs of it', async () => {
  const price = { averageAmountToDisplay: 100, totalAmountToDisplay: 330, priceDisplayType: 'TPD' };
  askForRooms.mockResolvedValue([{ ...stay, roomRates: [makeRate('A', 'FLEX', price)] } as RoomStay]);
  await open();
  // The screen shows totalAmountToDisplay, 330, and not the 300 that makeRate fills in as
  // totalAmountAfterTax.
  await screen.findByText('$330.00 USD');
  await act(async () => store.dispatch(setTrackingParams({ corpCode: 'LATER' })));
  await press(/^Flexible, \$100/);
  await expectRoute(Screens.Booking);
  expect(signIn).not.toHaveBeenCalled();
  // The chosen rate is joined with its plan: the name comes from there, and the indicator changes
  // from the text 'true' to a boolean.
  expect(store.getState().booking).toMatchObject({
    selectedRoom: { roomTypeCode: 'A' },
    selectedRate: { ratePlanCode: 'FLEX', ratePlanName: 'Flexible', autoEnrollmentIndicator: true },
    choice: { corpCode: undefined }, // these aren't the prices of a later link
  });
});

test('a rate that does not tell what the stay costs can’t be taken', async () => {
  // The average of 100 is known, but without a total the button carries no price, hence the exact
  // name /^Flexible$/ below.
  const rate = makeRate('A', 'FLEX', { averageAmountToDisplay: 100, totalAmountAfterTax: undefined });
  askForRooms.mockResolvedValue([{ ...stay, roomRates: [rate] } as RoomStay]);
  await open();
  expect(await findRate(/^Flexible$/)).toBeDisabled();
});

test('the rooms come together with the fee above them, which would push them away under a finger', async () => {
  const fee = defer<PropertyFeeResponse>();
  // A fee cached by an earlier test would be there at once. Without it the screen asks again and
  // gets the deferred promise.
  queryClient.removeQueries({ queryKey: [QueryKeys.GET_PROPERTY_FEE] });
  askForFee.mockReturnValueOnce(fee.promise);
  await open();
  // Lets promises that are already settled run their course, so that the rooms are held back by
  // the fee and not by their own answer.
  await act(async () => {});
  expect(askForRooms).toHaveBeenCalled();
  expect(screen.queryByRole('button', { name: /^Flexible/ })).toBeNull();
  fee.resolve({ resortFee: '<p>25 USD a night</p>' });
  await findRate(/^Flexible, \$100/);
  expect(screen.getByText('25 USD a night')).toBeVisible();
});

test('a fee that comes after the rooms leaves them where they are', async () => {
  const fee = defer<PropertyFeeResponse>();
  queryClient.removeQueries({ queryKey: [QueryKeys.GET_PROPERTY_FEE] });
  askForFee.mockReturnValueOnce(fee.promise);
  await open();
  // The fee is still pending here, so the rooms don't wait for it without end. Room B is the
  // second one: once it is there, the list has grown beyond its first picture.
  await screen.findByText('Room B', undefined, { timeout: 3000 });
  const before = readTexts();
  fee.resolve({ resortFee: '<p>25 USD a night</p>' });
  await screen.findByText('25 USD a night');
  // The fee is the last text, and those before it are the same in the same order, so nothing was
  // pushed down.
  expect(readTexts()).toEqual([...before, '25 USD a night']);
});

test('a room tells what the hotel offers, also to a guest who has not come by the page of the hotel', async () => {
  // With neither name nor brand in the store, the screen has to fetch the record of the hotel,
  // amenities included.
  store.dispatch(booking.setSelectedProperty({ hotelCode: '59234' }));
  const amenitiesDetails = [{ groupRank: 1, groupDetails: [{ amenityName: 'Pool', amenityNameEN: 'Pool' }] }];
  const hotel = { brand: 'SH', hotelName: 'Surplo', amenitiesDetails };
  const answer = { properties: [hotel] } as unknown as PropertySearchResponse;
  jest.spyOn(bookingService, 'getPropertySearch').mockResolvedValueOnce(answer);
  await open();
  await waitFor(() => expect(store.getState().booking.hotelAmenities).toHaveLength(1));
  expect(store.getState().booking.selectedProperty).toMatchObject({ hotelCode: '59234', brand: 'SH' });
  fireEvent.press((await screen.findAllByText('Room Details and Amenities'))[0]!);
  await expectRoute(Screens.RoomDetails);
  expect(rootNavigationRef.getCurrentRoute()?.params).toMatchObject({ hotelAmenities: [{ name: 'Pool' }] });
});

test('a hotel of which only the code is known sells no room until its record has come', async () => {
  store.dispatch(booking.setSelectedProperty({ hotelCode: '87041' }));
  // The first search fails and the one after Retry succeeds, so the rate can be pressed only once
  // the record is there.
  const search = jest.spyOn(bookingService, 'getPropertySearch').mockRejectedValueOnce(new Error('No connection'));
  await open();
  await screen.findByText("This hotel couldn't be loaded");
  expect(screen.queryByRole('button', { name: /^Flexible/ })).toBeNull();
  const hotel = { brand: 'ZT', hotelName: 'Totavra', phone1: '407-555-0100', checkInTime: '1600' };
  search.mockResolvedValueOnce({ properties: [hotel] } as unknown as PropertySearchResponse);
  await press(/^Retry/);
  await press(/^Flexible, \$100/);
  await expectRoute(Screens.Booking);
  // The record carries no hotelCode. The choice joins the code from the store with the fields of
  // the record.
  expect(store.getState().booking.choice?.selectedProperty).toMatchObject({ hotelCode: '87041', ...hotel });
});

test('what a reservation hasn’t told of its hotel is learned with the rooms', async () => {
  store.dispatch(booking.setSelectedProperty({ hotelCode: '87042', hotelName: 'Totavra', brand: 'ZT' }));
  const hotel = { brand: 'ZT', hotelName: 'Totavra', phone1: '407-555-0100', tierNum: '4' };
  const answer = { properties: [hotel] } as unknown as PropertySearchResponse;
  // spyOn returns the existing spy if the method is already spied on, so earlier calls are cleared
  // before they are counted.
  const search = jest.spyOn(bookingService, 'getPropertySearch').mockClear().mockResolvedValueOnce(answer);
  await open();
  await press(/^Flexible, \$100/);
  expect(store.getState().booking.choice?.selectedProperty).toMatchObject(hotel);
  expect(search).toHaveBeenCalledTimes(1);
});

/** Nobody knows whether it has booked a room. */
const makeOrder = (hotelId: string): OpenOrder => {
  // The nights of 3 and 4 January. The stay in the points test covers those of 1 to 3 January, so
  // the two share one night.
  const nights = { checkIn: '2031-01-03', checkOut: '2031-01-05' };
  const ordered = { hotelId, ...nights, roomType: 'A', ratePlan: 'FREE', rooms: 1, party: '1+0', guest: 1 };
  return { id: '1', stay: ordered, isHold: false, sentOn: '2031-01-01', knownNumbers: [] };
};
/** It has most likely booked nothing. */
const makeUntouched = (ratePlan: string): OpenOrder => {
  // Exactly the hotel and nights of the points test, so that the rate plan alone decides whether
  // the order is the same as the new one.
  const order = makeOrder('59234');
  const nights = { checkIn: '2031-01-01', checkOut: '2031-01-04' };
  return { ...order, stay: { ...order.stay, ...nights, ratePlan }, isUntouched: true };
};

// Three nights at 15,000 points take 45,000, so 44,999 is one too few. Even with no points the
// guest gets through if an open order at this hotel may have taken them, or if the same order was
// sent before. In the last row neither order helps: one is for another hotel, the other for
// another rate.
test.each([
  ['enough', 45_000, [], Screens.Booking, []],
  ['too few since an order whose answer was lost', 0, [makeOrder('59234')], Screens.Booking, []],
  ['too few since the same order was turned away', 0, [makeUntouched('FREE')], Screens.Booking, []],
  ['too few', 44_999, [makeOrder('elsewhere'), makeUntouched('FLEX')], Screens.Rooms, ['More Points Needed']],
])('whoever pays three nights with points signs in first, and has %s', async (_, points, orders, route, alerts) => {
  store.dispatch(setOpenOrders(orders));
  store.dispatch(booking.setStartDate('2031-01-01'));
  store.dispatch(booking.setEndDate('2031-01-04'));
  letSignIn();
  setPoints(points);
  await open();
  await pressTab('Points');
  await press(/^Free Nights/);
  // The balance comes from the profile, which is asked for after the sign-in and before the points
  // are judged.
  await waitFor(() => expect(askForProfile).toHaveBeenCalled());
  await expectRoute(route);
  await waitFor(() => expect(getAlerts()).toEqual(alerts));
});

test('points that cannot be counted are not too few: the guest tries again', async () => {
  letSignIn();
  askForProfile.mockRejectedValue(new Error('No connection'));
  await open();
  await pressTab('Points');
  await press(/^Free Nights/);
  await waitFor(() => expect(getAlerts()).toEqual(['Points Balance Unavailable']));
  setPoints(45_000);
  // The mocked alert draws no buttons, so Retry is found in the third argument and its onPress
  // called directly. The balance has been set by then, and the guest reaches the booking without
  // pressing the rate again.
  const retry = jest.mocked(showAlert).mock.calls[0]?.[2]?.find(({ text }) => text === 'Retry');
  await act(async () => retry?.onPress?.());
  await expectRoute(Screens.Booking);
});

test('a guest who closes the sign-in has chosen nothing, and may choose again', async () => {
  // A destination that still waits for a sign-in when the rate is pressed. The press has to drop
  // it.
  store.dispatch(setPendingDestination({ screen: 'Account', validatedParams: {}, createdAt: Date.now() }));
  await open();
  await press(/^Corvia/);
  await waitFor(() => expect(signIn).toHaveBeenCalled());
  expect(store.getState().deeplink.pendingDestination).toBeNull(); // it would open in the middle of the booking
  await waitFor(async () => expect(await findRate(/^Corvia/)).toBeEnabled());
  await expectRoute(Screens.Rooms);
  expect(store.getState().booking.selectedRate).toBeNull();
});

test('a page that was opened during the sign-in stays', async () => {
  // The page opens when the session is stored but signIn hasn't returned. The points would pay for
  // three nights, so it is the page on top that keeps the booking away.
  letSignIn(() => rootNavigationRef.dispatch(StackActions.push(Screens.RoomDetails)));
  setPoints(45_000);
  await open();
  await pressTab('Points');
  await press(/^Free Nights/);
  await waitFor(() => expect(signIn).toHaveBeenCalled());
  // RoomDetails is on top already, so the check below would pass at once. The wait gives a wrong
  // move to the booking time to happen.
  await endPress();
  await expectRoute(Screens.RoomDetails);
});

test("a subscriber's rate waits among the member's own rates for a second press", async () => {
  letSignIn();
  setPoints(0);
  await open();
  await press(/^Corvia/);
  // After the sign-in the rooms are asked for again, now with the rates for subscribers, and the
  // first press goes no further.
  await waitFor(() => expect(askForRooms).toHaveBeenLastCalledWith(expect.objectContaining({ includeZRScp: true })));
  await expectRoute(Screens.Rooms);
  await waitFor(async () => expect(await findRate(/^Corvia/)).toBeEnabled());
  // The second press has to fall outside the half second that belongs to the first.
  await endPress();
  await press(/^Corvia/);
  await expectRoute(Screens.Booking);
});

test('however many rates a hasty finger meets, one is taken', async () => {
  await open();
  const [first, second] = [await findRate(/^Flexible, /), await findRate(/^Corvia/)];
  // The three presses go out in one act with nothing awaited between them, so none can rely on a
  // button that a render has disabled in the meantime.
  await act(async () => [first, first, second].forEach((rate) => fireEvent.press(rate)));
  await expectRoute(Screens.Booking);
  expect(store.getState().booking.selectedRate?.ratePlanCode).toBe('FLEX');
  expect(signIn).not.toHaveBeenCalled();
  // Rooms and a single Booking. A second rate that got through would make three.
  expect(rootNavigationRef.getRootState()?.routes).toHaveLength(2);
});

test.each([
  ['been sold', []],
  ['become 50 dearer', [makeRate('A', 'FLEX', { averageAmountToDisplay: 150, totalAmountAfterTax: 350 })]],
])('a rate that has %s since the list came is not taken', async (_, instead) => {
  await open();
  await findRate(/^Flexible, /);
  // Takes out the flexible rate of room A and puts either nothing or the same rate at 150 in its
  // place.
  const roomRates = [...instead, ...(stay.roomRates?.slice(1) ?? [])];
  askForRooms.mockResolvedValue([{ ...stay, roomRates } as RoomStay]);
  // Marks the cached rooms as stale without fetching them. The list therefore still offers $100
  // when it is pressed, and the new answer is met only after that.
  await act(() => queryClient.invalidateQueries({ queryKey: [QueryKeys.GET_DETAIL_RETRIEVE], refetchType: 'none' }));
  await press(/^Flexible, /);
  await waitFor(() => expect(getAlerts()).toEqual(['No Longer Available']));
  await expectRoute(Screens.Rooms);
  await waitFor(() => expect(screen.queryByRole('button', { name: /^Flexible, \$100/ })).not.toBeOnTheScreen());
});

test.each(['redemptionQuantity', 'totalRedemptionQuantity'])(
  'nor is one that takes other points since (%s)',
  async (field) => {
    setPoints(60_000);
    persistLoyaltyCredentials(makeTokens('1'));
    await open();
    await pressTab('Points');
    await findRate(/^Free Nights/);
    // The rate goes from 15,000 to 20,000 points, or gains a total of 20,000. The 60,000 points
    // would still pay three nights at that price, so the alert is about the change and not the
    // balance.
    const dearer = { ...stay.roomRates?.[2], [field]: 20_000 };
    askForRooms.mockResolvedValue([{ ...stay, roomRates: [dearer] } as RoomStay]);
    await act(() => queryClient.invalidateQueries({ queryKey: [QueryKeys.GET_DETAIL_RETRIEVE], refetchType: 'none' }));
    await press(/^Free Nights/);
    await waitFor(() => expect(getAlerts()).toEqual(['No Longer Available']));
  },
);

test('a new choice closes the form of the earlier one, but not the page of a room that is booked', async () => {
  await open();
  await goTo(Screens.Booking);
  // Puts a hold on the Booking that was just pushed, the lower of the two that the stack will
  // have.
  const letGo = holdScreen(getRoutes().at(-1)?.key ?? '', { isSending: false, release: jest.fn() });
  for (const name of [Screens.Rooms, Screens.Booking, Screens.Confirmation, Screens.Rooms]) {
    // oxlint-disable-next-line no-await-in-loop -- one above the other
    await goTo(name);
  }
  // Rooms lies in the stack three times and the lower ones stay mounted, so several buttons match.
  // The last belongs to the screen on top.
  const rates = await screen.findAllByRole('button', { name: /^Flexible, / });
  await fireEventAsync.press(rates.at(-1)!);
  // Before the press the stack is Rooms, Booking, Rooms, Booking, Confirmation, Rooms. Both lower
  // Rooms and one Booking go, and the new Booking comes on top.
  const left = [Screens.Booking, Screens.Confirmation, Screens.Rooms, Screens.Booking];
  await waitFor(() => expect(getRoutes().map(({ name }) => name)).toEqual(left));
  letGo();
});

test('a list that stood open overnight sells no room for last night, but a stay under way keeps its first day', async () => {
  store.dispatch(booking.setStartDate('2027-03-09'));
  store.dispatch(booking.setEndDate('2027-03-11'));
  // Four in the morning after the first night of the stay.
  stopClock('2027-03-10T04:00');
  await open();
  await press(/^Flexible, /);
  expect(getAlerts()).toEqual(['This Night Is Over']);
  await expectRoute(Screens.Rooms);
  // The first screen is unmounted before the second opens, so that one flexible rate is left to
  // find.
  await cleanupAsync();
  await endPress();
  // The dates and the clock are the same as before; what differs is that an existing stay is being
  // changed.
  await open(change);
  await press(/^Flexible, /);
  await expectRoute(Screens.ReviewChanges);
  jest.useRealTimers();
});

// The code flex counts as found because the hotel has the rate FLEX: case makes no difference. The
// numeric code matches no rate, so the notice appears, but not when points pay.
test.each([
  ['1000037915', 0, true],
  ['flex', 0, false],
  ['1000037915', 15_000, false],
])('a hotel without the rate of the code %s says so, unless points pay (%i)', async (coupon, points, isSaid) => {
  const chosen = { specialRate: 'Corporate Code', specialRateType: SpecialRateType.CORPORATE_CODE, coupon };
  store.dispatch(booking.chooseSpecialRate({ ...chosen, target: 'search' }));
  store.dispatch(booking.setBookWithPoints(points > 0));
  await open();
  // Waits for a rate first, since a missing notice means nothing before the list is drawn.
  await findRate(points > 0 ? /^Free Nights/ : /^Flexible, /);
  const notice = 'This hotel has no rate for Corporate Code (1000037915). These are its standard prices.';
  expect(screen.queryByText(notice) !== null).toBe(isSaid);
});

test('points pay for one room: with two, the rates are in money, and the guest is told', async () => {
  await open();
  await pressTab('Points');
  await findRate(/^Free Nights/);
  await act(async () => store.dispatch(booking.setRoomCount(2)));
  await findRate(/^Flexible, /);
  await pressTab('Points');
  expect(screen.getByRole('tab', { name: 'Price' })).toBeSelected();
  // The first alert comes when the second room is added while Points is chosen, the other when
  // Points is pressed again.
  expect(getAlerts()).toEqual(["We're sorry.", "We're sorry."]);
});

test('whoever has searched with points may still see the rates in money', async () => {
  store.dispatch(booking.setBookWithPoints(true));
  const [money, points] = [stay.roomRates?.slice(0, 2), stay.roomRates?.slice(2, 3)];
  // Rates in money come only for the filter 'all', so the last check passes only if the Price tab
  // has led to a request of its own.
  askForRooms.mockImplementation(async ({ rateTypeFilter }) => [
    { ...stay, roomRates: rateTypeFilter === 'all' ? money : points } as RoomStay,
  ]);
  await open();
  await findRate(/^Free Nights/);
  await pressTab('Price');
  expect(await findRate(/^Flexible, /)).toBeOnTheScreen();
});

test('rooms that could not be loaded are no missing rooms', async () => {
  askForRooms.mockRejectedValue(new Error('No connection'));
  await open();
  // A failed request has its own title and a Retry, unlike an answer without rooms, which reads
  // "No Results Found".
  await screen.findByRole('header', { name: "Rooms couldn't be loaded" });
  askForRooms.mockResolvedValue([stay as RoomStay]);
  await fireEventAsync.press(screen.getByRole('button', { name: 'Retry' }));
  expect(await findRate(/^Flexible, /)).toBeOnTheScreen();
});

/**
 * Without refetchType 'none' the mounted query is fetched again at once, so the list on the screen
 * is renewed.
 */
const renew = () => act(() => queryClient.invalidateQueries({ queryKey: [QueryKeys.GET_DETAIL_RETRIEVE] }));

test('a hotel that answers like a system that is down has no rooms, unless it has just shown some', async () => {
  const basicPropertyInfo = { hotelCode: '59234', availabilityStatus: 'UnAvailable', errorCode: '448' };
  const full = [{ basicPropertyInfo, roomRates: [] }] as unknown as RoomStay[];
  askForRooms.mockResolvedValue(full);
  await open();
  expect(await screen.findByRole('header', { name: 'No Results Found' })).toBeOnTheScreen();
  askForRooms.mockResolvedValue([stay as RoomStay]);
  await renew();
  await findRate(/^Flexible, /);
  // The same answer that gave "No Results Found" at first. Now rooms have just been shown, so they
  // stay and the rate can still be taken.
  askForRooms.mockResolvedValue(full);
  await renew();
  await press(/^Flexible, /);
  await expectRoute(Screens.Booking);
});

test('without a network no hotel is full, and its rooms come with the network', async () => {
  askForRooms.mockRejectedValue(new Error('No connection'));
  onlineManager.setOnline(false);
  await open();
  const notice = await screen.findByRole('header', { name: "Rooms couldn't be loaded" });
  expect(notice).toBeOnTheScreen();
  askForRooms.mockResolvedValue([stay as RoomStay]);
  // Coming back online is enough to fetch the rooms: nobody presses Retry.
  await act(async () => onlineManager.setOnline(true));
  expect(await findRate(/^Flexible, /)).toBeOnTheScreen();
});

test('chips narrow the rooms until the search changes', async () => {
  await open();
  await screen.findByText('Room A');
  await press(/^1 bed/);
  await waitFor(() => expect(screen.queryByText('Room B')).not.toBeOnTheScreen());
  // This chip takes the place of "1 bed" and isn't added to it: room A goes and room B comes back.
  await press(/^2\+ beds/);
  await waitFor(() => expect(screen.queryByText('Room A')).not.toBeOnTheScreen());
  screen.getByText('Room B');
  // Neither room is marked as accessible, so nothing is left.
  await press(/^Accessible room/);
  await screen.findByText('No Results Found');
  // Another number of adults is a new search. Room A has one bed, so its return shows that the
  // chip for two or more is off again as well.
  await act(async () => store.dispatch(booking.setAdults(2)));
  await screen.findByText('Room A');
});

/**
 * The params that open the screen for changing a reservation. An earlier test uses them too, which
 * works because tests run after the whole module has been evaluated.
 */
const change = { fromModifyStay: true, confirmationNumber: '81234567' };

test('a stay is changed to another rate in money, beside the one that it has', async () => {
  const current = { roomTypeCode: 'A', roomName: 'As booked', rateName: 'Old Rate', nightlyRate: '$90.00 USD' };
  store.dispatch(booking.setCurrentStay(current as CurrentStay));
  await open(change);
  await press(/^Current Stay Details/);
  screen.getByText('$90.00 USD/Night');
  screen.getByText('As booked'); // another room has its code
  // A change is paid in money, so there is no choice between Price and Points.
  expect(screen.queryByRole('tab')).toBeNull();
  await press(/^Flexible, /);
  const review = { name: Screens.ReviewChanges, params: { propertyName: 'Surplo', confirmationNumber: '81234567' } };
  await waitFor(() => expect(rootNavigationRef.getCurrentRoute()).toMatchObject(review));
});

test.each(['Corvia', 'Member'])('a change to the rate "%s" begins with the sign-in', async (name) => {
  const memberRate = makeRate('A', 'SZR1', { averageAmountToDisplay: 90 });
  // Adds the member rate that the usual stay lacks. Room A then has three rates in money, and the
  // test unfolds them all before it looks for one.
  askForRooms.mockResolvedValue([{ ...stay, roomRates: [...(stay.roomRates ?? []), memberRate] } as RoomStay]);
  await open(change);
  await press(/^View all rates/i);
  await press(new RegExp(`^${name}, `));
  // No letSignIn here: the sign-in ends without a session, and the guest stays with the rooms.
  await waitFor(() => expect(signIn).toHaveBeenCalledTimes(1));
  await expectRoute(Screens.Rooms);
});

test('only subscribers may change a stay to their rate: the change doesn’t subscribe', async () => {
  setPoints(0);
  persistLoyaltyCredentials(makeTokens('1'));
  await open(change);
  await findRate(/^Flexible, /);
  // Until the profile has been asked for, a missing Corvia rate wouldn't show that the member's
  // lack of a subscription hides it.
  await waitFor(() => expect(askForProfile).toHaveBeenCalled());
  expect(screen.queryByRole('button', { name: /^Corvia/ })).toBeNull();
  askForProfile.mockResolvedValue({ isZandoroRewardsCorvia: true } as MemberProfileResult);
  // The renewed profile says that the member subscribes, and the rate appears without the screen
  // being opened again.
  await act(() => queryClient.invalidateQueries({ queryKey: [QueryKeys.GET_MEMBER_PROFILE] }));
  await findRate(/^Corvia/);
});

test('a stay that cannot be changed stays as it is', async () => {
  // Leaves the rate in points alone. A change offers rates in money, so there is nothing to change
  // to.
  askForRooms.mockResolvedValue([{ ...stay, roomRates: stay.roomRates?.slice(2, 3) } as RoomStay]);
  await open(change);
  await screen.findByRole('button', { name: 'Choose Different Dates' });
  await press(/^Cancel changes/);
  expect(store.getState().booking.selectedProperty).toBeNull();
});

test('the rooms of a stay that the screen is given', async () => {
  const given = { startDate: '2027-06-03', endDate: '2027-06-05', adults: 3, children: 1, roomCount: 1 };
  const destination = { description: 'Orlando', mainText: 'Orlando', secondaryText: '' };
  const selectedProperty = { hotelCode: '87041', hotelName: 'Totavra', brand: 'ZT' };
  // The seed wins over the hotel 59234 that beforeEach has put into the store.
  await open({ bookingSeed: { ...given, destination, selectedProperty } });
  await findRate(/^Flexible, /);
  screen.getByText('06/03/27 - 06/05/27');
  const asked = { hotelCode: '87041', stayDateRangeStart: '2027-06-03', adultCount: 3, childCount: 1 };
  // Comparing the whole list of calls shows that the rooms were asked for once, and not first for
  // the hotel from the store.
  expect(askForRooms.mock.calls).toEqual([[expect.objectContaining(asked)]]);
});
