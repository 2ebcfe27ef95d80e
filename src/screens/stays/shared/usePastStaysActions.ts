/*
 * Offers the two actions for a stay that is over: booking the same hotel again and giving
 * feedback. Booking again looks the hotel up, merges the result with the reservation, writes hotel
 * and search criteria to the booking state and then opens the rooms. The lookup only adds details,
 * so a slow or failed one doesn't stop the guest. Language and booking state are read from the
 * store at the moment of use, not when the hook renders.
 */
import { useNavigation } from '@react-navigation/native';
import { type QueryClient, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

import { getPropertySearchQuery } from '@/booking/property/useGetPropertySearch';
import { getPropertyKey } from '@/booking/stays/reservationLists';
import { useGetMemberReservations } from '@/booking/stays/useGetMemberReservations';
import { useLocale } from '@/content/useLocale';
import { showMedalliaPastStayFeedback } from '@/deeplinks/engagement/medalliaSDK';
import { Screens } from '@/navigation/screens';
import { showAlert } from '@/platform/alert/showAlert';
import { feedback } from '@/platform/feedback/feedback';
import type { Reservation, ReservationProperty } from '@/services/reservations/types';
import type { PropertySearchResult } from '@/services/search/types';
import { TIMED_OUT, waitAtMost } from '@/services/waitAtMost';
import { useAppDispatch, useAppStore } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';
import { getToday, getTomorrow } from '@/store/slices/bookingDates';
import { setSearchCriteria, setSelectedProperty } from '@/store/slices/bookingSlice';
import type { SelectedProperty } from '@/store/types/selection';

import { buildSelectedPropertyFromReservation } from './details/buildSelectedPropertyFromReservation';

const HOTEL_LIMIT_MS = 5000;

/** What reports tell of a hotel and no reservation knows. The guest can book without it. */
async function findHotel(client: QueryClient, propertyId: string, language: string) {
  const query = getPropertySearchQuery({ propertyId, language, channelId: 'mobile' });
  // The catch turns a failed request into undefined, and without retries it gives up at the first
  // failure. Either way the guest waits no longer than the limit.
  const answer = await waitAtMost(
    HOTEL_LIMIT_MS,
    client.fetchQuery({ ...query, retry: false }).catch(() => undefined),
  );
  // A timeout, a failure and an empty result all end as undefined, so the caller has one case to
  // handle.
  return answer === TIMED_OUT ? undefined : answer?.properties?.[0];
}

/**
 * The fields after the spread win over those built from the reservation. Without a search result
 * the rating is null and both tier fields are empty. An empty propertyName gives way to brand and
 * code, as in 'TV 06929'.
 */
export const buildPropertyFromPastStay = (
  reservation: Reservation,
  propertyName: string,
  property: ReservationProperty | undefined,
  searchResult: PropertySearchResult | undefined,
): SelectedProperty => ({
  ...buildSelectedPropertyFromReservation(reservation, property ?? {}),
  hotelName: propertyName || `${reservation.rooms.brandId} ${reservation.rooms.propertyCode}`,
  rating: searchResult?.rating ?? null,
  brandTier: searchResult?.brandTier ?? '',
  tierNum: searchResult?.tierNum ?? '',
});

/** What a guest can do with a stay that is over. */
export function usePastStaysActions() {
  const navigation = useNavigation();
  const queryClient = useQueryClient();
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const { t } = useLocale();
  const { properties } = useGetMemberReservations();
  const [isBookAgainLoading, setIsBookAgainLoading] = useState(false);

  /** Opens the rooms of the same hotel for tonight, for the party of the current search. */
  const handleBookAgainPress = async (reservation: Reservation, propertyName: string) => {
    setIsBookAgainLoading(true);
    const found = await findHotel(queryClient, reservation.rooms.propertyCode, selectLanguage(store.getState()));
    // Reset before the focus check, so the loading state also ends for a guest who has left the
    // screen.
    setIsBookAgainLoading(false);
    if (!navigation.isFocused()) return; // the guest has gone elsewhere meanwhile
    // The member's list may not be loaded or may lack this hotel; buildPropertyFromPastStay
    // accepts undefined for that.
    const property = properties?.[getPropertyKey(reservation)];
    const hotel = buildPropertyFromPastStay(reservation, propertyName, property, found);
    const { hotelName = '' } = hotel;
    // Must come before the search criteria: these copy the booking state read after this dispatch,
    // so the copy already includes the newly chosen hotel. The dates and destination that follow
    // the copy then override the old search, while the other criteria stay.
    dispatch(setSelectedProperty(hotel));
    dispatch(
      setSearchCriteria({
        ...store.getState().booking,
        destination: { description: hotelName, mainText: hotelName, secondaryText: '' },
        startDate: getToday(),
        endDate: getTomorrow(),
      }),
    );
    navigation.navigate(Screens.Rooms, { focusHeader: true });
  };

  const handlePastStayFeedbackPress = (reservation: Reservation, propertyName: string) => {
    // Where the platform offers no feedback, the guest gets an alert and nothing is opened.
    if (!feedback) return showAlert(t('stays.past.feedback'), t('common.unavailable'));
    const { confirmationNumber, itineraryNumber, rooms } = reservation;
    const { brandId, propertyCode, gnr, pmsConfirmationNumber } = rooms;
    return showMedalliaPastStayFeedback(
      { brandId, propertyCode, confirmationNumber, itineraryNumber, propertyName, gnr, pmsConfirmationNumber },
      selectLanguage(store.getState()),
    );
  };

  return { handleBookAgainPress, handlePastStayFeedbackPress, isBookAgainLoading };
}
