/*
 * Runs the whole way of an order, from the press on a button to the service, against a mock server
 * that can be told to fail in various ways. The tests compare three things: what was sent, what
 * the server holds afterwards and what the guest learns. The first part is about lost answers,
 * cancellations and repeated orders, the second about a subscription that must not be bought
 * twice. Store, query cache and server are shared by the tests, so the hooks bring them back to a
 * known state, and a second order within a test needs emptied lists of outcomes.
 */
import { act, cleanupAsync, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { onlineManager } from '@tanstack/react-query';
import { Button, Text } from 'react-native';

import { getMemberReservationsQuery } from '@/auth/member/memberReservationsQuery';
import { getDefaultMemberProfileParams, getMemberProfileQueryConfig } from '@/auth/member/useGetMemberProfile';
import { clearSession, logout } from '@/auth/session/session';
import { bookingService } from '@/services/bookingService';
import { apiClient } from '@/services/http/registry';
import { loyaltyService } from '@/services/loyaltyService';
import { confirmReservation as carryOut } from '@/services/reservations/confirmReservation';
import type { CancelReservationRequest } from '@/services/reservations/types';
import { queryClient } from '@/store/queryClient';
import { QueryKeys } from '@/store/queryKeys';
import { getSecureStorage } from '@/store/secureStorage';
import { setEnvironment } from '@/store/slices/appSlice';
import { setAdults, setCorviaTermsAccepted, updateGuestInformation } from '@/store/slices/bookingSlice';
import { setTrackingParams } from '@/store/slices/deeplinkSlice';
import { noteBooked, setOpenOrders } from '@/store/slices/ordersSlice';
import { configurePersistor, store } from '@/store/store';

import { connectToCompany } from '../../../jest/connectToCompany';
import { endTrouble, makeTrouble } from '../../../jest/makeTrouble';
import { renderComponent } from '../../../jest/renderComponent';
import { signInAs } from '../../../jest/signInAs';
import type { Trouble } from '../../../mock-server/trouble';
import { readMemberLists } from '../stays/reservationLists';
import { findEarlierOrder } from './earlierOrder';
import { closeBooked, renewLostOrders } from './orders';
import { chooseRoom } from './testing/chooseRoom';
import { type ConfirmedBooking, useConfirmReservation } from './useConfirmReservation';

const company = connectToCompany();
/**
 * The spy lets calls through to the service unless a test replaces one. The first argument of a
 * call is the request, the second the id of the order.
 */
const confirm = jest.spyOn(bookingService, 'confirmReservation');
const orders = '/TQRServices/services/booking/confirmReservation';

/**
 * The server carries out the order but its answer doesn't arrive. `times` limits this to one
 * request, so a second try gets through.
 */
const lostOrder = { path: orders, kind: 'lost', times: 1 } as const;

let confirmed: ConfirmedBooking[] = [];
let messages: string[] = [];
/**
 * The smallest screen that can order. It notes each outcome in the lists above, and its text tells
 * when the hook is done.
 */
function BookNow() {
  const { confirmReservation, isLoading } = useConfirmReservation({
    onConfirmed: (booking) => {
      confirmed.push(booking);
      // Thrown on purpose: a listener that fails after the booking must not turn it into a
      // failure, so the tests still expect no message.
      throw new Error('No analytics');
    },
    onFailed: (message) => void messages.push(message),
  });
  return (
    <>
      <Button onPress={() => confirmReservation()} title="Book Now" />
      <Text>{isLoading ? 'Sending' : 'Ready'}</Text>
    </>
  );
}

/**
 * Asks the service itself, not the query cache, so records that the app has added on its own don't
 * count.
 */
async function countStays() {
  const { body } = await loyaltyService.getMemberReservations();
  return 'reservations' in body ? body.reservations.all.length : 0;
}

const press = () => fireEvent.press(screen.getByRole('button', { name: 'Book Now' }));
/**
 * The outcomes must come to exactly one, so a test that orders again has to empty `confirmed` and
 * `messages` first.
 */
async function order() {
  press();
  await waitFor(() => expect(confirmed.length + messages.length).toBe(1));
  // The outcome may be told before the hook has finished, and a press in between would meet an
  // order that is still under way.
  await screen.findByText('Ready');
}

beforeEach(async () => {
  // Noon on 4 May 2026, for months count from 0; the stay in June still lies ahead. The three
  // functions that stay real let promises and requests move on while the timers stand still.
  jest.useFakeTimers({ now: new Date(2026, 4, 4, 12), doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  await company.request('/mock/reset', { method: 'POST' });
  // An order left open by an earlier test could otherwise be taken for the first try of the next
  // one.
  store.dispatch(setOpenOrders([]));
  [confirmed, messages] = [[], []];
  confirm.mockClear();
});
afterEach(async () => {
  // The screen goes first, so that nothing on it reacts to the real timers or to the sign-out.
  await cleanupAsync();
  jest.useRealTimers();
  // The manager is shared by the tests, and one that fails while offline would leave the others
  // without a network.
  onlineManager.setOnline(true);
  await endTrouble(company);
  await logout();
});

const lost = 'We got no answer, so your room may be booked. Please look under Stays before you try again.';

/** Trouble, rooms, presses at once; then stays more than before, and what the guest learns. */
test.each<[Partial<Trouble>, number, number, number, string | undefined]>([
  [{}, 1, 1, 1, undefined],
  [{}, 2, 2, 2, undefined],
  [{ kind: 'lost' }, 1, 2, 1, undefined],
  [{ kind: 'lost' }, 2, 1, 2, undefined],
  [{ kind: 'lost', status: 500 }, 1, 1, 1, undefined],
  [{ kind: 'lost', status: 502 }, 1, 1, 1, undefined],
  [{ kind: 'lost', status: 503 }, 1, 1, 1, undefined],
  [{ kind: 'lost', status: 200, body: '<html>We are working on it</html>' }, 1, 1, 1, undefined],
  [{ kind: 'httpError' }, 1, 1, 0, 'An unknown error has occurred'],
  [{ kind: 'serviceError' }, 1, 1, 0, lost],
])('trouble %j, %d room(s), %d press(es): %d stay(s)', async (trouble, rooms, presses, stays, message) => {
  await signInAs(company, 'greta@guests.example');
  await chooseRoom(company, rooms);
  // The server may list stays of this member already, so the difference counts, not the number.
  const before = await countStays();
  await renderComponent(<BookNow />);
  // The fields of the row win over those of `lostOrder`, so a row can change the kind or add a
  // status. The rows without a kind run undisturbed.
  if (trouble.kind) await makeTrouble(company, { ...lostOrder, ...trouble });
  // This press and the one in `order` follow each other without a pause, as a double tap would.
  // They must make one order.
  if (presses === 2) press();
  await order();
  // Holds for the lost answers too: the room is then found among the member's stays, not by
  // ordering again.
  expect(confirm).toHaveBeenCalledTimes(1);
  expect(await countStays()).toBe(before + stays);
  expect(messages).toEqual(message ? [message] : []);
  // Several rooms are one booking with several numbers: two rooms give [2], not [1, 1].
  expect(confirmed.map(({ confirmationNumbers }) => confirmationNumbers.length)).toEqual(stays ? [stays] : []);
});

test('each room that was booked is among the stays before the service is asked for them', async () => {
  await signInAs(company, 'greta@guests.example');
  await chooseRoom(company, 2);
  await renderComponent(<BookNow />);
  const { queryKey } = getMemberReservationsQuery(store.getState().auth.user?.membership_number ?? '');
  await order();
  // Reads the cache without a request, so the stays found here are those that the cache holds
  // after the order.
  const body = queryClient.getQueryData(queryKey)?.body;
  const future = body && 'reservations' in body ? body.reservations.future : undefined;
  expect(future?.map(({ confirmationNumber }) => confirmationNumber)).toEqual(confirmed[0]?.confirmationNumbers);
  const { totalAmountBeforeTax: price = 0 } = confirmed[0]?.booking.selectedRate ?? {};
  // The price of the rate is for both rooms, so half of it belongs to one. One decimal place
  // leaves room for rounding.
  expect(Number(future?.[0]?.rooms.roomRevenue)).toBeCloseTo(price / 2, 1);
  // A set of size 1 means that both rooms carry the same itinerary number.
  expect(new Set(future?.map(({ itineraryNumber }) => itineraryNumber)).size).toBe(1);
  // Whoever changes one of them would else book the others again.
  expect(future?.map(({ rooms }) => [rooms.noOfRooms, rooms.noOfAdults, rooms.noOfChildren])).toEqual([
    ['1', '1', '0'],
    ['1', '1', '0'],
  ]);
});

test('without a network nothing is sent later on, and the next press books', async () => {
  await signInAs(company, 'greta@guests.example');
  await chooseRoom(company);
  const before = await countStays();
  await renderComponent(<BookNow />);
  onlineManager.setOnline(false);
  await order();
  expect(messages).toEqual(['Please check your internet connection.']);
  messages = [];
  // An order that had merely been paused would leave now, when the network is back. The count
  // after it shows that none did.
  await act(async () => onlineManager.setOnline(true));
  expect(await countStays()).toBe(before);
  await order();
  expect(await countStays()).toBe(before + 1);
});

test('a guest whose answer was lost learns where to look, and a second try is the same order', async () => {
  await chooseRoom(company);
  await renderComponent(<BookNow />);
  await makeTrouble(company, lostOrder);
  await order();
  expect(messages[0]).toContain('Its confirmation would come to greta@guests.example.');
  messages = [];
  await order();
  expect(confirmed).toHaveLength(1);
  const [first, second] = confirm.mock.calls;
  // The same id marks the second try as the same order, though it is a new request.
  expect(second?.[1]).toBe(first?.[1]);
});

test('of what a guest has booked only the hotel is kept, for nobody would renew the stay', async () => {
  await chooseRoom(company);
  await renderComponent(<BookNow />);
  await order();
  expect(confirmed[0]?.reservations).toHaveLength(1);
  // A guest has no membership number, so the query is the one for an empty number.
  const body = queryClient.getQueryData(getMemberReservationsQuery('').queryKey)?.body;
  expect(body).toMatchObject({ reservations: { all: [], future: [] } });
  const [hotel] = Object.values(body && 'property' in body ? body.property : {});
  expect(hotel?.propertyName).toBe(store.getState().booking.selectedProperty?.hotelName);
  expect(hotel?.imgurl).toBeUndefined(); // an empty one would count as its picture
});

// The order is for 2 to 5 June. A cancellation of these nights in the same hotel ends the lost
// order, and the next try gets a new id. One of other nights leaves the id as it was.
test.each([
  ['the same nights', '06/02/2026', '06/05/2026', true],
  ['other nights', '06/05/2026', '06/07/2026', false],
])('after a cancellation for %s the same order again is a new one: %s to %s, %s', async (_name, from, to, isNew) => {
  await chooseRoom(company);
  await renderComponent(<BookNow />);
  await makeTrouble(company, lostOrder);
  await order();
  messages = [];
  const { hotelId } = confirm.mock.calls[0]?.[0] ?? {};
  // The answer with the number was lost, so the app can't know the order by this confirmation.
  // Hotel and nights are what the two have in common.
  const canceled = { hotelCode: String(hotelId), checkinDate: from, checkoutDate: to, confirmation: 'TV1' };
  act(() => renewLostOrders(canceled as CancelReservationRequest));
  await order();
  expect(confirmed).toHaveLength(1);
  const [first, second] = confirm.mock.calls;
  expect(second?.[1] !== first?.[1]).toBe(isNew);
});

test.each([
  ['in the list', () => void store.dispatch(noteBooked(Array.from({ length: 50 }, String)))],
  ['listed late', () => queryClient.removeQueries({ queryKey: [QueryKeys.GET_MEMBER_RESERVATIONS] })],
])('a stay just like it, booked before and %s, is no proof of a booking', async (_name, forget) => {
  await signInAs(company, 'greta@guests.example');
  await chooseRoom(company);
  await renderComponent(<BookNow />);
  await order();
  confirmed = [];
  // The first order is really booked. What the app knows of it is changed here, before a second
  // order of the same kind fails.
  forget();
  const { AxiosError } = jest.requireActual<typeof import('axios')>('axios');
  // The call is rejected before anything is sent, so the second room doesn't exist. The stay of
  // the first order looks the same, and taking it as proof would confirm a room that nobody has
  // booked.
  confirm.mockRejectedValueOnce(new AxiosError('timeout', AxiosError.ECONNABORTED));
  await order();
  expect(messages).toEqual([lost]);
});

test('a room that the service lists late is no proof of an earlier order, whose answer was lost', async () => {
  await signInAs(company, 'greta@guests.example');
  await chooseRoom(company);
  await renderComponent(<BookNow />);
  // From here on the list of stays lags behind, so a new room isn't in it yet.
  await makeTrouble(company, { path: '/ZORServices/loyalty/V4/member/reservations', kind: 'outdated' });
  const { AxiosError } = jest.requireActual<typeof import('axios')>('axios');
  // This first order isn't sent at all, but to the app it looks like one whose answer was lost.
  confirm.mockRejectedValueOnce(new AxiosError('timeout', AxiosError.ECONNABORTED));
  await order();
  messages = [];
  // Another number of adults makes the next order a different one, which is booked while the first
  // stays open.
  act(() => void store.dispatch(setAdults(1)));
  await order();
  closeBooked(confirmed[0]?.confirmationNumbers[0]);
  const memberNumber = store.getState().auth.user?.membership_number;
  const [request = {}] = confirm.mock.calls[0] ?? [];
  // The question is asked for the first request. The room of the second order must not be offered
  // as its result, so no booked numbers come back, though the order itself is still known.
  const earlier = await findEarlierOrder(queryClient, { request, memberNumber, isInstantHold: false });
  expect(earlier).toMatchObject({ bookedNumbers: [], isSame: true });
  const { queryKey } = getMemberReservationsQuery(memberNumber ?? '');
  const listed = readMemberLists(queryClient.getQueryData(queryKey)).future.map((stay) => stay.confirmationNumber);
  // The fallback makes the check fail if nothing was confirmed; an empty list would be contained
  // in any other.
  expect(listed).toEqual(expect.arrayContaining(confirmed[0]?.confirmationNumbers ?? ['']));
});

test('whoever is turned away waits ten seconds at most for the stays among which the room may be', async () => {
  await signInAs(company, 'greta@guests.example');
  await chooseRoom(company);
  await renderComponent(<BookNow />);
  await makeTrouble(company, { path: orders, kind: 'httpError' });
  await makeTrouble(company, { path: '/ZORServices/loyalty/V4/member/reservations', kind: 'silent' });
  // Pressed directly, because the test moves the clock itself and must see the message after
  // exactly ten seconds.
  press();
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(messages).toEqual(['An unknown error has occurred']);
});

test.each([
  ['turned away', 'httpError', 3000],
  ['lost', 'lost', 10_000],
] as const)(
  'after an order that was %s (%s) the next confirmation waits %d ms for the stay at most',
  async (_, kind, limitMs) => {
    // Spying on a method twice gives the same spy, so the calls of the row before have to be
    // cleared.
    const lookUp = jest.spyOn(bookingService, 'retrieveReservation').mockClear();
    await chooseRoom(company);
    await renderComponent(<BookNow />);
    await makeTrouble(company, { ...lostOrder, kind });
    await order();
    // From now on the question for the stay gets no answer, so the limit alone ends the wait. The
    // trouble with the order was for one request, so the next order is booked.
    await makeTrouble(company, { path: '/TQRServices/services/booking/retrieveReservation', kind: 'silent' });
    press();
    // With fake timers each check moves the clock by the interval. At 1 ms hardly any of the limit
    // is used up before the steps below are measured.
    await waitFor(() => expect(lookUp).toHaveBeenCalled(), { interval: 1 });
    // Half a second before the limit, that is after 2,500 or 9,500 ms, nothing may be confirmed
    // yet; the other half second brings the confirmation.
    await act(() => jest.advanceTimersByTimeAsync(limitMs - 500));
    expect(confirmed).toEqual([]);
    await act(() => jest.advanceTimersByTimeAsync(500));
    expect(confirmed).toHaveLength(1);
  },
);

test('after an order the points are read again, and the codes of a link count no longer', async () => {
  const profile = [QueryKeys.GET_MEMBER_PROFILE] as const;
  // An entry under the start of the key is enough, for a query is invalidated by the beginning of
  // its key.
  queryClient.setQueryData(profile, {});
  store.dispatch(setTrackingParams({ corpCode: '1000037915' }));
  await chooseRoom(company);
  await renderComponent(<BookNow />);
  await order();
  expect(queryClient.getQueryState(profile)?.isInvalidated).toBe(true);
  expect(store.getState().deeplink.trackingParams).toEqual({});
});

test('an order is written to the device before it leaves, and says nothing of the guest', async () => {
  await configurePersistor().restored;
  await chooseRoom(company);
  await renderComponent(<BookNow />);
  let kept: string | undefined;
  // Looks into the storage at the moment when the request would leave. The error then ends the
  // order without sending it, so a later write can't make the test pass.
  confirm.mockImplementationOnce(async () => {
    kept = (await getSecureStorage()).getString('persist:orders');
    throw new Error('Refused');
  });
  await order();
  expect(kept).toContain(confirm.mock.calls[0]?.[1]);
  // Parts of the guest's name and address, in any case of letters.
  expect(kept).not.toMatch(/greta|winther/i);
});

const profilePath = '/ZORServices/loyalty/V4/member/profile';

/**
 * Prepares an order that asks for the subscription: the rate that brings it and both consents, for
 * without one of them `includeCorvia` is false. It empties the outcomes too, so `order` may follow
 * directly.
 */
async function chooseSubscription(rooms = 1) {
  await chooseRoom(company, rooms, 'SZR1C');
  act(() => {
    store.dispatch(setCorviaTermsAccepted(true));
    store.dispatch(updateGuestInformation({ corviaAutoRenewalConsent: true }));
  });
  [confirmed, messages] = [[], []];
}

/** From now on the service names no news in the member's profile. */
async function stopNews() {
  // Takes the profile as it is now and has the server repeat it with status 200. A subscription
  // bought later is missing there, so whatever says otherwise comes from the app's own knowledge.
  const { data: body } = await apiClient.get<unknown>(profilePath);
  await makeTrouble(company, { path: profilePath, kind: 'httpError', status: 200, body });
}

async function readIsSubscriber() {
  const memberIdentifier = store.getState().auth.user?.membership_number ?? '';
  // A stale time of 0 makes the query ask again instead of answering from the cache.
  const query = getMemberProfileQueryConfig({ ...getDefaultMemberProfileParams(), memberIdentifier }, true);
  return (await queryClient.fetchQuery({ ...query, staleTime: 0 })).isZandoroRewardsCorvia;
}

/**
 * Whether the orders sent so far asked for the subscription, in the sequence of the calls.
 */
const listOrdered = () => confirm.mock.calls.map(([{ includeCorvia }]) => includeCorvia);

describe('the subscription', () => {
  beforeEach(async () => {
    await signInAs(company, 'greta@guests.example');
    await chooseSubscription();
    await renderComponent(<BookNow />);
  });

  // What the app remembers of the purchase must survive a lost session of the same member, but not
  // an hour, a sign-out, another member or another environment. The last value of a row tells
  // whether it still counts.
  test.each<[string, () => unknown, boolean]>([
    ['at once', () => undefined, true],
    ['when the session was lost', () => clearSession().then(() => signInAs(company, 'greta@guests.example')), true],
    ['an hour later', () => jest.setSystemTime(Date.now() + 3_600_000), false],
    ['after a sign-out', () => logout().then(() => signInAs(company, 'greta@guests.example')), false],
    ['to somebody else', () => signInAs(company, 'blake@guests.example'), false],
    ['in another environment', () => act(() => void store.dispatch(setEnvironment('local'))), false],
  ])('counts though the profile doesn’t name it yet: %s', async (_when, go, isSubscriber) => {
    await stopNews();
    await order();
    await act(async () => go());
    expect(await readIsSubscriber()).toBe(isSubscriber);
    await chooseSubscription();
    await order();
    // The second order asks for the subscription exactly when the member no longer counts as a
    // subscriber.
    expect(listOrdered()).toEqual([true, !isSubscriber]);
  });

  test('counts when the room was found after a lost answer, also in a profile that can’t be loaded again', async () => {
    // Puts a profile without the subscription into the cache, which the order then has to correct.
    await readIsSubscriber();
    // Carries out the order for real and then throws, so the room exists while the app gets no
    // answer. The profile fails from this moment, so it can't be read again.
    confirm.mockImplementationOnce(async (request) => {
      await makeTrouble(company, { path: profilePath, kind: 'httpError' });
      await carryOut(request);
      throw new Error('Nobody hears this answer');
    });
    await order();
    const profiles = queryClient.getQueriesData({ queryKey: [QueryKeys.GET_MEMBER_PROFILE] });
    expect(profiles).toEqual([[expect.anything(), expect.objectContaining({ isZandoroRewardsCorvia: true })]]);
  });

  // The rows give what happens between the orders, the rooms of the second one, and whether the
  // requests asked for the subscription. Three values mean that the second press sent two
  // requests.
  test.each<[string, (stay: CancelReservationRequest) => unknown, number, boolean[]]>([
    ['the same again is the same order', () => undefined, 1, [true, true]],
    ['another one could buy it a second time', () => undefined, 2, [true, false]],
    [
      'the first one was canceled by telephone',
      (stay) => bookingService.cancelReservation(stay),
      1,
      [true, true, false],
    ],
    ['the first one was canceled in the app', (stay) => renewLostOrders(stay), 1, [true, false]],
  ])('while nobody knows whether an order has brought it: %s', async (_name, goOn, rooms, ordered) => {
    await stopNews();
    // Without the list of stays the app can't find the room, so the first order stays undecided.
    await makeTrouble(company, { path: '/ZORServices/loyalty/V4/member/reservations', kind: 'httpError' });
    let confirmation = '';
    confirm.mockImplementationOnce(async (request, id) => {
      // Sends the id of the order along, so that the server can recognise the same order when it
      // comes again.
      const { roomDetails } = await carryOut(request, { headers: { 'X-Order-Id': id } });
      confirmation = roomDetails[0]?.confirmation ?? '';
      throw new Error('Nobody hears this answer');
    });
    await order();
    expect(messages).toEqual([lost]);
    const { hotelId } = confirm.mock.calls[0]?.[0] ?? {};
    // The nights of the order, by which a cancellation in the app can be matched to it.
    const days = { checkinDate: '06/02/2026', checkoutDate: '06/05/2026' };
    const names = { firstName: 'Greta', lastName: 'Winther' };
    await goOn({ confirmation, hotelCode: String(hotelId), ...days, ...names } as CancelReservationRequest);
    await chooseSubscription(rooms);
    await order();
    expect(confirmed).toHaveLength(1);
    expect(listOrdered()).toEqual(ordered);
  });

  // Both answers settle that nothing was booked. The next order is a different one, with two
  // rooms, and may still ask for the subscription.
  test.each([
    ['turned away', 503, undefined],
    ['refused', 400, { errmsg: 'Your card was declined.' }],
  ])('was not bought with an order that was %s (%d)', async (_how, status, body) => {
    await makeTrouble(company, { path: orders, kind: 'httpError', times: 1, status, body });
    await order();
    await chooseSubscription(2);
    await order();
    expect(listOrdered()).toEqual([true, true]);
  });

  test('is bought once, also when the answer to the order that brought it was lost', async () => {
    await makeTrouble(company, lostOrder);
    // The stays can't be read either, so the answer remains lost instead of being replaced by the
    // room that was found.
    await makeTrouble(company, { path: '/ZORServices/loyalty/V4/member/reservations', kind: 'httpError', times: 2 });
    await order();
    expect(messages).toEqual([lost]);
    // From now on the screens don't ask for its price either.
    const profiles = queryClient.getQueryCache().findAll({ queryKey: [QueryKeys.GET_MEMBER_PROFILE] });
    expect(profiles.map(({ state }) => state.isInvalidated)).toEqual([true]);
    messages = [];
    await order();
    // The first order may have bought the subscription, so the second leaves it out although the
    // guest has agreed to it.
    expect(confirm.mock.calls.map(([{ includeCorvia }]) => includeCorvia)).toEqual([true, false]);
    // The confirmed booking tells what was really ordered, not what was ticked before.
    expect(confirmed[0]?.booking.corviaTermsAccepted).toBe(false);
  });

  test('is not bought by whoever has subscribed elsewhere a moment ago', async () => {
    const memberIdentifier = store.getState().auth.user?.membership_number ?? '';
    const query = getMemberProfileQueryConfig({ ...getDefaultMemberProfileParams(), memberIdentifier }, true);
    // The cache now holds a profile without the subscription. The order must not rely on it.
    const profile = await queryClient.fetchQuery(query);
    const read = jest.spyOn(loyaltyService, 'getMemberProfile');
    // The next reading brings the news from elsewhere, and later ones go to the service again.
    read.mockResolvedValueOnce({ ...profile, isZandoroRewardsCorvia: true });
    await order();
    read.mockRestore();
    expect(confirm.mock.lastCall?.[0].includeCorvia).toBe(false);
  });

  test('is not bought once the session has ended, and its member learns why', async () => {
    // The session ends while the profile is being read for the order, which is the last moment
    // before it would leave.
    const read = jest.spyOn(loyaltyService, 'getMemberProfile').mockImplementation(async () => {
      await clearSession();
      throw new Error('Refused');
    });
    await order();
    read.mockRestore();
    // Without a member there is nobody to subscribe, so nothing is sent at all, not even the room
    // alone.
    expect(confirm).not.toHaveBeenCalled();
    expect(messages).toEqual(['Your session has ended. Please sign in again.']);
  });

  test('is not bought while nobody can say whether the member has it', async () => {
    await makeTrouble(company, { path: profilePath, kind: 'httpError', times: 2 });
    await order();
    // A second subscription would be worse than no room, so the order waits until the profile can
    // be read, and the message names the reason.
    expect(confirm).not.toHaveBeenCalled();
    expect(messages).toEqual([expect.stringContaining('whether you have Zandoro Rewards Corvia')]);
  });
});
