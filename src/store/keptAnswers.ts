import type { PersistedClient } from '@tanstack/react-query-persist-client';

import { normalizeToAppConfig } from '@/content/appConfig/normalizeAppConfig';
import { isRecord } from '@/content/records';

import { type Check, hasFields, isLike, isListOf, isMapOf, isNumber, isText } from './checks';
import type { KeptFamily } from './queryKeys';

/** What every configuration holds, whatever the company has sent. */
const emptyAppConfig = normalizeToAppConfig({ data: { mobileAppConfig: { item: {} } } });

const isPictureList = hasFields({ items: isListOf(hasFields({ asset: isRecord })) });

/**
 * What a kept answer must be to come back after a restart: as much as the first screens rely on, for they draw it before
 * the network can replace it.
 */
const keptAnswers: Record<KeptFamily, Check> = {
  GET_APP_CONFIG: isLike(emptyAppConfig),
  GET_SPLASH_SCREEN: hasFields({ data: hasFields({ splashScreen: isPictureList }) }),
  GET_TRANSLATIONS: isRecord,
  GET_TAB_BARS_LABELS: isListOf(hasFields({ key: isText, title: isText })),
  GET_HERO_CAROUSEL: isPictureList,
  GET_TRAVEL_BUNDLE_TABS: isRecord,
  GET_SPECIAL_RATES: hasFields({
    data: hasFields({ specialRates: hasFields({ items: isListOf(hasFields({ items: isListOf(isRecord) })) }) }),
  }),
  GET_ZR_CORVIA_SUBSCRIPTION_AMOUNT: isNumber,
  GET_MOBILE_SURFACE_IDS: isMapOf(isRecord),
  GET_DEEP_LINK_CONFIG: isRecord, // checked whenever a link is read
  GET_ACCOUNT_SCREEN_CONTENT: hasFields({ items: isListOf(isRecord) }),
  GET_OFFERS_DEALS_CONTENT: isRecord,
};

const isUsable: Check = (query) => {
  if (!hasFields({ queryKey: Array.isArray, queryHash: isText, state: hasFields({ dataUpdatedAt: isNumber }) })(query))
    return false;
  const { queryKey, state } = query as PersistedClient['clientState']['queries'][number];
  const checks: Partial<Record<string, Check>> = keptAnswers;
  return checks[queryKey[0]]?.(state.data) ?? false;
};

/** Reads what the last run has kept of the query cache, without whatever the app could stumble over. */
export function readSnapshot(text: string): PersistedClient {
  const snapshot = JSON.parse(text) as PersistedClient;
  return { ...snapshot, clientState: { mutations: [], queries: snapshot.clientState.queries.filter(isUsable) } };
}
