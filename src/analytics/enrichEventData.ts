/*
 * Combines an event's own fields, the shared blocks of the analytics context and the stored
 * tracking parameters. The shared blocks are built first, the event's `Alldata` is laid over them,
 * and only then are gaps filled from storage. Because of that order the event wins over the
 * context, and the context over stored values.
 */
import { appPlatform } from '@/platform/appInfo/appInfo';

import {
  getAuthenticationStatus,
  getBrandInfo,
  getBuildDate,
  getCampaignInfo,
  getIATACode,
  getLocaleInfo,
  getMarketingChannel,
  getNavigationInfo,
  getPromoProgressData,
  getUserProfileData,
} from './analyticsContext';
import type { AnalyticsMember } from './analyticsMember';
import { normalize, type StoredTrackingParams } from './storedTrackingParams';
import type { AnalyticsEvent, ExperienceData } from './types';

const UMBRELLA_BRAND = { brand: 'Zandoro-Hotel-Group', brandId: 'zor' };

/**
 * Pages that name no hotel brand are reported under the umbrella brand.
 */
const getBrandValue = () => {
  const info = getBrandInfo();
  return info.brand === 'None' ? UMBRELLA_BRAND : info;
};

/**
 * Breadcrumbs are taken out because they travel in the `property` block. An empty `pageUrl` or
 * `channel` is left out as a key, while the previous page's fields are passed on even when empty.
 */
function getPageData(pageLanguage: string) {
  const { breadcrumbs: _, pageUrl, previousPageName, previousPageUrl, ...page } = getNavigationInfo();
  const channel = getMarketingChannel();
  return {
    ...getBrandValue(),
    ...page,
    pagePublishDate: getBuildDate(),
    pageLanguage,
    ...(pageUrl && { pageUrl }),
    ...(channel && { channel }),
    previousPageName,
    previousPageUrl,
  };
}

/** The blocks that every event carries. */
export function getGlobalEventData({ memberProfile, promotions }: AnalyticsMember) {
  const { country, language, locale } = getLocaleInfo();
  return {
    property: {
      platform: appPlatform,
      siteLanguageVariant: language,
      siteCountryVariant: country,
      breadcrumbs: getNavigationInfo().breadcrumbs,
    },
    user: {
      iataCode: getIATACode(),
      signInAuthenticated: getAuthenticationStatus(),
      ...getUserProfileData(memberProfile),
      promoProgress: getPromoProgressData(promotions),
    },
    page: getPageData(locale),
    campaign: getCampaignInfo(),
  };
}

type Fields = Record<string, unknown>;

/** The event's own fields win one by one; what it has beside `Alldata` stays. */
function mergeBlock(shared: Fields, own: unknown): Fields & { Alldata: Fields } {
  // An event without this block gets the shared fields alone. With shared { a: 1, b: 2 } and own {
  // x: 4, Alldata: { b: 3 } } the result is { x: 4, Alldata: { a: 1, b: 3 } }.
  const block = own as { Alldata?: Fields } | undefined;
  return { ...block, Alldata: { ...shared, ...block?.Alldata } };
}

/**
 * Writes into the object it is given, which must be the fresh `Alldata` from mergeBlock and not
 * the caller's.
 */
function fillIn(fields: Fields, stored: StoredTrackingParams, names: readonly (keyof StoredTrackingParams)[]): void {
  for (const name of names) if (!normalize(fields[name]) && stored[name]) fields[name] = stored[name];
}

/** The event with the data that reaches the experience platform. The caller's event isn't changed. */
export function enrichEventData(
  event: AnalyticsEvent,
  stored: StoredTrackingParams,
  member: AnalyticsMember,
): AnalyticsEvent & { xdmData: ExperienceData } {
  const own: ExperienceData = event.xdmData ?? {};
  const shared = getGlobalEventData(member);
  const user = mergeBlock(shared.user, own.user);
  const campaign = mergeBlock(shared.campaign, own.campaign);
  fillIn(user.Alldata, stored, ['iataCode']);
  fillIn(campaign.Alldata, stored, ['cid', 'icid']);
  // `own` follows the type and name, so a type set inside `xdmData` wins, as createEventAs needs.
  // The merged blocks come after `own`, which would otherwise put its unmerged ones back.
  return {
    ...event,
    xdmData: {
      ...(event.eventType && { eventType: event.eventType }),
      ...(event.event && { event: event.event }),
      ...own,
      property: mergeBlock(shared.property, own.property),
      user,
      page: mergeBlock(shared.page, own.page),
      campaign,
    },
  };
}
