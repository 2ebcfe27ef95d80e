/*
 * Checks that a change or an order sent again doesn't book a room twice, and that the guest is
 * asked when an earlier one may stand in the way. The steps place orders and changes through the
 * same functions as the app, with lost answers, cancellations, restarts and other members in
 * between. Before sending, each looks for an earlier order; the question it leads to is noted in a
 * shared list and answered with yes. At the end the questions and the number of rooms ever booked
 * at the company are compared with the story.
 */
import { logout } from '@/auth/session/session';
import { buildConfirmationParams } from '@/booking/confirming/buildConfirmationParams';
import { type EarlierOrder, findEarlierOrder, findOrderBeforeChange } from '@/booking/confirming/earlierOrder';
import { closeBooked, renewLostOrders } from '@/booking/confirming/orders';
import { placeOrder } from '@/booking/confirming/placeOrder';
import { chooseRoom } from '@/booking/confirming/testing/chooseRoom';
import { bookingService } from '@/services/bookingService';
import type { CancelReservationRequest } from '@/services/reservations/types';
import { queryClient } from '@/store/queryClient';
import { setOpenChanges, setOpenOrders } from '@/store/slices/ordersSlice';
import { store } from '@/store/store';

import { connectToCompany } from '../../../../../jest/connectToCompany';
import { endTrouble, makeTrouble } from '../../../../../jest/makeTrouble';
import { signInAs } from '../../../../../jest/signInAs';
import { stopClock } from '../../../../../jest/stopClock';
import type { Trouble } from '../../../../../mock-server/trouble';
import { changeStay } from './changeStay';

const company = connectToCompany();
const services = '/TQRServices/services/booking';

let questions: string[] = [];
/** The room that is changed, and another one that was booked with the app. */
let [changed = '', other = '']: string[] = [];
/**
 * The numbers that stood before the story; rooms are counted from here.
 */
let before: string[] = [];

/** All that were ever booked. */
async function listNumbers(): Promise<string[]> {
  const list = await company.request('/mock/members');
  const { members } = (await list.json()) as { members: { stays: string[] }[] };
  // Each stay is a text that starts with its number, so 'A1 x y' gives 'A1'. Canceled stays are
  // expected in the count as well.
  return members.flatMap(({ stays }) => stays.map((stay) => stay.split(' ')[0] ?? ''));
}

/** Whatever it costs. */
const choose = (fields = {}) => ({
  request: { ...buildConfirmationParams(store.getState()), totalAfterTax: '', ...fields },
  memberNumber: store.getState().auth.user?.membership_number,
  isInstantHold: false,
});

/** Each question is answered with yes. */
async function answer(question: Promise<EarlierOrder | undefined> | undefined) {
  const earlier = await question;
  // No earlier order means no question, and nothing is noted.
  if (!earlier) return;
  const { length } = earlier.bookedNumbers;
  // Numbers come before likeness: two booked numbers give '2 booked' and one gives 'booked'. Only
  // without a number does it matter whether the earlier order is the same, 'same', or differs,
  // 'another'.
  questions.push(length > 1 ? `${length} booked` : length > 0 ? 'booked' : earlier.isSame ? 'same' : 'another');
  // This is the yes: the earlier order is closed, and the caller goes on to send its own.
  earlier.closeBooked();
}
async function order(fields = {}) {
  const placed = choose(fields);
  await answer(findEarlierOrder(queryClient, placed));
  return placeOrder(queryClient, placed);
}
async function change(fields = {}) {
  // Two rooms unless a step says otherwise, so a usual change adds one room to the single one that
  // is changed. The fields of a step come last and win.
  const { request, ...placed } = choose({ noOfRooms: 2, ...fields });
  // The number is read when the step runs, since changeUnreadRoom may have replaced it.
  const sent = { ...placed, request: { ...request, confirmation: changed } };
  await answer(findOrderBeforeChange(queryClient, sent));
  return changeStay(queryClient, sent);
}

const meet = (trouble: Omit<Trouble, 'path'>, send: () => Promise<unknown>) => async () => {
  // Both services get the trouble, as the step may send a change or an order. It strikes once per
  // path unless the step sets its own times.
  for (const path of ['modifyReservation', 'confirmReservation']) {
    await makeTrouble(company, { path: `${services}/${path}`, times: 1, ...trouble });
  }
  // The step has to fail with an error. Should the trouble miss it, the test stops here and the
  // rest of the story isn't judged on a false start.
  await expect(send()).rejects.toBeInstanceOf(Error);
  // Takes away the trouble on whichever path was not used, which would otherwise hit a later step.
  await endTrouble(company);
};

/**
 * Takes a function because the table of steps is built before any number is known; find is called
 * when the step runs.
 */
const cancel =
  (find: () => string | undefined, isInApp = true) =>
  async () => {
    const nights = {
      checkinDate: '06/02/2026',
      checkoutDate: '06/05/2026',
      hotelCode: String(choose().request.hotelId),
    };
    const guest = { firstName: 'Greta', lastName: 'Winther', confirmation: find() };
    const request = { ...nights, ...guest } as CancelReservationRequest;
    await bookingService.cancelReservation(request);
    // Only a cancellation in the app is made known to its open orders. By telephone the company
    // knows of it and the app doesn't.
    if (isInApp) renewLostOrders(request);
  };
/**
 * The first number that wasn't there before, worked out again after each step. A canceled room
 * keeps its place in the list and can still be found.
 */
let added: string | undefined;

async function changeUnreadRoom(noOfRooms: number) {
  // The order isn't closed as read here, unlike the two placed before each story. Only the first
  // of its numbers becomes the changed room.
  changed = (await order({ noOfRooms })).numbers[0] ?? '';
  // Counted anew, so that the rooms just ordered don't pass for rooms added by the change.
  before = await listNumbers();
}

/**
 * Goes straight to the service, past changeStay, so the app records nothing of this change.
 */
const changeByTelephone = (fields: object) =>
  bookingService.modifyReservation({ ...choose({ noOfRooms: 1, ...fields }).request, confirmation: changed });

async function signIn(email: string) {
  // The former guest is signed out first, and a room is chosen again for the new one.
  await logout();
  await signInAs(company, email);
  await chooseRoom(company);
}

const steps = {
  change,
  'change lost': meet({ kind: 'lost' }, change),
  'change never carried out': meet({ kind: 'httpError', status: 504 }, change),
  'change turned away': meet({ kind: 'httpError' }, change),
  'change refused': meet({ kind: 'serviceError', body: { errorCode: '322', errmsg: 'Sold out' } }, change),
  'another change': () => change({ ratePlanCode: 'SZR1' }),
  'change of the one room': () => change({ ratePlanCode: 'SZR1', noOfRooms: 1 }),
  order,
  'order lost': meet({ kind: 'lost' }, order),
  'another order': async () => {
    // Only the first number is kept, for the step that cancels the other room.
    [other = ''] = (await order({ ratePlanCode: 'SZR1' })).numbers;
  },
  'another order never carried out': meet({ kind: 'httpError', status: 504 }, () => order({ ratePlanCode: 'SZR1' })),
  'new numbers for changed rooms': () =>
    company.request('/mock/changes', { method: 'POST', body: JSON.stringify({ oldNumber: 'unknown' }) }),
  'order of two rooms': async () => {
    // Of the two rooms just one number is kept. Canceling it leaves one booked, so the next order
    // is asked about with 'booked' and not with '2 booked'.
    [other = ''] = (await order({ noOfRooms: 2 })).numbers;
  },
  'room held': async () => {
    // The hold flag lies beside the request and not in it. Placed without looking for an earlier
    // order, the hold adds no question to the list.
    const hold = { ...choose({ ratePlanCode: 'SZR1' }), isInstantHold: true };
    [other = ''] = (await placeOrder(queryClient, hold)).numbers;
  },
  'order for next week': () => order({ checkInDate: '06/09/2026', checkOutDate: '06/11/2026' }),
  'its room canceled': cancel(() => added),
  'its room canceled by telephone': cancel(() => added, false),
  'no look-up': () => makeTrouble(company, { path: `${services}/retrieveReservation`, kind: 'httpError' }),
  'the changed room canceled': cancel(() => changed),
  'another room canceled': cancel(() => other),
  'end of the app': () => {
    // What outlives the app are the open orders and changes; the query cache is emptied. The way
    // through JSON drops what can't be stored as text, such as undefined fields.
    const { open, changes } = store.getState().orders;
    queryClient.clear();
    store.dispatch(setOpenOrders(JSON.parse(JSON.stringify(open))));
    store.dispatch(setOpenChanges(JSON.parse(JSON.stringify(changes))));
  },
  'an update of the app': () =>
    store.dispatch(setOpenChanges(store.getState().orders.changes.map((kept) => ({ ...kept, added: undefined })))),
  'changed room unread': () => changeUnreadRoom(1),
  'one of two rooms unread': () => changeUnreadRoom(2),
  'changed room moved by telephone': () => changeByTelephone({ checkInDate: '06/09/2026', checkOutDate: '06/11/2026' }),
  'another rate by telephone': () => changeByTelephone({ ratePlanCode: 'SZR1' }),
  'failing change': () => change().catch(({ name }: Error) => questions.push(name)),
  'sign-in': () => signIn('greta@guests.example'),
  'another member': () => signIn('pavel@guests.example'),
} satisfies Record<string, () => unknown>;

beforeEach(async () => {
  for (const level of ['error', 'info'] as const) jest.spyOn(console, level).mockImplementation();
  // The clock stands on a day in May 2026, so the June nights in the steps lie ahead whenever the
  // tests run.
  stopClock('2026-05-04T12:00');
  await company.request('/mock/reset', { method: 'POST' });
  // The store is shared by the tests, so an open order or change from one story would raise
  // questions in the next.
  store.dispatch(setOpenOrders([]));
  store.dispatch(setOpenChanges([]));
});
afterEach(async () => {
  await endTrouble(company);
  await logout();
});

/** Who changes, what happens, which questions are asked, and how many rooms were booked by then besides the first. */
test.each<[string, (keyof typeof steps)[], string[], number]>([
  ['a guest', ['change lost', 'change'], [], 1],
  ['a guest', ['change lost', 'end of the app', 'change'], [], 1],
  ['a guest', ['change lost', 'an update of the app', 'change'], [], 1],
  ['a guest', ['change turned away', 'change'], [], 1],
  ['a guest', ['change lost', 'another change'], ['another'], 2],
  ['a guest', ['change lost', 'order'], ['another'], 2],
  ['a guest', ['change lost', 'end of the app', 'order'], ['another'], 2],
  ['a guest', ['change lost', 'order for next week'], [], 2],
  ['a guest', ['change turned away', 'order'], [], 1],
  ['a guest', ['change refused', 'order'], [], 1],
  ['a guest', ['order lost', 'change'], ['another'], 2],
  ['a guest', ['order lost', 'change of the one room'], [], 1],
  // The change is known now; the order isn't.
  [
    'a guest',
    ['order lost', 'change lost', 'change', 'change of the one room', 'order'],
    ['another', 'another', 'booked'],
    2,
  ],
  ['a guest', ['change lost', 'its room canceled', 'no look-up', 'change'], [], 2],
  ['a guest', ['change lost', 'its room canceled by telephone', 'change'], [], 2],
  ['a guest', ['change lost', 'another room canceled', 'change'], [], 1],
  ['a guest', ['change lost', 'the changed room canceled', 'order'], ['another'], 2],
  ['a guest', ['order lost', 'another order', 'another room canceled', 'order'], ['another', 'same'], 2],
  ['a guest', ['order lost', 'room held', 'another room canceled', 'order'], ['same'], 2],
  ['a guest', ['order of two rooms', 'another room canceled', 'order'], ['booked'], 3],
  ['a guest', ['order of two rooms', 'its room canceled by telephone', 'order'], ['booked'], 3],
  // What was answered then tells nothing of the stay as it is by now.
  ['a guest', ['change lost', 'changed room moved by telephone', 'failing change'], ['AnswerLostError'], 1],
  ['a guest', ['change lost', 'another rate by telephone', 'failing change'], ['AnswerLostError'], 1],
  ['a guest', ['change lost', 'change of the one room', 'change'], ['another'], 2],
  // Nobody has read the confirmation.
  ['a guest', ['change', 'end of the app', 'change'], ['booked'], 2],
  ['a member', ['change lost', 'another room canceled', 'change'], [], 1],
  ['a member', ['change', 'order'], ['booked'], 2],
  // Whoever changes a stay knows that it is booked.
  ['a member', ['changed room unread', 'change'], [], 1],
  ['a member', ['another room canceled', 'one of two rooms unread', 'change'], ['booked'], 1],
  // The changed room looks like that of the order by now.
  [
    'a member',
    ['new numbers for changed rooms', 'another order never carried out', 'change of the one room', 'another order'],
    ['same'],
    1,
  ],
  // The one new room looks like that of the order and like that of the change.
  ['a guest', ['order lost', 'change never carried out', 'sign-in', 'another change'], ['another', 'booked'], 2],
  ['a member', ['change lost', 'another member', 'order'], ['another'], 2],
])('%s: %j asks %j and adds %d', async (who, events, asked, rooms) => {
  // Signing in comes before the room is chosen, because the choice and the orders are to belong to
  // the member.
  if (who === 'a member') await signInAs(company, 'greta@guests.example');
  await chooseRoom(company);
  // The two orders run one after the other. The later one gives the room that is changed.
  [other = '', changed = ''] = [...(await order()).numbers, ...(await order()).numbers];
  // Both are marked as read, so the story starts without an open order that could raise a
  // question.
  closeBooked(other);
  closeBooked(changed);
  // The second order above may have been asked about the first, which has no place in the story.
  questions = [];
  before = await listNumbers();
  for (const event of events) {
    // oxlint-disable-next-line no-await-in-loop
    await steps[event]();
    // oxlint-disable-next-line no-await-in-loop
    added = (await listNumbers()).find((number) => !before.includes(number));
  }
  // Order matters here, as does silence. 'change lost' then 'change' asks nothing and adds one
  // room, because the repeated change must not book a second; with 'another change' the guest is
  // asked and two rooms are added.
  expect(questions).toEqual(asked);
  // Counts rooms ever booked, so a canceled one stays in the sum. With 'order of two rooms', one
  // of them canceled and a further order, that makes three.
  expect(await listNumbers()).toHaveLength(before.length + rooms);
});
