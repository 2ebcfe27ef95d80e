/*
 * Checks in two tables which view the results take and which notice stands above them. Each row
 * states just what differs from an untroubled search, and the test body fills in the rest before
 * calling the chooser. The rows are mostly about precedence: what wins when several things are
 * wrong at once.
 */
import { AxiosError } from 'axios';

import { chooseResultsNotice, chooseResultsView } from './resultsView';

const idle = { isLoading: false, error: null, hasFailed: false };
const loading = { ...idle, isLoading: true };
const failed = { ...idle, hasFailed: true };
/**
 * Carries a response, so the server did answer: this has to count as a failed search and not as a
 * lost connection.
 */
const refused = new AxiosError('Request failed', 'ERR_BAD_RESPONSE', undefined, undefined, { status: 503 } as never);
const unanswered = new AxiosError('Network Error', 'ERR_NETWORK');
/**
 * The network failure sits in the cause, which has to be looked into, as the outer message says
 * nothing of a connection.
 */
const noPlace = new Error('Failed to get location name', { cause: new TypeError('Failed to fetch') });
const overdue = Object.assign(new Error('Aborted'), { name: 'AbortError' });
const fail = (error: Error) => ({ search: { ...idle, error }, counts: [0, 0, 0] });

// The counts are found, listed and shown. With [9, 5, 0], failed prices and points wanted, five
// listed hotels aren't enough for filteredOut, because without prices nobody can tell which take
// points; so the view is pricesFailed.
test.each<[string, { counts?: number[]; [part: string]: unknown }]>([
  ['loading', { search: loading, counts: [0, 0, 0] }],
  ['loading', { prices: loading, bookWithPoints: true }],
  ['loading', { prices: loading, counts: [9, 9, 0] }],
  ['results', { prices: loading }],
  ['results', { prices: failed }],
  ['results', { isOffline: true }],
  ['noNetwork', { isOffline: true, counts: [0, 0, 0] }],
  ['noNetwork', { isOffline: true, prices: loading, bookWithPoints: true }],
  ['noNetwork', fail(unanswered)],
  ['noNetwork', fail(new TypeError('Failed to fetch'))],
  ['noNetwork', fail(noPlace)],
  ['noNetwork', fail(new Error('Failed to get location name', { cause: overdue }))],
  ['noNetwork', fail(new Error('fetch failed: Unable to resolve host'))],
  ['searchFailed', fail(refused)],
  ['searchFailed', fail(new Error('No such place'))],
  ['noHotels', { counts: [0, 0, 0] }],
  ['noneNear', { counts: [0, 0, 0], isDistanceLimited: true }],
  ['filteredOut', { counts: [9, 9, 0] }],
  ['noPointsRooms', { bookWithPoints: true, counts: [9, 0, 0] }],
  ['filteredOut', { counts: [9, 9, 0], prices: failed }],
  ['pricesFailed', { counts: [9, 9, 0], prices: failed, isPriceLimited: true }],
  ['pricesFailed', { counts: [9, 5, 0], prices: failed, bookWithPoints: true }],
  ['pricesFailed', { bookWithPoints: true, counts: [9, 0, 0], prices: failed }],
])('shows "%s" for %j', (view, { counts: [found = 0, listed = 0, shown = 0] = [9, 9, 9], ...situation }) => {
  // Counts left out of a row become 9, 9, 9, which means that hotels are shown.
  const limits = { isPriceLimited: false, isDistanceLimited: false };
  const usual = { search: idle, prices: idle, isOffline: false, bookWithPoints: false, ...limits };
  expect(chooseResultsView({ ...usual, ...situation, counts: { found, listed, shown } })).toBe(view);
});

// The last row has failed prices, a failed refresh and no bookable hotel together, and the failed
// prices win.
test.each<[string | undefined, object]>([
  [undefined, {}],
  ['rateMissing', { isRateMissing: true }],
  [undefined, { isRateMissing: true, prices: loading }],
  ['fullyBooked', { isRateMissing: true, allProperties: [{ availabilityStatus: 'UnAvailable' }, {}] }],
  ['refreshFailed', { isRateMissing: true, search: { hasRefreshFailed: true } }],
  ['pricesFailed', { prices: failed, search: { hasRefreshFailed: true }, allProperties: [{}] }],
])('says "%s" above the hotels for %j', (notice, situation) => {
  const usual = { search: { hasRefreshFailed: false }, prices: idle, isRateMissing: false };
  // One bookable hotel is enough to keep fullyBooked away from the rows that don't replace this
  // list.
  const allProperties = [{ availabilityStatus: 'UnAvailable' }, { availabilityStatus: 'Available' }];
  expect(chooseResultsNotice({ ...usual, allProperties, ...situation })).toBe(notice);
});
