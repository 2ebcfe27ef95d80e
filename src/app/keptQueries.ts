/*
 * Decides which cached queries are kept for the next launch: the library's default rule has to
 * admit a query, and its family has to be on a fixed list.
 */
import { defaultShouldDehydrateQuery, type Query } from '@tanstack/react-query';

import { type QueryKey, QueryKeys } from '@/store/queryKeys';

/** Server data that the next launch begins with. */
const keptFamilies = new Set<unknown>([
  QueryKeys.GET_APP_CONFIG,
  QueryKeys.GET_SPLASH_SCREEN,
  QueryKeys.GET_TRANSLATIONS,
  QueryKeys.GET_TAB_BARS_LABELS,
  QueryKeys.GET_HERO_CAROUSEL,
  QueryKeys.GET_TRAVEL_BUNDLE_TABS,
  QueryKeys.GET_SPECIAL_RATES,
  QueryKeys.GET_ZR_CORVIA_SUBSCRIPTION_AMOUNT,
  QueryKeys.GET_MOBILE_SURFACE_IDS,
  QueryKeys.GET_DEEP_LINK_CONFIG,
  QueryKeys.GET_ACCOUNT_SCREEN_CONTENT,
  QueryKeys.GET_OFFERS_DEALS_CONTENT,
] satisfies QueryKey[]);

/**
 * The default admits successful queries only. The key's first element names the family.
 */
export const isKeptQuery = (query: Query): boolean =>
  defaultShouldDehydrateQuery(query) && keptFamilies.has(query.queryKey[0]);
