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
import type { SelectedProperty } from '@/store/types/selection';

import { runDealsOffersContextSyncStep } from '../offers/runDealsOffersContextSyncStep';
import { readTrimmedRouteParam } from '../pipeline/linkParams';
import type { DeepLinkContext } from '../pipeline/types';

/** What a link's destination is opened with, besides the link's own parameters. */
export type NavigationParams = Readonly<Record<string, unknown>>;

export interface PreparedLink {
  context: DeepLinkContext;
  navigationParams?: NavigationParams;
  /** Puts what the link carries where its screen will look for it. */
  write?: () => void;
}

const HOTEL_LIMIT_MS = 5000;

export const FILL_SEARCH_LOCATION_FROM_PROPERTY_COORDS_PARAM = 'fillSearchLocationFromPropertyCoords';

/** Links write a brand's name, screens know its id. */
function nameBrandById(context: DeepLinkContext): DeepLinkContext {
  const { validatedParams = {} } = context;
  const brand = resolveBrandIdBySlugOrId(
    getAppConfigSnapshot().brandInfo,
    readTrimmedRouteParam(validatedParams.brand),
  );
  return brand ? { ...context, validatedParams: { ...validatedParams, brand } } : context;
}

function writeDestination(name: string, { latitude, longitude }: LinkParams = {}) {
  const position = {
    ...(typeof latitude === 'number' && { latitude }),
    ...(typeof longitude === 'number' && { longitude }),
  };
  store.dispatch(setDestination({ mainText: name, secondaryText: '', description: name, ...position }));
  store.dispatch(setUsedCurrentLocationForSearch(false));
}

/** What the link says of the stay and its rate. */
function writeSearch({ validatedParams: params = {}, trackingParams }: DeepLinkContext) {
  writeLinkedStay(params, store.dispatch);
  // Points pay for one room only. The form asks about that; here the guest sees prices at once.
  if (selectRoomCount(store.getState()) > 1) store.dispatch(setBookWithPoints(false));
  applySpecialRateContext(params, trackingParams);
}

/** A brand without a place is looked for by its name: its id says nothing to guests, nor to maps. */
function runSearchResultsContextSyncStep(linked: DeepLinkContext): PreparedLink {
  const context = nameBrandById(linked);
  const { validatedParams: params = {} } = context;
  const brand = readTrimmedRouteParam(params.brand);
  const brandName = findBrandInfoByBrandId(getAppConfigSnapshot().brandInfo, brand)?.brandName ?? brand;
  const searchTerm = [params.destination, params.loc, params.hotelId, brandName]
    .map(readTrimmedRouteParam)
    .find((name) => name !== undefined);
  const write = () => {
    writeSearch(context);
    if (searchTerm) writeDestination(searchTerm, params);
  };
  return { context, write, ...(searchTerm && { navigationParams: { searchTerm } }) };
}

/** The rooms are those of the selected hotel, which its own page, covered by them, would select too late. */
async function loadHotel(hotelCode: string): Promise<SelectedProperty> {
  await waitForStore(selectApiClientsReady, HOTEL_LIMIT_MS);
  const query = getHotelRecordQuery(hotelCode, store.getState().app.language);
  const answer = await waitAtMost(
    HOTEL_LIMIT_MS,
    queryClient.fetchQuery(query).catch(() => undefined),
  );
  const hotel = answer === TIMED_OUT ? undefined : answer?.properties?.[0];
  return { ...hotel, hotelCode: hotel?.propertyId || hotelCode };
}

async function runPropertyOverviewContextSyncStep(linked: DeepLinkContext): Promise<PreparedLink> {
  const context = nameBrandById(linked);
  const { validatedParams: params = {} } = context;
  const { latitude, longitude } = params;
  const loc = readTrimmedRouteParam(params.loc);
  const place = loc ?? readTrimmedRouteParam(params.destination);
  const hotelId = readTrimmedRouteParam(params.hotelId) ?? readTrimmedRouteParam(params.propertyId);
  const hotel = hotelId && context.resolvedDestination?.screen === 'Rooms' ? await loadHotel(hotelId) : undefined;
  const write = () => {
    writeSearch(context);
    if (place) writeDestination(place);
    else if (hotelId && /^\d+$/.test(hotelId)) writeDestination('');
    if (hotel) store.dispatch(setSelectedProperty(hotel));
  };
  const isPlaceKnown = loc !== undefined || (Number.isFinite(latitude) && Number.isFinite(longitude));
  return isPlaceKnown
    ? { context, write }
    : { context, write, navigationParams: { [FILL_SEARCH_LOCATION_FROM_PROPERTY_COORDS_PARAM]: true } };
}

/** The search form shows what a link to the home page carries. Without a special rate the guest's own stays in place. */
function runHomeContextSyncStep(context: DeepLinkContext): PreparedLink {
  const { validatedParams: params = {} } = context;
  const place = readTrimmedRouteParam(params.loc) ?? readTrimmedRouteParam(params.destination);
  const { passCode, corpCode, corporateId, groupCode } = { ...context.trackingParams, ...params };
  const asked = { corpCode: passCode ?? corpCode ?? corporateId, groupCode, specialRate: params.specialRate };
  const write = () => {
    writeLinkedStay(params, store.dispatch);
    if (place) writeDestination(place, params);
    if (Object.values(asked).some(Boolean)) applySpecialRateContext(asked);
  };
  return { context, write };
}

type SyncStep = (context: DeepLinkContext) => PreparedLink | Promise<PreparedLink>;

const steps: ReadonlyMap<string | undefined, SyncStep> = new Map<string | undefined, SyncStep>([
  ['SearchResults', runSearchResultsContextSyncStep],
  ['PropertyOverview', runPropertyOverviewContextSyncStep],
  ['Rooms', runPropertyOverviewContextSyncStep],
  ['Home', runHomeContextSyncStep],
  ['DealsOffersDetailsScreen', runDealsOffersContextSyncStep],
]);

/** Gets everything that a link's screen needs. Nothing of it is written yet: the guest may be in the middle of an order. */
export async function runPreNavigationSyncStep(context: DeepLinkContext): Promise<PreparedLink> {
  const { type, screen } = context.resolvedDestination ?? {};
  const step = type === 'native' ? steps.get(screen) : undefined;
  return step ? step(context) : { context };
}
