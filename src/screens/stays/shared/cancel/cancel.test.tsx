/*
 * Runs the cancellation flow against a mock company and follows what the guest sees: the question,
 * the toast or the confirmation page. A small component stands under the stay page's route and
 * calls the real hook, while the alert is a mock whose buttons the tests press themselves. Each
 * flow test opens a stay, presses Cancel and says yes, with troubles set up for the paths that
 * should fail. The opened stay and its kind of rooms are shared variables, so they must be set
 * before the component renders.
 */
import { StackActions } from '@react-navigation/native';
import { act, cleanupAsync, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AxiosError } from 'axios';
import { Button, Text } from 'react-native';

import { logout } from '@/auth/session/session';
import { extendStay } from '@/booking/stays/testing/extendStay';
import { makeReservation } from '@/booking/stays/testing/makeReservation';
import { useGetMemberReservations } from '@/booking/stays/useGetMemberReservations';
import type { StayRooms } from '@/booking/stays/useOtherRooms';
import type { ConfirmationParams } from '@/navigation/bookingParams';
import { waitForOrders } from '@/navigation/heldScreens';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { showAlert } from '@/platform/alert/showAlert';
import { bookingService } from '@/services/bookingService';
import { cancelReservation } from '@/services/reservations/cancelReservation';
import type { CancelReservationResponse, Reservation } from '@/services/reservations/types';
import { queryClient } from '@/store/queryClient';
import { QueryKeys } from '@/store/queryKeys';
import { setEnvironment } from '@/store/slices/appSlice';
import { setOpenChanges } from '@/store/slices/ordersSlice';
import { clearToast } from '@/store/slices/toastSlice';
import { store } from '@/store/store';

import { connectToCompany } from '../../../../../jest/connectToCompany';
import { findStayToCome } from '../../../../../jest/findStayToCome';
import { endTrouble, makeTrouble } from '../../../../../jest/makeTrouble';
import { renderScreen } from '../../../../../jest/renderScreen';
import { signInAs } from '../../../../../jest/signInAs';
import type { Trouble } from '../../../../../mock-server/trouble';
import { buildCancellationConfirmationCard } from './buildCancellationConfirmationCard';
import { buildCancelReservationParamsFromBooking, buildCancelReservationParamsFromReservation } from './cancelRequests';
import { useCancelReservationFlow } from './useCancelReservationFlow';

// No dialog appears; the recorded arguments hold the message and the buttons.
jest.mock('@/platform/alert/showAlert', () => ({ showAlert: jest.fn() }));

const company = connectToCompany();
/**
 * The spy lets calls through to the mock company, except where a test sets an answer for one call.
 */
const cancel = jest.spyOn(bookingService, 'cancelReservation');
const path = '/TQRServices/services/booking/cancelReservation';

const party = { adults: 2, children: 0 };
/**
 * Filled by openStay; the component reads it while rendering and would fail without it.
 */
let stay: Reservation;
/**
 * A test that wants another value sets it before openStay, as changing it causes no new render.
 */
let stayRooms: StayRooms = 'single';
function Stay() {
  const { reservations } = useGetMemberReservations();
  const { handleCancelReservationPress, isLoading } = useCancelReservationFlow({
    confirmationNumber: stay.confirmationNumber,
    stayRooms,
    confirmationCardDetails: { ...party, propertyName: 'Zandoro Pier', propertyCity: 'Orlando', isInstantHold: false },
    buildCancelReservationParams: () => buildCancelReservationParamsFromReservation(stay, 'en-us'),
    // Throws on purpose: the confirmation page has to follow even when reporting fails.
    onCancellationSuccess: () => {
      throw new Error('No analytics');
    },
  });
  return (
    <>
      <Button onPress={handleCancelReservationPress} title="Cancel" />
      <Text>{isLoading ? 'Sending' : `${reservations.future?.length ?? 0} to come`}</Text>
    </>
  );
}

/**
 * The order counts: the reset gives each test fresh bookings, the sign-in opens the member's list,
 * and the stay is found before the component needs it.
 */
async function openStay() {
  await company.request('/mock/reset', { method: 'POST' });
  await signInAs(company, 'greta@guests.example');
  stay = await findStayToCome();
  // Confirmation and Tabs are named too, because the tests navigate to them.
  await renderScreen(Stay, Screens.UpcomingStayDetails, { confirmationNumber: '' }, [
    Screens.Confirmation,
    Screens.Tabs,
  ]);
  // Until the list has come the text reads '0 to come', which this pattern refuses.
  await screen.findByText(/[1-9] to come/);
}

/**
 * Presses the second button of the latest alert. The recorded alert remains, so a test can say yes
 * again without pressing Cancel anew. With no alert recorded it does nothing, and the failure
 * shows only in a later expectation.
 */
const sayYes = () => jest.mocked(showAlert).mock.lastCall?.[2]?.[1]?.onPress?.();
const getRoute = () => rootNavigationRef.getCurrentRoute();

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
  // Forgets the counted calls but keeps the spy in place.
  cancel.mockClear();
  stayRooms = 'single';
});
// The component is unmounted first, so that ending the trouble and logging out can't set off
// updates in a page still on show.
afterEach(async () => {
  await cleanupAsync();
  await endTrouble(company);
  await logout();
  // The toast lives in the shared store, where the next test could take an old message for its
  // own.
  store.dispatch(clearToast());
});

// The second case loses the answer to the request; the outcome has to be the same as without
// trouble.
test.each(['', 'lost'] as const)('two presses cancel a stay once, and its page follows (%j)', async (trouble) => {
  await openStay();
  const profile = [QueryKeys.GET_MEMBER_PROFILE] as const;
  // There must be a cached profile, or there would be no query state to find invalidated at the
  // end.
  queryClient.setQueryData(profile, {});
  if (trouble) await makeTrouble(company, { path, kind: trouble });
  fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  // The first press may only ask; nothing is sent until the guest agrees.
  expect(cancel).not.toHaveBeenCalled();
  expect(jest.mocked(showAlert).mock.lastCall?.[2]?.[1]).toMatchObject({ text: 'Yes', isLastStep: true });
  // Both answers fall into one act, so the second comes before the page could show that sending
  // has begun.
  await act(async () => {
    sayYes();
    sayYes();
  });
  await waitFor(() => expect(getRoute()?.name).toBe(Screens.Confirmation));
  expect(cancel).toHaveBeenCalledTimes(1);
  const { cancellationConfirmation } = (getRoute()?.params ?? {}) as ConfirmationParams;
  const { confirmationNumber, rooms } = stay;
  // The mock company is asked itself, so the number on the card is compared with the booking and
  // not with the flow's own answer.
  const { retrieve } = await bookingService.retrieveReservation({ ...rooms, confirmation: confirmationNumber });
  expect(cancellationConfirmation).toMatchObject({
    confirmationCode: confirmationNumber,
    card: { propertyName: 'Zandoro Pier', cancellationConfirmationNumber: retrieve?.cancellation },
  });
  expect(retrieve?.cancellation).not.toBe('');
  expect(queryClient.getQueryState(profile)?.isInvalidated).toBe(true); // points that paid for it are back
});

// A refusal can come as an HTTP error or as a status 200 whose body says Error. Both must leave
// the guest on the stay's page with the reason given.
test.each<[string, Partial<Trouble>]>([
  ['Service Unavailable', {}],
  ['Too late', { status: 200, body: { status: 'Error', errorText: 'Too late' } }],
])('a stay that couldn’t be canceled stays, and the guest learns why: %s', async (reason, answer) => {
  await openStay();
  await makeTrouble(company, { path, kind: 'httpError', ...answer });
  fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  await act(async () => sayYes());
  await waitFor(() => expect(store.getState().toast.toast?.message).toBe(reason));
  expect(getRoute()?.name).toBe(Screens.UpcomingStayDetails);
  await endTrouble(company);
  // With the trouble gone the same question is answered again: a refusal must not block a second
  // try.
  await act(async () => sayYes());
  await waitFor(() => expect(getRoute()?.name).toBe(Screens.Confirmation));
});

test('a cancellation may still be carried out after its answer was lost, and the next press finds it', async () => {
  await openStay();
  // The call is rejected before it reaches the mock company, so at this point the booking still
  // stands there and the flow can't tell.
  cancel.mockRejectedValueOnce(new AxiosError('timeout', AxiosError.ECONNABORTED));
  fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  await act(async () => sayYes());
  await waitFor(() => expect(store.getState().toast.toast?.message).toMatch(/your stay may have been canceled/));
  // Sent past the flow, as a request that was carried out late; the next yes then meets a stay
  // already canceled.
  await cancelReservation(buildCancelReservationParamsFromReservation(stay, 'en-us'));
  await act(async () => sayYes());
  await waitFor(() => expect(getRoute()?.name).toBe(Screens.Confirmation));
});

test('a stay that may have a new number isn’t called canceled because its old one is', async () => {
  store.dispatch(setEnvironment('local')); // where nothing was canceled yet
  await openStay();
  const { confirmationNumber } = stay;
  // Makes the mock company mark the old number as canceled when a stay is changed, which looks
  // just like a real cancellation.
  await company.request('/mock/changes', { method: 'POST', body: JSON.stringify({ oldNumber: 'canceled' }) });
  await extendStay(company, stay);
  // The wish begins with the stay's number, which ties this lost change to the stay being
  // canceled.
  const change = { wish: `${confirmationNumber} longer`, id: 'change-1', isLost: true, sentOn: '2026-05-04' };
  store.dispatch(setOpenChanges([change]));
  fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  await act(async () => sayYes());
  // The old number is canceled, yet the booking may live on under a new one, so the guest gets the
  // refusal and no confirmation.
  await waitFor(() => expect(store.getState().toast.toast?.message).toBe('This reservation cannot be canceled.'));
  // The store outlives the test, so the open change is taken out again.
  store.dispatch(setOpenChanges([]));
});

/**
 * Says yes and gives back the toast that follows. The old toast is cleared first, since the same
 * message may come twice. While there is none, reading its message throws, and waitFor tries
 * again.
 */
const readAnswer = async () => {
  store.dispatch(clearToast());
  await act(async () => sayYes());
  return waitFor(() => store.getState().toast.toast!.message);
};

test('a stay whose change and cancellation got no answer isn’t said to stand, however often it is canceled', async () => {
  store.dispatch(setEnvironment('local'));
  await openStay();
  const change = { wish: `${stay.confirmationNumber} longer`, id: 'change-1', isLost: true, sentOn: '2026-05-04' };
  store.dispatch(setOpenChanges([change]));
  // Only one answer is lost, so the second yes does get a reply from the service.
  await makeTrouble(company, { path, kind: 'lost', times: 1 });
  fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  expect(await readAnswer()).toMatch(/your stay may have been canceled/);
  expect(await readAnswer()).toMatch(/your stay may have been canceled/); // it can't be canceled again
  store.dispatch(setOpenChanges([]));
});

// Four ways to learn nothing: no details given, two server errors, and a status 200 that carries a
// web page in place of an answer.
test.each<Partial<Trouble>>([
  {},
  { status: 500 },
  { status: 502, body: { message: 'Bad Gateway' } },
  { status: 200, body: '<html>We are working on it</html>' },
])(
  'while nobody can know whether a stay is canceled, the guest is told so, and the list tells it (%j)',
  async (answer) => {
    await openStay();
    // Takes the count out of the shown text: '3 to come' gives '3', and '2 to come' is awaited
    // below.
    const [, count = ''] = /^(\d+) to come/.exec(String(screen.getByText(/to come/).props.children)) ?? [];
    await makeTrouble(company, { path, kind: 'lost', ...answer });
    // Looking the stay up fails as well, so the flow has no second way to find out.
    await makeTrouble(company, { path: '/TQRServices/services/booking/retrieveReservation', kind: 'httpError' });
    fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
    await act(async () => sayYes());
    await waitFor(() => expect(store.getState().toast.toast?.message).toMatch(/your stay may have been canceled/));
    await screen.findByText(`${Number(count) - 1} to come`);
    // What was canceled can't be canceled again: that is no proof that it stands.
    store.dispatch(clearToast());
    // Now the service answers clearly that it can't cancel, and still the message has to stay
    // uncertain.
    await makeTrouble(company, { path, kind: 'serviceError', body: { status: 'Error', errorText: 'Not possible' } });
    await act(async () => sayYes());
    await waitFor(() => expect(store.getState().toast.toast?.message).toMatch(/your stay may have been canceled/));
  },
);

test('nobody leaves before it is certain that the stay is canceled', async () => {
  await openStay();
  // A second page of the same kind goes on top, so that there is something to go back to.
  await act(async () =>
    rootNavigationRef.dispatch(StackActions.push(Screens.UpcomingStayDetails, { confirmationNumber: '2' })),
  );
  let answer!: (value: CancelReservationResponse) => void;
  // The answer is held until the test gives it, which keeps the cancellation under way for the
  // checks between.
  cancel.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  // Both pages may show a Cancel button; the last one belongs to the page on top.
  fireEvent.press(screen.getAllByRole('button', { name: 'Cancel' }).at(-1)!);
  await act(async () => sayYes());
  const openLink = jest.fn();
  // Stands for a link that has to wait until open orders are done.
  const link = waitForOrders().then(openLink);
  // Going back must have no effect now: the route still carries number '2' afterwards.
  await act(async () => rootNavigationRef.goBack());
  expect(getRoute()?.params).toEqual({ confirmationNumber: '2' });
  expect(openLink).not.toHaveBeenCalled();
  await act(async () => answer({ status: 'OK', cancellation: 'C7' }));
  await waitFor(() => expect(getRoute()?.name).toBe(Screens.Confirmation));
  // Ends only if the held link is let go once the answer is in.
  await act(() => link);
});

// Push leaves the stay's page below the new one, replace removes it. In both cases the yes comes
// when the asking page is no longer on top.
test.each(['push', 'replace'] as const)(
  'a link opens another page behind the question (%s): above it the guest reads that the stay is canceled',
  async (open) => {
    await openStay();
    fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
    await act(async () => rootNavigationRef.dispatch(StackActions[open](Screens.Tabs)));
    await act(async () => sayYes());
    await waitFor(() => expect(getRoute()?.name).toBe(Screens.Confirmation));
    expect(getRoute()?.params).toMatchObject({
      cancellationConfirmation: { confirmationCode: stay.confirmationNumber },
    });
    // The page next to the top is the one the link opened, so the confirmation was laid over it
    // and didn't take its place.
    expect(rootNavigationRef.getRootState()?.routes.at(-2)?.name).toBe(Screens.Tabs);
  },
);

test('who has booked several rooms together learns whom to call', async () => {
  stayRooms = 'several';
  await openStay();
  fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  // The title is skipped; message and buttons are the alert's second and third arguments.
  const [, message, buttons] = jest.mocked(showAlert).mock.lastCall ?? [];
  expect(message).toMatch(/^Online cancellation is only available for a single room\..* calling 800-555-0157\.$/);
  // The button's label uses non-breaking hyphens, so the number isn't split at a line's end, while
  // the message above has plain ones.
  expect(buttons?.map(({ text }) => text)).toEqual(['Close', 'Call 800\u2011555\u20110157']);
});

// Covers both builders: names lose the blanks typed after them, and days written year first are
// sent month first, with slashes.
test('the request names the stay as the service wants it', () => {
  const selectedProperty = { hotelCode: '06929', brand: 'TV' };
  const booked = { confirmationNumber: '7', startDate: '2026-07-01', endDate: '2026-07-03', language: 'en-us' };
  const guestInformation = { firstName: 'Greta ', lastName: 'Winther ', email: '' }; // as typed
  expect(
    buildCancelReservationParamsFromBooking({ ...booked, guestInformation, selectedProperty, reservationChannel: '' }),
  ).toEqual({
    firstName: 'Greta',
    lastName: 'Winther',
    confirmation: '7',
    checkinDate: '07/01/2026',
    checkoutDate: '07/03/2026',
    hotelCode: '06929',
    hotelBrand: 'TV',
    reservationChannel: 'mobile',
    language: 'en-us',
    deviceType: 'mobileapp',
  });
  // A channel that is already known is kept by both builders and not replaced by 'mobile'.
  const fromLink = { ...booked, guestInformation, selectedProperty, reservationChannel: 'mail' };
  const listed = makeReservation('7', { rooms: { channel: 'mail', email: 'greta@guests.example' } });
  expect(buildCancelReservationParamsFromBooking(fromLink).reservationChannel).toBe('mail');
  expect(buildCancelReservationParamsFromReservation(listed, 'en-us')).toMatchObject({
    email: 'greta@guests.example',
    reservationChannel: 'mail',
  });
});

test('the address is one line of what is known', () => {
  // The city is empty and the state is missing; both must vanish without leaving a stray comma.
  const address = { propertyAddress: '1 Pier', propertyCity: '', propertyPostalCode: '32801' };
  const details = { ...address, ...party, isInstantHold: true };
  const cancellation = { cancellationConfirmationNumber: 'C7', cancelledAt: 'now' };
  expect(buildCancellationConfirmationCard(details, cancellation)).toMatchObject({
    propertyAddress: '1 Pier, 32801',
    isInstantHold: true,
    ...cancellation,
  });
});
