/*
 * Renders the hold confirmation against the real store and navigation, with alerts, analytics and
 * the calendar mocked. Before each test a booking is put together in the store, copied out as the
 * route's parameters, and the store is then moved on to another hotel. Whatever the screen shows
 * or does about the held room must therefore come from its parameters. The tests press the buttons
 * and check the calendar entry, the alerts, the route reached and the cancellation request.
 */
import { CommonActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { dispatchEvent } from '@/analytics/useAnalytics';
import { getChosenState } from '@/booking/choice/chosenState';
import type { HoldConfirmationParams } from '@/navigation/bookingParams';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { showAlert } from '@/platform/alert/showAlert';
import { addToCalendar } from '@/platform/calendar/calendar';
import { bookingService } from '@/services/bookingService';
import {
  endChoice,
  setSelectedProperty,
  setSelectedRoomAndRate,
  updateGuestInformation,
} from '@/store/slices/bookingSlice';
import { store } from '@/store/store';
import type { SelectedRate, SelectedRoom } from '@/store/types/selection';

import { offerStay } from '../../../../jest/offerStay';
import { renderScreen } from '../../../../jest/renderScreen';
import { HoldConfirmationScreen } from './HoldConfirmationScreen';

jest.mock('@/platform/alert/showAlert', () => ({ showAlert: jest.fn() }));
// The hook and the plain function share one mock, so an assertion on dispatchEvent also catches
// events sent through useAnalytics. It is created inside the factory because Jest hoists the mock
// above the file's other declarations.
jest.mock('@/analytics/useAnalytics', () => {
  const dispatch = jest.fn();
  return { dispatchEvent: dispatch, useAnalytics: () => ({ dispatchEvent: dispatch }) };
});
// Access is granted by default; the test of a refusal overrides this for a single call.
jest.mock('@/platform/calendar/calendar', () => ({ addToCalendar: jest.fn(async () => true) }));

const room = { roomTypeCode: 'NK1', roomName: 'King' } as SelectedRoom;
const hotel = {
  hotelCode: '06929',
  brand: 'TV',
  hotelName: 'Zandoro Pier',
  city: 'Orlando',
  countryCode: 'US',
  phone1: '407-5550142',
  checkInTime: '3:00 PM',
};

beforeEach(async () => {
  store.dispatch(setSelectedProperty(hotel));
  store.dispatch(setSelectedRoomAndRate({ room, rate: { currencyCode: 'CAD' } as SelectedRate, stay: offerStay() }));
  store.dispatch(updateGuestInformation({ firstName: 'Greta', lastName: 'Winther', phone: '4075550100' }));
  // The copy has to be taken before the choice ends and the other hotel is selected, or the
  // parameters would describe the wrong stay.
  const { booking } = getChosenState(store.getState());
  // What is looked at since is another hotel.
  store.dispatch(endChoice());
  store.dispatch(setSelectedProperty({ hotelCode: '11111', hotelName: 'Elsewhere' }));
  await renderScreen(
    HoldConfirmationScreen,
    Screens.HoldConfirmation,
    {
      booking,
      confirmationCode: '7',
      confirmationCodes: ['7'],
      propertyName: 'Zandoro Pier',
      propertyAddress: '1 Pier',
      dateRange: { checkInDate: '2027-03-07', checkOutDate: '2027-03-08' },
    },
    [Screens.Rooms, Screens.Confirmation, Screens.RoomDetails],
  );
});

/**
 * Presses the second button of the last alert, as the buttons are showAlert's third argument. If
 * no alert was shown, nothing happens, and the assertions that follow have to notice.
 */
const sayYes = () => act(async () => jest.mocked(showAlert).mock.lastCall?.[2]?.[1]?.onPress?.());
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('the held room goes into the calendar with the hotel’s times', async () => {
  screen.getByText('Mar 7');
  screen.getByText(/Check in by 6:00 PM/);
  press('Add to Calendar');
  // The start joins the check-in day with the hotel's "3:00 PM", which gives hour 15; month 2 is
  // March, since Date counts months from zero. The hotel above has no check-out time, so the end
  // is midnight of the last day. The local number 407-5550142 gains the prefix +1 and loses its
  // hyphen.
  await waitFor(() =>
    expect(addToCalendar).toHaveBeenCalledWith({
      id: '7',
      title: 'Reservation: Zandoro Pier',
      start: new Date(2027, 2, 7, 15),
      end: new Date(2027, 2, 8),
      location: 'Orlando',
      notes: 'Confirmation: #7\nPhone: +14075550142', // which the guest may press anywhere
    }),
  );
});

test('who has refused the app the calendar reads where to change that', async () => {
  jest.mocked(addToCalendar).mockResolvedValueOnce(false);
  press('Add to Calendar');
  await waitFor(() => expect(jest.mocked(showAlert).mock.lastCall?.[0]).toBe('Calendar Permission Required'));
});

test('the held room has its page', () => {
  press('Room Details');
  expect(rootNavigationRef.getCurrentRoute()?.params).toMatchObject({ roomName: 'King' });
});

test('another room is one in the same hotel', () => {
  press('Book Another Room');
  expect(rootNavigationRef.getCurrentRoute()?.name).toBe(Screens.Rooms);
  // The store held hotel 11111 until the press, so finding the first hotel here shows that it was
  // restored from the held booking.
  expect(store.getState().booking).toMatchObject({ selectedProperty: hotel, startDate: '2027-03-07', roomCount: 1 });
});

// Two rooms may come under one shared code or under one code each. Both cases must be refused, so
// counting codes alone wouldn't do for ['7'].
test.each([[['7']], [['7', '8']]])(
  'two rooms that are held as %j aren’t given up at once',
  async (confirmationCodes) => {
    const { booking } = (rootNavigationRef.getCurrentRoute()?.params ?? {}) as HoldConfirmationParams;
    const params = { booking: { ...booking, roomCount: 2 }, confirmationCodes };
    // setParams merges into the route's parameters, so the hotel name, address and dates from
    // beforeEach stay in place.
    await act(async () => rootNavigationRef.dispatch(CommonActions.setParams(params)));
    press('Cancel Reservation');
    expect(jest.mocked(showAlert).mock.lastCall?.[1]).toMatch(
      'Online cancellation is only available for a single room',
    );
  },
);

test('the held room is given up, at the second try if need be', async () => {
  const cancel = jest.spyOn(bookingService, 'cancelReservation');
  jest.spyOn(bookingService, 'retrieveReservation').mockResolvedValue({ status: 'Error' });
  // Only the first call fails. The screen has to stay usable after it, because the same button is
  // pressed again below.
  cancel.mockRejectedValueOnce(new Error('Busy'));
  press('Cancel Reservation');
  await sayYes();
  // The stay's 2027-03-07 goes out in the request as 03/07/2027.
  const request = { confirmation: '7', hotelCode: '06929', checkinDate: '03/07/2027' };
  await waitFor(() => expect(store.getState().toast.toast).not.toBeNull());
  // Arrays must match in length here, so this also proves that the failed attempt sent just one
  // request.
  expect(cancel.mock.calls).toMatchObject([[request]]);
  // A failed cancellation must not be reported as a cancel event; the event is expected only after
  // the second try.
  expect(dispatchEvent).not.toHaveBeenCalled();

  cancel.mockResolvedValueOnce({ status: 'OK', cancellation: 'C7' });
  press('Cancel Reservation');
  await sayYes();
  // The phone comes from the guest information in the booking, and C7 from the service's answer.
  const card = { isInstantHold: true, guestPhone: '4075550100', cancellationConfirmationNumber: 'C7' };
  await waitFor(() =>
    expect(rootNavigationRef.getCurrentRoute()).toMatchObject({
      name: Screens.Confirmation,
      params: { cancellationConfirmation: { confirmationCode: '7', card } },
    }),
  );
  expect(dispatchEvent).toHaveBeenCalledWith(expect.objectContaining({ eventType: 'cancel' }));
});
