import { act, cleanupAsync, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { onlineManager } from '@tanstack/react-query';
import { Button, Text } from 'react-native';

import { getMemberReservationsQuery } from '@/auth/member/memberReservationsQuery';
import { logout } from '@/auth/session/session';
import { bookingService } from '@/services/bookingService';
import { loyaltyService } from '@/services/loyaltyService';
import { queryClient } from '@/store/queryClient';
import { store } from '@/store/store';

import { connectToCompany } from '../../../jest/connectToCompany';
import { renderComponent } from '../../../jest/renderComponent';
import { signInAs } from '../../../jest/signInAs';
import { renewLostOrders } from './orders';
import { chooseRoom } from './testing/chooseRoom';
import { type ConfirmedBooking, useConfirmReservation } from './useConfirmReservation';

let mockCount = 0; // outside a device there are no random ids, and all orders would be alike
jest.mock('@/platform/random/random', () => ({
  ...jest.requireActual<object>('@/platform/random/random'),
  makeUuid: () => `order-${(mockCount += 1)}`,
}));

const company = connectToCompany();
const confirm = jest.spyOn(bookingService, 'confirmReservation');
const path = '/TQRServices/services/booking/confirmReservation';

async function makeTrouble(kind: string, times = 1) {
  const headers = { 'Content-Type': 'application/json' };
  await company.request('/mock/trouble', { method: 'POST', headers, body: JSON.stringify({ path, kind, times }) });
}

let confirmed: ConfirmedBooking[] = [];
let messages: string[] = [];
function BookNow() {
  const { confirmReservation, isLoading } = useConfirmReservation({
    onConfirmed: (booking) => {
      confirmed.push(booking);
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

async function countStays() {
  const { body } = await loyaltyService.getMemberReservations();
  return 'reservations' in body ? body.reservations.all.length : 0;
}

const press = () => fireEvent.press(screen.getByRole('button', { name: 'Book Now' }));
async function order() {
  press();
  await waitFor(() => expect(confirmed.length + messages.length).toBe(1));
  await screen.findByText('Ready');
}

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date(2026, 4, 4, 12), doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  await company.request('/mock/reset', { method: 'POST' });
  [confirmed, messages] = [[], []];
  confirm.mockClear();
});
afterEach(async () => {
  await cleanupAsync();
  jest.useRealTimers();
  onlineManager.setOnline(true);
  await company.request('/mock/trouble', { method: 'DELETE' });
  await logout();
});

const lost = 'We got no answer, so your room may be booked. Please look under Stays before you try again.';

/** Trouble, rooms, presses at once; then stays more than before, and what the guest learns. */
test.each([
  ['', 1, 1, 1, undefined],
  ['', 2, 2, 2, undefined],
  ['lost', 1, 2, 1, undefined],
  ['lost', 2, 1, 2, undefined],
  ['httpError', 1, 1, 0, 'An unknown error has occurred'],
  ['serviceError', 1, 1, 0, 'An unknown error has occurred'],
])('trouble %j, %d room(s), %d press(es): %d stay(s)', async (trouble, rooms, presses, stays, message) => {
  await signInAs(company, 'greta@guests.example');
  await chooseRoom(company, rooms);
  const before = await countStays();
  await renderComponent(<BookNow />);
  if (trouble) await makeTrouble(trouble);
  if (presses === 2) press();
  await order();
  expect(confirm).toHaveBeenCalledTimes(1);
  expect(await countStays()).toBe(before + stays);
  expect(messages).toEqual(message ? [message] : []);
  expect(confirmed.map(({ confirmationNumbers }) => confirmationNumbers.length)).toEqual(stays ? [stays] : []);
});

test('each room that was booked is among the stays before the service is asked for them', async () => {
  await signInAs(company, 'greta@guests.example');
  await chooseRoom(company, 2);
  await renderComponent(<BookNow />);
  const { queryKey } = getMemberReservationsQuery(store.getState().auth.user?.membership_number ?? '');
  await order();
  const body = queryClient.getQueryData(queryKey)?.body;
  const future = body && 'reservations' in body ? body.reservations.future : undefined;
  expect(future?.map(({ confirmationNumber }) => confirmationNumber)).toEqual(confirmed[0]?.confirmationNumbers);
  // Whoever changes one of them would else book the others again.
  expect(future?.map(({ rooms }) => [rooms.noOfRooms, rooms.noOfAdults])).toEqual([
    ['1', '1'],
    ['1', '1'],
  ]);
});

test('without a network nothing is sent later on, and the next press books', async () => {
  await signInAs(company, 'greta@guests.example');
  await chooseRoom(company);
  const before = await countStays();
  await renderComponent(<BookNow />);
  onlineManager.setOnline(false);
  confirm.mockRejectedValueOnce(new TypeError('Network request failed'));
  await order();
  expect(messages).toEqual(['Please check your internet connection.']);
  messages = [];
  await act(async () => onlineManager.setOnline(true));
  expect(await countStays()).toBe(before);
  await order();
  expect(await countStays()).toBe(before + 1);
});

test('a guest whose answer was lost learns where to look, and a second try is the same order', async () => {
  await chooseRoom(company);
  await renderComponent(<BookNow />);
  await makeTrouble('lost');
  await order();
  expect(messages[0]).toContain('Its confirmation would come to greta@guests.example.');
  messages = [];
  await order();
  expect(confirmed).toHaveLength(1);
  const [first, second] = confirm.mock.calls;
  expect(second?.[1]).toBe(first?.[1]);
});

test('of what a guest has booked only the hotel is kept, for nobody would renew the stay', async () => {
  await chooseRoom(company);
  await renderComponent(<BookNow />);
  await order();
  expect(confirmed[0]?.reservations).toHaveLength(1);
  const body = queryClient.getQueryData(getMemberReservationsQuery('').queryKey)?.body;
  expect(body).toMatchObject({ reservations: { all: [], future: [] } });
  const [hotel] = Object.values(body && 'property' in body ? body.property : {});
  expect(hotel?.propertyName).toBe(store.getState().booking.selectedProperty?.hotelName);
  expect(hotel?.imgurl).toBeUndefined(); // an empty one would count as its picture
});

test('after a cancellation at the hotel, the same order again is a new one', async () => {
  await chooseRoom(company);
  await renderComponent(<BookNow />);
  await makeTrouble('lost');
  await order();
  messages = [];
  renewLostOrders(String(confirm.mock.calls[0]?.[0].propertyID));
  await order();
  expect(confirmed).toHaveLength(1);
  const [first, second] = confirm.mock.calls;
  expect(second?.[1]).not.toBe(first?.[1]);
});

test('a stay just like it, booked before, is no proof of a booking', async () => {
  await signInAs(company, 'greta@guests.example');
  await chooseRoom(company);
  await renderComponent(<BookNow />);
  await order();
  confirmed = [];
  const { AxiosError } = jest.requireActual<typeof import('axios')>('axios');
  confirm.mockRejectedValueOnce(new AxiosError('timeout', AxiosError.ECONNABORTED));
  await order();
  expect(messages).toEqual([lost]);
});
