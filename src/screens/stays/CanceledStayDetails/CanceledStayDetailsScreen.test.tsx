/*
 * Renders the canceled stay's page against a stubbed lookup of the reservation and compares the
 * texts a guest would read. The first two tests pass the reservation as a route param, so the
 * lookup alone decides what is said about room, taxes and price. The last one gives only a
 * confirmation number and leaves the page to find the stay in the member's list.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { logout } from '@/auth/session/session';
import { makeReservation } from '@/booking/stays/testing/makeReservation';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { bookingService } from '@/services/bookingService';
import { loyaltyService } from '@/services/loyaltyService';
import type { Reservation, RetrievedRoom, RetrieveReservationResponse } from '@/services/reservations/types';
import { store } from '@/store/store';

import { connectToCompany } from '../../../../jest/connectToCompany';
import { readTexts } from '../../../../jest/readTexts';
import { renderScreen } from '../../../../jest/renderScreen';
import { signInAs } from '../../../../jest/signInAs';
import { CanceledStayDetailsScreen } from './CanceledStayDetailsScreen';

const company = connectToCompany();
const retrieve = jest.spyOn(bookingService, 'retrieveReservation');

const answerWith = (room: Partial<RetrievedRoom>) =>
  retrieve.mockResolvedValue({
    status: 'OK',
    retrieve: { rooms: [room], property: { hotelName: 'Zandoro Pier' } },
  } as RetrieveReservationResponse);

const open = (reservation?: Reservation, confirmationNumber = '7') =>
  renderScreen(CanceledStayDetailsScreen, Screens.CanceledStayDetails, { confirmationNumber, reservation }, [
    Screens.Rooms,
  ]);

const canceled = { status: 'Cancelled', cancellationNumber: 'C-7', cancellationDate: '2026-05-02' } as const;

beforeEach(() => {
  jest.spyOn(console, 'info').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
});
// The stubbed answer and the signed-in member would otherwise reach the next test.
afterEach(async () => {
  retrieve.mockReset();
  await logout();
});

const nights = { effectiveDate: '2026-07-01', expireDate: '2026-07-03' };

// Taxes are added up over the list, with or without a dollar sign: 10.50 + 2.25 = 12.75. A tax
// with dates counts for each day from the first to the last, both included: 1 to 3 July is three
// times 2.10, so 6.30. An empty list shows as $0.00. Points stand alone when the money is zero and
// are joined with it when it isn't.
test.each<[string, Partial<RetrievedRoom>, string[]]>([
  ['one guest', { Description: 'One King', nAdults: 1, nChildren: '0' }, ['One King\n1 Adult']],
  ['a family', { Description: 'One King', nAdults: 2, nChildren: '1' }, ['One King\n2 Adults, 1 Child']],
  ['children alone', { nAdults: 0, nChildren: '2' }, ['2 Children']],
  [
    'taxes',
    { taxList: [{ taxPercent: '$10.50' }, { taxPercent: '2.25' }], TotalAfterTax: '112.75' },
    ['$12.75 USD', '$112.75 USD'],
  ],
  ['a tax of each night', { taxList: [{ taxPercent: '2.10', ...nights }], CurrencyCode: 'EUR' }, ['6.30 EUR']],
  ['no tax at all', { taxList: [] }, ['$0.00 USD']],
  ['points alone', { points: 30_000, TotalBeforeTax: '0.00', TotalAfterTax: '0.00' }, ['30,000 Points']],
  ['points and cash', { points: 5000, TotalAfterTax: '56.20' }, ['5,000 Points + $56.20 USD']],
])('what was booked: %s', async (_name, room, texts) => {
  answerWith(room);
  await open(makeReservation('7', canceled));
  // The page shows a spinner until the lookup is done, so once this text is there the others can
  // be read directly.
  await screen.findByText('Estimated fees');
  screen.getByText('Cancellation #C-7');
  expect(readTexts()).toEqual(expect.arrayContaining([...texts, 'Canceled on May 2, 2026', 'Zandoro Pier']));
});

test('without the service’s answer the stay still shows, and the rest can be asked for again', async () => {
  retrieve.mockRejectedValue(new Error('No network'));
  await open(makeReservation('7', canceled));
  await screen.findByText("We couldn't load what you had booked.");
  screen.getByText('Canceled on May 2, 2026');
  // The answer has to change before the press, because the press starts the new lookup.
  answerWith({ ratePlanDesc: 'Member Rate' });
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  await screen.findByText('Member Rate');
  expect(screen.queryByRole('button', { name: 'Retry' })).toBeNull();
});

test('a member’s canceled stay opens by its confirmation number, whether or not it has another', async () => {
  // Puts the real method back, so the lookup goes through the service again; a later test that
  // needs a stub must spy anew.
  retrieve.mockRestore();
  await signInAs(company, 'greta@guests.example');
  const { body } = await loyaltyService.getMemberReservations();
  if (!('reservations' in body)) throw new Error('No stays');
  const [stay] = body.reservations.cancelled ?? [];
  // The wanted stay comes second, after one with another number, so taking the first of the list
  // would fail.
  const nameless = makeReservation('6', { status: 'Cancelled' });
  const reservations = { ...body.reservations, cancelled: [nameless, { ...stay!, cancellationNumber: '' }] };
  jest
    .spyOn(loyaltyService, 'getMemberReservations')
    .mockResolvedValue({ success: true, statusCode: 200, body: { ...body, reservations } });
  await open(undefined, stay?.confirmationNumber);
  fireEvent.press(await screen.findByRole('button', { name: 'Book Again' }));
  await waitFor(() => expect(rootNavigationRef.getCurrentRoute()?.name).toBe(Screens.Rooms));
  expect(store.getState().booking.selectedProperty?.hotelCode).toBe(stay?.rooms.propertyCode);
});
