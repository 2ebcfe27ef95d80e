/*
 * Runs the review screen against a mock server, from the press on "Complete Reservation" to the
 * confirmation and what can be done there. Before each test the server is reset, a member signs
 * in, a booked stay and another rate are found, and both go into the store as the choice; a test
 * then bends the stay, the rate or the server's answers and opens the screen. Much of it turns on
 * one rule: a change whose answer was lost may have been carried out, so it must be neither
 * repeated blindly nor called failed.
 */
import { act, cleanupAsync, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AxiosError } from 'axios';

import { clearSession, logout } from '@/auth/session/session';
import { behindChoice } from '@/booking/choice/behindChoice';
import { getChosenState } from '@/booking/choice/chosenState';
import { placeOrder } from '@/booking/confirming/placeOrder';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { showAlert } from '@/platform/alert/showAlert';
import { addToCalendar } from '@/platform/calendar/calendar';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import { share } from '@/platform/share/share';
import type { RoomRate } from '@/services/availability/types';
import { bookingService } from '@/services/bookingService';
import { buildSessionEnded } from '@/services/http/sessionEnded';
import { loyaltyService } from '@/services/loyaltyService';
import { getRetrieveReservations } from '@/services/reservations/getRetrieveReservations';
import { modifyReservation } from '@/services/reservations/modifyReservation';
import type { Reservation } from '@/services/reservations/types';
import { queryClient } from '@/store/queryClient';
import { QueryKeys } from '@/store/queryKeys';
import * as booking from '@/store/slices/bookingSlice';
import { selectOpenOrders, setOpenChanges, setOpenOrders } from '@/store/slices/ordersSlice';
import { clearToast } from '@/store/slices/toastSlice';
import { store } from '@/store/store';
import type { SelectedRoom } from '@/store/types/selection';

import { connectToCompany } from '../../../../jest/connectToCompany';
import { findStayToCome } from '../../../../jest/findStayToCome';
import { endTrouble, makeTrouble } from '../../../../jest/makeTrouble';
import { offerStay } from '../../../../jest/offerStay';
import { renderScreen } from '../../../../jest/renderScreen';
import { signInAs } from '../../../../jest/signInAs';
import { getRates } from '../../../../mock-server/testing/guests';
import type { Trouble } from '../../../../mock-server/trouble';
import { buildCancelReservationParamsFromReservation } from '../shared/cancel/cancelRequests';
import { buildCurrentStay } from '../ModifyStay/buildCurrentStay';
import { buildModifyReservationRequest } from './request/buildModifyReservationRequest';
import { changeStay } from './request/changeStay';
import { ReviewChangesScreen } from './ReviewChangesScreen';

jest.mock('@/platform/alert/showAlert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/share/share', () => ({ share: jest.fn() }));
jest.mock('@/platform/calendar/calendar', () => ({ addToCalendar: jest.fn(async () => true) }));

const company = connectToCompany();
/**
 * A spy without an implementation of its own: calls still reach the mock server, and are counted.
 * Events, in contrast, are never sent.
 */
const modify = jest.spyOn(bookingService, 'modifyReservation');
const sendEvent = jest.spyOn(experiencePlatform, 'sendEvent').mockResolvedValue();
/**
 * Bends one request only, so that the press after it meets a server that works again.
 */
const changing = { path: '/TQRServices/services/booking/modifyReservation', times: 1 };
const lookingUp = { path: '/TQRServices/services/booking/retrieveReservation', kind: 'httpError' } as const;

/**
 * Shared by the helpers below and replaced by findChange(). Tests may edit them in place, but must
 * call choose() afterwards, because the store holds what was made of them earlier.
 */
let stay: Reservation;
let rate: RoomRate;

/**
 * Asks the server itself what is booked now, past the screen and its caches. Without a room the
 * plan is undefined and the total NaN, which equals no wanted() with a real price.
 */
const lookUp = async () => {
  const { firstName, lastName } = stay.rooms;
  const answer = await bookingService.retrieveReservation({
    confirmation: stay.confirmationNumber,
    firstName,
    lastName,
  });
  const [room] = answer.retrieve?.rooms ?? [];
  return { plan: room?.RatePlanCode, total: Number(room?.TotalAfterTax) };
};
/**
 * A function, since `rate` is another one in each test and may be replaced within a test.
 */
const wanted = () => ({ plan: rate.ratePlanCode, total: rate.totalAmountAfterTax });

/**
 * An answer without reservations counts as an empty list, so that lengths can be compared in any
 * case.
 */
const listStays = async () => {
  const { body } = await loyaltyService.getMemberReservations();
  return 'reservations' in body ? body.reservations.all : [];
};

/** A booked stay, and another rate for the same nights. */
async function findChange(plan?: string, rooms = 1) {
  stay = await findStayToCome();
  const { propertyCode, checkInDate, checkOutDate, ratePlan } = stay.rooms;
  // Turns the day around for the request for rates: YYYY-MM-DD becomes MM-DD-YYYY, the last five
  // characters followed by the first four.
  const [from, to] = [checkInDate, checkOutDate].map((day) => `${day.slice(5)}-${day.slice(0, 4)}`);
  const rates = await getRates(company, propertyCode, from ?? '', to ?? '', { roomTypeNumberOfUnits: String(rooms) });
  // Rates paid with points are passed over. Without a plan any rate other than the booked one will
  // do; a plan that is named has to be on offer, as the cast promises that something was found.
  rate = rates.find(
    (one) => !one.redemptionType && (plan ? one.ratePlanCode === plan : one.ratePlanCode !== ratePlan),
  ) as RoomRate;
}

/**
 * Fills the store as a guest would by choosing: hotel, nights, guests, rooms, and last the room
 * and rate, together with the stay as it is booked. The rate is copied, so later edits of `rate`
 * don't reach the store.
 */
function choose(rooms = 1) {
  const { propertyCode: hotelCode, brandId: brand, checkInDate, checkOutDate } = stay.rooms;
  const room = { roomTypeCode: rate.roomTypeCode, roomName: 'Queen' } as SelectedRoom;
  store.dispatch(booking.setSelectedProperty({ hotelCode, brand, hotelName: 'Zandoro Pier' }));
  store.dispatch(booking.setStartDate(checkInDate));
  store.dispatch(booking.setEndDate(checkOutDate));
  store.dispatch(booking.setAdults(2));
  store.dispatch(booking.setRoomCount(rooms));
  const details = { roomName: null, currencyCode: 'EUR', language: 'en-us' };
  // The translation gives each key back unchanged, as the tests don't look at these words.
  const currentStay = buildCurrentStay({ reservation: stay, ...details }, (key) => key);
  const chosen = { room, rate: { ...rate, ratePlanName: 'Another Rate' }, stay: offerStay() };
  store.dispatch(booking.setSelectedRoomAndRate({ ...chosen, currentStay }));
}

const ReviewedChange = behindChoice(ReviewChangesScreen);
const open = () =>
  renderScreen(
    ReviewedChange,
    Screens.ReviewChanges,
    { propertyName: 'Zandoro Pier', confirmationNumber: stay.confirmationNumber },
    [Screens.Tabs, Screens.UpcomingStayDetails, Screens.Rooms, Screens.RoomRateDetails, Screens.Confirmation],
  );
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const getMessage = () => store.getState().toast.toast?.message;
const findConfirmation = () => screen.findByText('Reservation Updated!');

const mayHaveChanged = /your stay may have changed/;

/** The stay is changed, but nobody can tell the guest. */
async function changeWithoutAnswer(status?: number, message: RegExp | string = mayHaveChanged) {
  // Both troubles must be in place before the press: if the lookup worked, the screen could find
  // out that the change went through. They end only after the message has come, for the same
  // reason.
  await makeTrouble(company, { ...changing, kind: 'lost', status });
  await makeTrouble(company, lookingUp);
  press('Complete Reservation');
  await waitFor(() => expect(getMessage()).toMatch(message));
  await endTrouble(company);
}

// The order matters: rates can be looked for once the server is reset and the member is signed in,
// and choose() needs what findChange() found. The spies and the store outlive a test, so counted
// calls, open orders and open changes are emptied here.
beforeEach(async () => {
  for (const level of ['error', 'info'] as const) jest.spyOn(console, level).mockImplementation();
  await company.request('/mock/reset', { method: 'POST' });
  await signInAs(company, 'greta@guests.example');
  await findChange();
  choose();
  modify.mockClear();
  sendEvent.mockClear();
  store.dispatch(setOpenOrders([]));
  store.dispatch(setOpenChanges([]));
});
// The screen goes first, so that it doesn't react to the logout. The toast is cleared last, or the
// next test could read this one's message.
afterEach(async () => {
  await cleanupAsync();
  await endTrouble(company);
  await logout();
  store.dispatch(clearToast());
});

test.each([
  [151.3, 'Your price increased by 20.00\u00A0EUR'],
  [101.3, 'Your price decreased by 30.00\u00A0EUR'],
  [131.3, undefined], // though 131.2 + 0.1 is a little more
])('a new price of %d beside 131.20 and 0.10 of tax', async (totalAmountAfterTax, alert) => {
  stay.confirmationNumber = 'unknown';
  Object.assign(stay.rooms, { roomRevenue: '131.20', totalTaxAmount: '0.10' });
  Object.assign(rate, { totalAmountAfterTax });
  choose();
  await open();
  expect(screen.queryByText(/^Your price/)?.props.children).toBe(alert);
});

// Two matches are expected because a card writes its cost twice, as room rate and as total. Only
// the booked stay is in points, the new rate having been picked among those paid in money.
test('what was paid with points stands in points beside the new price', async () => {
  stay.confirmationNumber = 'unknown';
  Object.assign(stay.rooms, { pointsUsed: '30000', roomRevenue: '0', totalTaxAmount: '0' });
  choose();
  await open();
  expect(screen.getAllByText('30,000 Points')).toHaveLength(2);
});

// The first case has no trouble and gets an ordinary answer; in the others the answer is lost,
// with various statuses and bodies. All must end alike: one request, one event, the wanted plan
// and price, and no additional stay in the list.
test.each<Partial<Trouble>>([
  {},
  { kind: 'lost' },
  { kind: 'lost', status: 500 },
  { kind: 'lost', status: 502, body: { errmsg: 'Bad Gateway' } },
  { kind: 'lost', status: 503 },
  { kind: 'lost', status: 500, body: { errmsg: 'Try later' } },
  { kind: 'lost', status: 200, body: { errorCode: '448', errmsg: 'System error' } },
  { kind: 'lost', status: 200, body: '<html>We are working on it</html>' },
])('two presses change a stay once, at the price that was shown (trouble: %j)', async (trouble) => {
  const before = (await listStays()).length;
  await open();
  if (trouble.kind) await makeTrouble(company, { ...changing, kind: trouble.kind, ...trouble });
  press('Complete Reservation');
  press('Complete Reservation');
  // Going back while the change is under way must not keep the confirmation from coming.
  await act(async () => rootNavigationRef.goBack());
  await findConfirmation();
  // Nor may going back from the confirmation lead to the review again, where the change could be
  // sent once more.
  await act(async () => rootNavigationRef.goBack());
  screen.getByText('Reservation Updated!');
  expect(modify).toHaveBeenCalledTimes(1);
  expect(sendEvent.mock.calls.filter(([data]) => data.eventType === 'modify')).toHaveLength(1);
  expect(await lookUp()).toEqual(wanted());
  expect(await listStays()).toHaveLength(before);
});

// The button is disabled for a moment after the return from the rooms, so the second tap of a
// double press there falls on nothing. It has to become usable again without any request having
// left.
test('whoever comes from the choice of a rate and presses there twice changes nothing', async () => {
  await open();
  await act(async () => rootNavigationRef.navigate(Screens.Rooms));
  await act(async () => rootNavigationRef.goBack());
  press('Complete Reservation');
  expect(screen.getByRole('button', { name: 'Complete Reservation' })).toBeDisabled();
  await waitFor(() => expect(screen.getByRole('button', { name: 'Complete Reservation' })).toBeEnabled());
  expect(modify).not.toHaveBeenCalled();
});

const notChanged = "We couldn't complete this change. Please try again.";

// Here the server refuses and changes nothing, which the lookup before and after proves. The
// trouble lasts for one request, so the second press succeeds. A 504 whose body carries statusCode
// 322 gets words of its own.
test.each<[Partial<Trouble>, string]>([
  [{}, notChanged],
  [{ status: 200, body: { status: 'Error', errorCode: '325', errmsg: 'Too late' } }, notChanged],
  [
    { status: 504, body: { statusCode: 322 } },
    'The room or rate you selected is no longer available. Please choose another.',
  ],
])('a change that failed (%j) leaves the stay as it was, and the next press changes it', async (answer, message) => {
  const before = await lookUp();
  await open();
  await makeTrouble(company, { ...changing, kind: 'httpError', ...answer });
  press('Complete Reservation');
  await waitFor(() => expect(getMessage()).toBe(message));
  expect(await lookUp()).toEqual(before);
  press('Complete Reservation');
  await findConfirmation();
  expect(await lookUp()).toEqual(wanted());
});

// The second press could change the stay without trouble, so only the count of one request shows
// that the screen looked the change up instead. This holds for a 503 too, although its message
// says that nothing was changed.
test.each([
  [undefined, mayHaveChanged],
  [500, mayHaveChanged],
  [503, notChanged],
])('while nobody can know whether a stay has changed, the next press looks first (%p: %p)', async (status, message) => {
  await open();
  await changeWithoutAnswer(status, message);
  press('Complete Reservation');
  await findConfirmation();
  expect(modify).toHaveBeenCalledTimes(1);
});

// A refusal of the second request says nothing about the first. As long as no lookup settles it,
// the guest must go on reading that the stay may have changed, and not that the change failed.
test.each<[string, Partial<Trouble>]>([
  ['nobody can look', {}],
  ['the hotel names no room', { status: 200, body: { status: 'OK', retrieve: { confirmation: '1', rooms: null } } }],
])('after a lost answer a refusal while %s doesn’t mean that the stay is as it was', async (_, answer) => {
  await open();
  await changeWithoutAnswer();
  // Without this the wait below would be satisfied by the message of the first press.
  store.dispatch(clearToast());
  const tooLate = { status: 'Error', errorCode: '325', errmsg: 'Too late' };
  await makeTrouble(company, { ...changing, kind: 'httpError', status: 200, body: tooLate });
  await makeTrouble(company, { ...lookingUp, ...answer });
  press('Complete Reservation');
  await waitFor(() => expect(getMessage()).toMatch(mayHaveChanged));
});

// The first request is rejected before it reaches the server, so the stay is still as it was when
// the message comes. The test then carries out the same request directly, past the spy, which is
// why the count stays at one.
test('a change that is carried out late is not said to have failed; the next press finds it, however days are written', async () => {
  await open();
  modify.mockRejectedValueOnce(new AxiosError('timeout', AxiosError.ECONNABORTED));
  press('Complete Reservation');
  await waitFor(() => expect(getMessage()).toMatch(mayHaveChanged));
  const [change] = modify.mock.lastCall ?? [];
  await modifyReservation(change!);
  // The lookup writes the arrival with a time behind it, takes the departure as the request wrote
  // it, and leaves out the number of children. It must still be recognized as the same stay.
  jest.spyOn(bookingService, 'retrieveReservation').mockImplementationOnce(async (request) => {
    const answer = await getRetrieveReservations(request);
    const days = { CheckInDate: `${stay.rooms.checkInDate} 00:00:00.000`, CheckOutDate: change?.checkOutDate };
    Object.assign(answer.retrieve?.rooms[0] ?? {}, days, { nChildren: undefined });
    return answer;
  });
  press('Complete Reservation');
  await findConfirmation();
  expect(modify).toHaveBeenCalledTimes(1);
});

// With 0 the lookup after the lost answer works and finds the change; with 1 it fails once, and
// the change remains unsettled.
test.each([
  ['found', 0],
  ['not to be found', 1],
])(
  'a change whose answer was lost, and which was %s, is a new one once the stay was changed back',
  async (_, times) => {
    const earlier = await lookUp();
    await findChange(earlier.plan === 'RROD' ? 'SZR1' : 'RROD'); // these can be changed again
    choose();
    const change = buildModifyReservationRequest(getChosenState(store.getState()), stay);
    const { ratePlan: ratePlanCode, roomType: roomTypeCode } = stay.rooms;
    await makeTrouble(company, { ...changing, kind: 'lost' });
    if (times) await makeTrouble(company, { ...lookingUp, times });
    // This may reject when the lookup fails too; the test goes on either way, since the server has
    // made the change.
    await changeStay(queryClient, { request: change }).catch(() => undefined);
    // Changes the stay back to its earlier plan, room type and total, so the first request no
    // longer describes what is booked.
    await changeStay(queryClient, { request: { ...change, ratePlanCode, roomTypeCode, totalAfterTax: earlier.total } });
    expect(await lookUp()).toEqual(earlier);
    // The very same request as the first. Were it taken for the one already done, the stay would
    // keep its earlier plan and the last expectation would fail.
    await changeStay(queryClient, { request: change });
    expect(await lookUp()).toEqual(wanted());
  },
);

// Every lookup reports 15 more than was agreed, so a wanted 131.30 would read 146.30 and the price
// alone can't identify the change.
test('a change that is pressed again is carried out once, though the hotel adds a fee to its price', async () => {
  const lookUpStay = jest.spyOn(bookingService, 'retrieveReservation').mockImplementation(async (request) => {
    const answer = await getRetrieveReservations(request);
    const [room] = answer.retrieve?.rooms ?? [];
    if (room) room.TotalAfterTax = String(Number(room.TotalAfterTax) + 15);
    return answer;
  });
  await open();
  await changeWithoutAnswer();
  press('Complete Reservation');
  await findConfirmation();
  // The test leaves open how often the request is sent, but each sending must carry the same id,
  // by which repeats can be told from new changes.
  const ids = modify.mock.calls.map(([, id]) => id);
  expect(new Set(ids).size).toBe(1);
  lookUpStay.mockRestore();
});

describe('whoever adds a room while an earlier order may have booked one', () => {
  const question = 'An earlier try may have booked a room at this hotel for these nights. This would be a second one.';
  // Brings about the question and returns the guest's consent. An order for the same hotel and
  // nights is placed first and its answer breaks off, which leaves it open; then the change to two
  // rooms is pressed. Until the returned function is called, nothing may have been sent.
  const ask = async () => {
    await findChange(stay.rooms.ratePlan === 'RROD' ? 'SZR1' : 'RROD', 2);
    choose(2);
    // The order is built from the change by leaving out the confirmation number, so hotel and
    // nights are bound to agree.
    const { confirmation: _, ...request } = buildModifyReservationRequest(getChosenState(store.getState()), stay);
    jest.spyOn(bookingService, 'confirmReservation').mockRejectedValueOnce(new AxiosError('', AxiosError.ECONNABORTED));
    await expect(placeOrder(queryClient, { request, isInstantHold: false })).rejects.toBeInstanceOf(Error);
    await open();
    press('Complete Reservation');
    await waitFor(() => expect(jest.mocked(showAlert).mock.lastCall?.[1]).toBe(question));
    expect(modify).not.toHaveBeenCalled();
    // The second button is the one that goes on; the first is skipped.
    const [, answer] = jest.mocked(showAlert).mock.lastCall?.[2] ?? [];
    expect(answer?.text).toBe('Complete Reservation');
    return () => act(async () => answer?.onPress?.());
  };

  // The choice is replaced while the question stands: an empty room, then 5 rooms. The request
  // must still ask for 2 rooms of the first type, and the list grows by exactly one stay.
  test('is asked, and changes the stay as it stood when the question came', async () => {
    const before = (await listStays()).length;
    const goOn = await ask();
    act(
      () => void store.dispatch(booking.setSelectedRoomAndRate({ room: {} as SelectedRoom, rate, stay: offerStay() })),
    );
    act(() => void store.dispatch(booking.setRoomCount(5)));
    await goOn();
    await findConfirmation();
    expect(modify.mock.lastCall?.[0]).toMatchObject({ noOfRooms: 2, roomTypeCode: rate.roomTypeCode });
    expect(await listStays()).toHaveLength(before + 1);
    // What the guest has read is nothing to ask about.
    expect(selectOpenOrders(store.getState()).filter(({ numbers }) => numbers)).toEqual([]);
  });

  // The consent is given only after another member has signed in. It belonged to the first one's
  // stay, so it must lead to no request.
  test('changes nothing for the next member', async () => {
    const goOn = await ask();
    await act(async () => logout());
    await signInAs(company, 'pavel@guests.example');
    await goOn();
    expect(modify).not.toHaveBeenCalled();
  });
});

// The answer is made up and never reaches the server, so N99 can come from nowhere else.
test('after a change its new number counts, and the points balance is read again: those that paid may be back', async () => {
  modify.mockResolvedValueOnce({ modify: { confirmation: 'N99' } });
  const profile = [QueryKeys.GET_MEMBER_PROFILE] as const;
  // Only a query that is in the cache can be marked as outdated, hence the empty profile.
  queryClient.setQueryData(profile, {});
  await open();
  press('Complete Reservation');
  await findConfirmation();
  screen.getByLabelText(/#N99$/);
  expect(queryClient.getQueryState(profile)?.isInvalidated).toBe(true);
  press('View Reservation Details');
  await waitFor(() => expect(findPage()?.params).toMatchObject({ confirmationNumber: 'N99' }));
});

test('the confirmation keeps to the changed stay and its guest, whatever is chosen afterwards', async () => {
  await open();
  press('Complete Reservation');
  await findConfirmation();
  // Another choice with an empty room and a different plan. Were the confirmation to read the
  // store afresh, the shared text and the rate details would follow it.
  const other = { room: {} as SelectedRoom, rate: { ...rate, ratePlanCode: 'OTHER' }, stay: offerStay() };
  await act(async () => store.dispatch(booking.setSelectedRoomAndRate(other)));
  press('Share');
  const title = 'Greta Has Shared Their Hotel Details with You';
  const message = expect.stringContaining('Checkout Date: May 22');
  expect(share).toHaveBeenCalledWith(expect.objectContaining({ title, message }));
  press('Add to Calendar');
  const { confirmationNumber: id } = stay; // the entry of the booking gives way to this one
  const entry = { id, timeZone: 'America/New_York' };
  await waitFor(() => expect(addToCalendar).toHaveBeenCalledWith(expect.objectContaining(entry)));
  press('Total for Stay');
  expect(rootNavigationRef.getCurrentRoute()).toMatchObject({
    name: Screens.RoomRateDetails,
    params: { selectedRate: { ratePlanCode: rate.ratePlanCode } },
  });
});

test('a changed stay is canceled by its new number, through the channel that it was booked through', async () => {
  await findChange(stay.rooms.ratePlan === 'RROD' ? 'SZR1' : 'RROD'); // these can be canceled
  choose();
  // Lets every lookup name "mail" as the channel. The word appears nowhere else in the test, so
  // finding it in the cancellation proves where it was taken from.
  const lookUpStay = jest.spyOn(bookingService, 'retrieveReservation').mockImplementation(async (request) => {
    const answer = await getRetrieveReservations(request);
    Object.assign(answer.retrieve ?? {}, { reservationChannel: 'mail' });
    return answer;
  });
  await company.request('/mock/changes', { method: 'POST', body: JSON.stringify({ oldNumber: 'unknown' }) });
  const cancelStay = jest.spyOn(bookingService, 'cancelReservation');
  await open();
  press('Complete Reservation');
  await findConfirmation();
  // The channel is known only from a lookup, so the requests have to settle before the
  // cancellation is pressed.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  // The spy keeps the promise that it returned, which is awaited to learn the number the server
  // gave.
  const { confirmation } = (await modify.mock.results[0]?.value)?.modify ?? {};
  expect(confirmation).not.toBe(stay.confirmationNumber);
  press('Cancel Reservation');
  // Presses the second button of the dialog, which confirms the cancellation.
  await act(async () => jest.mocked(showAlert).mock.lastCall?.[2]?.[1]?.onPress?.());
  expect(cancelStay).toHaveBeenCalledWith(expect.objectContaining({ confirmation, reservationChannel: 'mail' }));
  await waitFor(() => expect(rootNavigationRef.getCurrentRoute()?.name).toBe(Screens.Confirmation));
  lookUpStay.mockRestore();
});

// The rate's plan is named, since the one that findChange() picks by itself might allow a
// cancellation.
test('a stay that was changed to a rate without a way back can’t be canceled', async () => {
  await findChange('SPD4');
  choose();
  await open();
  press('Complete Reservation');
  await findConfirmation();
  expect(screen.queryByRole('button', { name: 'Cancel Reservation' })).toBeNull();
});

// The first column steers the setup below. A member and a guest have rooms under separate numbers
// and are asked about the one; where several rooms share a number, canceling online is refused
// with an explanation.
test.each([
  ['a member', /^Are you sure you want to cancel room #/],
  ['a guest', /^Are you sure you want to cancel room #/],
  ['one number for all', /^Online cancellation is only available for a single room/],
  ['a room added under the same number', /^Online cancellation is only available for a single room/],
])('after a change of one of several rooms its guest learns what becomes of the others (%s)', async (who, question) => {
  const rooms = who.startsWith('a room added') ? 2 : 1;
  await findChange(stay.rooms.ratePlan === 'RROD' ? 'SZR1' : 'RROD', rooms); // these can be canceled
  const lookUpStay = jest.spyOn(bookingService, 'retrieveReservation');
  if (rooms === 2) {
    // Two rooms are ordered, but the answer is cut down to the details of one, so the screen can't
    // rely on their count.
    modify.mockImplementationOnce(async (request) => {
      const { modify: changed, roomDetails } = await modifyReservation(request);
      return { modify: changed, roomDetails: roomDetails?.slice(0, 1) };
    });
  } else if (who === 'a member') {
    // Gives the stay the itinerary number of another reserved one, which makes them two rooms of
    // one trip.
    const other = (await listStays()).findLast(({ status }) => status === 'Reserved');
    stay.itineraryNumber = other?.itineraryNumber ?? '';
  } else if (who === 'a guest') {
    await logout();
    stay.isOneOfSeveral = true;
  } else {
    lookUpStay.mockImplementation(async (request) => {
      const answer = await getRetrieveReservations(request);
      // Two entries are enough to say that the number covers several rooms; their content is left
      // empty.
      Object.assign(answer.retrieve ?? {}, { discreteRooms: [{}, {}] });
      return answer;
    });
  }
  // Needed again after the setup: the stay was edited, and for the guest the logout has emptied
  // the choice.
  choose(rooms);
  await open();
  press('Complete Reservation');
  await findConfirmation();
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  press('Cancel Reservation');
  expect(jest.mocked(showAlert).mock.lastCall?.[1]).toMatch(question);
  lookUpStay.mockRestore();
});

/** Elsewhere, by telephone for example. */
const cancel = () => bookingService.cancelReservation(buildCancelReservationParamsFromReservation(stay, 'en-us'));

// The cancellation comes after the screen has opened, so the screen learns of it only through the
// press. Then the button has to stay disabled and the notice to stand alone.
test('a stay that was canceled meanwhile can’t be changed, and its guest learns it', async () => {
  await open();
  await cancel();
  press('Complete Reservation');
  await screen.findByText('Your reservation has been canceled.');
  expect(await screen.findByRole('button', { name: 'Complete Reservation' })).toBeDisabled();
  expect(getMessage()).toBeUndefined(); // its words would lie over the way on
});

test('a guest whose session has ended before the change could leave learns that the stay was canceled', async () => {
  await open();
  await cancel();
  // Ends the session within the request and throws before anything is sent. The screen must find
  // the cancellation nevertheless, without a member being signed in.
  modify.mockImplementationOnce(async () => {
    await clearSession();
    throw buildSessionEnded();
  });
  press('Complete Reservation');
  expect(await screen.findByText('Your reservation has been canceled.')).toBeOnTheScreen();
});

// The first change went through unseen, and the cancellation came after it. A lookup then shows
// the wanted rate on a canceled stay, and the cancellation has to count for more.
test('a stay that was changed without an answer, then canceled, isn’t called updated', async () => {
  await findChange(stay.rooms.ratePlan === 'RROD' ? 'SZR1' : 'RROD'); // these can be canceled
  choose();
  await open();
  await changeWithoutAnswer();
  await cancel();
  press('Complete Reservation');
  await screen.findByText('Your reservation has been canceled.');
  expect(getMessage()).toBeUndefined();
  const [first, second] = modify.mock.calls;
  expect(second?.[1]).toBe(first?.[1]); // its answer could have told a new number
});

/**
 * Searches all routes of the root and not just the current one, and gives undefined until the page
 * is there, so it can be waited for. An earlier test uses it too, which works since tests run
 * after the whole file has been read.
 */
const findPage = () =>
  rootNavigationRef.getRootState()?.routes.find(({ name }) => name === Screens.UpcomingStayDetails);

// The page gets the changed stay as a parameter, with the new rate and room already in it, because
// without a member there is no list to read it from. Both ways on from the confirmation must
// provide it.
test.each(['View Reservation Details', 'Book Another Room'])(
  'a guest, who has no list of stays, finds the changed stay on its page (%s)',
  async (way) => {
    await logout(); // which forgets what was chosen
    choose();
    await open();
    press('Complete Reservation');
    await findConfirmation();
    press(way);
    await waitFor(() => expect(findPage()).toBeDefined());
    const { confirmationNumber } = stay;
    const rooms = { rateDesc: 'Another Rate', roomTitle: 'Queen', ratePlan: rate.ratePlanCode };
    expect(findPage()?.params).toMatchObject({ confirmationNumber, reservation: { confirmationNumber, rooms } });
  },
);
