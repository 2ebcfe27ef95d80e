import { buildSearchPageUrl, createSearchSubmitData } from '@/analytics/events/searchEvents';
import { getDaysBetween } from '@/booking/dates/useDates';
import { SpecialRateType } from '@/content/constants';
import { DateUtils } from '@/content/dates/DateUtils';
import type { SearchCriteria } from '@/store/types/search';

/** "March 14th, 2025". */
const writeDay = (day: string): string => DateUtils.formatDate(day, 'MMMM do, yyyy');

export function createHotelSearchEvent(criteria: SearchCriteria) {
  const { destination, startDate, endDate, adults, children, roomCount, bringingPets, coupon } = criteria;
  const specialRate = criteria.specialRateType !== SpecialRateType.STANDARD;
  const specialRateType = specialRate ? criteria.specialRateType : null;
  const party = { rooms: roomCount, adults, children, pets: bringingPets };
  return createSearchSubmitData({
    tabName: 'hotels',
    destination: destination.description,
    checkIn: writeDay(startDate),
    checkOut: writeDay(endDate),
    nights: getDaysBetween(startDate, endDate),
    ...party,
    totalGuests: adults + children,
    specialRate,
    specialRateType,
    specialRateCode: coupon || null,
    bookWithPoints: criteria.bookWithPoints,
    pageUrl: buildSearchPageUrl({
      destinationDescription: destination.description,
      latitude: destination.latitude,
      longitude: destination.longitude,
      checkIn: startDate,
      checkOut: endDate,
      ...party,
      rateType: specialRateType,
    }),
  });
}
