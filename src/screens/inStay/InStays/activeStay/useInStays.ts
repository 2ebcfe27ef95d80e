/*
 * Gathers what the hub shows into one object: the active stay, its hotel as plain texts, the
 * hotel's notice and the handlers for sharing and for seeing all stays. The stay comes first, its
 * property code then leads to the hotel record, and both together give the property that the texts
 * are made from. Two analytics reports run alongside.
 */
import { useHotelRecord } from '@/booking/property/useHotelRecord';
import type { Reservation } from '@/services/reservations/types';

import { describeStayHotel, findStayProperty } from './describeStayHotel';
import { useActiveStay } from './useActiveStay';
import { useSeeAllStays } from './useSeeAllStays';
import { useShareStay } from './useShareStay';
import { useInStayAlertEvent, useInStayPropertyInfoEvent } from './useStayReports';

/** The stay that the hub shows, and its hotel. */
export function useInStays(reservation?: Reservation) {
  const { activeStay, isCanceled, properties, foundHotel, isLoadingReservations } = useActiveStay(reservation);
  const propertyCode = activeStay?.rooms.propertyCode ?? '';
  const { hotel, isLoading: isLoadingAlert } = useHotelRecord(propertyCode);
  // The member's own properties are searched first; the hotel record, or failing that the hotel
  // from the reservation lookup, only fills in when they lack this one.
  const activeProperty = activeStay && findStayProperty(activeStay, properties, hotel ?? foundHotel);
  const hotelTexts = describeStayHotel(activeProperty);
  const hotelAlertMessage = hotel?.hotelPolicies?.hotelAlertsMessage?.trim() ?? '';

  // Passing undefined while the reservations load holds the report back, since the active stay may
  // still give way to another until then.
  useInStayPropertyInfoEvent(isLoadingReservations ? undefined : hotel, propertyCode);
  useInStayAlertEvent(hotelAlertMessage);

  return {
    activeStay,
    isCanceled,
    activeProperty,
    ...hotelTexts,
    hotelAlertMessage,
    isLoadingAlert,
    handleSharePress: useShareStay(activeStay, hotelTexts.activePropertyName),
    handleSeeAllStays: useSeeAllStays(),
    isLoadingReservations,
  };
}
