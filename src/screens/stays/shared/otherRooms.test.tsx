/*
 * Checks what a guest reads about the other rooms of a booking before changing or cancelling one
 * room. Each row of the table sets the member's list, the stay's own record and the hotel's
 * answer; useOtherRooms makes one verdict of them, which goes to both the change and the
 * cancellation. The test presses the two buttons, reads the text given to the mocked alert, and
 * looks at the current route to see whether the change has opened. Each row ends by unmounting,
 * logging out and clearing the queries, so that the next one starts without its data.
 */
import { act, cleanupAsync, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Button } from 'react-native';

import { logout } from '@/auth/session/session';
import { makeReservation } from '@/booking/stays/testing/makeReservation';
import { useOtherRooms } from '@/booking/stays/useOtherRooms';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { showAlert } from '@/platform/alert/showAlert';
import { loyaltyService } from '@/services/loyaltyService';
import type { Reservation, RetrievedReservation } from '@/services/reservations/types';
import { queryClient } from '@/store/queryClient';

import { connectToCompany } from '../../../../jest/connectToCompany';
import { renderScreen } from '../../../../jest/renderScreen';
import { signInAs } from '../../../../jest/signInAs';
import { useCancelReservationFlow } from './cancel/useCancelReservationFlow';
import { useModifyReservation } from './useModifyReservation';

jest.mock('@/platform/alert/showAlert', () => ({ showAlert: jest.fn() }));

const company = connectToCompany();
const getReservations = jest.spyOn(loyaltyService, 'getMemberReservations');

/**
 * The first two share the itinerary number 'I' with the stay under test, which ties them to its
 * booking. The stranger isn't given that number.
 */
const other = makeReservation('8', { itineraryNumber: 'I' });
const canceled = makeReservation('8', { itineraryNumber: 'I', status: 'Cancelled' });
const stranger = makeReservation('9');
/**
 * A room with this number counts as cancelled, so [gone, {}] leaves one room.
 */
const gone = { cancelConfirmNumber: 'C1' };

/** What the guest then reads. */
async function press(name: string) {
  // Cleared first, so the last call can only stem from this press. If the press shows no alert,
  // the result is undefined.
  jest.mocked(showAlert).mockClear();
  await act(async () => fireEvent.press(screen.getByRole('button', { name })));
  return jest.mocked(showAlert).mock.lastCall?.[1];
}

interface Known {
  /** The member's stays beside this one; missing for a guest. */
  list?: { future?: Reservation[]; cancelled?: Reservation[] } | 'failed';
  stay?: Parameters<typeof makeReservation>[1];
  /** As the hotel tells them. */
  rooms?: RetrievedReservation['discreteRooms'];
}

/**
 * An undefined change means that the change opens without an alert; a cancellation asks even for a
 * single room.
 */
const one = { change: undefined, cancel: 'Are you sure you want to cancel your reservation?' };
const oneOfSeveral = {
  change: 'Only room #7 changes. Any other rooms of your booking stay as they are.',
  cancel: 'Are you sure you want to cancel room #7?\nAny other rooms of your booking stay as they are.',
};
const phone = expect.stringMatching(/^Online cancellation is only available for a single room\..* 800-555-0157\.$/);
/**
 * With several rooms under one number neither action goes ahead, and both buttons tell the guest
 * whom to call.
 */
const several = { change: phone, cancel: phone };

// The same noOfRooms of '2' leads to different verdicts. If the hotel lists one room under this
// number, the other was booked under its own, and only this room is affected. If the hotel has
// said nothing and no list is known, both are taken to share the number, and the guest has to
// call.
test.each<[string, Known, typeof one | typeof several]>([
  ['one room', { list: { future: [stranger] }, rooms: [{}] }, one],
  ['a guest’s one room', { rooms: [{}] }, one],
  // Each record may tell how many rooms were booked together.
  ['one of two', { list: { future: [other] }, stay: { rooms: { noOfRooms: '2' } }, rooms: [{}] }, oneOfSeveral],
  ['one of two, unnamed', { list: { future: [other] }, stay: { rooms: { noOfRooms: '2' } }, rooms: [] }, oneOfSeveral],
  ['one of two, the other listed late', { list: {}, stay: { rooms: { noOfRooms: '2' } }, rooms: [{}] }, oneOfSeveral],
  ['one of two that a guest has just booked', { stay: { isOneOfSeveral: true } }, oneOfSeveral],
  ['the last of two', { list: { cancelled: [canceled] }, stay: { rooms: { noOfRooms: '2' } } }, one],
  ['the last of two, just booked', { list: { cancelled: [canceled] }, stay: { isOneOfSeveral: true } }, one],
  ['a room, and no list of others', { list: 'failed' }, oneOfSeveral],
  ['two under one number', { list: { future: [stranger] }, rooms: [{}, {}] }, several],
  ['two under one number, and no word of the hotel', { stay: { rooms: { noOfRooms: '2' } } }, several],
  ['the last of two under one number', { stay: { rooms: { noOfRooms: '2' } }, rooms: [gone, {}] }, one],
])('what becomes of the other rooms, the guest reads before a change and a cancellation: %s', async (...row) => {
  const [, { list, rooms, ...known }, { change, cancel }] = row;
  jest.spyOn(console, 'error').mockImplementation();
  const stay = makeReservation('7', { itineraryNumber: 'I', ...known.stay });
  if (list === 'failed') getReservations.mockRejectedValue(new Error('Service Unavailable'));
  else {
    // The stay itself goes into the future list in every row, so a row names only the others. The
    // spread must come before future, or a row's own future list would replace the one with the
    // stay.
    const reservations = { all: [], ...list, future: [stay, ...(list?.future ?? [])] };
    const body = { zonRewardsNumber: '', channel: '', property: {}, reservations };
    getReservations.mockResolvedValue({ success: true, statusCode: 200, body });
  }
  // A row without a list plays a guest, who never signs in.
  if (list) await signInAs(company, 'greta@guests.example');

  function Stay() {
    const answer = { status: 'OK', retrieve: { discreteRooms: rooms } as RetrievedReservation };
    // Missing rooms pass undefined, meaning no word from the hotel. An empty array is truthy and
    // still passes an answer, one that names no room.
    const stayRooms = useOtherRooms(stay, rooms && answer);
    const { modifyReservation } = useModifyReservation();
    const { handleCancelReservationPress } = useCancelReservationFlow({
      confirmationNumber: '7',
      stayRooms,
      confirmationCardDetails: { adults: 2, children: 0, isInstantHold: false },
      buildCancelReservationParams: () => null,
    });
    return (
      <>
        <Button onPress={() => modifyReservation({ confirmationNumber: '7', stayRooms })} title="Change" />
        <Button onPress={handleCancelReservationPress} title="Cancel" />
      </>
    );
  }
  await renderScreen(Stay, Screens.UpcomingStayDetails, { confirmationNumber: '7' }, [Screens.ModifyStay]);
  // The verdict depends on the member's list, so the buttons are pressed only once no query is
  // running.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  // Cancel goes first because a permitted change navigates away from the screen that holds both
  // buttons.
  expect(await press('Cancel')).toEqual(cancel);
  expect(await press('Change')).toEqual(change);
  const isOpen = rootNavigationRef.getCurrentRoute()?.name === Screens.ModifyStay;
  expect(isOpen).toBe(change === undefined);
  // Unmounting comes first, so the screen no longer reacts when the session and the queries go.
  await cleanupAsync();
  await logout();
  queryClient.clear();
});
