import { useTranslatedDates } from '@/booking/dates/useTranslatedDates';
import { countDueDays } from '@/booking/pricing/groupTaxesByDate';
import { useRetrieveReservation } from '@/booking/stays/useRetrieveReservation';
import { getDateFormatForLocale } from '@/content/dates/dateFormats';
import { roundToCents } from '@/content/money/roundToCents';
import { type Translate, useLocale } from '@/content/useLocale';
import type { Reservation, ReservedTax, RetrievedRoom } from '@/services/reservations/types';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { readTaxAmount } from '../shared/details/buildRateDetailsFromReservation';
import { findStayHotel, useStayDetails } from '../shared/details/useStayDetails';
import { writeAmount, writeCost } from '../shared/details/writeAmount';
import { buildGuestSummary } from '../shared/guestSummary';

/** A tax is due on each of its days. One that names none is due once. */
const sumTaxes = (taxes: readonly ReservedTax[]): number =>
  taxes.reduce((sum, tax) => sum + (readTaxAmount(tax) || 0) * (countDueDays(tax) || 1), 0);

function describeRoom({ Description, nAdults, nChildren }: Partial<RetrievedRoom>, t: Translate): string {
  const guests = { noOfAdults: String(nAdults || ''), noOfChildren: nChildren === '0' ? '' : nChildren };
  return [Description, buildGuestSummary(guests, t).join(', ')].filter(Boolean).join('\n');
}

interface Place {
  /** Of the hotel, where the room names none. */
  stayCurrency: string;
  language: string;
}

function describePrice(room: Partial<RetrievedRoom>, { stayCurrency, language }: Place, t: Translate) {
  const currencyCode = room.CurrencyCode || stayCurrency;
  const payment = { currencyCode, points: room.points, language };
  return {
    roomDescription: describeRoom(room, t),
    rateDescription: room.ratePlanDesc ?? '',
    roomRate: writeCost(room.TotalBeforeTax, payment, t),
    estimatedFees: writeAmount(room.taxList && roundToCents(sumTaxes(room.taxList)), currencyCode),
    totalForStay: writeCost(room.TotalAfterTax, payment, t),
  };
}

/** The member's list tells little of a canceled stay, so the service is asked for the rest. */
export function useCanceledStayDetails(reservation: Reservation) {
  const { confirmationNumber, cancellationNumber, cancellationDate, rooms } = reservation;
  const { t } = useLocale();
  const language = useAppSelector(selectLanguage);
  const dateFormat = getDateFormatForLocale(language, 'written');
  const lookup = useRetrieveReservation({
    confirmation: confirmationNumber,
    firstName: rooms.firstName,
    lastName: rooms.lastName,
  });
  const retrieved = lookup.reservation?.retrieve;
  const room = retrieved?.rooms?.[0];
  // Whoever isn't signed in has no list that would know the hotel.
  const stay = useStayDetails(reservation, findStayHotel(lookup.reservation));
  return {
    stay,
    cancellationNumber: cancellationNumber || rooms.cancellationNumber,
    ...useTranslatedDates({ cancellationDate: { value: cancellationDate, format: dateFormat } }),
    price: room && describePrice(room, { stayCurrency: stay.currencyCode, language }, t),
    isLoading: lookup.isFetching && !room,
    retry: () => void lookup.fetchReservation(),
  };
}
