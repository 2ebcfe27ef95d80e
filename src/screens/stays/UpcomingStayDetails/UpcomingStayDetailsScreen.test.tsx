/*
 * Runs the details screen against a mock of the company's services. A typical test signs a guest
 * in, takes a stay from the member's lists, opens the screen and then reads which buttons are
 * there or where a press leads. The mock's bookings, its troubles, the session and the clock are
 * shared, so they are set before each test and put back after it. Where the mock can't give an
 * answer that is needed, a spy replaces that one call. The last table checks getExclusiveFeatures
 * alone, without a screen.
 */
import { act, cleanupAsync, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { logout } from '@/auth/session/session';
import { buildReservationFromRetrieveResponse } from '@/booking/stays/buildReservationFromRetrieveResponse';
import { extendStay } from '@/booking/stays/testing/extendStay';
import { PropertyOverviewIds } from '@/components/PropertyOverviewIds';
import { TEST_IDS } from '@/components/testIds';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { showAlert } from '@/platform/alert/showAlert';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import { mapUtils } from '@/platform/maps/mapUtils';
import { bookingService } from '@/services/bookingService';
import { loyaltyService } from '@/services/loyaltyService';
import type {
  Reservation,
  ReservationLists,
  ReservationProperty,
  RetrieveReservationResponse,
} from '@/services/reservations/types';
import type { PropertySearchResponse } from '@/services/search/types';
import { queryClient } from '@/store/queryClient';
import { clearSurfaceIds, setSurfaceId } from '@/store/slices/surfaceIdSlice';
import { store } from '@/store/store';

import { connectToCompany } from '../../../../jest/connectToCompany';
import { endTrouble, makeTrouble } from '../../../../jest/makeTrouble';
import { readTexts } from '../../../../jest/readTexts';
import { renderScreen } from '../../../../jest/renderScreen';
import { signInAs } from '../../../../jest/signInAs';
import { stopClock } from '../../../../jest/stopClock';
import { buildCancelReservationParamsFromReservation } from '../shared/cancel/cancelRequests';
import { UpcomingStays } from '../MyStays/upcoming/UpcomingStays';
import { StaysIds } from '../shared/StaysIds';
import { getExclusiveFeatures } from './getExclusiveFeatures';
import { UpcomingStayDetailsScreen } from './UpcomingStayDetailsScreen';

// No dialog opens here. Tests read the message from the second argument of the last call and press
// a button by calling its onPress from the third.
jest.mock('@/platform/alert/showAlert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/guestMessaging/guestMessaging', () => ({ guestMessaging: null }));
// The guard against double presses would outlast a test.
jest.mock('@/components/ZANDButton/useSafePressHandler', () => ({
  useSafePressHandler: () => ({ handleSafePress: (handler: () => unknown) => handler() }),
}));

const company = connectToCompany();

/**
 * Screens that presses on this page lead to; tests compare the current route with them.
 */
const others = [
  Screens.ModifyStay,
  Screens.RoomDetails,
  Screens.RateDetails,
  Screens.Rooms,
  Screens.CancellationPolicy,
  Screens.Confirmation,
];
/**
 * By default the screen gets the confirmation number alone and has to find the stay itself. Tests
 * that pass a reservation as well stand for a guest who arrives with the stay in hand.
 */
const open = (reservation: Pick<Reservation, 'confirmationNumber'>, params = {}) => {
  const { confirmationNumber } = reservation;
  return renderScreen(
    UpcomingStayDetailsScreen,
    Screens.UpcomingStayDetails,
    { confirmationNumber, ...params },
    others,
  );
};

/**
 * Signs the guest in and leaves the session open. A test about a guest without an account has to
 * call logout afterwards, not before.
 */
async function findStays(email: string): Promise<Reservation[]> {
  await signInAs(company, email);
  const { body } = await loyaltyService.getMemberReservations();
  // An answer without reservations counts as no stays. Those to come stand before those under way,
  // so findStay takes a future one first.
  const { future = [], current = [] } = 'reservations' in body ? body.reservations : {};
  return [...future, ...current];
}

/**
 * Without a condition the first stay is taken. A missing one fails here with the guest's address
 * in the message, rather than later as an undefined value.
 */
async function findStay(email: string, isMeant: (stay: Reservation) => boolean = () => true): Promise<Reservation> {
  const stay = (await findStays(email)).find(isMeant);
  if (!stay) throw new Error(`${email} has no such stay`);
  return stay;
}

/** What can be done with the stay, once the hotel has told. */
const readActions = async () => {
  // The heading has to be awaited first. Before the section is drawn there is no skeleton either,
  // so the next line alone would pass at once and the buttons would be read too early.
  await screen.findByText('How Can We Help You?');
  await waitFor(() => expect(screen.queryByTestId(TEST_IDS.reservation_actions_cancel_skeleton)).toBeNull());
  // The names come out in the order of the two lists, not in that of the screen. The result tells
  // what is there; readOrder looks at where it stands.
  return [...actions, ...rows].filter((name) => screen.queryByRole('button', { name })).join(', ');
};
const actions = ['Modify Reservation', 'Book Another Room', 'Add to Calendar', 'Cancel Reservation'];
const rows = ['Room Details', 'Total for Stay', 'Cancellation Policy'];
/**
 * What a signed-in guest keeps when the hotel allows neither a change nor a cancellation, or
 * doesn't answer: neither button waits for its word.
 */
const onlyFromHotel = 'Book Another Room, Add to Calendar';

const getRoute = () => rootNavigationRef.getCurrentRoute();
/**
 * The async act lets updates and navigation set off by the press settle before the test goes on.
 */
const press = async (name: string) => {
  const button = await screen.findByRole('button', { name });
  await act(async () => fireEvent.press(button));
};

beforeEach(async () => {
  // Logged errors are muted, so a failure has to show in an expectation.
  jest.spyOn(console, 'error').mockImplementation();
  // Dates such as May 23 below are expected literally, so they may not depend on the day the tests
  // run.
  stopClock('2026-05-04T12:00'); // the company's day
  await company.request('/mock/reset', { method: 'POST' });
});
// The screen is taken down first, so that neither the end of a trouble nor the sign-out can set it
// working again.
afterEach(async () => {
  await cleanupAsync();
  await endTrouble(company);
  await logout();
  jest.useRealTimers();
});

// Each row names a guest, the rate plan that picks the stay, and the buttons expected. Greta's
// rate allows everything, the next three lack Modify Reservation, and Dina's lacks Cancel
// Reservation as well. The details rows are there in every case.
test.each([
  ['greta', 'SZR1', [...actions, ...rows].join(', ')],
  ['odile', 'SMO1', ['Book Another Room, Add to Calendar, Cancel Reservation', ...rows].join(', ')],
  ['theo', 'SRB', ['Book Another Room, Add to Calendar, Cancel Reservation', ...rows].join(', ')],
  // By a brand that changes stays itself.
  ['theo', 'RROD', ['Book Another Room, Add to Calendar, Cancel Reservation', ...rows].join(', ')],
  ['dina', 'SPD4', [onlyFromHotel, ...rows].join(', ')],
])('what %s may do with a stay at rate %s', async (name, ratePlan, expected) => {
  await open(await findStay(`${name}@guests.example`, ({ rooms }) => rooms.ratePlan === ratePlan));
  expect(await readActions()).toBe(expected);
  const isHeld = screen.queryByTestId(StaysIds.stayDetailsHoldMessage) !== null;
  // Only Odile's room is merely held, which is also why she gets no button to modify.
  expect(isHeld).toBe(name === 'odile');
});

// Two stays from the table above, with the hotel's answer written differently. The buttons and the
// hold message must come out as they did there; actions.slice(1) is the list without Modify
// Reservation.
test.each([
  ['greta', 'SZR1', 'flags that are no texts', /"true"/g, 'true', [...actions, ...rows], false],
  ['odile', 'SMO1', 'codes in small letters', /"SMO1"/g, '"smo1"', [...actions.slice(1), ...rows], true],
])('%s may do as much with a stay at rate %s where the hotel writes %s', async (name, ratePlan, _, ...written) => {
  // The last four columns: the pattern, its replacement, the expected names and whether the room
  // is held. The column called _ only serves the title.
  const [usual, other, expected, isHeld] = written;
  const stay = await findStay(`${name}@guests.example`, ({ rooms }) => rooms.ratePlan === ratePlan);
  // Taken before the spy is set, so the mock can fetch the real answer through it.
  const { retrieveReservation } = bookingService;
  jest.spyOn(bookingService, 'retrieveReservation').mockImplementationOnce(async (request) => {
    // Working on the text reaches every place in the answer, however deep. For Greta the quotes go
    // too, so "true" is parsed as a boolean; Odile's code stays a string and only changes its
    // case.
    const text = JSON.stringify(await retrieveReservation(request)).replace(usual, other);
    return JSON.parse(text) as RetrieveReservationResponse;
  });
  await open(stay);
  expect(await readActions()).toBe(expected.join(', '));
  expect(screen.queryByTestId(StaysIds.stayDetailsHoldMessage) !== null).toBe(isHeld);
});

test('whoever can’t learn what may be done is told, and may ask again', async () => {
  const stay = await findStay('greta@guests.example');
  // Made after the stay is found and only for the hotel's look-up. The member's lists still
  // answer, so the page opens and just the options are missing.
  await makeTrouble(company, { path: '/TQRServices/services/booking/retrieveReservation', kind: 'httpError' });
  await open(stay);
  await screen.findByText(/^Some options for this reservation/);
  // The details rows are gone too, since they need the hotel's answer.
  expect(await readActions()).toBe(onlyFromHotel);
  // The trouble has to end before the press, or the second try would fail like the first.
  await endTrouble(company);
  await press('Retry');
  await screen.findByRole('button', { name: 'Cancel Reservation' });
  expect(screen.queryByText(/^Some options/)).toBeNull();
});

const readOrder = async () => {
  // Both texts must be on the screen before the order is read; one that came later would be
  // missing from the result.
  await screen.findByRole('button', { name: 'Modify Reservation' });
  await screen.findByText('Dinner on Us');
  // Everything else is filtered out, so the order of these two tells on which side of the actions
  // the offer stands.
  return readTexts().filter((text) => ['Dinner on Us', 'Modify Reservation'].includes(text));
};

// The same stay is opened twice. The first time nothing has fetched the offer yet, so it comes
// after the sections are drawn and goes to the end. The second time the list of stays has been on
// the screen before, and the offer is there from the first render.
test('an offer stands above what the guest may press if the list has asked for it, and moves nothing if it comes late', async () => {
  const stay = await findStay('greta@guests.example');
  const contentFragmentLocation = '/content/stay-detail/content-card-1';
  const item = { _path: '', surfaceId: 'stay', componentId: null };
  // The surface 'stay' named here is the one under which the proposition is answered below, as
  // 'offers/stay'.
  store.dispatch(setSurfaceId({ key: 'post-booking/stay-detail/content-card-1', item }));
  // The content travels as JSON inside a string, so it is turned into text by itself before it
  // goes into the item.
  const content = JSON.stringify({ offer: { offerDetails: { contentFragmentLocation } } });
  const proposition = { items: [{ id: '1', schema: 'application/json', data: { content } }] };
  jest.spyOn(experiencePlatform, 'updatePropositions').mockResolvedValue();
  jest.spyOn(experiencePlatform, 'getPropositions').mockResolvedValue({ 'offers/stay': [proposition] });
  await open(stay);
  expect(await readOrder()).toEqual(['Modify Reservation', 'Dinner on Us']);

  await cleanupAsync();
  // Empties what the first opening has fetched; otherwise the offer would be at hand whether or
  // not the list had asked for it.
  queryClient.clear();
  await renderScreen(UpcomingStays, Screens.MyStaysMain, undefined);
  await screen.findByTestId(StaysIds.upcomingStayCard(stay.confirmationNumber));
  // Taken down too early, the list might not have its offer yet. Zero means that no query is
  // running any more.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  // The query cache outlives the screen, and that is how the offer reaches the page opened next.
  await cleanupAsync();
  await open(stay);
  expect(await readOrder()).toEqual(['Dinner on Us', 'Modify Reservation']);
  // The store outlives the test too, so the surface would still be known to those that follow.
  store.dispatch(clearSurfaceIds());
});

test('a stay that was canceled elsewhere says so', async () => {
  const stay = await findStay('greta@guests.example');
  // Canceled through the service and not on the page. The stay handed over still has its old
  // state, so only the hotel can bring the news.
  await bookingService.cancelReservation(buildCancelReservationParamsFromReservation(stay, 'en-us'));
  await open(stay, { reservation: stay });
  await screen.findByText('Your reservation has been canceled.');
  // Calendar and cancellation are gone. Book Another Room remains because Greta is signed in, and
  // the details rows because the hotel has answered.
  expect(await readActions()).toBe(['Book Another Room', ...rows].join(', '));
});

test('a guest’s own look-up is enough: the page names the hotel, and every button leads somewhere', async () => {
  const stay = await findStay('greta@guests.example');
  // Comes after findStay, which needs the session. From here on the page has only the reservation
  // passed to it and the hotel's look-up.
  await logout();
  // With the property search failing, the hotel's name has to come from somewhere else.
  await makeTrouble(company, { path: '/TQRServices/services/search/property', kind: 'httpError' });
  await open(stay, { reservation: stay });
  // Book Another Room is the one action missing: it is for signed-in guests.
  expect(await readActions()).toBe(['Modify Reservation, Add to Calendar, Cancel Reservation', ...rows].join(', '));
  const hotel = await screen.findByTestId(StaysIds.stayDetailsPropertyName);
  // The element may be there before its text. Any letter or digit will do, so the test depends on
  // no particular name but fails on a blank.
  await waitFor(() => expect(hotel).toHaveTextContent(/\w/));
  await press('Total for Stay');
  expect(getRoute()).toMatchObject({
    name: Screens.RateDetails,
    params: {
      readOnly: true,
      property: { hotelName: expect.stringMatching(/\w/) },
      stay: { endDate: stay.rooms.checkOutDate },
    },
  });
});

test('a stay that was moved elsewhere is shown and changed as the hotel has it', async () => {
  const stay = await findStay('greta@guests.example');
  // Moves the departure at the company and returns the new date, while stay keeps the old one.
  // Whatever shows the new date below can't have taken it from the reservation passed in.
  const checkOutDate = await extendStay(company, stay);
  await open(stay, { reservation: stay });
  await screen.findByText('3 Nights');
  expect(screen.getByTestId(StaysIds.stayDetailsCheckOutDate)).toHaveTextContent('May 23');
  expect(screen.getByTestId(StaysIds.stayDetailsCheckOutLabel)).toHaveTextContent(/AM$/);
  // Replaced so that no map is opened; the call itself is what counts.
  const openMap = jest.spyOn(mapUtils, 'openMapWithFallback').mockResolvedValue(true);
  fireEvent.press(await screen.findByTestId(PropertyOverviewIds.propertyMapPreviewTouchable));
  // The coordinates arrive as strings: only the preview gets them as numbers.
  expect(openMap).toHaveBeenCalledWith(expect.objectContaining({ lat: '28.695045', lng: '-81.428228' }));
  await press('Modify Reservation');
  const { confirmationNumber } = stay;
  // The change has to start from the hotel's dates. With the reservation as it was passed in, the
  // guest would be changing a stay that no longer exists in that form.
  expect(getRoute()).toMatchObject({
    name: Screens.ModifyStay,
    params: { reservation: { confirmationNumber, rooms: { checkOutDate } } },
  });
});

/**
 * The room's number differs from stay to stay, so \w+ stands in its place.
 */
const oneRoom = /^Are you sure you want to cancel room #\w+\?\nAny other rooms of your booking stay/;
const onlyByPhone = /^Online cancellation is only available for a single room/;

// Each row gives the guest, the question asked on canceling and the warning shown on modifying.
// Where rooms have numbers of their own, one room can be handled and the guest is told about the
// rest. With one number for all, both buttons lead to the same refusal.
test.each([
  ['a member', oneRoom, /^Only room #\w+ changes\./],
  ['a guest who comes from the confirmation', oneRoom, /^Only room #\w+ changes\./],
  ['a guest who has looked the stay up', oneRoom, /^Only room #\w+ changes\./],
  ['a guest with one number for all', onlyByPhone, onlyByPhone],
])('%s learns first what becomes of the other rooms', async (who, question, warning) => {
  const stays = await findStays('dina@guests.example');
  // Looks for two rooms booked together: different entries with the same itinerary number. Without
  // "other !== one" each stay would match itself, and a single room would do.
  const stay = stays.find((one) =>
    stays.some((other) => other !== one && other.itineraryNumber === one.itineraryNumber),
  );
  if (!stay) throw new Error('Dina has booked single rooms only');
  if (who !== 'a member') await logout();
  // Once signed out, the guest has no lists in which the other room could be found, so the
  // reservation itself carries the mark.
  if (who === 'a guest who comes from the confirmation') stay.isOneOfSeveral = true;
  const { firstName, lastName } = stay.rooms;
  const request = { confirmation: stay.confirmationNumber, firstName, lastName };
  // The real answer is fetched before any spy is set. It serves as the base for the altered one
  // and for the stay of a guest who has looked it up.
  const answer = await bookingService.retrieveReservation(request);
  if (who === 'a guest with one number for all') {
    // Two empty rooms are enough, as their number alone makes the difference here.
    const retrieve = { ...answer.retrieve, discreteRooms: [{}, {}] } as typeof answer.retrieve;
    jest.spyOn(bookingService, 'retrieveReservation').mockResolvedValueOnce({ ...answer, retrieve });
  }
  const isLookedUp = who === 'a guest who has looked the stay up';
  // A looked-up stay is built from the hotel's answer, not taken from the member's list, so it
  // holds only what that answer tells.
  await open(stay, { reservation: isLookedUp ? buildReservationFromRetrieveResponse(answer, request) : stay });
  await press('Cancel Reservation');
  expect(jest.mocked(showAlert).mock.lastCall?.[1]).toMatch(question);
  await press('Modify Reservation');
  expect(jest.mocked(showAlert).mock.lastCall?.[1]).toMatch(warning);
  // The press has only asked; the page may not change before the guest agrees.
  expect(getRoute()?.name).toBe(Screens.UpcomingStayDetails);
  // This message offers no way on to the change, so there is nothing further to press.
  if (warning === onlyByPhone) return;
  // The second button of the alert is the one that goes on.
  await act(async () => jest.mocked(showAlert).mock.lastCall?.[2]?.[1]?.onPress?.());
  expect(getRoute()?.name).toBe(Screens.ModifyStay);
});

test('one room more is looked for at the same hotel, for the same days and party', async () => {
  const stay = await findStay('greta@guests.example');
  // The booking is moved with a party of one adult and one child, while stay keeps its own
  // figures. The search below can know this party and the new departure only from the hotel.
  const endDate = await extendStay(company, { ...stay, rooms: { ...stay.rooms, noOfAdults: '1', noOfChildren: '1' } });
  await open(stay);
  await screen.findByText('3 Nights');
  await press('Book Another Room');
  expect(getRoute()?.name).toBe(Screens.Rooms);
  // Hotel and arrival were not touched by the move, so the old stay still gives them.
  const { propertyCode: hotelCode, checkInDate: startDate } = stay.rooms;
  // One room is looked for, with the party of this stay.
  const party = { adults: 1, children: 1, roomCount: 1 };
  expect(store.getState().booking).toMatchObject({ selectedProperty: { hotelCode }, startDate, endDate, ...party });
});

test('a canceled stay stays on its page until its confirmation has come', async () => {
  await open(await findStay('greta@guests.example'));
  await press('Cancel Reservation');
  // Agrees to the cancellation by the alert's second button; the press before it has only asked.
  await act(async () => jest.mocked(showAlert).mock.lastCall?.[2]?.[1]?.onPress?.());
  // The route changes once the cancellation has been answered, so it is waited for, not read at
  // once.
  await waitFor(() => expect(getRoute()?.name).toBe(Screens.Confirmation));
  expect(getRoute()?.params).toMatchObject({
    cancellationConfirmation: { card: { guestFirstName: 'Greta', guestEmail: 'greta@guests.example' } },
  });
});

const lookUp = '/TQRServices/services/booking/retrieveReservation';
const profile = '/ZORServices/loyalty/V4/member/profile';

// Number 7 belongs to none of Greta's stays. In the first row everything answers, so the stay is
// known to be missing and the way on leads to the list. In the others something failed, the stay
// may well exist, and the guest can try again.
test.each([
  ['an unknown stay', '', "We can't find this reservation", 'See All Stays'],
  ['no answer', '/ZORServices/loyalty', "This reservation couldn't be loaded", 'Retry'],
  ['no answer of the hotel', lookUp, "This reservation couldn't be loaded", 'Retry'],
])('%s is no empty page', async (_name, trouble, title, wayOn) => {
  await signInAs(company, 'greta@guests.example');
  // Made after the sign-in, so that only the screen runs into it.
  if (trouble) await makeTrouble(company, { path: trouble, kind: 'httpError' });
  await open({ confirmationNumber: '7' });
  await screen.findByText(title);
  expect(screen.getByRole('button', { name: wayOn })).toBeEnabled();
});

/**
 * Replaces one answer of the member's lists; the call after that reaches the company again.
 * findStay asks the same method, so it must have run before, or it would use this answer up.
 */
const answerWith = (reservations: Partial<ReservationLists>) =>
  jest.spyOn(loyaltyService, 'getMemberReservations').mockResolvedValueOnce({
    success: true,
    statusCode: 200,
    body: { zonRewardsNumber: '', channel: '', property: {}, reservations: { all: [], ...reservations } },
  });

// The member's lists come back empty in each row, so the stay can only be found by asking the
// hotel. The second column names what fails at first: nothing, the member's profile or the hotel's
// look-up.
test.each([
  ['yet', ''],
  ['yet, and the member’s name comes late', profile],
  ['yet, and the hotel answers late', lookUp],
])('a stay that stands opens though no list names it %s', async (_name, trouble) => {
  const { confirmationNumber } = await findStay('greta@guests.example');
  answerWith({});
  if (trouble) await makeTrouble(company, { path: trouble, kind: 'httpError' });
  await open({ confirmationNumber });
  if (trouble) {
    // Waits longer than the library's usual second, as the failure may take more time to show.
    await screen.findByText("This reservation couldn't be loaded", {}, { timeout: 3000 });
    await endTrouble(company);
    // After the trouble has ended, one press must be enough to bring up the stay.
    await press('Retry');
  }
  expect(await readActions()).toContain('Modify Reservation');
});

test('while the member’s lists can’t be had, the hotel knows the stay', async () => {
  const { confirmationNumber } = await findStay('greta@guests.example');
  // Here the lists fail instead of being empty. That must not end in an error page as long as the
  // hotel answers.
  await makeTrouble(company, { path: '/ZORServices/loyalty/V4/member/reservations', kind: 'httpError' });
  await open({ confirmationNumber });
  expect(await readActions()).toContain('Modify Reservation');
});

// The number is how often the hotel may be asked. A list that names the stay as canceled settles
// the matter with no question; an empty list leaves it to the hotel, which is asked once.
test.each([
  ['the member’s list', 0],
  ['only the hotel', 1],
])('a stay that %s tells as canceled doesn’t open as one to come', async (who, questions) => {
  const stay = await findStay('greta@guests.example');
  await bookingService.cancelReservation(buildCancelReservationParamsFromReservation(stay, 'en-us'));
  answerWith(who === 'only the hotel' ? {} : { cancelled: [{ ...stay, status: 'Cancelled' }] });
  // Set after the stay has been prepared and cleared as well, so that only the screen's own calls
  // are counted.
  const ask = jest.spyOn(bookingService, 'retrieveReservation').mockClear();
  await open(stay);
  await screen.findByText("We can't find this reservation");
  expect(ask).toHaveBeenCalledTimes(questions);
});

const amenity = (amenityNameEN: string) => ({ groupDetails: [{ amenityNameEN }] });

// Each row gives the property, what the search found for it and the ids expected, '' for none.
// Only a capital 'Y' counts, and an empty map id is as good as none, as the third row shows. In
// the last row the names of amenities are enough without any flag. There food comes first and
// check-in last, yet the ids keep the same order as in the second row.
test.each<[object, object, string]>([
  [{}, {}, ''],
  [{ mobileCheckIn: 'Y' }, { drkMapId: 'A1', brandDinningFlag: 'Y' }, 'mobileCheckIn digitalRoomKey orderGrubhub'],
  [{ mobileCheckIn: 'y' }, { drkMapId: '', brandDinningFlag: 'N' }, ''],
  [
    {},
    { amenitiesDetails: ['Food Delivery', 'Keyless Digital Key', 'Mobile Check-In Kiosk'].map(amenity) },
    'mobileCheckIn digitalRoomKey orderGrubhub',
  ],
])('a hotel with %j and %j offers %j', (property, found, expected) => {
  // The casts let a row name just the fields that matter to it.
  const features = getExclusiveFeatures(
    property as ReservationProperty,
    { properties: [found] } as PropertySearchResponse,
  );
  expect(features.map(({ id }) => id).join(' ')).toBe(expected);
});
