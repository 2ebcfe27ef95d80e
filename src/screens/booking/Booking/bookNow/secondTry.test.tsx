/*
 * Sends orders to a mock server and checks which questions come up on the way, what the guest
 * reads and how many stays there are in the end. A small Booking screen orders through useBookNow,
 * and a table of named steps changes the server, the form, the clock or the session between the
 * presses. The two big tables play such steps in order after begin has put up the screen; the
 * single tests below them drive the alert's buttons and the navigation by hand. The store, the
 * query client and the variables `questions` and `before` are shared, so a test depends on what
 * beforeEach and begin have set.
 */
import { StackActions } from '@react-navigation/native';
import { act, cleanupAsync, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { onlineManager } from '@tanstack/react-query';
import { AxiosError } from 'axios';
import { Button, Text } from 'react-native';

import { clearSession, logout } from '@/auth/session/session';
import { renewLostOrders } from '@/booking/confirming/orders';
import { chooseRoom, enterGuest } from '@/booking/confirming/testing/chooseRoom';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { showAlert } from '@/platform/alert/showAlert';
import { bookingService } from '@/services/bookingService';
import { getRetrieveReservations } from '@/services/reservations/getRetrieveReservations';
import type { CancelReservationRequest } from '@/services/reservations/types';
import { queryClient } from '@/store/queryClient';
import { setEnvironment } from '@/store/slices/appSlice';
import {
  setEndDate,
  setPaymentMethodDisplay,
  setSelectedRoomAndRate,
  setStartDate,
  updateGuestInformation,
} from '@/store/slices/bookingSlice';
import { type OpenOrder, selectOpenOrders, setOpenOrders } from '@/store/slices/ordersSlice';
import { clearToast, selectToast } from '@/store/slices/toastSlice';
import { store } from '@/store/store';

import { connectToCompany } from '../../../../../jest/connectToCompany';
import { endTrouble, makeTrouble } from '../../../../../jest/makeTrouble';
import { offerStay } from '../../../../../jest/offerStay';
import { renderScreen } from '../../../../../jest/renderScreen';
import { signInAs } from '../../../../../jest/signInAs';
import { findRate as findRateOf, getRates } from '../../../../../mock-server/testing/guests';
import type { Trouble } from '../../../../../mock-server/trouble';
import { makeCard } from '../../../../../mock-server/world/wallet';
import { useBookNow } from '../confirmation/useBookNow';
import { useIsInstantHoldSelected } from './useInstantHold';

jest.mock('@/platform/alert/showAlert', () => ({ showAlert: jest.fn() }));

const company = connectToCompany();
/**
 * Without an implementation the spy passes each call on, so orders reach the mock server and are
 * counted as well. A step can still replace a single call with one of the mock...Once methods.
 */
const confirm = jest.spyOn(bookingService, 'confirmReservation');
/**
 * The two paths fail separately: meet makes trouble for orders, 'no list' for the list of stays.
 */
const services = {
  orders: '/TQRServices/services/booking/confirmReservation',
  stays: '/ZORServices/loyalty/V4/member/reservations',
};

/**
 * Shows only what the tests read. "Sending" covers the look-up before the question as well as the
 * order itself, so waiting for it to go covers both.
 */
function Booking() {
  const isHold = useIsInstantHoldSelected();
  const { bookNow, isLoading, isLookingUp, confirmed } = useBookNow(isHold);
  return (
    <>
      {confirmed?.hasFirstDetails && <Text>The hotel has the first details</Text>}
      <Button onPress={() => bookNow()} title={isHold ? 'Hold Room' : 'Book Now'} />
      {(isLoading || isLookingUp) && <Text>Sending</Text>}
    </>
  );
}
const open = () =>
  renderScreen(Booking, Screens.Booking, undefined, [
    Screens.HoldConfirmation,
    Screens.Tabs,
    Screens.UpcomingStayDetails,
  ]);

/** The questions that were asked, in short. Each is answered with the second button. */
let questions: string[] = [];
/**
 * The stays there were before the steps ran. findNewStay takes the first one that isn't among them
 * for the new one, so this has to be filled before 'canceled' or 'moved' runs.
 */
let before: string[] = [];
/**
 * Pieces of the alert's message, each with the short name that the tables use. A piece must occur
 * in one kind of question only, as the first match wins.
 */
const kinds = {
  'usually brings its confirmation': 'same',
  'would be a second one': 'another',
  'Book another one?': 'booked',
};
/**
 * A message that matches no piece is kept whole, so a failing comparison shows its text.
 */
const readKind = (message = '') => Object.entries(kinds).find(([text]) => message.includes(text))?.[1] ?? message;
/**
 * The place is the button's index: 1 is Book Now in both kinds of alert, 0 is View stay or Cancel.
 * The button is pressed inside showAlert itself, so a question is answered before the code that
 * asked it goes on.
 */
const answerWith = (place: number) =>
  jest.mocked(showAlert).mockImplementation((_title, message, buttons) => {
    questions.push(readKind(message));
    buttons?.[place]?.onPress?.();
  });

const waitForAnswer = () => waitFor(() => expect(screen.queryByText('Sending')).toBeNull());

async function press() {
  // Calls pile up during a test, so the wait is for one more than there were before the press.
  // Without it, waitForAnswer could pass before "Sending" has even appeared. It also means that
  // press only suits a press that ends in an order: where the question stays open, this would run
  // into the timeout.
  const sent = confirm.mock.calls.length;
  fireEvent.press(screen.getByRole('button'));
  await waitFor(() => expect(confirm.mock.calls.length).toBeGreaterThan(sent));
  await waitForAnswer();
}

/**
 * Gathers the stays of all members on the server, not only of the one signed in, since the rows
 * for guests are counted by it too.
 */
async function listStays(): Promise<string[]> {
  const answer = await company.request('/mock/members');
  const { members } = (await answer.json()) as { members: { stays: string[] }[] };
  return members.flatMap(({ stays }) => stays);
}

/**
 * The rates are asked for with the year at the end: '2026-06-02' becomes '06-02-2026'.
 */
const findRate = async (plan: string, from: string, to: string) => {
  const { hotelCode = '' } = store.getState().booking.selectedProperty ?? {};
  const [first = '', last = ''] = [from, to].map((day) => `${day.slice(5)}-${day.slice(0, 4)}`);
  return findRateOf(await getRates(company, hotelCode, first, last), plan);
};

/**
 * The faked clock starts on the first of these days. 'a hold' and 'a room' share them, so the two
 * differ by their rate plan and not by their nights.
 */
const tonight = ['2026-05-04', '2026-05-05'] as const;
/**
 * The days that take chooses by default, 2 to 5 June, as the service gets them. 'next night' (4 to
 * 6 June) shares a night with them and is asked about. 'next week' (5 to 7 June) starts on the day
 * of check-out, shares none and is not.
 */
const nights = { checkinDate: '06/02/2026', checkoutDate: '06/05/2026' };

/** What becomes of the new stay by telephone, for example. */
async function findNewStay() {
  // A stay's text begins with its confirmation number, which ends at the first space. If nothing
  // new is found, the result is an empty string.
  const [confirmation = ''] = (await listStays()).find((stay) => !before.includes(stay))?.split(' ') ?? [];
  return confirmation;
}
/**
 * Names the default nights, so it fits a stay that was booked with those. The request is returned
 * because 'canceled in the app' hands the same one to renewLostOrders.
 */
async function cancel() {
  const guest = { firstName: 'Greta', lastName: 'Winther' };
  const stay = { hotelCode: store.getState().booking.selectedProperty?.hotelCode, ...nights };
  const request = { confirmation: await findNewStay(), ...guest, ...stay } as CancelReservationRequest;
  await bookingService.cancelReservation(request);
  return request;
}
/**
 * Moves the new stay from three nights to two, 9 to 11 June, so the rate is looked up again for
 * its total. The other fields come from the first order of this test, which is the first call only
 * because beforeEach clears the spy.
 */
async function move() {
  const { ratePlanCode, roomTypeCode, totalAmountAfterTax } = await findRate('RROD', '2026-06-09', '2026-06-11');
  await bookingService.modifyReservation({
    ...confirm.mock.calls[0]?.[0],
    confirmation: await findNewStay(),
    checkInDate: '06/09/2026',
    checkOutDate: '06/11/2026',
    ratePlanCode,
    roomTypeCode,
    totalAfterTax: totalAmountAfterTax,
  });
}

/**
 * The rate is fetched before act, so that days, room and guest change in one go and the screen
 * doesn't render the new days with the old rate in between.
 */
async function take(plan: string, from = '2026-06-02', to = '2026-06-05') {
  const rate = await findRate(plan, from, to);
  const room = { roomTypeCode: rate.roomTypeCode, roomName: 'King' } as Parameters<
    typeof setSelectedRoomAndRate
  >[0]['room'];
  act(() => {
    store.dispatch(setStartDate(from));
    store.dispatch(setEndDate(to));
    store.dispatch(setSelectedRoomAndRate({ room, rate, stay: offerStay() }));
    enterGuest();
  });
}

/** A hotel that holds rooms too. */
async function begin() {
  // Takes down the screen that may still be up, then makes the choice in the store before a new
  // screen reads it. Steps that change the member or the environment end with this too, and so go
  // on with a fresh screen and the default rate.
  await cleanupAsync();
  await chooseRoom(company, 1, 'SMO1');
  await take('RROD');
  await open();
}

/**
 * Returns the step instead of running it, so that the table can be built before there is a screen.
 * The trouble hits one order only, and the next press gets through to the server again.
 */
const meet = (trouble: Omit<Trouble, 'path'>) => async () => {
  await makeTrouble(company, { path: services.orders, times: 1, ...trouble });
  await press();
};

/** So that a new run finds what is on the device at this moment. */
const restart = async (orders = selectOpenOrders(store.getState())) => {
  // The query cache lives in memory and would not outlast the app. The orders go through JSON
  // because that is all a device could keep of them: undefined fields drop out, and no object is
  // shared with the old run.
  queryClient.clear();
  store.dispatch(setOpenOrders(JSON.parse(JSON.stringify(orders))));
  await begin();
};

/**
 * Used for an order that was booked and for one that was not. The app reads the same answer both
 * times, so both have to lead to the same message and the same question.
 */
const systemError = { status: 'Error', errorCode: '448', errmsg: 'System error' };
const otherCard = makeCard('visa', '4111111111111111', '').token;

/**
 * The steps of kind 'lost' book the room and then spoil the answer; those of kind 'httpError' or
 * 'serviceError' book nothing. `satisfies` keeps the names as literal keys, so a misspelled step
 * in a row is a type error.
 */
const steps = {
  press,
  'answer lost': meet({ kind: 'lost' }),
  'booked behind a 500': meet({ kind: 'lost', status: 500 }),
  'booked behind a 502': meet({ kind: 'lost', status: 502, body: { errmsg: 'Bad Gateway' } }),
  'booked behind a 503': meet({ kind: 'lost', status: 503 }),
  'booked behind a page': meet({ kind: 'lost', status: 200, body: '<html>We are working on it</html>' }),
  'order lost': async () => {
    // The rejection takes the place of the call, so the server never sees this order. To the app
    // it looks as if the answer had been lost.
    confirm.mockRejectedValueOnce(new AxiosError('timeout', AxiosError.ECONNABORTED));
    await press();
  },
  // The connection comes back only after the press has been answered, so that the steps behind
  // this one reach the server.
  offline: async () => {
    onlineManager.setOnline(false);
    await press();
    onlineManager.setOnline(true);
  },
  '503': meet({ kind: 'httpError' }),
  declined: meet({ kind: 'httpError', status: 400, body: { errmsg: 'Your card was declined.' } }),
  'declined with a 500': meet({ kind: 'httpError', status: 500, body: { errmsg: 'Your card was declined.' } }),
  'declined with the code 500': meet({
    kind: 'serviceError',
    body: { errorCode: 500, errmsg: 'Your card was declined.' },
  }),
  'system error': meet({ kind: 'serviceError', body: systemError }),
  'booked behind a system error': meet({ kind: 'lost', status: 200, body: systemError }),
  'booked behind a 500 with a reason': meet({ kind: 'lost', status: 500, body: { errmsg: 'Try later.' } }),
  'gateway with words': meet({ kind: 'httpError', body: { errmsg: 'Service Unavailable' } }),
  'another address': () => {
    // Neither the name, the nights nor the rate changes, so the order still counts as the same one
    // and only its details differ.
    const correction = { email: 'greta@winther.example', specialRequests: 'A crib, please' };
    act(() => void store.dispatch(updateGuestInformation(correction)));
  },
  'another card': () =>
    act(() => void store.dispatch(setPaymentMethodDisplay({ paymentMethodType: 'creditCard', ccToken: otherCard }))),
  'no list': () => makeTrouble(company, { path: services.stays, kind: 'httpError' }),
  'list back': () => endTrouble(company),
  canceled: cancel,
  'canceled in the app': async () => {
    // Here the app learns of the cancellation, which it doesn't in 'canceled'. The rows show the
    // difference: after 'canceled' the next press still asks 'same', after this step it asks
    // 'another'.
    const request = await cancel();
    act(() => renewLostOrders(request));
  },
  moved: move,
  'days with a time': () =>
    jest.spyOn(bookingService, 'retrieveReservation').mockImplementationOnce(async (request) => {
      const answer = await getRetrieveReservations(request);
      const [room] = answer.retrieve?.rooms ?? [];
      if (room) Object.assign(room, { CheckInDate: `${room.CheckInDate} 00:00:00.000`, CheckOutDate: '06/05/2026' });
      return answer;
    }),
  'another guest': () =>
    act(() => void store.dispatch(updateGuestInformation({ firstName: 'Ben', email: 'ben@guests.example' }))),
  'another rate': () => take('SPD4'),
  'a night more': () => take('RROD', '2026-06-02', '2026-06-06'),
  'next night': () => take('RROD', '2026-06-04', '2026-06-06'),
  'next week': () => take('RROD', '2026-06-05', '2026-06-07'),
  'a hold': async () => {
    await take('SMO1', ...tonight);
    await screen.findByRole('button', { name: 'Hold Room' }); // the app's settings come a moment later
  },
  'a room': () => take('RROD', ...tonight),
  'confirmation read': () => store.dispatch(setOpenOrders([])),
  'end of the app': () => restart(),
  'end of the app before the answer': async () => {
    // What a device would hold if the app ended while the order was on its way. The orders are
    // read inside the call, because by the time press returns the answer has already changed them.
    let kept: OpenOrder[] = [];
    // The replacement is used up by the time it calls confirmReservation again, so the inner call
    // reaches the real service rather than this function. The spy counts both.
    confirm.mockImplementationOnce(async (request, id) => {
      kept = selectOpenOrders(store.getState());
      return bookingService.confirmReservation(request, id);
    });
    await press();
    await restart(kept);
  },
  'end of the app at the question': async () => {
    // Comes once before the standing answer and presses nothing, so no order follows. That is why
    // this step can't use press, which waits for one.
    jest.mocked(showAlert).mockImplementationOnce((_title, message) => void questions.push(readKind(message)));
    fireEvent.press(screen.getByRole('button'));
    await waitForAnswer();
    await restart();
  },
  'four days': () => jest.setSystemTime(new Date(2026, 4, 8, 12)),
  'sign-in': async () => {
    // The lost order was sent as a guest. Once the member is signed in, the row expects 'booked'
    // instead of 'same': the stay can now be named.
    await signInAs(company, 'greta@guests.example');
    await begin();
  },
  'sign-out': async () => {
    await logout();
    await begin();
  },
  'another member before the answer': async () => {
    // The room gets booked, but when the answer reaches the app somebody else is signed in. The
    // order has to stay with the one who sent it.
    confirm.mockImplementationOnce(async (request, id) => {
      const answer = await bookingService.confirmReservation(request, id);
      await act(async () => logout());
      await signInAs(company, 'pavel@guests.example');
      return answer;
    });
    await press();
    await begin();
  },
  'another environment': async () => {
    // Going to another environment and back is enough: the row expects no question about the
    // earlier order, and a second stay. The last press needs local again to reach the mock server.
    store.dispatch(setEnvironment('stage'));
    store.dispatch(setEnvironment('local'));
    await begin();
  },
} satisfies Record<string, () => unknown>;

beforeEach(async () => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  // The clock starts at noon on 4 May 2026, and 'four days' sets it to noon on 8 May, when a lost
  // order is no longer asked about. The three functions left real are those that promises and
  // answers from the server may wait for.
  jest.useFakeTimers({ now: new Date(2026, 4, 4, 12), doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  await company.request('/mock/reset', { method: 'POST' });
  // Open orders sit in the shared store, so one left by the test before would bring a question
  // that no row expects.
  store.dispatch(setOpenOrders([]));
  questions = [];
  answerWith(1);
  // Forgets the calls but keeps the spy. Several tests count the calls from zero, and move reads
  // the first.
  confirm.mockClear();
});
afterEach(async () => {
  // The screen goes first, so that it doesn't react to the logout and the cleared toast.
  await cleanupAsync();
  jest.useRealTimers();
  await endTrouble(company);
  await logout();
  store.dispatch(clearToast());
});

/** Who orders, what happens, which questions are asked (always answered with Book Now), how many stays there are then. */
test.each<[string, (keyof typeof steps)[], string[], number]>([
  ['a guest', ['answer lost', 'press'], ['same'], 1],
  ['a guest', ['order lost', 'press'], ['same'], 1],
  ['a guest', ['answer lost', 'another rate', 'press'], ['another'], 2],
  ['a guest', ['answer lost', 'a night more', 'press'], ['another'], 2],
  ['a guest', ['answer lost', 'next night', 'press'], ['another'], 2],
  ['a guest', ['answer lost', 'next week', 'press'], [], 2],
  ['a guest', ['answer lost', 'offline', 'press'], ['same', 'same'], 1],
  ['a guest', ['answer lost', '503', 'press'], ['same', 'same'], 1],
  ['a guest', ['order lost', 'declined', 'press'], ['same'], 1],
  ['a guest', ['answer lost', 'canceled', 'press'], ['same'], 2],
  ['a guest', ['answer lost', 'canceled in the app', '503', 'press'], ['another', 'same'], 2],
  ['a guest', ['answer lost', 'moved', 'press'], ['same'], 2],
  ['a guest', ['answer lost', 'days with a time', 'press'], ['same'], 1],
  ['a guest', ['answer lost', 'end of the app', 'press'], ['same'], 1],
  // Nobody has read the confirmation.
  ['a guest', ['press', 'end of the app', 'press'], ['booked'], 2],
  ['a guest', ['press', 'end of the app', 'another rate', 'press'], ['booked'], 2],
  ['a guest', ['press', 'end of the app', 'another guest', 'press'], ['another'], 2],
  ['a guest', ['press', 'end of the app', 'canceled in the app', 'press'], [], 2],
  ['a guest', ['press', 'end of the app', 'canceled', 'press'], [], 2],
  ['a member', ['press', 'end of the app', 'press'], ['booked'], 2],
  ['a member', ['another member before the answer', 'another guest', 'press'], ['another'], 2],
  ['a guest', ['answer lost', 'four days', 'press'], [], 2],
  ['a guest', ['answer lost', 'sign-in', 'press'], ['booked'], 2],
  ['a guest', ['answer lost', 'another environment', 'press'], [], 2],
  ['a guest', ['booked behind a 500', 'press'], ['same'], 1],
  ['a guest', ['booked behind a 502', 'press'], ['same'], 1],
  ['a guest', ['booked behind a page', 'press'], ['same'], 1],
  ['a guest', ['offline', 'press'], [], 1],
  ['a guest', ['503', 'press'], [], 1],
  ['a guest', ['503', 'another rate', 'press'], [], 1],
  // Whoever turns an order away may have shown it to the service all the same.
  ['a guest', ['booked behind a 503', 'press'], [], 1],
  ['a guest', ['booked behind a 503', 'end of the app', 'press'], [], 1],
  ['a guest', ['booked behind a 503', 'canceled', 'press'], [], 2],
  ['a guest', ['503', 'end of the app before the answer', 'press'], ['same'], 1],
  ['a guest', ['503', 'answer lost', '503', 'press'], ['same', 'same'], 1],
  ['a guest', ['press', 'end of the app', 'end of the app at the question', 'press'], ['booked', 'booked'], 2],
  ['a member', ['a hold', 'answer lost', 'press'], [], 1],
  ['a member', ['a hold', 'answer lost', 'a room', 'press'], [], 2],
  ['a member', ['no list', 'a room', 'answer lost', 'a hold', 'press'], [], 2],
  ['a member', ['answer lost'], [], 1],
  ['a member', ['no list', 'booked behind a 503', 'press'], [], 1],
  ['a member', ['no list', 'answer lost', 'list back', 'press'], ['booked'], 2],
  ['a member', ['no list', 'answer lost', 'list back', 'another rate', 'press'], ['booked'], 2],
  ['a member', ['no list', 'answer lost', 'press'], ['same'], 1],
  // What a question has named is known, whatever the list says later.
  [
    'a member',
    ['no list', 'answer lost', 'list back', 'end of the app at the question', 'no list', 'press'],
    ['booked', 'booked'],
    2,
  ],
  // The room that the first question has named is not that of the order behind it.
  ['a member', ['press', 'end of the app', 'no list', 'order lost', 'list back', 'press'], ['booked', 'same'], 2],
  [
    'a member',
    ['no list', 'answer lost', 'list back', 'press', 'confirmation read', 'end of the app', 'order lost', 'press'],
    ['booked', 'same'],
    3,
  ],
  ['a member', ['no list', 'answer lost', 'end of the app', 'list back', 'press'], ['booked'], 2],
  ['a member', ['no list', 'answer lost', 'sign-out', 'press'], ['same'], 1],
  ['a member', ['order lost', 'another rate', 'press'], ['another'], 1],
])('%s: %j asks %j and books %d', async (who, events, asked, stays) => {
  if (who === 'a member') await signInAs(company, 'greta@guests.example');
  await begin();
  // Taken after begin and before the first step, so the difference at the end is what the steps
  // have booked. A canceled stay remains on the list and still counts: 'answer lost', 'canceled',
  // 'press' makes two.
  before = await listStays();
  // oxlint-disable-next-line no-await-in-loop
  for (const event of events) await steps[event]();
  // Order and number both matter. 'answer lost', '503', 'press' asks 'same' twice, because the
  // second step presses the button as well. Book Now sends the same order each time, so it still
  // ends with one stay.
  expect(questions).toEqual(asked);
  expect(await listStays()).toHaveLength(before.length + stays);
});

/**
 * A 400 with this reason settles even an order lost before: 'order lost', 'declined', 'another
 * card' is asked about once, at the decline, and not at the last press. With a 500 the earlier try
 * stays open, so the sentence about it is added and the last press asks again.
 */
const declined = 'Your card was declined.';
const earlier = 'We got no answer to an earlier try, so your room may be booked.';
/**
 * A guest is sent to the mailbox, a member to the list of stays. The texts are written out here,
 * so a change of the wording shows up as a failing row.
 */
const lostByGuest =
  'We got no answer, so your room may be booked. Its confirmation would come to greta@guests.example. Please look there before you try again.';
const lostByMember = 'We got no answer, so your room may be booked. Please look under Stays before you try again.';
/**
 * Read when an order was turned away without a reason and no earlier one is open. After 'answer
 * lost' the same 503 leads to the message about the lost answer instead.
 */
const failed = 'An unknown error has occurred';

/** Who orders, what happens, what they read in the end, what the next press asks. It brings the one room. */
test.each<[string, (keyof typeof steps)[], string, string[]]>([
  ['a guest', ['declined'], declined, []],
  ['a guest', ['declined with a 500'], declined, []],
  ['a guest', ['declined with the code 500', 'another card'], declined, []],
  ['a guest', ['booked behind a 500 with a reason'], 'Try later.', []],
  ['a guest', ['system error'], lostByGuest, ['same']],
  ['a guest', ['booked behind a system error'], lostByGuest, ['same']],
  ['a guest', ['booked behind a 500'], lostByGuest, ['same']],
  ['a guest', ['booked behind a page'], lostByGuest, ['same']],
  ['a guest', ['order lost'], lostByGuest, ['same']],
  ['a guest', ['503'], failed, []],
  ['a guest', ['offline'], 'Please check your internet connection.', []],
  ['a guest', ['answer lost', '503'], lostByGuest, ['same', 'same']],
  ['a guest', ['answer lost', 'offline'], lostByGuest, ['same', 'same']],
  ['a guest', ['answer lost', 'gateway with words'], `Service Unavailable\n${earlier}`, ['same', 'same']],
  ['a guest', ['order lost', 'declined', 'another card'], declined, ['same']],
  ['a guest', ['order lost', 'declined with a 500', 'another card'], `${declined}\n${earlier}`, ['same', 'same']],
  ['a guest', ['503', 'order lost'], lostByGuest, ['same']],
  ['a guest', ['declined with a 500', '503'], failed, []],
  ['a member', ['declined with a 500', 'another card'], declined, []],
  ['a member', ['system error'], lostByMember, ['same']],
  ['a member', ['order lost', '503'], lostByMember, ['same', 'same']],
  ['a member', ['no list', 'answer lost', '503'], lostByMember, ['same', 'same']],
  ['a member', ['no list', 'booked behind a 500 with a reason'], 'Try later.', []],
])('%s: after %j reads %j, and is asked %j', async (who, events, message, asked) => {
  if (who === 'a member') await signInAs(company, 'greta@guests.example');
  await begin();
  before = await listStays();
  // oxlint-disable-next-line no-await-in-loop
  for (const event of events) await steps[event]();
  // Has to be read before the next press, whose own result could replace the toast.
  await waitFor(() => expect(selectToast(store.getState())?.message).toBe(message));
  await press();
  expect(questions).toEqual(asked);
  expect(await listStays()).toHaveLength(before.length + 1);
});

test('a member may open the stay that is booked instead, and is asked once however often they press', async () => {
  await signInAs(company, 'greta@guests.example');
  await begin();
  // The list is away while the answer gets lost and back before the press, so that the look-up at
  // the press finds the stay and the question can name it.
  for (const event of ['no list', 'answer lost', 'list back'] as const) await steps[event]();
  answerWith(0);
  // The second press comes while the first is still looking up. isRunning in useSecondTry drops
  // it, so there is one question and not two.
  fireEvent.press(screen.getByRole('button'));
  fireEvent.press(screen.getByRole('button'));
  await waitFor(() => expect(rootNavigationRef.getCurrentRoute()?.name).toBe(Screens.UpcomingStayDetails));
  // Takes the number out of the question: "Room #AB12 is booked" gives AB12. Without a match it
  // becomes the text 'undefined', and the comparison below fails.
  const confirmationNumber = String(jest.mocked(showAlert).mock.lastCall?.[1]?.match(/^Room #(\w+) is booked/)?.[1]);
  expect(rootNavigationRef.getCurrentRoute()?.params).toEqual({ confirmationNumber });
  expect(questions).toEqual(['booked']);
  expect(confirm).toHaveBeenCalledTimes(1);
  // The page may not have shown the stay.
  await steps['end of the app']();
  // Uses fireEvent instead of press, because View stay sends no order that press could wait for.
  fireEvent.press(screen.getByRole('button'));
  await waitFor(() => expect(questions).toEqual(['booked', 'booked']));
});

test('a guest, who has no list of stays, finds the booked one by the filled form', async () => {
  await begin();
  await press();
  await steps['end of the app']();
  answerWith(0);
  fireEvent.press(screen.getByRole('button'));
  await waitFor(() => expect(rootNavigationRef.getCurrentRoute()?.name).toBe(Screens.Tabs));
  // The tabs are one route with the stays inside, so the screen that was opened shows in the
  // nested params and not in the route's name.
  expect(rootNavigationRef.getCurrentRoute()?.params).toMatchObject({ params: { screen: Screens.MyStaysUnauth } });
  const [, number] = /^Room #(\w+) is booked/.exec(String(jest.mocked(showAlert).mock.lastCall?.[1])) ?? [];
  expect(store.getState().stays).toEqual({ firstName: 'Greta', lastName: 'Winther', confirmationNumber: number });
});

test.each([
  ['answer lost', 'another address', true],
  ['order lost', 'another address', false],
  ['answer lost', 'another card', false], // no look-up tells which one pays
] as const)('after %s %s may have come too late (%s)', async (trouble, correction, isLate) => {
  await begin();
  await steps[trouble]();
  // Not awaited, as both corrections are plain dispatches that are done when the call returns.
  steps[correction]();
  await press();
  expect(jest.mocked(showAlert).mock.lastCall?.[1]).toContain('as you first sent them');
  // After 'answer lost' the server already had the old address, so the correction is late. After
  // 'order lost' it had seen nothing, and the corrected details are the first to arrive.
  expect(screen.queryByText('The hotel has the first details') !== null).toBe(isLate);
});

test('of an order that an earlier version has kept, without its card, nothing was corrected', async () => {
  await begin();
  await steps['answer lost']();
  const orders = selectOpenOrders(store.getState());
  // Cuts each order's details to the first four. A detail that isn't there must not count as
  // changed, or the question would speak of a correction that nobody made.
  await restart(orders.map((order) => ({ ...order, details: order.details?.slice(0, 4) })));
  await press();
  expect(questions).toEqual(['same']);
  expect(jest.mocked(showAlert).mock.lastCall?.[1]).not.toContain('as you first sent them');
});

test('whoever leaves while the stays are looked up is asked at the next press', async () => {
  await signInAs(company, 'greta@guests.example');
  await begin();
  for (const event of ['no list', 'answer lost', 'list back'] as const) await steps[event]();
  fireEvent.press(screen.getByRole('button'));
  // Pushed right after the press, so the booking screen is out of focus when the look-up ends and
  // askFirst drops the question.
  act(() => rootNavigationRef.dispatch(StackActions.push(Screens.Tabs)));
  // Makes sure the look-up is over before going back. If it ended afterwards, the screen would be
  // in focus again and the question would come up.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  await act(async () => rootNavigationRef.goBack());
  expect(questions).toEqual([]);
  await press();
  expect(questions).toEqual(['booked']);
});

test('a question that a link has left behind orders nothing', async () => {
  await begin();
  await steps['answer lost']();
  // Removes the standing answer, so the alert stays open and its button can be pressed later by
  // hand.
  jest.mocked(showAlert).mockReset();
  fireEvent.press(screen.getByRole('button'));
  await waitFor(() => expect(showAlert).toHaveBeenCalled());
  const [, , buttons] = jest.mocked(showAlert).mock.lastCall ?? [];
  expect(buttons?.[1]).toMatchObject({ text: 'Book Now', isLastStep: true });
  act(() => rootNavigationRef.dispatch(StackActions.replace(Screens.Tabs)));
  // By now the screen has been replaced, so isWaiting is false and send doesn't run. The one call
  // counted below is the order whose answer was lost.
  await act(async () => buttons?.[1]?.onPress?.());
  expect(confirm).toHaveBeenCalledTimes(1);
});

test('a member whose session has ended while the question stood there orders nothing as a guest', async () => {
  await signInAs(company, 'greta@guests.example');
  await begin();
  for (const event of ['no list', 'answer lost'] as const) await steps[event]();
  jest.mocked(showAlert).mockImplementation((_title, _message, buttons) => {
    // Not awaited, so Book Now is pressed in the same moment in which the session starts to end.
    void clearSession();
    buttons?.[1]?.onPress?.();
  });
  fireEvent.press(screen.getByRole('button'));
  await waitFor(() => expect(selectToast(store.getState())?.message).toContain('session'));
  expect(confirm).toHaveBeenCalledTimes(1);
});
