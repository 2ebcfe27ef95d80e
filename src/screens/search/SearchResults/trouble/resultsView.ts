import { isBookableAvailability } from '@/booking/search/availability';
import { isUnanswered } from '@/services/http/isUnanswered';

interface Situation {
  search: { isLoading: boolean; error: Error | null };
  prices: { isLoading: boolean; hasFailed: boolean };
  counts: {
    found: number;
    /** With points, only the hotels that take them. */
    listed: number;
    /** What the filters leave. */
    shown: number;
  };
  isOffline: boolean;
  bookWithPoints: boolean;
  /** The guest's limits leave out every hotel without a price. */
  isPriceLimited: boolean;
  /** The guest has chosen how far away hotels may lie. */
  isDistanceLimited: boolean;
}

export type ResultsView =
  | 'loading'
  | 'results'
  /** Nothing could be asked: no connection. */
  | 'noNetwork'
  | 'searchFailed'
  | 'noHotels'
  /** None within the distance that the guest has chosen. */
  | 'noneNear'
  /** There are hotels, and nobody knows whether they take points or lie within the guest's limits. */
  | 'pricesFailed'
  | 'noPointsRooms'
  | 'filteredOut';

/** The search has answered, and with a greater distance it may find more. */
export const isWorthWidening = (view: ResultsView): boolean => ['noHotels', 'noneNear', 'noPointsRooms'].includes(view);

/** Each kind of trouble has its own words and its own way on, so none may pass for another. */
export function chooseResultsView(situation: Situation): ResultsView {
  const { search, prices, counts, isOffline, bookWithPoints, isPriceLimited, isDistanceLimited } = situation;
  if (search.isLoading) return 'loading';
  if (search.error) return isOffline || isUnanswered(search.error) ? 'noNetwork' : 'searchFailed';
  if (counts.found === 0) {
    if (isOffline) return 'noNetwork';
    return isDistanceLimited ? 'noneNear' : 'noHotels';
  }
  // Only prices tell which hotels take points, or lie within the guest's limits.
  if (prices.isLoading && (bookWithPoints || counts.shown === 0)) return isOffline ? 'noNetwork' : 'loading';
  if (counts.shown > 0) return 'results';
  if (counts.listed > 0 && !(prices.hasFailed && (bookWithPoints || isPriceLimited))) return 'filteredOut';
  return prices.hasFailed ? 'pricesFailed' : 'noPointsRooms';
}

interface Shown {
  search: { hasRefreshFailed: boolean };
  prices: { isLoading: boolean; hasFailed: boolean };
  /** No hotel has the special rate that was asked for. */
  isRateMissing: boolean;
  allProperties: readonly { availabilityStatus?: string }[];
}

/** What the guest should know of the hotels shown. */
export type ResultsNoticeKind = 'pricesFailed' | 'refreshFailed' | 'fullyBooked' | 'rateMissing';

export function chooseResultsNotice(shown: Shown): ResultsNoticeKind | undefined {
  const { search, prices, isRateMissing, allProperties } = shown;
  if (prices.hasFailed) return 'pricesFailed';
  if (search.hasRefreshFailed) return 'refreshFailed';
  if (prices.isLoading) return undefined;
  if (!allProperties.some(({ availabilityStatus }) => isBookableAvailability(availabilityStatus))) return 'fullyBooked';
  return isRateMissing ? 'rateMissing' : undefined;
}
