/*
 * Turns the text fields of a reservation into the numbers and localized days that a card shows,
 * with defaults where the stay leaves them out.
 */
import { getDateFormatForLocale, upperFirstDateString } from '@/content/dates/dateFormats';
import { DateUtils } from '@/content/dates/DateUtils';
import type { Reservation } from '@/services/reservations/types';

import { getDaysBetween } from '../dates/useDates';

/** What a card says of a stay. */
export interface StayInfo {
  adults: number;
  children: number;
  pets: number;
  /** Written for the guest; empty where the stay has no such day. */
  checkInDate: string;
  checkOutDate: string;
  nights: number;
  confirmationNumber: string;
}

function writeDay(day: string, language: string): string {
  // An unreadable or empty day ends here, before it reaches the formatter.
  if (Number.isNaN(DateUtils.getTime(day))) return '';
  const kind = 'weekdayMonthDay';
  return upperFirstDateString(DateUtils.formatDate(day, getDateFormatForLocale(language, kind), language), kind);
}

export function buildStayInfo({ confirmationNumber, rooms }: Reservation, language: string): StayInfo {
  const { los, noOfAdults, noOfChildren, checkInDate, checkOutDate } = rooms;
  // Looked-up stays carry no `los`, so their nights are counted from the dates; "0" takes the same
  // way, and a count of 0 or NaN becomes 1.
  return {
    adults: Number.parseInt(noOfAdults || '1', 10),
    children: Number.parseInt(noOfChildren || '0', 10),
    pets: 0,
    checkInDate: writeDay(checkInDate, language),
    checkOutDate: writeDay(checkOutDate, language),
    nights: Number.parseInt(los || '0', 10) || getDaysBetween(checkInDate, checkOutDate) || 1,
    confirmationNumber,
  };
}
