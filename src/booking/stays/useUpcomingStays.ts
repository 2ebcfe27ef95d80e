import { useNavigation } from '@react-navigation/native';

import { DateUtils } from '@/content/dates/DateUtils';
import { Screens } from '@/navigation/screens';
import type { Reservation, ReservationProperty } from '@/services/reservations/types';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { usePropertyWishlist } from '../favourites/usePropertyWishlist';
import { buildStayInfo } from './buildStayInfo';
import { getPropertyKey, getUpcomingReservations } from './reservationLists';
import { isInStay } from './stayWindow';
import { useGetMemberReservations } from './useGetMemberReservations';

/** The hotel of a stay as the card of a hotel wants it. */
const buildPropertyCardData = ({ rooms }: Reservation, property: ReservationProperty | undefined) => ({
  hotelCode: rooms.propertyCode,
  hotelName: property?.propertyName || 'Property',
  brand: property?.brandId ?? '',
  city: property?.propertyCity ?? '',
  state: property?.propertyState ?? '',
  country: '',
  countryCode: property?.propertyCountryCode ?? '',
  rating: '',
  distance: '',
  uniqueUrl: '',
  badges: [],
});

const compareArrivals = DateUtils.sortByDate<'checkInDate'>('checkInDate');

/** By arrival, then hotel; rooms that were booked together stand together. */
const compareStays = (one: Reservation, other: Reservation): number =>
  compareArrivals(one.rooms, other.rooms) ||
  getPropertyKey(one).localeCompare(getPropertyKey(other)) ||
  one.itineraryNumber.localeCompare(other.itineraryNumber) ||
  one.confirmationNumber.localeCompare(other.confirmationNumber);

/** The member's stays that are under way or still to come, and what their cards do. */
export function useUpcomingStays() {
  const { reservations, properties, isLoading, hasFailed, retry } = useGetMemberReservations();
  const { isFavorite, isMutating, favoriteProperties, toggleFavorite } = usePropertyWishlist();
  const language = useAppSelector(selectLanguage);
  const navigation = useNavigation();

  const upcomingStays = getUpcomingReservations(reservations)
    .sort(compareStays)
    .map((reservation) => {
      const property = properties?.[getPropertyKey(reservation)];
      return {
        reservation,
        property,
        stayInfo: buildStayInfo(reservation, language),
        propertyCardData: buildPropertyCardData(reservation, property),
      };
    });

  return {
    upcomingStays,
    isLoading,
    hasFailed,
    retry,
    isFavorite,
    isMutating,
    favoriteProperties,
    /** A stay that guests are in, or about to begin, opens where they can check in. */
    openStay: (reservation: Reservation) => {
      const { confirmationNumber } = reservation;
      if (!isInStay(reservation)) return navigation.navigate(Screens.UpcomingStayDetails, { confirmationNumber });
      const hub = { screen: Screens.InStays, params: { reservation } } as const;
      return navigation.navigate(Screens.Tabs, { screen: Screens.MyStays, params: hub });
    },
    handleWishlistPress: ({ hotelCode = '' }: { hotelCode?: string }) => void toggleFavorite(hotelCode),
  };
}

export type UpcomingStayItem = ReturnType<typeof useUpcomingStays>['upcomingStays'][number];
