import { NavigationContainer } from '@react-navigation/native';
import { act, cleanupAsync, renderHookAsync, waitFor } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';

import { logout } from '@/auth/session/session';
import { behindChoice } from '@/booking/choice/behindChoice';
import { chooseRoom } from '@/booking/confirming/testing/chooseRoom';
import { useConfirmReservation } from '@/booking/confirming/useConfirmReservation';
import { readMemberLists } from '@/booking/stays/reservationLists';
import { buildCurrentStay } from '@/screens/stays/ModifyStay/buildCurrentStay';
import { useModifyReservation } from '@/screens/stays/ReviewChanges/request/useModifyReservation';
import { buildCancelReservationParamsFromReservation } from '@/screens/stays/shared/cancel/cancelRequests';
import { useCancelReservation } from '@/screens/stays/shared/cancel/useCancelReservation';
import { loyaltyService } from '@/services/loyaltyService';
import type { Reservation } from '@/services/reservations/types';
import { setSelectedRoomAndRate } from '@/store/slices/bookingSlice';
import { selectOpenChanges, selectOpenOrders, setOpenChanges, setOpenOrders } from '@/store/slices/ordersSlice';
import { store } from '@/store/store';

import { connectToCompany } from '../../jest/connectToCompany';
import { endTrouble, makeTrouble } from '../../jest/makeTrouble';
import { offerStay } from '../../jest/offerStay';
import { Providers } from '../../jest/renderComponent';
import { signInAs } from '../../jest/signInAs';
import { stopClock } from '../../jest/stopClock';

const company = connectToCompany();
let stay: Reservation;

beforeAll(async () => {
  stopClock('2026-05-04T12:00:00');
  await signInAs(company, 'greta@guests.example');
  [stay] = readMemberLists(await loyaltyService.getMemberReservations()).future as [Reservation];
  await chooseRoom(company);
  const { selectedRoom: room, selectedRate: rate } = store.getState().booking;
  const details = { roomName: null, currencyCode: 'USD', language: 'en-us' };
  const currentStay = buildCurrentStay({ reservation: stay, ...details }, (key) => key);
  store.dispatch(setSelectedRoomAndRate({ room: room!, rate: rate!, stay: offerStay(), currentStay }));
});
beforeEach(() => void jest.spyOn(console, 'error').mockImplementation());
afterEach(async () => {
  await cleanupAsync();
  await endTrouble(company);
});
afterAll(logout);

const orderAnswer = (errorCode: string, errorText?: string) => ({ status: 'Error', errorCode, errorText, hit: '1' });
const otherAnswer = (code: number, errmsg: string) => ({
  status: 'Error',
  errmsg: `${errmsg} `,
  statusCode: code,
  errorCode: null,
  errorMessage: String(code),
});

function Screen({ children }: { children: ReactNode }) {
  const [Chosen] = useState(() => behindChoice(() => children));
  return (
    <Providers>
      <NavigationContainer>
        <Chosen />
      </NavigationContainer>
    </Providers>
  );
}

const notChanged = "We couldn't complete this change. Please try again.";
const soldOut = 'The room or rate you selected is no longer available. Please choose another.';
const bookedPerhaps = 'We got no answer, so your room may be booked. Please look under Stays before you try again.';
const changedPerhaps = expect.stringContaining('your stay may have changed');
const canceledPerhaps = expect.stringContaining('your stay may have been canceled');
const lost = [bookedPerhaps, changedPerhaps, canceledPerhaps];

/**
 * Status and body of an answer. What becomes of an order and of a change: it is over, kept with its id, or open, so that
 * the guest is asked before the next one. What is read by who orders, who changes and who cancels.
 */
test.each<[number, unknown, 'over' | 'kept' | 'open', string[]]>([
  [200, orderAnswer('331', 'Declined.'), 'over', ['Declined.', notChanged, 'Declined.']],
  [400, orderAnswer('331', 'Declined.'), 'over', ['Declined.', notChanged, 'Declined.']],
  [200, otherAnswer(322, 'No room left.'), 'over', ['No room left.', soldOut, 'No room left.']],
  [400, otherAnswer(322, 'No room left.'), 'over', ['No room left.', soldOut, 'No room left.']],
  [200, otherAnswer(326, 'Too late.'), 'over', ['Too late.', notChanged, 'Too late.']],

  [200, orderAnswer('500', 'Declined.'), 'kept', ['Declined.', notChanged, 'Declined.']],
  [200, orderAnswer('525', 'Declined.'), 'kept', ['Declined.', notChanged, 'Declined.']],
  [200, otherAnswer(525, 'Declined.'), 'kept', ['Declined.', notChanged, 'Declined.']],
  [500, otherAnswer(599, 'Declined.'), 'kept', ['Declined.', notChanged, 'Declined.']],
  [500, { errorText: 'Declined.' }, 'kept', ['Declined.', notChanged, 'Declined.']],
  [503, { message: 'Busy' }, 'kept', ['An unknown error has occurred', notChanged, 'Busy']],

  [200, orderAnswer('525'), 'open', lost],
  [200, orderAnswer('525', '525'), 'open', lost],
  [200, orderAnswer('504', 'Timeout'), 'open', lost],
  [200, otherAnswer(502, 'Bad Gateway'), 'open', lost],
  [200, otherAnswer(448, 'System error'), 'open', lost],
  [500, { message: 'Internal Server Error' }, 'open', lost],
  [504, orderAnswer('331', 'Declined.'), 'open', lost],
  [525, { errmsg: 'TLS handshake failed' }, 'open', lost],
])('after %d %j an order or a change is %s, and its guest learns why', async (status, body, end, expected) => {
  store.dispatch(setOpenOrders([]));
  store.dispatch(setOpenChanges([]));
  await makeTrouble(company, { path: '/TQRServices/services/booking', kind: 'httpError', status, body });
  // Whoever looks the stay up finds it as it was.
  await makeTrouble(company, { path: '/TQRServices/services/booking/retrieveReservation', kind: 'slow', delayMs: 0 });

  const messages: string[] = [];
  const read = (place: number) => (message: string) => void (messages[place] = message);
  const useGuest = () => [
    useConfirmReservation({ onConfirmed: jest.fn(), onFailed: read(0) }).confirmReservation,
    useModifyReservation(stay, { onSuccess: jest.fn(), onError: read(1) }).modifyReservation,
    useCancelReservation(jest.fn(), read(2)).cancelReservation,
  ];
  const { result } = await renderHookAsync(useGuest, { wrapper: Screen });
  const [order, change, cancel] = result.current as [() => void, () => void, (request: object) => void];
  await act(async () => {
    order();
    change();
    cancel(buildCancelReservationParamsFromReservation(stay, 'en-us'));
  });
  await waitFor(() => expect([...messages]).toEqual(expected));

  const [openOrder] = selectOpenOrders(store.getState());
  const [openChange] = selectOpenChanges(store.getState());
  expect(openOrder ? (openOrder.isUntouched ? 'kept' : 'open') : 'over').toBe(end);
  expect(openChange ? (openChange.isLost ? 'open' : 'kept') : 'over').toBe(end);
});
