import { isAxiosError } from 'axios';

interface Situation {
  isSearching: boolean;
  searchError: Error | null;
  isOffline: boolean;
  /** Hotels that the search has found, with or without rooms. */
  foundCount: number;
  /** Of these, hotels that can be shown: with points, only those that take them. */
  listedCount: number;
  /** What the filters leave of them. */
  shownCount: number;
  arePricesLoading: boolean;
  havePricesFailed: boolean;
  bookWithPoints: boolean;
}

export type ResultsView =
  | 'loading'
  | 'results'
  /** Nothing could be asked: no connection. */
  | 'noNetwork'
  | 'searchFailed'
  | 'noHotels'
  /** There are hotels, and nobody knows whether they take points. */
  | 'pricesFailed'
  | 'noPointsRooms'
  | 'filteredOut';

/** The request got no answer at all: `fetch` then fails with a `TypeError`, which the search for the place wraps. */
const isUnanswered = (error: Error): boolean =>
  isAxiosError(error) ? !error.response : [error, error.cause].some((failure) => failure instanceof TypeError);

/** Each kind of trouble has its own words and its own way on, so none may pass for another. */
export function chooseResultsView(situation: Situation): ResultsView {
  const { searchError, isOffline, foundCount, listedCount, arePricesLoading, bookWithPoints } = situation;
  if (situation.isSearching || (bookWithPoints && arePricesLoading)) return 'loading';
  if (searchError) return isOffline || isUnanswered(searchError) ? 'noNetwork' : 'searchFailed';
  if (situation.shownCount > 0) return 'results';
  if (foundCount === 0) return isOffline ? 'noNetwork' : 'noHotels';
  if (listedCount > 0) return 'filteredOut';
  return situation.havePricesFailed ? 'pricesFailed' : 'noPointsRooms';
}
