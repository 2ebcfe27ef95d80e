/*
 * Turns a booked stay into a calendar event and hands it to the device's calendar. A selected
 * property is first flattened into plain details; the hook then resolves the phone number, builds
 * span, title, place and notes from those details, and adds the hotel's time zone if the member's
 * reservations know it. Invalid dates end the attempt before the calendar is touched. A refused
 * permission and a thrown error are answered differently.
 */
import { getHotelNumber } from '@/booking/property/getHotelNumber';
import { useGetMemberReservations } from '@/booking/stays/useGetMemberReservations';
import { useToast } from '@/components/toast/useToast';
import { DateUtils } from '@/content/dates/DateUtils';
import { type Translate, useLocale } from '@/content/useLocale';
import { addToCalendar } from '@/platform/calendar/calendar';
import type { CalendarEvent } from '@/platform/calendar/types';
import { showPermissionAlert } from '@/screens/search/shared/destination/showPermissionAlert';
import type { SelectedProperty } from '@/store/types/selection';

import { combineStayDateWithHotelTime } from './hotelTime';

/** A stay as its entry in a calendar describes it. */
export interface AddToCalendarDetails {
  /** Where the hotel stands among those of the member's stays. */
  propertyKey?: string;
  propertyName: string;
  checkInDate: string;
  checkOutDate: string;
  /** As the hotel writes them. */
  checkInTime?: string;
  checkOutTime?: string;
  address?: string;
  city?: string;
  state?: string;
  postalCode?: string;
  /**
   * Helps to resolve the phone number; the event's location leaves it out.
   */
  countryCode?: string;
  phone?: string;
  /**
   * Serves as the event's id as well as a line in its notes.
   */
  confirmationNumber?: string;
}

/**
 * Without a property there are no details, which turns the hook's action into a no-op. The key
 * joins brand and hotel code because the member's properties are looked up by it.
 */
export const selectedPropertyToAddToCalendar = (
  property: SelectedProperty | null,
  checkInDate: string,
  checkOutDate: string,
  confirmationNumber?: string,
): AddToCalendarDetails | undefined =>
  property
    ? {
        propertyKey: `${property.brand}${property.hotelCode}`,
        propertyName: property.hotelName ?? '',
        checkInDate,
        checkOutDate,
        checkInTime: property.checkInTime,
        checkOutTime: property.checkOutTime,
        address: property.address1,
        city: property.city,
        state: property.state,
        postalCode: property.postalCode,
        countryCode: property.countryCode,
        phone: property.phone1,
        confirmationNumber,
      }
    : undefined;

/** From arrival to departure. An entry that ends before it begins lasts an hour of its first day. */
function getSpan({ checkInDate, checkInTime, checkOutDate, checkOutTime }: AddToCalendarDetails) {
  const start = combineStayDateWithHotelTime(checkInDate, checkInTime);
  const end = combineStayDateWithHotelTime(checkOutDate, checkOutTime);
  // Written as a negation so that invalid dates pass through here: a comparison with NaN is false.
  // The caller then finds them and stops.
  if (!(end <= start)) return { start, end };
  // Arrival and departure on one day, at 15:00 and 11:00, would end before they begin. Both times
  // are dropped, the two days are equal, and the entry runs for one hour from the day's start.
  const [firstDay, lastDay] = [combineStayDateWithHotelTime(checkInDate), combineStayDateWithHotelTime(checkOutDate)];
  return { start: firstDay, end: lastDay > firstDay ? lastDay : DateUtils.add(firstDay, { hours: 1 }) };
}

function describeStay(stay: AddToCalendarDetails, t: Translate): CalendarEvent {
  const { propertyName, address, city, state, postalCode, confirmationNumber, phone } = stay;
  // Missing values stay falsy here and are filtered out before joining, so they leave no blank
  // lines.
  const notes = [
    confirmationNumber && t('stays.upcomingStayDetails.calendarEventConfirmationNotes', { confirmationNumber }),
    phone && t('stays.upcomingStayDetails.calendarEventPhoneNotes', { phone }),
  ];
  return {
    ...getSpan(stay),
    id: confirmationNumber,
    title: t('stays.upcomingStayDetails.calendarEventTitle', { propertyName }),
    location: [address, city, state, postalCode].filter(Boolean).join(', '),
    notes: notes.filter(Boolean).join('\n'),
  };
}

/** Offers the stay to the guest's calendar. Does nothing without one. */
export function useAddReservationToCalendar(stay: AddToCalendarDetails | undefined) {
  const { t } = useLocale();
  const { showErrorToast } = useToast();
  const { properties } = useGetMemberReservations();
  // A hotel that isn't among the member's properties gives an empty object, and the event goes
  // without a time zone.
  const { timezone, tzDefaulted } = properties?.[stay?.propertyKey ?? ''] ?? {};
  const onAddToCalendar = async () => {
    if (!stay) return;
    // Resolved before the stay is described, since the notes are written from this number and not
    // from the stay's own.
    const phone = stay.phone && (await getHotelNumber(stay.phone, stay.countryCode));
    // A time zone that is marked as defaulted is not passed on.
    const event = { ...describeStay({ ...stay, phone }, t), timeZone: tzDefaulted ? undefined : timezone };
    if (Number.isNaN(event.start.getTime()) || Number.isNaN(event.end.getTime())) {
      console.warn('[AddToCalendar] skipped: invalid dates', stay.checkInDate, stay.checkOutDate);
      return;
    }
    try {
      // A falsy result leads to the permission alert; a rejection goes to the catch and shows the
      // toast.
      if (!(await addToCalendar(event))) showPermissionAlert(t, 'nativePermissions.calendar');
    } catch (error) {
      console.warn('[AddToCalendar] failed:', error);
      showErrorToast(t('common.errorMessage'));
    }
  };
  return { onAddToCalendar };
}
