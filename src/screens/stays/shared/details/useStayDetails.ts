/*
 * Gathers what the pages of a stay show: hotel, picture, heart, dates, times and nights. The hotel
 * is looked up among the member's stays by a key made from the reservation, and the first hotel of
 * a search or lookup fills the fields that record lacks. Dates are written for the app's language,
 * and times are chosen by a resolver that gets all the sources at once. The hooks run even without
 * a reservation, so a caller may pass null and still keep their order.
 */
import { useTranslatedDates } from '@/booking/dates/useTranslatedDates';
import { usePropertyWishlist } from '@/booking/favourites/usePropertyWishlist';
import { getPropertyKey } from '@/booking/stays/reservationLists';
import { useGetMemberReservations } from '@/booking/stays/useGetMemberReservations';
import { useBrandIconUrl } from '@/content/appConfig/useBrandIconUrl';
import { getDateFormatForLocale } from '@/content/dates/dateFormats';
import { DateUtils } from '@/content/dates/DateUtils';
import { resolveAssetUrl } from '@/content/images/imageAddresses';
import type { CanaryHotelTimes } from '@/screens/inStay/shared/canary/useCanaryHotelTimes';
import type { Reservation, ReservationProperty, RetrieveReservationResponse } from '@/services/reservations/types';
import type { PropertySearchResult } from '@/services/search/types';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { resolveHotelTime } from './resolveHotelTime';

/** The search index, or an answer that repeats some of it. */
type FoundHotel = Partial<PropertySearchResult>;

/**
 * A missing list means that the search has no answer yet, and the lookup's hotel is used. An empty
 * list is an answer and keeps the lookup out.
 */
interface FoundHotels {
  properties?: FoundHotel[];
}

/** Whoever has looked a stay up knows its hotel from there, before the search index answers or without it. */
export const findStayHotel = (
  lookup: RetrieveReservationResponse | undefined,
  search: FoundHotels = {},
): FoundHotels | undefined =>
  search.properties ? search : lookup?.retrieve && { properties: [lookup.retrieve.property] };

/**
 * Taken from the hook's result, so a change to its fields shows up as a type error wherever they
 * are used.
 */
export type StayDetailsData = ReturnType<typeof useStayDetails>;

/**
 * A stay and its hotel, written for the guest. Each text comes from the member's stays, else from the search index:
 * guests who looked a stay up have no list of stays.
 */
export function useStayDetails(
  reservation: Reservation | null | undefined,
  propertySearch?: FoundHotels,
  vendor?: CanaryHotelTimes,
) {
  const { properties } = useGetMemberReservations();
  const { isFavorite, toggleFavorite } = usePropertyWishlist();
  const rooms = reservation?.rooms;
  const propertyCode = rooms?.propertyCode ?? '';
  // Undefined when there is no reservation or the member's stays don't hold it; the texts below
  // then come from `found`.
  const property = reservation ? properties?.[getPropertyKey(reservation)] : undefined;
  const found = propertySearch?.properties?.[0];
  const times = { vendor, found, property };
  return {
    property,
    ...describeHotel(property, found),
    brandIconUrl: useBrandIconUrl(rooms?.brandId),
    isFavorite: isFavorite(propertyCode),
    ...useWrittenDates(rooms),
    checkInTimeFormatted: resolveHotelTime('checkInTime', times),
    checkOutTimeFormatted: resolveHotelTime('checkOutTime', times),
    numberOfNights: rooms && countNights(rooms),
    handleWishlistPress: () => {
      // Without a hotel code the press does nothing. The toggle isn't awaited, so the press
      // handler returns at once.
      if (propertyCode) void toggleFavorite(propertyCode);
    },
  };
}

/** An empty text counts: it is what that source knows. */
function describeHotel(property?: ReservationProperty, found?: FoundHotel) {
  // The two sources name the same thing differently, such as `imgurl` and `imageUrl`, so each pair
  // is matched by hand. The currency is read from the member's record alone, with 'USD' where that
  // has none.
  return {
    propertyName: property?.propertyName ?? found?.hotelName ?? '',
    propertyImageUrl: resolveAssetUrl(property?.imgurl ?? found?.imageUrl, 'https:') ?? '',
    propertyPhone: property?.phone ?? found?.phone1 ?? '',
    propertyAddress: property?.propertyAddress ?? found?.address1 ?? '',
    propertyCity: property?.propertyCity ?? found?.city ?? '',
    propertyState: property?.propertyState ?? found?.state ?? '',
    propertyPostalCode: property?.propertyPostalCode ?? found?.postalCode ?? '',
    propertyCountryCode: property?.propertyCountryCode ?? found?.countryCode ?? '',
    propertyLatitude: property?.latitude ?? found?.latitude ?? '',
    propertyLongitude: property?.longitude ?? found?.longitude ?? '',
    currencyCode: property?.currency?.code ?? 'USD',
  };
}

type Dates = Pick<Reservation['rooms'], 'checkInDate' | 'checkOutDate'>;

/**
 * The empty default lets the hook run before there is a stay; both days are then undefined.
 */
function useWrittenDates({ checkInDate, checkOutDate }: Partial<Dates> = {}) {
  const language = useAppSelector(selectLanguage);
  const [format, shortFormat] = [
    getDateFormatForLocale(language, 'written'),
    getDateFormatForLocale(language, 'dayMonth'),
  ];
  // Each day is written twice, in the long format and in the one of day and month.
  return useTranslatedDates({
    checkInFormatted: { value: checkInDate, format },
    checkOutFormatted: { value: checkOutDate, format },
    checkInShortFormatted: { value: checkInDate, format: shortFormat },
    checkOutShortFormatted: { value: checkOutDate, format: shortFormat },
  });
}

/** None between days that can't be read. */
function countNights({ checkInDate, checkOutDate }: Dates): number | undefined {
  const { days } = DateUtils.diff(checkInDate, checkOutDate);
  // NaN would pass a check against undefined, so it is turned into undefined here. A stay of 0
  // nights keeps its 0.
  return Number.isNaN(days) ? undefined : days;
}
