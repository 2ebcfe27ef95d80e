/*
 * Fetches two things for the hotel search: banners for a brand and the lists that guests can
 * filter by. Both require a locale and a known caller, the first as part of the path and the
 * second as a query parameter, and check them before the request is sent. The banners pass on as
 * they came, whereas the filters are checked list by list and lose the parent brands.
 */
import { type Caller } from '@/services/http/constants';
import { apiClient, dataApiClient } from '@/services/http/registry';
import { PARENT_BRAND_CODES } from '@/services/search/brandCodes';

import { getIn, isRecord, type UnknownRecord } from '../records';
import type { SearchFiltersContent } from '../types';
import {
  API_BASE_VERSION,
  expect,
  getBody,
  requireCaller,
  requireCode,
  type RequestOptions,
  withJsonHeader,
  withLog,
} from './request';

interface CallerParams {
  locale: string;
  caller: Caller;
}

/** Banners for the search results of a brand; "zr" stands for the loyalty programme. */
export const getSearchAlertContent = async <T extends object = UnknownRecord>(
  { brandId, locale, caller }: CallerParams & { brandId: string },
  options?: RequestOptions,
): Promise<T> => {
  const path = `${API_BASE_VERSION}/search/alert/${requireCode(brandId, 'Brand ID')}/${requireCode(locale, 'Locale')}`;
  const params = { caller: requireCaller(caller) };
  const body = await getBody<T>(apiClient, path, { ...withJsonHeader(options), params });
  return expect(body, isRecord(body), 'Invalid response format from search alert content service');
};

/**
 * Without these three lists the whole answer is refused.
 */
const requiredLists = ['amenities', 'hotel-brands', 'distance-options'] as const;

const checkFilters = (body: unknown): SearchFiltersContent => {
  if (!isRecord(body)) throw new Error('Invalid response format from search filters list service');
  // "hotel-types" may be absent, but if the key is there it must hold a list: null is refused too.
  const lists = body['hotel-types'] === undefined ? requiredLists : [...requiredLists, 'hotel-types'];
  for (const name of lists) {
    expect(body, Array.isArray(getIn(body, name)), `Invalid response format: ${name} must be an array`);
  }
  return body as unknown as SearchFiltersContent;
};

/** Guests choose among tier brands, never the parents above them. */
const isChoosable = ({ value }: { value: string }) => !PARENT_BRAND_CODES.has(value.toUpperCase());

/** The app calls `contentService.getSearchFilters`. */
export const getSearchFiltersList = async (
  { caller, locale }: CallerParams,
  options?: RequestOptions,
): Promise<SearchFiltersContent> => {
  const params = { caller: requireCaller(caller) };
  const path = `${API_BASE_VERSION}/search/filters/${requireCode(locale, 'Locale')}`;
  return withLog('Error fetching search filters list:', async () => {
    // The check has to come first, because the next line calls `filter` on the brands.
    const filters = checkFilters(await getBody(dataApiClient, path, { ...options, params }));
    // Returns a copy in which only the brands differ; the other lists are those of the answer.
    return { ...filters, 'hotel-brands': filters['hotel-brands'].filter(isChoosable) };
  });
};
