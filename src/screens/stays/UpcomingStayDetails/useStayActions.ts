/*
 * Turns an opened stay into the functions behind its page's buttons and rows. Booking data comes
 * from the reservation, names and pictures from the details, and what was really retrieved from
 * the live answer. Some functions hand over to the shared hooks for changing, booking and
 * calendars, others navigate themselves. The hooks run on each render, and the functions they give
 * back run on a press. Those that need the live answer do nothing until it is there.
 */
import { useNavigation } from '@react-navigation/native';

import { extractAmenitiesFromPropertySearch } from '@/booking/property/amenities/hotelAmenities';
import { Screens } from '@/navigation/screens';
import { useAddReservationToCalendar } from '@/screens/booking/shared/actions/useAddReservationToCalendar';
import { useBookAnotherRoom } from '@/screens/booking/shared/actions/useBookAnotherRoom';
import type { Reservation } from '@/services/reservations/types';
import type { PropertySearchResponse } from '@/services/search/types';
import type { SelectedProperty } from '@/store/types/selection';

import { useNavigateToCancellationPolicy } from '../shared/cancel/useNavigateToCancellationPolicy';
import { buildRateDetailsFromReservation } from '../shared/details/buildRateDetailsFromReservation';
import { buildSelectedPropertyFromStay } from '../shared/details/buildSelectedPropertyFromReservation';
import { stayDetailsToAddToCalendar } from '../shared/details/stayDetailsToAddToCalendar';
import type { StayDetailsData } from '../shared/details/useStayDetails';
import { useModifyReservation } from '../shared/useModifyReservation';
import type { LiveReservation } from './useLiveReservation';

/**
 * The three parts must tell of the same stay, since the functions below mix their fields without
 * comparing numbers.
 */
export interface OpenedStay {
  reservation: Reservation;
  details: StayDetailsData;
  live: LiveReservation;
}

/** What a guest may do with a stay, but for giving it up. */
export function useStayActions(stay: OpenedStay, search: Partial<PropertySearchResponse>) {
  const { reservation, details, live } = stay;
  const { confirmationNumber, rooms } = reservation;
  const { checkInDate: startDate, checkOutDate: endDate } = rooms;
  const { modifyReservation } = useModifyReservation();
  const { onAddToCalendar } = useAddReservationToCalendar(stayDetailsToAddToCalendar(reservation, details));
  // The number stands beside the rooms in a reservation, so it is added to them for the policy
  // page.
  const { handleNavigateToCancellationPolicy } = useNavigateToCancellationPolicy({ ...rooms, confirmationNumber });
  const selectedProperty = buildSelectedPropertyFromStay(reservation, details);
  const { bookAnotherRoom } = useBookAnotherRoom();
  const { propertyName } = details;

  // Two hooks are called while this object is built. They have to stay at this level: moved into a
  // press handler they would break React's rule that hooks run during render, in the same order
  // each time.
  return {
    modifyReservation: () =>
      modifyReservation({
        confirmationNumber,
        retrievedRoomName: live.room?.Description,
        propertyImageUrl: details.propertyImageUrl,
        reservation,
        stayRooms: live.stayRooms,
      }),
    // Dates and party are taken over from the present booking, so the search for another room
    // starts with the same stay. A party of '2' and no children count gives 2 and 0.
    bookAnotherRoom: () =>
      bookAnotherRoom({
        selectedProperty,
        startDate,
        endDate,
        adults: Number(rooms.noOfAdults ?? 1),
        children: Number(rooms.noOfChildren ?? 0),
        destination: { mainText: propertyName, description: propertyName, secondaryText: '' },
        shouldClearCurrentStay: true,
      }),
    addToCalendar: onAddToCalendar,
    roomDetails: useOpenRoomDetails(live, search),
    totalForStay: useOpenStayTotal(stay, selectedProperty),
    cancellationPolicy: handleNavigateToCancellationPolicy,
  };
}

function useOpenRoomDetails({ room }: LiveReservation, search: Partial<PropertySearchResponse>) {
  const navigation = useNavigation();
  return () => {
    // The room comes with the retrieved answer; before that a press is let go without a word.
    if (!room) return;
    // The amenities are spread last, so a field of the same name among them would win over the
    // room's.
    navigation.navigate(Screens.RoomDetails, {
      roomTypeCode: room.roomTypeCode ?? '',
      roomName: room.Description ?? '',
      roomDescription: room.roomTypeDescription,
      ...extractAmenitiesFromPropertySearch(search),
    });
  };
}

/** The booked rate, to be read only. */
function useOpenStayTotal({ reservation, live }: OpenedStay, property: SelectedProperty) {
  const navigation = useNavigation();
  return () => {
    // Built on the press and not on each render, from the answer that the last render knew.
    const rateDetails = live.answer && buildRateDetailsFromReservation(live.answer);
    // Covers both a missing answer and one that yields no rate.
    if (!rateDetails) return;
    const { checkInDate, checkOutDate, noOfRooms } = reservation.rooms;
    // A missing number of rooms counts as one; '2' becomes 2.
    const stay = { startDate: checkInDate, endDate: checkOutDate, roomCount: Number(noOfRooms ?? 1) };
    navigation.navigate(Screens.RateDetails, { ...rateDetails, readOnly: true, stay, property });
  };
}
