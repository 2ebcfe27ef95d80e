import { waitForStore } from '@/auth/session/waitForStore';
import { selectApiClientsReady } from '@/store/slices/appSlice';

import type { DeepLinkConfig } from '../configuration/types';
import { isCompanyAddress, readAddress, splitPath } from './addresses';
import { SLUG_RESOLUTION_ERROR_CODES } from './errorCodes';
import { fetchPropertiesFromGraphQL, fetchPropertyIdFromAEM } from './propertyLookup';
import { addError, type DeepLinkContext, DeepLinkStep } from './types';

const SLUG_RESOLUTION_TIMEOUT_MS = 5000;

const screens = new Map([
  ['overview', 'PropertyOverview'],
  ['rooms-rates', 'Rooms'],
]);

/** What lies below them are no hotels' pages. */
const otherAreas = ['hotels', 'hotel', 'zandoro-rewards', 'my-account', 'confirmation', 'collections'];

/** The screen for a hotel's page, which has a path of brand, city, hotel and page. */
function findScreen(url: URL, config: DeepLinkConfig): string | undefined {
  const [brand = '', , , page = '', ...rest] = splitPath(url.pathname);
  const isHotelPage = isCompanyAddress(url, config) && rest.length === 0 && !otherAreas.includes(brand.toLowerCase());
  return isHotelPage ? screens.get(page.toLowerCase()) : undefined;
}

/** Brand and hotel, but not the city: that may have been written otherwise. */
function getHotelKey(path: string): string {
  const [brand, , hotel] = splitPath(path.toLowerCase());
  return `${brand}/${hotel}`;
}

async function searchProperty({ pathname }: URL, signal: AbortSignal): Promise<string | undefined> {
  const found = await fetchPropertiesFromGraphQL(splitPath(pathname)[2] ?? '', signal);
  return found.find(({ uniqueUrl }) => uniqueUrl && getHotelKey(uniqueUrl) === getHotelKey(pathname))?.propertyId;
}

/** Finds the hotel whose page on the web site a link names in words. */
export async function runPropertySlugResolutionStep(
  context: DeepLinkContext,
  config: DeepLinkConfig,
): Promise<DeepLinkContext> {
  const url = context.resolvedDestination ? null : readAddress(context);
  const screen = url && findScreen(url, config);
  if (!screen) return context;
  const controller = new AbortController();
  const { signal } = controller;
  const timer = setTimeout(() => controller.abort(), SLUG_RESOLUTION_TIMEOUT_MS);
  try {
    // A link may come before the app has its clients.
    await waitForStore(selectApiClientsReady, SLUG_RESOLUTION_TIMEOUT_MS);
    const hotelId = (await fetchPropertyIdFromAEM(url, signal)) ?? (await searchProperty(url, signal));
    if (!hotelId) return context;
    const validatedParams = { ...context.validatedParams, hotelId };
    return { ...context, validatedParams, resolvedDestination: { type: 'native', screen } };
  } catch {
    const code = signal.aborted ? SLUG_RESOLUTION_ERROR_CODES.TIMEOUT : SLUG_RESOLUTION_ERROR_CODES.NETWORK;
    return addError(context, DeepLinkStep.PropertySlugResolution, code);
  } finally {
    clearTimeout(timer);
  }
}
