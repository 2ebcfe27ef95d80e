/*
 * Fills the hotel record that a booking works with from a stay. One function maps a known hotel
 * and borrows its code and brand from the stay where they are blank. The other picks the hotel to
 * map: the member's own record, or a partial one put together from the texts on the page.
 */
import type { Reservation, ReservationProperty } from '@/services/reservations/types';
import type { SelectedProperty } from '@/store/types/selection';

import type { StayDetailsData } from './useStayDetails';

/** The hotel of a stay as a booking wants it. */
export function buildSelectedPropertyFromReservation(
  { rooms }: Reservation,
  property: Partial<ReservationProperty>,
): SelectedProperty {
  // `||` and not `??`, since a code of blanks trims to an empty text and must give way: " " from
  // the hotel and " 06929" from the stay make "06929".
  const hotelCode = property.propertyCode?.trim() || rooms.propertyCode?.trim() || '';
  const state = property.propertyState ?? '';
  const country = property.propertyCountryCode ?? '';
  return {
    hotelCode,
    hotelId: hotelCode,
    brand: property.brandId?.trim() || rooms.brandId?.trim() || '',
    hotelName: property.propertyName ?? '',
    latitude: property.latitude ?? '',
    longitude: property.longitude ?? '',
    checkInTime: property.checkInTime ?? '',
    checkOutTime: property.checkOutTime ?? '',
    hotelImage: property.imgurl ?? null,
    address1: property.propertyAddress ?? '',
    city: property.propertyCity ?? '',
    state,
    stateCode: state,
    postalCode: property.propertyPostalCode ?? '',
    country,
    countryCode: country,
    phone1: property.phone ?? '',
  };
}

/** Guests who looked their stay up have no list that knows its hotel. What the page shows of it will do. */
export const buildSelectedPropertyFromStay = (reservation: Reservation, stay: StayDetailsData): SelectedProperty =>
  buildSelectedPropertyFromReservation(
    reservation,
    stay.property ?? {
      propertyName: stay.propertyName,
      propertyAddress: stay.propertyAddress,
      propertyCity: stay.propertyCity,
      propertyState: stay.propertyState,
      propertyPostalCode: stay.propertyPostalCode,
      latitude: stay.propertyLatitude,
      longitude: stay.propertyLongitude,
      phone: stay.propertyPhone,
      imgurl: stay.propertyImageUrl,
    },
  );
