import { buildSearchPageUrl } from '@/analytics/events/searchEvents';
import { SpecialRateType } from '@/content/constants';
import type { SearchCriteria } from '@/store/types/search';

/** What analytics learns of a hotel search, but for its dates, which each event writes in its own way. */
export function describeCriteria(criteria: SearchCriteria) {
  const { destination, adults, children, roomCount, bringingPets, specialRateType, coupon } = criteria;
  const specialRate = specialRateType !== SpecialRateType.STANDARD; // its label may be in any language
  const rateType = specialRate ? specialRateType : null;
  const party = { rooms: roomCount, adults, children, pets: bringingPets };
  return {
    search: {
      tabName: 'hotels',
      destination: destination.description,
      ...party,
      totalGuests: adults + children,
      specialRate,
      specialRateType: rateType,
      specialRateCode: coupon || null,
      bookWithPoints: criteria.bookWithPoints,
    },
    /** The web site's page of the same search. */
    pageUrl: buildSearchPageUrl({
      destinationDescription: destination.description,
      latitude: destination.latitude,
      longitude: destination.longitude,
      checkIn: criteria.startDate,
      checkOut: criteria.endDate,
      ...party,
      rateType,
    }),
  };
}
