/*
 * Turns the choice in the store, together with the number of the booked stay, into the request
 * that changes that stay. Nothing is sent or stored here. The result matters beyond the call
 * itself: changeStay names the change by it, and findChange compares it with the stay that the
 * service shows, so a different value in a field can make a repeated change look like another one.
 */
import { describeGuest } from '@/booking/confirming/describeGuest';
import { getValidPropertyOrHotelId } from '@/booking/search/availability';
import { DateUtils } from '@/content/dates/DateUtils';
import type { ModifyReservationRequest } from '@/services/reservations/types';
import { selectLanguage } from '@/store/slices/appSlice';
import { selectEndDate, selectStartDate } from '@/store/slices/bookingSlice';
import type { RootState } from '@/store/store';

export interface BookedStay {
  /** As it was booked. */
  confirmationNumber: string;
  /** Where it was booked; the service wants it back. */
  reservationChannel?: string;
}

/** The change as the choice stands now. The service reads the fields in this order. */
export function buildModifyReservationRequest(state: RootState, stay: BookedStay): ModifyReservationRequest {
  const { booking, deeplink } = state;
  const { selectedProperty: property, selectedRate: rate } = booking;
  // The hotel's id goes out alone and behind its brand: brand 'AB' and id '123' give the
  // propertyID 'AB123'. Without a property both parts are empty strings, and the request is still
  // built.
  const [brand, hotelId] = [property?.brand ?? '', property ? getValidPropertyOrHotelId(property) : ''];
  return {
    confirmation: stay.confirmationNumber,
    deviceType: 'mobile',
    ...describeGuest(booking.currentStay?.guestInfo),
    channelId: deeplink.trackingParams.CID ?? 'mobile',
    checkInDate: DateUtils.formatDate(selectStartDate(state), 'MM/dd/yyyy'),
    checkOutDate: DateUtils.formatDate(selectEndDate(state), 'MM/dd/yyyy'),
    noOfRooms: booking.roomCount,
    noOfAdults: booking.adults,
    noOfChildren: booking.children,
    propertyID: brand + hotelId,
    hotelId,
    hotelBrand: brand,
    srcBrand: 'ALL',
    refBrand: 'ALL',
    language: selectLanguage(state),
    totalBeforeTax: rate?.totalAmountBeforeTax ?? 0,
    totalAfterTax: rate?.totalAmountAfterTax ?? 0,
    ratePlanCode: rate?.ratePlanCode ?? '',
    roomTypeCode: booking.selectedRoom?.roomTypeCode ?? '',
    reservationChannel: stay.reservationChannel ?? '',
  };
}
