import { waitForStore } from '@/auth/session/waitForStore';
import { applySpecialRateContext } from '@/booking/criteria/applySpecialRateContext';
import { writeLinkedStay } from '@/booking/criteria/writeLinkedStay';
import { getHotelRecordQuery } from '@/booking/property/useHotelRecord';
import { findBrandInfoByBrandId, resolveBrandIdBySlugOrId } from '@/content/appConfig/brands';
import { getAppConfigSnapshot } from '@/content/appConfig/getAppConfigSnapshot';
import { TIMED_OUT, waitAtMost } from '@/services/waitAtMost';
import { selectApiClientsReady } from '@/store/slices/appSlice';
import {
  selectRoomCount,
  setBookWithPoints,
  setDestination,
  setSelectedProperty,
  setUsedCurrentLocationForSearch,
} from '@/store/slices/bookingSlice';
import type { LinkParams } from '@/store/slices/deeplinkSlice';
import { queryClient } from '@/store/queryClient';
import { store } from '@/store/store';

import { runDealsOffersContextSyncStep } from '../offers/runDealsOffersContextSyncStep';
import { readTrimmedRouteParam } from '../pipeline/linkParams';
import type { DeepLinkContext } from '../pipeline/types';

/** What a link's destination is opened with, besides the link's own parameters. */
export type NavigationParams = Readonly<Record<string, unknown>>;

export interface PreparedLink {
  context: DeepLinkContext;
  navigationParams?: NavigationParams;
}

const HOTEL_LIMIT_MS = 5000;

export const FILL_SEARCH_LOCATION_FROM_PROPERTY_COORDS_PARAM = 'fillSearchLocationFromPropertyCoords';

/** Links write a brand's name, screens know its id. */
function normalizeSearchResultsParams(params: LinkParams): LinkParams {
  const brandId = resolveBrandIdBySlugOrId(getAppConfigSnapshot().brandInfo, readTrimmedRouteParam(params.brand));
  return brandId ? { ...params, brand: brandId } : params;
}

function writeDestination(name: string, { latitude, longitude }: LinkParams = {}) {
  const position = {
    ...(typeof latitude === 'number' && { latitude }),
    ...(typeof longitude === 'number' && { longitude }),
  };
  store.dispatch(setDestination({ mainText: name, secondaryText: '', description: name, ...position }));
  store.dispatch(setUsedCurrentLocationForSearch(false));
}

/** Writes what the link says of the stay and its rate, and gives the context with the brand's id. */
function writeSearch(context: DeepLinkContext): { context: DeepLinkContext; params: LinkParams } {
  const params = normalizeSearchResultsParams(context.validatedParams ?? {});
  writeLinkedStay(params, store.dispatch);
  // Points pay for one room only. The form asks about that; here the guest sees prices at once.
  if (selectRoomCount(store.getState()) > 1) store.dispatch(setBookWithPoints(false));
  applySpecialRateContext(params, context.trackingParams);
  return { context: { ...context, validatedParams: params }, params };
}

/** A brand without a place is looked for by its name: its id says nothing to guests, nor to maps. */
function runSearchResultsContextSyncStep(linked: DeepLinkContext): PreparedLink {
  const { context, params } = writeSearch(linked);
  const brand = readTrimmedRouteParam(params.brand);
  const brandName = findBrandInfoByBrandId(getAppConfigSnapshot().brandInfo, brand)?.brandName ?? brand;
  const searchTerm = [params.destination, params.loc, params.hotelId, brandName]
    .map(readTrimmedRouteParam)
    .find((name) => name !== undefined);
  if (!searchTerm) return { context };
  writeDestination(searchTerm, params);
  return { context, navigationParams: { searchTerm } };
}

/** The rooms are those of the selected hotel, which its own page, covered by them, would select too late. */
async function selectHotel(hotelCode: string): Promise<void> {
  await waitForStore(selectApiClientsReady, HOTEL_LIMIT_MS);
  const query = getHotelRecordQuery(hotelCode, store.getState().app.language);
  const answer = await waitAtMost(
    HOTEL_LIMIT_MS,
    queryClient.fetchQuery(query).catch(() => undefined),
  );
  const hotel = answer === TIMED_OUT ? undefined : answer?.properties?.[0];
  store.dispatch(setSelectedProperty({ ...hotel, hotelCode: hotel?.propertyId || hotelCode }));
}

async function runPropertyOverviewContextSyncStep(linked: DeepLinkContext): Promise<PreparedLink> {
  const { context, params } = writeSearch(linked);
  const { latitude, longitude } = params;
  const loc = readTrimmedRouteParam(params.loc);
  const place = loc ?? readTrimmedRouteParam(params.destination);
  const hotelId = readTrimmedRouteParam(params.hotelId) ?? readTrimmedRouteParam(params.propertyId);
  if (place) writeDestination(place);
  else if (hotelId && /^\d+$/.test(hotelId)) writeDestination('');
  if (hotelId && context.resolvedDestination?.screen === 'Rooms') await selectHotel(hotelId);
  const isPlaceKnown = loc !== undefined || (Number.isFinite(latitude) && Number.isFinite(longitude));
  return isPlaceKnown
    ? { context }
    : { context, navigationParams: { [FILL_SEARCH_LOCATION_FROM_PROPERTY_COORDS_PARAM]: true } };
}

/** The search form shows what a link to the home page carries. Without a special rate the guest's own stays in place. */
function runHomeContextSyncStep(context: DeepLinkContext): PreparedLink {
  const { validatedParams: params = {} } = context;
  writeLinkedStay(params, store.dispatch);
  const place = readTrimmedRouteParam(params.loc) ?? readTrimmedRouteParam(params.destination);
  if (place) writeDestination(place, params);
  const { passCode, corpCode, corporateId, groupCode } = { ...context.trackingParams, ...params };
  const asked = { corpCode: passCode ?? corpCode ?? corporateId, groupCode, specialRate: params.specialRate };
  if (Object.values(asked).some(Boolean)) applySpecialRateContext(asked);
  return { context };
}

type SyncStep = (context: DeepLinkContext) => PreparedLink | Promise<PreparedLink>;

const steps: ReadonlyMap<string | undefined, SyncStep> = new Map<string | undefined, SyncStep>([
  ['SearchResults', runSearchResultsContextSyncStep],
  ['PropertyOverview', runPropertyOverviewContextSyncStep],
  ['Rooms', runPropertyOverviewContextSyncStep],
  ['Home', runHomeContextSyncStep],
  ['DealsOffersDetailsScreen', runDealsOffersContextSyncStep],
]);

/** Writes what a link carries to where its screen will look for it. */
export async function runPreNavigationSyncStep(context: DeepLinkContext): Promise<PreparedLink> {
  const { type, screen } = context.resolvedDestination ?? {};
  const step = type === 'native' ? steps.get(screen) : undefined;
  return step ? step(context) : { context };
}
