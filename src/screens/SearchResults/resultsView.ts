import { isAxiosError } from 'axios';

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
}

export type ResultsView =
  | 'loading'
  | 'results'
  /** Nothing could be asked: no connection. */
  | 'noNetwork'
  | 'searchFailed'
  | 'noHotels'
  /** There are hotels, and nobody knows whether they take points or lie within the guest's limits. */
  | 'pricesFailed'
  | 'noPointsRooms'
  | 'filteredOut';

/** The request got no answer at all: `fetch` then fails with a `TypeError`, which the search for the place wraps. */
const isUnanswered = (error: Error): boolean =>
  isAxiosError(error) ? !error.response : [error, error.cause].some((failure) => failure instanceof TypeError);

/** Each kind of trouble has its own words and its own way on, so none may pass for another. */
export function chooseResultsView(situation: Situation): ResultsView {
  const { search, prices, counts, isOffline, bookWithPoints, isPriceLimited } = situation;
  if (search.isLoading) return 'loading';
  if (search.error) return isOffline || isUnanswered(search.error) ? 'noNetwork' : 'searchFailed';
  if (counts.found === 0) return isOffline ? 'noNetwork' : 'noHotels';
  // Only prices tell which hotels take points, or lie within the guest's limits.
  if (prices.isLoading && (bookWithPoints || counts.shown === 0)) return isOffline ? 'noNetwork' : 'loading';
  if (counts.shown > 0) return 'results';
  if (counts.listed > 0 && !(prices.hasFailed && (bookWithPoints || isPriceLimited))) return 'filteredOut';
  return prices.hasFailed ? 'pricesFailed' : 'noPointsRooms';
}
