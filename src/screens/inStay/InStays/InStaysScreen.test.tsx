/*
 * Renders the hub of a stay with a fake guest-messaging vendor and a clock stopped at noon on May
 * 4, 2026, and checks what the guest reads and where each press leads. A test first sets what the
 * vendor knows in mockVendor, then opens the screen; to change the answer later it alters
 * mockVendor and calls emitCheckInRefresh. readHub sums up the pill, the banner and the main
 * button in one array. The last tests replace single calls of the company's services, for slow
 * searches and for stays changed elsewhere.
 */
import { act, cleanupAsync, fireEventAsync, screen, waitFor, within } from '@testing-library/react-native';

import { logout } from '@/auth/session/session';
import { defer } from '@/auth/testing/defer';
import { makeReservation } from '@/booking/stays/testing/makeReservation';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { showAlert } from '@/platform/alert/showAlert';
import { requestCameraPermission } from '@/platform/camera/camera';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import type { CheckInDetails, GuestMessaging, MessagingHotel, MobileKey } from '@/platform/guestMessaging/types';
import { bookingService } from '@/services/bookingService';
import { loyaltyService } from '@/services/loyaltyService';
import type { PropertySearchResponse } from '@/services/search/types';
import { share } from '@/platform/share/share';
import { store } from '@/store/store';

import { connectToCompany } from '../../../../jest/connectToCompany';
import { readTexts } from '../../../../jest/readTexts';
import { renderScreen } from '../../../../jest/renderScreen';
import { signInAs } from '../../../../jest/signInAs';
import { stopClock } from '../../../../jest/stopClock';
import { emitCheckInRefresh } from '../shared/checkInRefresh';
import { InStaysScreen } from './InStaysScreen';
import { InStayTestIds } from './InStayTestIds';

/** What the guest-messaging vendor knows. */
const mockVendor = {
  hotel: {} as MessagingHotel,
  checkIn: {} as CheckInDetails,
  keys: [] as MobileKey[],
  completedAt: undefined as string | undefined,
};
// Jest lifts this call above the imports and lets its factory name an outer variable only if the
// name begins with "mock". The variable is read inside the functions, at the time of each call, so
// it has its value by then.
jest.mock('@/platform/guestMessaging/guestMessaging', () => ({
  guestMessaging: {
    start: async () => undefined,
    // As the function is async, a promise stored as the hotel is waited for: that is how tests
    // make the vendor slow or silent.
    getHotel: async () => mockVendor.hotel,
    getReservation: async () => ({ checkOut: { slug: 'out-1' } }),
    getCheckInDetails: async () => mockVendor.checkIn,
    getMobileKeys: async () => mockVendor.keys,
    getCheckOutDetails: async () => ({ completedAt: mockVendor.completedAt }),
  } satisfies Partial<GuestMessaging>,
}));
// Granted unless a test queues another answer for a single call.
jest.mock('@/platform/camera/camera', () => ({ requestCameraPermission: jest.fn(async () => 'granted') }));
jest.mock('@/platform/webView/WebView', () => ({ WebView: () => null }));
jest.mock('@/platform/share/share', () => ({ share: jest.fn(async () => undefined) }));
jest.mock('@/platform/webView/WebView', () => ({ WebView: () => null }));
jest.mock('@/platform/alert/showAlert', () => ({ showAlert: jest.fn() }));
// The second spread wins where both have the same name, so the project's own sheet replaces the
// library's mock.
jest.mock('@gorhom/bottom-sheet', () => ({
  ...jest.requireActual<object>('@gorhom/bottom-sheet/mock'),
  ...jest.requireActual<object>('../../../../jest/FakeSheet'),
}));

const company = connectToCompany();
/**
 * Nothing is really sent, and the calls stay on record for findSent.
 */
const sendEvent = jest.spyOn(experiencePlatform, 'sendEvent').mockResolvedValue();
/**
 * Flattens the entries of one block over all the events sent; an event without that block adds
 * nothing.
 */
const findSent = (block: string) =>
  sendEvent.mock.calls.flatMap(([data]) => (data[block] ?? []) as Record<string, unknown>[]);

/**
 * The pages a press may lead to, passed to renderScreen beside the hub itself.
 */
const others = [
  Screens.CanaryCheckIn,
  Screens.CanaryMobileKey,
  Screens.CanaryCheckOut,
  Screens.CanaryChat,
  Screens.UpcomingStayDetails,
];
const getRoute = () => rootNavigationRef.getCurrentRoute();
/**
 * Waits for the button to appear, so a test may press right after opening the screen.
 */
const press = async (name: string | RegExp) => fireEventAsync.press(await screen.findByRole('button', { name }));

/** Days of May 2026; it is the fourth. */
const open = (checkIn: number, checkOut: number, ratePlan = 'RROD') =>
  renderScreen(
    InStaysScreen,
    Screens.InStays,
    {
      reservation: makeReservation('H1', {
        rooms: {
          checkInDate: `2026-05-0${checkIn}`,
          checkOutDate: `2026-05-0${checkOut}`,
          ratePlan,
          noOfAdults: '2',
          noOfChildren: '1',
        },
      }),
    },
    others,
  );

const offers = { hasMobileKeyRequest: true, hasTipping: true, chatChannels: { sms: {} }, checkInTime: '1500' };
const checkedIn = { submittedAt: '2026-05-03T15:00:00Z' };
/**
 * One key still to be activated and one in use.
 */
const [waiting, active] = [{ isActivated: false }, { isActivated: true }];
const withKey = { checkIn: checkedIn, keys: [waiting, active] };

beforeEach(() => {
  for (const level of ['error', 'info', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
  stopClock('2026-05-04T12:00');
  sendEvent.mockClear();
  // Object.assign removes no keys, so completedAt has to be named here, or a finished check-out
  // would leak into the next test.
  Object.assign(mockVendor, { hotel: offers, checkIn: {}, keys: [], completedAt: undefined });
});
afterEach(async () => {
  // The screen goes before the session, so the logout has no mounted hub to change. The real
  // timers come back last, as a test may have put fake ones in place.
  await cleanupAsync();
  await logout();
  jest.useRealTimers();
});

/** The pill, the days or the check-out, and the big button, as they are read out. */
const readHub = () => {
  // The queries give null for what isn't there, so a missing pill reads as undefined and a missing
  // button as null.
  const button = screen.queryByTestId(InStayTestIds.hubButton);
  const badges = /-badge$|^upcoming-stay-countdown$/;
  const [pill, checkOut] = [screen.queryByTestId(badges), screen.queryByTestId(InStayTestIds.checkoutCard)];
  // The check-out card wins over the days. The texts within the button are joined by a colon: a
  // title "Digital Key" over "Use your room key" reads "Digital Key: Use your room key".
  return [
    pill?.props.accessibilityLabel,
    checkOut ? checkOut.props.accessibilityLabel : screen.queryByText('Check-In') && 'days',
    button &&
      within(button)
        .getAllByText(/./)
        .map(({ props }) => props.children as string)
        .join(': '),
  ];
};

const signIn = () => signInAs(company, 'greta@guests.example');
const atDesk = "You're Checked In!: Head to the front desk when you arrive.";

// Each row gives the days of check-in and check-out in May, what the vendor knows and what readHub
// should return. With today the 4th, a check-in on the 6th is two days off and opens on the 5th,
// while one on the 5th can be done now. On the last day the check-out card takes the place of the
// days, and there is no button.
test.each([
  ['in two days', 6, 8, {}, ['Upcoming Stay in 2 Days!', 'days', 'Mobile Check-in: Available May 5']],
  ['tomorrow', 5, 8, {}, ['Upcoming Stay in 1 Day!', 'days', 'Check In Now']],
  ['since yesterday', 3, 8, {}, ['Enjoy your stay!', 'days', 'Check In Now']],
  ['checked in', 3, 8, { checkIn: checkedIn }, ['Enjoy your stay!', 'days', atDesk]],
  ["checked in, and open to whoever knows the stay's number", 3, 8, withKey, ['Enjoy your stay!', 'days', atDesk]],
  [
    'key waiting',
    3,
    8,
    { checkIn: checkedIn, keys: [waiting], isMember: true },
    ['Enjoy your stay!', 'days', 'Digital Key: Activate your room key'],
  ],
  ['key active', 3, 8, { ...withKey, isMember: true }, ['Enjoy your stay!', 'days', 'Digital Key: Use your room key']],
  ['last day', 3, 4, { checkIn: checkedIn }, ['Time to Checkout!', 'Checkout from your phone: Today, 11:00 AM', null]],
  [
    'checked out',
    3,
    4,
    { checkIn: checkedIn, completedAt: '2026-05-04T10:00:00Z' },
    ["You're Checked Out!", 'Checkout Complete!', null],
  ],
])('a guest whose stay is %s sees what comes next', async (_name, checkIn, checkOut, known, expected) => {
  Object.assign(mockVendor, known);
  // Only the rows that name isMember sign in. The same keys without a session lead to the front
  // desk instead of the digital key.
  if ('isMember' in known) await signIn();
  await open(checkIn, checkOut);
  await waitFor(() => expect(readHub()).toEqual(expected));
});

const leavesAt11 = 'Checkout from your phone: Today, 11:00 AM';

// All these stays end on the 4th. At 00:30 a guest who came on the 3rd is still in the first night
// and isn't told to leave, but at 04:00 is. One who came on the 2nd has already slept there and
// sees the check-out at 00:30. A finished check-out shows even at 03:30.
test.each([
  ['who comes for one night', 3, '00:30', {}, ['Enjoy your stay!', 'days', 'Check In Now']],
  ['who has just checked in for one night', 3, '00:30', { checkIn: checkedIn }, ['Enjoy your stay!', 'days', atDesk]],
  ['who has slept', 3, '04:00', { checkIn: checkedIn }, ['Time to Checkout!', leavesAt11, null]],
  [
    'who has left before the night was over',
    3,
    '03:30',
    { checkIn: checkedIn, completedAt: '2026-05-04T03:20:00Z' },
    ["You're Checked Out!", 'Checkout Complete!', null],
  ],
  ['with an early flight', 2, '00:30', { checkIn: checkedIn }, ['Time to Checkout!', leavesAt11, null]],
])('after midnight a guest %s sees what comes next', async (_name, checkIn, time, known, expected) => {
  // Replaces the noon set before each test, and must come before the screen is opened.
  stopClock(`2026-05-04T${time}`);
  Object.assign(mockVendor, known);
  await open(checkIn, 4);
  await waitFor(() => expect(readHub()).toEqual(expected));
});

test('whoever has a room held reads until when, and until the check-in nothing of a stay to enjoy', async () => {
  // The rate plan is what differs here: the other tests open with the default one.
  await open(4, 5, 'SMO1');
  await waitFor(() => expect(readHub()).toEqual(['Your Room Is Being Held', 'days', 'Check In Now']));
  expect(screen.getByText(/^This room is held.*6:00 PM/)).toBeVisible();
  mockVendor.checkIn = checkedIn;
  // The hub is told to ask again; changing mockVendor alone would not reach the screen.
  await act(async () => emitCheckInRefresh());
  await waitFor(() => expect(readHub()).toEqual(['Enjoy your stay!', 'days', atDesk]));
  expect(screen.queryByText(/^This room is held/)).toBeNull();
});

test('the hub moves on with the check-in, and each step opens the right page', async () => {
  await signIn();
  // Holds for the first press only. The second one gets the default answer and may go on to the
  // check-in.
  jest.mocked(requestCameraPermission).mockResolvedValueOnce('blocked');
  await open(3, 8);
  await press('Check In Now');
  expect(showAlert).toHaveBeenCalledWith('Camera Permission Required', expect.anything(), expect.anything());
  expect(getRoute()?.name).toBe(Screens.InStays);
  await press('Check In Now');
  // The same three values are expected on the check-in page and on the key page.
  const stay = { hotelSlug: 'staging-zandoro-06929', confirmationNumber: 'H1', lastName: 'Winther' };
  await waitFor(() => expect(getRoute()).toMatchObject({ name: Screens.CanaryCheckIn, params: stay }));

  Object.assign(mockVendor, { checkIn: checkedIn, keys: [waiting] });
  // Sent while the check-in page lies over the hub, as in real use: the hub must have moved on
  // when the guest comes back.
  await act(async () => emitCheckInRefresh());
  await act(async () => rootNavigationRef.goBack());
  await press(/^Digital Key/);
  await waitFor(() => expect(getRoute()).toMatchObject({ name: Screens.CanaryMobileKey, params: stay }));
});

test('whoever is checked in reads where to go, and that is reported once read', async () => {
  mockVendor.checkIn = checkedIn;
  await open(3, 8);
  await press(/^You're Checked In!/);
  await screen.findByText('Check-In Complete');
  await press('Ok');
  // The report is looked for only after the sheet has gone from the screen.
  await waitFor(() => expect(screen.queryByText('Check-In Complete')).not.toBeOnTheScreen());
  expect(findSent('buttonClick')).toMatchObject([{ buttonUrl: 'app://in-stay/checked-in/ok', buttonText: 'Ok' }]);
});

test('a vendor that fails leaves the days and all that needs no vendor', async () => {
  // An answer without a hotel stands for the failure here.
  mockVendor.hotel = null as never;
  await open(3, 8);
  await screen.findByText('Confirmation #H1');
  // The days come from the reservation, so they remain; the button needs the vendor and is
  // missing.
  expect(readHub()).toEqual(['Enjoy your stay!', 'days', null]);
  expect(screen.queryByRole('button', { name: 'Message property' })).toBeNull();
  await press(/^My Reservation/); // its page has no list in which it could find the stay of a guest
  const found = { name: Screens.UpcomingStayDetails, params: { reservation: { confirmationNumber: 'H1' } } };
  expect(getRoute()).toMatchObject(found);
});

test('what the tiles will push away can’t be pressed before they are there', async () => {
  await signIn();
  const answer = defer<MessagingHotel>();
  // The vendor's answer hangs on this promise until the test resolves it, which gives time to look
  // at the waiting state.
  mockVendor.hotel = answer.promise as MessagingHotel;
  await open(3, 8);
  // The card is already mounted but hidden. Without the option the query passes it over, which the
  // next line relies on.
  await screen.findByTestId(InStayTestIds.memberPerkCard, { includeHiddenElements: true });
  expect(screen.queryByTestId(InStayTestIds.memberPerkCard)).toBeNull();
  // The message button keeps its place during the wait, disabled, and is enabled once the offers
  // bring a chat.
  expect(screen.getByRole('button', { name: 'Message property' })).toBeDisabled();
  await act(async () => answer.resolve(offers));
  await screen.findByRole('button', { name: /^Transportation/ });
  expect(screen.getByTestId(InStayTestIds.memberPerkCard)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Message property' })).toBeEnabled();
});

test('a vendor who keeps silent hides what needs none for some seconds only', async () => {
  // The company answers by these two.
  jest.useFakeTimers({ now: new Date('2026-05-04T12:00'), doNotFake: ['nextTick', 'setImmediate'] });
  await signIn();
  // This promise never settles, so only the hub's own time limit can reveal the content.
  mockVendor.hotel = new Promise(() => undefined) as never;
  await open(3, 8);
  // After 4 seconds the card is still hidden, after 6 in all it must be there: the limit has to
  // lie between the two.
  await act(() => jest.advanceTimersByTimeAsync(4000));
  expect(screen.queryByTestId(InStayTestIds.memberPerkCard)).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(screen.getByTestId(InStayTestIds.memberPerkCard)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: /^My Reservation/ })).toBeOnTheScreen();
});

test('a search index that answers late hides nothing of the stay, and its notice pushes nothing away', async () => {
  const answer = defer<PropertySearchResponse>();
  // Only the search is held back; the vendor answers as usual, so the card shows up without the
  // notice.
  const search = jest.spyOn(bookingService, 'getPropertySearch').mockReturnValue(answer.promise);
  await signIn();
  await open(3, 8);
  expect(await screen.findByTestId(InStayTestIds.memberPerkCard)).toBeOnTheScreen();
  // The order of the texts before the notice comes. If the notice went in above the perk, its
  // index would be no greater than the perk's old one.
  const before = readTexts();
  const hotel = { hotelPolicies: { hotelAlertsMessage: 'The pool is closed.' } };
  await act(async () => answer.resolve({ properties: [hotel] } as PropertySearchResponse));
  await screen.findByText('Special Notice');
  expect(readTexts().indexOf('Special Notice')).toBeGreaterThan(before.indexOf('Gold Member Perk'));
  // Puts the real search back, as the spy would otherwise outlive this test.
  search.mockRestore();
});

// The hub opens with a stay from the 3rd to the 8th, while the company answers with the dates of
// the row: moved to the 5th it is a day away, ended on the 3rd it is no longer active.
test.each([
  ['to come', '2026-05-05', '2026-05-08', 'Upcoming Stay in 1 Day!'],
  ['over since yesterday', '2026-05-01', '2026-05-03', 'No active stays'],
])('the hub follows a stay that was moved elsewhere, and is %s', async (_name, CheckInDate, CheckOutDate, expected) => {
  const room = { CheckInDate, CheckOutDate };
  const retrieve = { confirmation: 'H1', cancellation: '', rooms: [room], property: {} };
  // Queued for one call, so a second look-up would get the usual answer.
  jest.spyOn(bookingService, 'retrieveReservation').mockResolvedValueOnce({ status: 'OK', retrieve } as never);
  await open(3, 8);
  expect(await screen.findByText(expected)).toBeVisible();
});

test('a stay that was canceled elsewhere gives way to the next one, though the list still has it', async () => {
  const rooms = { checkInDate: '2026-05-03', checkOutDate: '2026-05-08' };
  const all = ['H1', 'H2'].map((number) => makeReservation(number, { rooms }));
  const list = jest.spyOn(loyaltyService, 'getMemberReservations');
  // The list goes on naming both stays, so H1 can only drop out because of the cancellation found
  // by the single look-up.
  list.mockResolvedValue({ success: true, statusCode: 200, body: { reservations: { all }, property: {} } } as never);
  const retrieve = { confirmation: 'H1', cancellation: 'X1', rooms: [], property: {} };
  jest.spyOn(bookingService, 'retrieveReservation').mockResolvedValueOnce({ status: 'OK', retrieve } as never);
  await signIn();
  await open(3, 8);
  expect(await screen.findByText('Confirmation #H2')).toBeVisible();
  list.mockRestore();
});

test('others are sent to the hotel’s page with the days and party of the stay', async () => {
  await open(3, 8);
  // Stands for a platform that copies the text instead of opening a share sheet, which is what the
  // toast below tells the guest.
  jest.mocked(share).mockResolvedValueOnce('copied');
  await press('Share my stay details');
  await waitFor(() => expect(share).toHaveBeenCalled());
  // The pattern below ties the link to the stay made in open: May 3 to 8, one room, two adults and
  // one child.
  const { message } = jest.mocked(share).mock.lastCall![0];
  expect(message).toMatch(
    /^Check out my stay at \w.*: http.*\/hotels\/06929\?checkInDate=2026-05-03&checkOutDate=2026-05-08&rooms=1&adults=2&children=1$/,
  );
  await waitFor(() => expect(store.getState().toast.toast).toMatchObject({ message: 'Copied to the clipboard' }));
});
