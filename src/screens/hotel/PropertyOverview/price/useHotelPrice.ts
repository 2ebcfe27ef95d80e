import { getBestPointsRates } from '@/booking/rates/pointsRates';
import { getPriceDisplayType } from '@/booking/rates/priceDisplay';
import { useBookWithPoints } from '@/booking/rates/useBookWithPoints';
import { useRateBadgeContext } from '@/booking/rates/useRateBadgeContext';
import { readRoomStay } from '@/booking/search/mergeProperties';
import { useGetSummaryRetrieve, useListedStay } from '@/booking/search/useGetSummaryRetrieve';
import { useSummaryRetrieveSearchCriteria } from '@/booking/search/useSummaryRetrieveSearchCriteria';
import { formatPointsString } from '@/content/money/formatPointsString';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';
import { selectPropertyDates } from '@/store/slices/bookingSlice';
import type { SelectedProperty } from '@/store/types/selection';

export type HotelPrice = ReturnType<typeof useHotelPrice>;

/** What a night of the stay costs, by the rule of the hotel's card: amount, caption and total are those of one rate. */
export function useHotelPrice(
  { hotelCode, brand }: SelectedProperty,
  { isQuiet, isHotelLoading }: Record<'isQuiet' | 'isHotelLoading', boolean>,
) {
  const language = useAppSelector(selectLanguage);
  const bookWithPoints = useBookWithPoints(brand);
  const isWaiting = isQuiet || (bookWithPoints && !brand && isHotelLoading); // not every brand takes them
  const context = useRateBadgeContext(useAppSelector(selectPropertyDates));
  const criteria = useSummaryRetrieveSearchCriteria([hotelCode], { bookWithPoints });
  const { data, isLoading, pricesFailed, retryPrices } = useGetSummaryRetrieve({
    ...criteria,
    hotelCode: isWaiting ? [] : criteria.hotelCode,
  });
  const listed = useListedStay(criteria);

  const [answered] = data.roomStays;
  const isUnanswered = isLoading || isWaiting || pricesFailed;
  const stay = answered ?? (isUnanswered ? listed : undefined); // an empty answer means: no room
  const { availabilityStatus, best, allRoomRates } = readRoomStay(stay, bookWithPoints, context);
  const { nivaro, tessaro } = getBestPointsRates(allRoomRates);
  const rate = bookWithPoints ? (nivaro ?? tessaro) : best;
  return {
    bookWithPoints,
    /** Missing until the hotel's own answer or its card's has come, and when neither did. */
    availabilityStatus,
    /** For the price calendar, which holds money only: without a plan it takes the best one for that. */
    ratePlanCode: best?.redemptionType ? undefined : best?.ratePlanCode,
    numberOfUnits: rate?.numberOfUnits,
    /** With points: what is paid beside them. */
    cashPrice: rate?.averageAmountToDisplay,
    priceInPoints: rate?.redemptionQuantity && formatPointsString(language, rate.redemptionQuantity),
    currencyCode: rate?.currencyCode,
    priceDisplayType: getPriceDisplayType(rate),
    totalForStay: rate?.totalAmountToDisplay,
    isLoading: isLoading || isWaiting,
    hasFailed: pricesFailed,
    retry: () => void retryPrices(),
  };
}
