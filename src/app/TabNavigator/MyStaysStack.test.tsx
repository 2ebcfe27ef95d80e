import { act, cleanupAsync, fireEventAsync, screen, waitFor } from '@testing-library/react-native';

import { logout } from '@/auth/session/session';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import { StaysIds } from '@/screens/stays/shared/StaysIds';
import { bookingService } from '@/services/bookingService';
import type { RetrieveReservationResponse } from '@/services/reservations/types';
import { loyaltyService } from '@/services/loyaltyService';
import { queryClient } from '@/store/queryClient';
import { QueryKeys } from '@/store/queryKeys';
import { getToday, getTomorrow } from '@/store/slices/bookingDates';
import { setAdults } from '@/store/slices/bookingSlice';
import { store } from '@/store/store';

import { connectToCompany } from '../../../jest/connectToCompany';
import { renderScreen } from '../../../jest/renderScreen';
import { signInAs } from '../../../jest/signInAs';
import { makeReservation } from '../../booking/stays/testing/makeReservation';
import { MyStaysStack } from './MyStaysStack';

jest.mock('@/platform/webView/WebView', () => ({ WebView: () => null }));
jest.mock('@gorhom/bottom-sheet', () => jest.requireActual<object>('@gorhom/bottom-sheet/mock'));

const company = connectToCompany();
const getReservations = jest.spyOn(loyaltyService, 'getMemberReservations');
const sendEvent = jest.spyOn(experiencePlatform, 'sendEvent').mockResolvedValue();

const others = [Screens.UpcomingStayDetails, Screens.PastStayDetails, Screens.CanceledStayDetails, Screens.Rooms];
const open = () => renderScreen(MyStaysStack, Screens.Tabs, undefined, others);
const getRoute = () => rootNavigationRef.getCurrentRoute();

beforeEach(() => {
  for (const level of ['error', 'info', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
  sendEvent.mockClear();
});
afterEach(async () => {
  await cleanupAsync();
  getReservations.mockReset();
  await logout();
});

type Lists = Partial<Record<'past' | 'future' | 'cancelled', ReturnType<typeof makeReservation>[]>>;

const answerWith = (lists: Lists) =>
  getReservations.mockResolvedValue({
    success: true,
    statusCode: 200,
    body: { zonRewardsNumber: '', channel: '', property: {}, reservations: { all: [], ...lists } },
  });

async function openAsMember(lists: Lists) {
  answerWith(lists);
  await signInAs(company, 'greta@guests.example');
  await open();
}

const pressId = async (id: string) => fireEventAsync.press(await screen.findByTestId(id));
const findSent = (block: string) =>
  sendEvent.mock.calls.flatMap(([data]) => (data[block] ?? []) as Record<string, unknown>[]);

const endingOn = (checkOutDate: string) => ({ rooms: { checkInDate: '2026-01-01', checkOutDate } });

test('a member’s stays stand in three lists, and each opens its page', async () => {
  await openAsMember({
    future: [makeReservation('F1')],
    past: [
      makeReservation('P1', endingOn('2026-02-01')),
      makeReservation('P2', endingOn('2026-04-01')),
      makeReservation('P1', endingOn('2026-02-01')),
    ],
    cancelled: [makeReservation('C1', { status: 'Cancelled', cancellationNumber: 'X1', cancellationDate: 'soon' })],
  });
  const pages = [
    ['upcoming', [StaysIds.upcomingStayCard('F1')], Screens.UpcomingStayDetails, 'F1'],
    ['past', [StaysIds.pastStayCard('P2'), StaysIds.pastStayCard('P1')], Screens.PastStayDetails, 'P2'],
    ['canceled', [StaysIds.canceledStayCard('X1')], Screens.CanceledStayDetails, 'C1'],
  ] as const;
  for (const [list, cards, name, confirmationNumber] of pages) {
    /* oxlint-disable no-await-in-loop */
    await pressId(StaysIds.myStaysTopTab(list));
    const shown = await screen.findAllByTestId(/^\w+-stay-card-\w+$/);
    expect(shown.map(({ props }) => props.testID as string)).toEqual(cards);
    await pressId(cards[0]);
    expect(getRoute()).toMatchObject({ name, params: { confirmationNumber } });
    await act(async () => rootNavigationRef.goBack());
    /* oxlint-enable no-await-in-loop */
  }
  screen.getByText('Cancellation #X1');
  const cardClicks = ['upcoming', 'past', 'cancelled'].map((list) => `app://stays/${list}/card`);
  expect(findSent('linkClick').map(({ linkUrl }) => linkUrl)).toEqual(expect.arrayContaining(cardClicks));
  expect(findSent('pageView')).toEqual([]);
});

const [today, tomorrow] = [getToday(), getTomorrow()];
const inHouse = { checkInDate: today, checkOutDate: tomorrow };
const seeAllStays = async () => fireEventAsync.press(await screen.findByRole('button', { name: 'See All Stays' }));

test('a member in the house begins with that stay, and has all others in reach', async () => {
  await openAsMember({ future: [makeReservation('F1'), makeReservation('H1', { rooms: inHouse })] });
  await screen.findByText('Confirmation #H1');
  await seeAllStays();
  await screen.findByTestId(StaysIds.upcomingStayCard('F1'));
  expect(getRoute()?.name).toBe('upcoming');
});

const askAgain = () =>
  act(async () => queryClient.invalidateQueries({ queryKey: [QueryKeys.GET_MEMBER_RESERVATIONS] }));

test('a stay that begins comes before the lists, and makes room for them when it is canceled', async () => {
  await openAsMember({});
  await screen.findByText('No Upcoming Stays Found');
  answerWith({ future: [makeReservation('H1', { rooms: inHouse })] });
  await askAgain();
  await screen.findByText('Confirmation #H1');
  answerWith({});
  await askAgain();
  expect(await screen.findByText('No Upcoming Stays Found')).toBeOnTheScreen();
});

test('stays that don’t come are no empty list; a list that is empty is reported as such', async () => {
  getReservations.mockRejectedValue(new Error('503'));
  await signInAs(company, 'greta@guests.example');
  await open();
  const [retry] = await screen.findAllByRole('button', { name: 'Retry' });
  expect(screen.queryByText('No Upcoming Stays Found')).toBeNull();
  expect(findSent('pageView')).toEqual([]);

  getReservations.mockResolvedValue({ success: true, statusCode: 200, body: { success: 'true', data: [] } });
  await fireEventAsync.press(retry!);
  await screen.findByText('No Upcoming Stays Found');
  expect(findSent('pageView')).toMatchObject([{ pageName: 'Stays-Upcoming-Empty-State' }]);
});

test('a hotel is booked again for the party of the search', async () => {
  jest.spyOn(bookingService, 'getPropertySearch').mockRejectedValueOnce(new Error('503'));
  await openAsMember({ past: [makeReservation('P1')] });
  store.dispatch(setAdults(2));
  await pressId(StaysIds.myStaysTopTab('past'));
  await fireEventAsync.press(await screen.findByRole('button', { name: 'Book Again' }));
  await waitFor(() => expect(getRoute()?.name).toBe(Screens.Rooms));
  expect(store.getState().booking).toMatchObject({
    adults: 2,
    destination: { mainText: 'TV 06929' },
    selectedProperty: { hotelCode: '06929', brand: 'TV', rating: null },
  });
});

const openOn = (defaultStaysTab: string) =>
  act(async () =>
    rootNavigationRef.navigate(Screens.Tabs, { screen: Screens.MyStaysMain, params: { defaultStaysTab } } as never),
  );

test('whoever opens the stays on a list sees it, and then chooses freely', async () => {
  await openAsMember({});
  await screen.findByText('No Upcoming Stays Found');
  await pressId(StaysIds.myStaysTopTab('past'));
  expect(getRoute()?.name).toBe('past');
  await openOn('upcoming');
  expect(getRoute()?.name).toBe('upcoming');
  await pressId(StaysIds.myStaysTopTab('past'));
  await act(async () => rootNavigationRef.navigate(Screens.PastStayDetails, { confirmationNumber: '1' }));
  await act(async () => rootNavigationRef.goBack());
  expect(getRoute()?.name).toBe('past');
  await openOn('canceled');
  expect(getRoute()?.name).toBe('canceled');
});

const find = jest.spyOn(bookingService, 'retrieveReservation');
const labels = [/^First Name/, /^Last Name/, /^Confirmation Number/];
const readForm = () => labels.map((label) => screen.getByLabelText(label).props.value as string);

async function lookUp(...entries: string[]) {
  for (const [index, entry] of entries.entries()) {
    // oxlint-disable-next-line no-await-in-loop
    await fireEventAsync.changeText(screen.getByLabelText(labels[index]!), entry);
  }
  await pressId(StaysIds.searchButton);
}

test.each([
  ['', Screens.UpcomingStayDetails],
  ['X1', Screens.CanceledStayDetails],
])('a guest finds a stay (cancellation %p); whoever comes back finds an empty form', async (cancellation, name) => {
  find.mockResolvedValue({ status: 'OK', retrieve: { confirmation: 'S1', cancellation } as never });
  await open();
  await lookUp('Greta', 'Oduya', ' s1');
  await waitFor(() => expect(getRoute()?.name).toBe(name));
  expect(getRoute()?.params).toMatchObject({
    confirmationNumber: 'S1',
    reservation: { rooms: { firstName: 'Greta', lastName: 'Oduya' } },
  });
  await act(async () => rootNavigationRef.goBack());
  expect(readForm()).toEqual(['', '', '']);
});

test('a guest in the house finds the stay, learns when it is canceled, and can look for another', async () => {
  const room = { CheckInDate: today, CheckOutDate: tomorrow, PropertyCode: '06929', BrandId: 'TV' };
  const retrieve = { confirmation: 'H2', rooms: [room], property: { hotelName: 'Harbour House' } };
  find.mockResolvedValue({ status: 'OK', retrieve: retrieve as never });
  await open();
  await lookUp('Greta', 'Oduya', 'H2');
  await screen.findByText('Confirmation #H2');
  await screen.findByRole('header', { name: /^(Harbour House|Tavrel Inn)/ });

  find.mockResolvedValue({ status: 'OK', retrieve: { ...retrieve, cancellation: 'X2' } as never });
  await act(async () => rootNavigationRef.navigate(Screens.Rooms));
  await act(async () => rootNavigationRef.goBack());
  await screen.findByText('Your reservation has been canceled.');
  await seeAllStays();
  await screen.findByText('Find a Stay');
  expect(readForm()).toEqual(['', '', '']);
});

test('a search that fails isn’t one that finds nothing, and neither loses what was typed', async () => {
  await open();
  await fireEventAsync.changeText(screen.getByLabelText(labels[0]!), 'Greta');
  expect(screen.getByTestId(StaysIds.searchButton)).toBeDisabled();

  find.mockRejectedValue(new Error('503'));
  await lookUp('Greta', 'Oduya', 'S2');
  const retry = await screen.findByRole('button', { name: 'Retry' });
  find.mockResolvedValue({ status: 'Error' });
  await fireEventAsync.press(retry);
  await screen.findByText('No Reservation Found');
  await fireEventAsync.press(screen.getByRole('button', { name: 'Try Again' }));
  await screen.findByText('Find a Stay');
  expect(readForm()).toEqual(['Greta', 'Oduya', 'S2']);
});

test('a stay that is found after the guest has left opens nothing', async () => {
  const answer: { send?: (found: RetrieveReservationResponse) => void } = {};
  find.mockReturnValue(new Promise((resolve) => (answer.send = resolve)));
  await open();
  await lookUp('Greta', 'Oduya', 'S3');
  await act(async () => rootNavigationRef.navigate(Screens.Rooms));
  await act(async () => answer.send?.({ status: 'OK', retrieve: { confirmation: 'S3' } as never }));
  expect(getRoute()?.name).toBe(Screens.Rooms);
});
