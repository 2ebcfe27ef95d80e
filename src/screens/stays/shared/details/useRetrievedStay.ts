import { countDueDays } from '@/booking/pricing/groupTaxesByDate';
import { useRetrieveReservation } from '@/booking/stays/useRetrieveReservation';
import { roundToCents } from '@/content/money/roundToCents';
import { type Translate, useLocale } from '@/content/useLocale';
import type { Reservation, ReservedTax, RetrievedRoom } from '@/services/reservations/types';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { buildGuestSummary } from '../guestSummary';
import { readTaxAmount } from './buildRateDetailsFromReservation';
import { findStayHotel, useStayDetails } from './useStayDetails';
import { writeAmount, writeCost } from './writeAmount';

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

/**
 * A stay that is over or canceled, with the service's own answer about it: a member's list tells little of a canceled one,
 * and whoever isn't signed in has no list that would know the hotel.
 */
export function useRetrievedStay(reservation: Reservation, { isAsked = true } = {}) {
  const { t } = useLocale();
  const language = useAppSelector(selectLanguage);
  const { firstName, lastName } = reservation.rooms;
  const lookup = useRetrieveReservation(
    isAsked ? { confirmation: reservation.confirmationNumber, firstName, lastName } : {},
  );
  const room = lookup.reservation?.retrieve?.rooms?.[0];
  const stay = useStayDetails(reservation, findStayHotel(lookup.reservation));
  return {
    stay,
    roomName: room?.Description,
    price: room && describePrice(room, { stayCurrency: stay.currencyCode, language }, t),
    isLoading: lookup.isFetching && !room,
    retry: () => void lookup.fetchReservation(),
  };
}
