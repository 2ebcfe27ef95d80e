/*
 * Turns a finished search into one analytics event. Nights, party and rate are worked out once and
 * then reused in the page URL and the nested submit record, so the parts of the event can't
 * disagree. The rate has to be described first, because the URL needs its type.
 */
import { createSearchResultsEvent, buildSearchPageUrl } from '@/analytics/events/searchEvents';
import type { AnalyticsEvent } from '@/analytics/types';
import { extractCityName, parseDestinationRegion } from '@/booking/criteria/destinationTexts';
import { SpecialRateType } from '@/content/constants';
import { DateUtils } from '@/content/dates/DateUtils';
import type { SearchCriteria } from '@/store/types/search';

/**
 * The stored criteria lack these three fields, so the caller adds them once the number of results
 * is known.
 */
interface CompletedSearch extends SearchCriteria {
  searchType: string | null;
  usedCurrentLocationForSearch: boolean;
  resultsCount: number;
}

function describeRate({ specialRate, specialRateType, coupon }: SearchCriteria) {
  // Only the guest's rate is lower-cased here, so the constant must itself be lower case for the
  // comparison to match.
  const isSpecial = specialRate !== '' && specialRate.toLowerCase() !== SpecialRateType.STANDARD;
  // The type is dropped for a rate that isn't special, while the coupon is reported either way.
  return {
    specialRate: isSpecial,
    specialRateType: isSpecial ? specialRateType : null,
    specialRateCode: coupon || null,
  };
}

/** The results that a search has led to, with the search itself. */
export function describeSearch(search: CompletedSearch): AnalyticsEvent {
  const { destination, adults, children, roomCount: rooms, bringingPets: pets } = search;
  const [checkIn, checkOut] = [search.startDate, search.endDate];
  // Equal dates differ by 0 days, which counts as 1 night here.
  const nights = DateUtils.diff(checkIn, checkOut).days || 1;
  const { state = '', country = '' } = parseDestinationRegion(destination.secondaryText);
  const { latitude, longitude, description } = destination;
  // Spread into both the URL and the submit record; 2 adults and 1 child stay separate there, and
  // totalGuests adds them up to 3.
  const party = { rooms, adults, children, pets };
  const rate = describeRate(search);
  return createSearchResultsEvent({
    searchResultsCount: search.resultsCount,
    usedCurrentLocation: search.usedCurrentLocationForSearch,
    searchWindowDays: nights,
    originalCheckIn: checkIn,
    originalCheckout: checkOut,
    city: extractCityName(destination.mainText),
    state,
    country,
    pageUrl: buildSearchPageUrl({
      destinationDescription: description,
      latitude,
      longitude,
      checkIn,
      checkOut,
      ...party,
      rateType: rate.specialRateType,
    }),
    searchSubmit: {
      tabName: 'hotels',
      destination: description,
      searchType: search.searchType,
      checkIn,
      checkOut,
      nights,
      ...party,
      totalGuests: adults + children,
      ...rate,
      bookWithPoints: search.bookWithPoints,
    },
  });
}
