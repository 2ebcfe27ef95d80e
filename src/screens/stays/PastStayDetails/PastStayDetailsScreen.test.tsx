/*
 * Tests the page of a past stay: its price and room, booking the hotel again, and what is shown
 * when the stay can't be loaded or found. Most tests prepare the member's list, open the page by
 * confirmation number and read the rendered texts. Each test begins signed in and ends signed out;
 * the one for a guest without an account signs out first and passes the reservation along.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { logout } from '@/auth/session/session';
import { defer } from '@/auth/testing/defer';
import { makeReservation } from '@/booking/stays/testing/makeReservation';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import { bookingService } from '@/services/bookingService';
import { loyaltyService } from '@/services/loyaltyService';
import type { Reservation, RetrieveReservationResponse } from '@/services/reservations/types';
import { getToday, getTomorrow } from '@/store/slices/bookingDates';
import { store } from '@/store/store';

import { connectToCompany } from '../../../../jest/connectToCompany';
import { readTexts } from '../../../../jest/readTexts';
import { renderScreen } from '../../../../jest/renderScreen';
import { signInAs } from '../../../../jest/signInAs';
import { PastStayDetailsScreen } from './PastStayDetailsScreen';

// Replaced by a bare mock, so that the events sent can be read back from its calls.
jest.mock('@/platform/experiencePlatform/experiencePlatform', () => ({ experiencePlatform: { sendEvent: jest.fn() } }));

const company = connectToCompany();
const getReservations = jest.spyOn(loyaltyService, 'getMemberReservations');

/**
 * Makes the member's list consist of the given stays, all of them past.
 */
const answerWith = (...past: Reservation[]) =>
  getReservations.mockResolvedValue({
    success: true,
    statusCode: 200,
    body: { zonRewardsNumber: '', channel: '', property: {}, reservations: { all: past, past } },
  });

/**
 * Rooms is registered as well because booking again navigates there.
 */
const open = (confirmationNumber: string, reservation?: Reservation) =>
  renderScreen(PastStayDetailsScreen, Screens.PastStayDetails, { confirmationNumber, reservation }, [Screens.Rooms]);

// Returns the promise of the sign-in, so a test doesn't start before it is done.
beforeEach(() => {
  jest.spyOn(console, 'info').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
  return signInAs(company, 'greta@guests.example');
});
afterEach(() => logout());

test('a stay’s nights and taxes add up to its total', async () => {
  // The revenue covers two nights at 63, which makes 126; with 15.76 in taxes the total is 141.76.
  const money = { roomRate: '63', roomRevenue: '126', totalTaxAmount: '15.76' };
  const rooms = { ...money, roomTitle: 'One King', noOfAdults: '2', noOfChildren: '1', rateDesc: 'Member Rate' };
  // The second stay is the one opened, so the page has to pick by number and not take the first.
  answerWith(makeReservation('80'), makeReservation('81', { rooms }));
  await open('81');
  await screen.findByText('Member Rate');
  expect(readTexts()).toEqual(
    expect.arrayContaining(['One King\n2 Adults, 1 Child', '$126.00 USD', '$15.76 USD', '$141.76 USD']),
  );
});

test('where the member’s list doesn’t name the room, the hotel does', async () => {
  // Held back until the test resolves it, so the page can be looked at while the room's name is
  // still unknown.
  const answer = defer<RetrieveReservationResponse>();
  jest.spyOn(bookingService, 'retrieveReservation').mockReturnValueOnce(answer.promise);
  const rooms = { roomTitle: '', noOfAdults: '2', rateDesc: 'Member Rate', roomRevenue: '126' };
  answerWith(makeReservation('83', { rooms }));
  await open('83');
  // A non-breaking space stands in the line of the room's name and keeps its height.
  await waitFor(() => expect(readTexts()).toContain('\u00A0\n2 Adults')); // so that nothing below moves later
  // Wrapped in act so that the updates the answer sets off are done before the test goes on.
  await act(async () => answer.resolve({ retrieve: { rooms: [{ Description: 'One King' }] } } as never));
  await screen.findByText('One King\n2 Adults');
  expect(readTexts()).toEqual(expect.arrayContaining(['Member Rate', '$126.00 USD']));
});

test('whoever isn’t signed in reads of the hotel and the price what the service tells of the stay', async () => {
  // Undoes the sign-in of beforeEach. The reservation has to come with the route then, as there is
  // no member's list to find it in.
  await logout();
  // Points and money together read as one price: 5000 and 56.20 become "5,000 Points + 56.20 EUR".
  const room = { Description: 'One King', CurrencyCode: 'EUR', points: 5000, TotalAfterTax: '56.20' };
  jest.spyOn(bookingService, 'retrieveReservation').mockResolvedValueOnce({
    status: 'OK',
    retrieve: { rooms: [room], property: { hotelName: 'Zandoro Pier' } },
  } as RetrieveReservationResponse);
  await open('82', makeReservation('82'));
  await screen.findByText('Zandoro Pier');
  expect(readTexts()).toEqual(expect.arrayContaining(['One King', '5,000 Points + 56.20 EUR']));
});

test('the hotel of a stay can be booked again for tonight', async () => {
  // Takes the spy off, so this test works with a stay from the service's own list.
  getReservations.mockRestore();
  const { body } = await loyaltyService.getMemberReservations();
  // The body has more than one shape, so it is checked for reservations before the first past stay
  // is taken.
  const [stay] = 'reservations' in body ? (body.reservations.past ?? []) : [];
  await open(stay?.confirmationNumber ?? '');
  fireEvent.press(await screen.findByRole('button', { name: 'Book Again' }));
  await waitFor(() => expect(rootNavigationRef.getCurrentRoute()?.name).toBe(Screens.Rooms));
  const { propertyCode } = stay?.rooms ?? {};
  const { selectedProperty, startDate, endDate } = store.getState().booking;
  expect(selectedProperty).toMatchObject({ hotelCode: propertyCode, hotelName: expect.stringContaining('Zandoro') });
  // The new booking runs from today to tomorrow, whatever the dates of the old stay were.
  expect([startDate, endDate]).toEqual([getToday(), getTomorrow()]);
  // Looks at the last event sent, as opening the page may have sent others before.
  expect(jest.mocked(experiencePlatform.sendEvent).mock.lastCall?.[0]).toMatchObject({
    buttonClick: { buttonText: 'Book Again', componentDescription: 'Past Stays' },
  });
});

test('stays that don’t come can be asked for again, and one that isn’t among them is said to be missing', async () => {
  // Spied on anew because the test before restored the method. After the two rejections the spy
  // falls through to the real method, whose list has no stay with this number.
  jest
    .spyOn(loyaltyService, 'getMemberReservations')
    .mockRejectedValueOnce(new Error())
    .mockRejectedValueOnce(new Error());
  await open('none');
  fireEvent.press(await screen.findByRole('button', { name: 'Retry' }));
  await screen.findByText("We can't find this reservation");
  // Once the list has arrived, asking again wouldn't help, so the button is gone.
  expect(screen.queryByRole('button', { name: 'Retry' })).toBeNull();
});
