/*
 * Checks which view is chosen in each situation by laying a few changed fields over one baseline,
 * in which nine hotels were found and nothing is wrong.
 */
import { AxiosError } from 'axios';

import { chooseResultsView } from './resultsView';

const filled = {
  isSearching: false,
  searchError: null,
  isOffline: false,
  foundCount: 9,
  listedCount: 9,
  shownCount: 9,
  arePricesLoading: false,
  havePricesFailed: false,
  bookWithPoints: false,
};
/**
 * The server did answer here, with a 503, so this counts as a failed search and not as a missing
 * network.
 */
const refused = new AxiosError('Request failed', 'ERR_BAD_RESPONSE', undefined, undefined, { status: 503 } as never);
/**
 * Made without a response, which is what marks a request that nobody answered.
 */
const unanswered = new AxiosError('Network Error', 'ERR_NETWORK');
/**
 * The `TypeError` sits in `cause`, one level below the error that is thrown.
 */
const noPlace = new Error('Failed to get location name', { cause: new TypeError('Failed to fetch') });
const nothing = { foundCount: 0, listedCount: 0, shownCount: 0 };
/**
 * The nine found hotels stay from the baseline, which keeps this apart from `nothing`.
 */
const noPoints = { bookWithPoints: true, listedCount: 0, shownCount: 0 };

test.each([
  ['loading', { isSearching: true, ...nothing }],
  ['loading', { arePricesLoading: true, bookWithPoints: true }],
  ['results', { arePricesLoading: true }],
  ['results', { havePricesFailed: true }],
  ['results', { isOffline: true }],
  ['noNetwork', { isOffline: true, ...nothing }],
  ['noNetwork', { searchError: unanswered, ...nothing }],
  ['noNetwork', { searchError: new TypeError('Failed to fetch'), ...nothing }],
  ['noNetwork', { searchError: noPlace, ...nothing }],
  ['searchFailed', { searchError: refused, ...nothing }],
  ['searchFailed', { searchError: new Error('No such place'), ...nothing }],
  ['noHotels', nothing],
  ['filteredOut', { shownCount: 0 }],
  ['noPointsRooms', noPoints],
  ['pricesFailed', { ...noPoints, havePricesFailed: true }],
])('shows "%s" for %j', (view, situation) => {
  expect(chooseResultsView({ ...filled, ...situation })).toBe(view);
});
