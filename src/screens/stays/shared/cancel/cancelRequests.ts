import { DateUtils } from '@/content/dates/DateUtils';
import type { CancelReservationRequest, Reservation } from '@/services/reservations/types';
import type { GuestInformation } from '@/store/types/guest';
import type { SelectedProperty } from '@/store/types/selection';

const writeDay = (day: string): string =>
  Number.isNaN(DateUtils.getTime(day)) ? '' : DateUtils.formatDate(day, 'MM/dd/yyyy');

interface BookedStay {
  confirmationNumber: string;
  guestInformation: GuestInformation | null;
  selectedProperty: SelectedProperty;
  startDate: string;
  endDate: string;
  language: string;
  /** The tracking channel that a link brought. */
  reservationChannel?: string;
}

/** Asks for the end of a stay that has just been booked. */
export const buildCancelReservationParamsFromBooking = ({
  guestInformation,
  selectedProperty,
  ...stay
}: BookedStay): CancelReservationRequest => ({
  firstName: guestInformation?.firstName?.trim() ?? '',
  lastName: guestInformation?.lastName?.trim() ?? '',
  confirmation: stay.confirmationNumber,
  ...(guestInformation?.email && { email: guestInformation.email }),
  checkinDate: writeDay(stay.startDate),
  checkoutDate: writeDay(stay.endDate),
  hotelCode: selectedProperty.hotelCode,
  hotelBrand: selectedProperty.brand ?? '',
  reservationChannel: stay.reservationChannel || 'mobile',
  language: stay.language,
  deviceType: 'mobileapp',
});

/** Asks for the end of one of the guest's stays. */
export const buildCancelReservationParamsFromReservation = (
  { confirmationNumber, rooms }: Reservation,
  language: string,
): CancelReservationRequest => ({
  firstName: rooms.firstName,
  lastName: rooms.lastName,
  confirmation: confirmationNumber,
  ...(rooms.email && { email: rooms.email }),
  checkinDate: writeDay(rooms.checkInDate),
  checkoutDate: writeDay(rooms.checkOutDate),
  hotelCode: rooms.propertyCode,
  hotelBrand: rooms.brandId,
  reservationChannel: rooms.channel ?? 'mobile',
  language,
  deviceType: 'mobileapp',
});
