/*
 * Gathers what one hotel offers for the chosen dates. The selected hotel and the effective dates
 * become search criteria, and the stay that answers them supplies the room codes for the photo
 * request as well as the groups, the price display and the rate checks. The fee of the hotel is
 * asked for alongside, and may hold back the rooms for a while.
 */
import { useMemberData } from '@/auth/member/useMemberData';
import { useAuthState } from '@/auth/useAuthState';
import { groupRoomTypes } from '@/booking/property/roomTypeGroups';
import { useDetailRetrieve, useDetailRetrieveSearchCriteria } from '@/booking/property/useDetailRetrieve';
import { useGetPropertyFee } from '@/booking/property/useGetPropertyFee';
import { useHasWaited } from '@/booking/property/useHasWaited';
import { isCanadaCCCardholder } from '@/booking/rates/cardholders';
import { getEffectiveBookingDates } from '@/booking/rates/effectiveStay';
import { usePriceDisplay } from '@/booking/rates/priceDisplay';
import { hasRateBadge } from '@/booking/rates/rateBadges';
import { isZRCCRate } from '@/booking/rates/ratePlanKinds';
import { useRateBadgeContext } from '@/booking/rates/useRateBadgeContext';
import type { RoomRate } from '@/services/availability/types';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';
import {
  selectEndDate,
  selectPropertyDates,
  selectSelectedProperty,
  selectStartDate,
} from '@/store/slices/bookingSlice';

import { useGetRoomImages } from './useGetRoomImages';

function useStayCriteria(hotelCode: string, bookWithPoints: boolean) {
  const dates = getEffectiveBookingDates({
    propertyDates: useAppSelector(selectPropertyDates),
    startDate: useAppSelector(selectStartDate),
    endDate: useAppSelector(selectEndDate),
  });
  // The mode is part of the criteria, so a switch between money and points gives a different
  // search.
  return useDetailRetrieveSearchCriteria(hotelCode, dates, bookWithPoints);
}

/** Whether one of the rates is for the guest's own Canadian credit card. */
function useHasCanadaCCRate(rates: readonly RoomRate[] | undefined): boolean {
  const { isAuthenticated } = useAuthState();
  const { paymentCardAccounts } = useMemberData().memberProfile;
  const isCardholder = isCanadaCCCardholder(isAuthenticated, paymentCardAccounts);
  // Both must hold: a cardholder sees false when no rate matches, and so does everyone while the
  // rates are still undefined.
  return isCardholder && (rates ?? []).some(({ ratePlanCode }) => isZRCCRate(ratePlanCode));
}

/** The rooms of the chosen hotel that are free on the chosen dates, with their photos and what the hotel charges besides. */
export function useOfferedRooms(bookWithPoints: boolean) {
  const language = useAppSelector(selectLanguage);
  const hotel = useAppSelector(selectSelectedProperty);
  // Without a selected hotel the code and brand become empty strings, so the hooks below still get
  // strings and run in the same order on each render.
  const { hotelCode = '', brand = '', brandTier } = hotel ?? {};
  const { data, ...request } = useDetailRetrieve(useStayCriteria(hotelCode, bookWithPoints));
  // Only the first stay of the answer is used. It may be undefined, which is why what follows
  // reads it with optional chaining.
  const [stay] = data;
  const specialRate = useRateBadgeContext(useAppSelector(selectPropertyDates));

  // The Set drops repeated codes and keeps the order of first appearance: K1, Q2, K1 becomes K1,
  // Q2. Without a stay the list is empty, and the photo query stays disabled.
  const roomTypes = [...new Set(stay?.roomTypes?.map(({ roomTypeCode }) => roomTypeCode))];
  const images = useGetRoomImages({ locale: language, brandId: brand, hotelId: hotelCode, roomTypes });
  const fee = useGetPropertyFee({ hotelCode, brand, brandTier });
  const hasWaited = useHasWaited();

  // The request is spread first so that the isLoading below replaces its own. In isRateMissing a
  // stay without rates counts as missing too: some() is then skipped, and the negated undefined is
  // true.
  return {
    ...request,
    // A fee that came after the rooms would push them away under a finger.
    isLoading: request.isLoading || (fee.isLoading && !hasWaited),
    rooms: groupRoomTypes(stay),
    priceDisplayType: usePriceDisplay({ roomRates: stay?.roomRates?.[0] }),
    roomImages: images.data ?? {},
    isLoadingRoomImages: images.isLoading,
    resortFee: fee.data?.resortFee,
    /** The hotel doesn't sell the special rate that was asked for. Points buy none. */
    isRateMissing:
      specialRate !== undefined &&
      !bookWithPoints &&
      !request.isPassing &&
      !stay?.roomRates?.some(({ ratePlanCode }) => hasRateBadge(ratePlanCode, specialRate)),
    hasCanadaCCRate: useHasCanadaCCRate(stay?.roomRates),
  };
}
