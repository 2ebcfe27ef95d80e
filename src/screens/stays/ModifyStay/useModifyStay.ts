/*
 * Gathers what the screen for changing a stay shows and does. The reservation and the hotel's
 * answer become `stay`, which feeds the card, the rate details and the way on to the rooms. The
 * chosen dates and rate come from the booking slice instead, so the card keeps showing the booked
 * stay while the guest picks something else. Presses are reported through `useModifyStayEvents`,
 * and `useOpenRooms` supplies the step to the rooms.
 */
import { useNavigation } from '@react-navigation/native';

import { formatStayDay } from '@/booking/dates/useDates';
import { useGetPropertySearch } from '@/booking/property/useGetPropertySearch';
import type { useLatestStay } from '@/booking/stays/useLatestStay';
import { SpecialRateType } from '@/content/constants';
import { formatBookingCurrency } from '@/content/money/formatBookingCurrency';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';
import { useSpecialRateLabel } from '@/screens/search/shared/rateChoice/useSpecialRateLabel';
import type { Reservation } from '@/services/reservations/types';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';
import {
  selectCoupon,
  selectEndDate,
  selectPricingCalendarSpecialRate,
  selectPricingCalendarSpecialRateType,
  selectRetrievedRoomName,
  selectStartDate,
} from '@/store/slices/bookingSlice';

import { buildBookedRateDetails } from '../shared/buildBookedRateDetails';
import { findStayHotel, useStayDetails } from '../shared/details/useStayDetails';
import { writeCost } from '../shared/details/writeAmount';
import { buildCurrentStay } from './buildCurrentStay';
import { useModifyStayEvents } from './useModifyStayEvents';
import { useOpenRooms } from './useOpenRooms';

/** The stay that is to be changed, what is chosen for it so far, and what its screen does. */
export function useModifyStay({ stay: reservation, lookup }: ReturnType<typeof useLatestStay<Reservation>>) {
  const { t } = useLocale();
  const navigation = useNavigation();
  const language = useAppSelector(selectLanguage);
  const { confirmationNumber, rooms } = reservation;
  // The lookup's answer may be absent, so reads from it are optional, while `reservation` is there
  // from the start.
  const answer = lookup.reservation;
  const room = answer?.retrieve?.rooms?.[0];
  const search = useGetPropertySearch({ propertyId: rooms.propertyCode, language, channelId: 'mobile' });
  const details = useStayDetails(reservation, findStayHotel(answer, search.data));
  // The currency in the hotel's answer goes before the one from the details, and the same code
  // then serves the nightly rate, the fees and the total.
  const currencyCode = room?.CurrencyCode ?? details.currencyCode;
  const earlierName = useAppSelector(selectRetrievedRoomName);
  // The name is sought in the answer, then in the store, then in the reservation's own
  // `roomTitle`. `??` passes over only a missing description: an empty one is kept here, skips the
  // stored name and falls to `roomTitle` inside `buildCurrentStay`.
  const stay = buildCurrentStay({ reservation, roomName: room?.Description ?? earlierName, currencyCode, language }, t);
  const report = useModifyStayEvents(details.propertyName);
  const openRooms = useOpenRooms({ reservation, details, stay });

  return {
    details,
    card: {
      propertyName: details.propertyName,
      confirmationNumber,
      roomDescription: stay.roomName,
      rateDescription: stay.rateName,
      roomRate: `${stay.nightlyRate}${t('book.roomsAndRates.currencyPerNight')}`,
      estimatedFees: formatBookingCurrency(stay.totalTaxAmount, currencyCode),
      totalForStay: writeCost(stay.totalRevenue, { currencyCode, points: stay.points, language }, t),
      adultCount: stay.adults,
      childCount: stay.children,
      // `answer` is passed on as it stands at this render, so it may still be undefined when the
      // details open.
      onRateDetailsPress: () => {
        report.rateDetails();
        navigation.navigate(Screens.RoomRateDetails, buildBookedRateDetails(stay, details.propertyName, answer));
      },
    },
    chosenDates: useChosenDates(language),
    chosenRate: useChosenRate(),
    report,
    /** Missing until the hotel is known, and its answer there: a change of old dates would bring them back. */
    openRooms:
      lookup.isLoading || !openRooms
        ? undefined
        : () => {
            // The report goes out before the navigation starts.
            report.changeReservation();
            openRooms();
          },
  };
}

/**
 * Both selectors are hooks. They run in a fixed order at each render, which also puts the start
 * day before the end day in the text.
 */
const useChosenDates = (language: string): string =>
  [useAppSelector(selectStartDate), useAppSelector(selectEndDate)]
    .map((day) => formatStayDay(day, language))
    .join(' - ');

function useChosenRate(): string {
  const { t } = useLocale();
  const specialRateType = useAppSelector(selectPricingCalendarSpecialRateType);
  const specialRate = useAppSelector(selectPricingCalendarSpecialRate);
  // The label is worked out even for the standard rate, whose text replaces it below, because a
  // hook may not be called under a condition.
  const label = useSpecialRateLabel({ specialRate, specialRateType, coupon: useAppSelector(selectCoupon) });
  return specialRateType === SpecialRateType.STANDARD ? t('common.noneSelected') : label;
}
