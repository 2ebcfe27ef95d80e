/*
 * Turns one reservation of a member into the props of a confirmation. The listed reservation is
 * first replaced by its latest version, and the hotel details, sibling rooms and hold status are
 * derived from that. readBooking then recasts the reservation as a BookingState, so that
 * useBookedStayActions can work with it as it does with a fresh booking. The result joins those
 * actions with display values and with the flags that decide whether the stay may be changed or
 * canceled.
 */
import { isInstantHold } from '@/booking/rates/ratePlanKinds';
import { mayBeCancelled } from '@/booking/stays/cancelledStay';
import { useLatestStay } from '@/booking/stays/useLatestStay';
import { useOtherRooms } from '@/booking/stays/useOtherRooms';
import { createCancelReservationEventParamsFromReservation } from '@/screens/stays/shared/events/cancelReservationEvents';
import { buildSelectedPropertyFromReservation } from '@/screens/stays/shared/details/buildSelectedPropertyFromReservation';
import { useStayDetails } from '@/screens/stays/shared/details/useStayDetails';
import { useModifyReservation } from '@/screens/stays/shared/useModifyReservation';
import type { Reservation, ReservationProperty } from '@/services/reservations/types';
import { type BookingState, initialBookingState } from '@/store/slices/bookingState';
import type { SelectedRoom } from '@/store/types/selection';

import { useBookedStayActions } from '../shared/actions/useBookedStayActions';

/** A reservation as the booking that it came from. */
function readBooking(reservation: Reservation, property: Partial<ReservationProperty> = {}): BookingState {
  const { rooms } = reservation;
  const selectedProperty = buildSelectedPropertyFromReservation(reservation, property);
  const hotelName = selectedProperty.hotelName ?? '';
  // Spreading the initial state first gives every field the reservation can't supply its default.
  // A missing or unreadable guest count falls back too: "2" adults gives 2, while undefined gives
  // NaN and so 1 adult, and for children 0.
  return {
    ...initialBookingState,
    selectedProperty,
    destination: { mainText: hotelName, description: hotelName, secondaryText: '' },
    startDate: rooms.checkInDate,
    endDate: rooms.checkOutDate,
    adults: Number(rooms.noOfAdults) || 1,
    children: Number(rooms.noOfChildren) || 0,
    selectedRoom: {
      roomTypeCode: rooms.roomType,
      roomName: rooms.roomTitle,
      roomDescription: rooms.roomDesc,
    } as SelectedRoom,
    guestInformation: {
      firstName: rooms.firstName,
      lastName: rooms.lastName,
      email: rooms.email,
      phone: rooms.phone,
      country: rooms.countryCode,
    },
  };
}

/** Points alone have paid. */
const isAward = ({ pointsUsed, roomRevenue }: Reservation['rooms']) =>
  Number(pointsUsed) > 0 && !(Number(roomRevenue) > 0);

/** What a confirmation shows of one of the member's stays, whatever is chosen for the next one. */
export function useReservedStay(listed: Reservation, isCorviaRate?: boolean) {
  const { stay: reservation, lookup } = useLatestStay(listed);
  const stayRooms = useOtherRooms(reservation, lookup.reservation);
  const { modifyReservation } = useModifyReservation();
  const details = useStayDetails(reservation);
  const { confirmationNumber, rooms } = reservation;
  // The rate code counts only when the plan is null or undefined; an empty plan is passed on as it
  // is.
  const isHold = isInstantHold(rooms.ratePlan ?? rooms.rateCode);
  const booking = readBooking(reservation, details.property);
  // The actions get the reservation's raw dates, whereas the returned dateRange holds the short
  // formatted ones for display.
  const actions = useBookedStayActions({
    booking,
    dateRange: { checkInDate: rooms.checkInDate, checkOutDate: rooms.checkOutDate },
    confirmationNumbers: [confirmationNumber],
    stayRooms,
    isCorviaRate,
    isInstantHold: isHold,
    reservationChannel: rooms.channel,
    cancellation: createCancelReservationEventParamsFromReservation(reservation, details.property),
  });
  // The actions are spread first, so a field named below wins over one of the same name. A stay
  // paid with points alone can't be modified: 5000 points with a revenue of "0" or none at all
  // count as an award, 5000 points with a revenue of 80 don't.
  return {
    ...actions,
    booking,
    confirmationCode: confirmationNumber,
    isInstantHold: isHold,
    propertyName: details.propertyName,
    propertyAddress: details.propertyAddress,
    dateRange: { checkInDate: details.checkInShortFormatted, checkOutDate: details.checkOutShortFormatted },
    canBeModified: !isHold && !isAward(rooms),
    showCancelReservation: mayBeCancelled(lookup.reservation?.retrieve?.cancellable),
    onModifyReservation: () => modifyReservation({ confirmationNumber, reservation, stayRooms }),
  };
}
