/*
 * Adds the cancellation's number and its date, written out in the app's language, to what is
 * looked up about the stay.
 */
import { useTranslatedDates } from '@/booking/dates/useTranslatedDates';
import { getDateFormatForLocale } from '@/content/dates/dateFormats';
import type { Reservation } from '@/services/reservations/types';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { useRetrievedStay } from '../shared/details/useRetrievedStay';

export function useCanceledStayDetails(reservation: Reservation) {
  const { cancellationNumber, cancellationDate, rooms } = reservation;
  const format = getDateFormatForLocale(useAppSelector(selectLanguage), 'written');
  // An empty number falls back to the room's, because || passes over '' where ?? would keep it.
  return {
    ...useRetrievedStay(reservation),
    cancellationNumber: cancellationNumber || rooms.cancellationNumber,
    ...useTranslatedDates({ cancellationDate: { value: cancellationDate, format } }),
  };
}
