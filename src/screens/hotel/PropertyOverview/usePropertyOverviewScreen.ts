import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

import { useStayDates } from '@/booking/dates/useStayDates';
import { getBrandData } from '@/booking/property/getBrandData';
import { useGetPropertyServlet } from '@/booking/property/useGetPropertyServlet';
import { readNumber } from '@/booking/rates/readNumber';
import { isBookableAvailability } from '@/booking/search/availability';
import { getDateFormatForLocale } from '@/content/dates/dateFormats';
import { DateUtils } from '@/content/dates/DateUtils';
import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';
import { useHasPainted } from '@/navigation/useHasPainted';
import { useSafeIsFocused } from '@/navigation/useSafeIsFocused';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';
import { setPricingCalendarRatePlanCode } from '@/store/slices/bookingSlice';

import { useReportPageView } from './events/useReportPageView';
import { useReportScrollDepth } from './events/useReportScrollDepth';
import { useHeadlineBadges } from './infoCard/useHeadlineBadges';
import { useHotelPrice } from './price/useHotelPrice';
import { useFillSearchPlace } from './useFillSearchPlace';
import { useOverviewHotel } from './useOverviewHotel';
import { usePropertyActions } from './usePropertyActions';
import { useSelectHotel } from './useSelectHotel';

/** The hotel, its price for the stay, and what the page's controls do. */
export function usePropertyOverviewScreen() {
  const { params } = useRoute<RouteProp<RouteParams, typeof Screens.PropertyOverview>>();
  const isScreenFocused = useSafeIsFocused();
  // The first frame shows what the card has stored. Nothing is asked for until the guest sees that.
  const isQuiet = !useHasPainted();
  const { hotel, hotelName, record, ...state } = useOverviewHotel({ isQuiet });
  const price = useHotelPrice(hotel, { isQuiet, isHotelLoading: state.isLoading });
  useSelectHotel(hotel, record);
  useCalendarRatePlan(price.ratePlanCode);
  useFillSearchPlace(params?.fillSearchLocationFromPropertyCoords === true, record);
  useReportPageView(record, price);

  const { availabilityStatus, bookWithPoints, priceInPoints, cashPrice } = price;
  const wasAvailable = params?.isAvailable === true;
  const isBookable = availabilityStatus ? isBookableAvailability(availabilityStatus) : wasAvailable && price.isLoading;
  // What the card knew is enough: the rooms ask for their own prices.
  const canSelectRoom = isBookableAvailability(availabilityStatus) && hotelName !== '';

  const brandCode = getBrandData(hotel.brand ?? '', hotel.brandTier ?? '');
  const { images, isLoading, fullPropertyData } = useGetPropertyServlet(
    { hotelCode: hotel.hotelCode, brandCode },
    { enabled: !isQuiet },
  );
  return {
    ...state,
    ...usePropertyActions(hotel, record, price),
    hotel,
    hotelName,
    record,
    price,
    brandCode,
    photos: images.length > 0 ? images : (hotel.cardImages ?? images),
    arePhotosLoading: isQuiet || isLoading || (!brandCode && state.isLoading),
    rating: readNumber(record?.rating ?? hotel.rating) ?? 0,
    badges: useHeadlineBadges(hotel, record, fullPropertyData),
    stayDates: useWrittenStay(),
    isBookable,
    canSelectRoom,
    canEditDates: wasAvailable && canSelectRoom && Boolean(bookWithPoints ? priceInPoints : cashPrice),
    isScreenFocused,
    isComplete: !isQuiet,
    reportScroll: useReportScrollDepth(hotelName),
  };
}

function useWrittenStay(): string {
  const language = useAppSelector(selectLanguage);
  const { startDate, endDate } = useStayDates();
  const pattern = getDateFormatForLocale(language, 'written');
  return [startDate, endDate].map((day) => DateUtils.formatDate(day, pattern, language)).join(' - ');
}

/** The price calendar shows the prices of the rate that is offered here. */
function useCalendarRatePlan(ratePlanCode: string | undefined) {
  const dispatch = useAppDispatch();
  const isFocused = useSafeIsFocused();
  useEffect(() => {
    if (isFocused) dispatch(setPricingCalendarRatePlanCode(ratePlanCode ?? null));
  }, [dispatch, isFocused, ratePlanCode]);
}
