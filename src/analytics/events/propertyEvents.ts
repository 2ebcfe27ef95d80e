/*
 * Builds the events of the hotel's pages, from the hotel's details to clicks, review sorting,
 * alerts, scrolling and offers. Some builders are the shared ones under another name, while others
 * fix the component or put the page's area before the target. Several take a row of strings by
 * position, so two swapped arguments still compile and end up in the wrong fields.
 */
import type { AnalyticsEvent } from '@/analytics/types';
import { ReviewsSortKey, SortOrder } from '@/services/search/types';

import { createIconClickDataEvent, describeButtonClicks, type Described } from './clickEvents';
import { createEvent, createEventAs, createNamedEvent } from './createEvent';
import { createOfferClickEvent, createOfferImpressionEvent } from './offerEvents';
import { toAnalyticsPriceDisplayType } from './toAnalyticsPriceDisplayType';

const PROPERTY_AREA = 'app://property_overview/';

/** Tells which hotel a page is about, beside the page view. */
export const createPropertyOverviewPropertyInfoDataEvent = (
  city: string,
  state: string,
  zip: string,
  country: string,
  noRoomsAvailable: boolean,
  propertyId: string,
  siteId: string,
  brandId: string,
  tierBrandId: string | null,
  propertyTierNumber: string,
  tripAdvisorRating: string,
  priceDisplayType: string | null | undefined,
): AnalyticsEvent =>
  createEvent('propertyInfo', {
    city,
    state,
    zip,
    country,
    noRoomsAvailable,
    propertyId,
    siteId,
    brandId,
    tierBrandId,
    propertyTierNumber,
    tripAdvisorRating,
    totalPriceDisplay: toAnalyticsPriceDisplayType(priceDisplayType),
  });

export const createPropertyOverviewIconClickDataEvent = createIconClickDataEvent;

/**
 * Sort key and order together pick the label, as the rating stands here twice. Rating with
 * ascending order gives "Lowest Rated"; review date with ascending order has no row and gives
 * null.
 */
const sortTypes = [
  [ReviewsSortKey.REVIEW_DATE, SortOrder.DESC, 'Most Recent'],
  [ReviewsSortKey.RATING, SortOrder.DESC, 'Highest Rated'],
  [ReviewsSortKey.RATING, SortOrder.ASC, 'Lowest Rated'],
] as const;

/**
 * Taken from the third column, so a new row in the table widens this type by itself. That works
 * only while the table stays `as const`.
 */
export type MedalliaSortByType = (typeof sortTypes)[number][2];

/** Nothing for an order that the menu doesn't offer. */
export const toMedalliaSortByType = (key: ReviewsSortKey, order: SortOrder): MedalliaSortByType | null =>
  sortTypes.find(([sortKey, sortOrder]) => sortKey === key && sortOrder === order)?.[2] ?? null;

export const createPropertyOverviewMedalliaReviwesSortByRDataEvent = (type: MedalliaSortByType): AnalyticsEvent =>
  createEvent('medalliaSortBy', { type });

/**
 * Opening and closing are two differently named events under "medallia". Each carries only its own
 * flag, set to true, and never the other one as false.
 */
export const createPropertyOverviewMedalliaReviwesSectionRDataEvent = (isExpanded: boolean): AnalyticsEvent =>
  isExpanded
    ? createEventAs('medallia', 'medalliaReadMore', { readMore: true })
    : createEventAs('medallia', 'medalliaReadLess', { readLess: true });

/**
 * The component is fixed to "Room Rate", so this suits the buttons of rates; the details page has
 * its own builder below.
 */
export const createPropertyOverviewButtonClickDataEvent = (
  headerText: string,
  buttonText: string,
  target: string,
): AnalyticsEvent =>
  createEvent('buttonClick', {
    headerText,
    buttonText,
    buttonUrl: PROPERTY_AREA + target,
    componentDescription: 'Room Rate',
  });

export const createPropertyDetailsButtonClickDataEvent = describeButtonClicks('Property Details Page');

/** The receiver's name of the field stands for a header that isn't there. */
export const createPropertyOverviewLinkClickDataEvent = (
  headerText: string | null | undefined,
  target: string,
  linkText: string | null | undefined,
  componentDescription: string,
): AnalyticsEvent =>
  createEvent('linkClick', {
    headerText: headerText || 'headerText',
    linkText: linkText ?? null,
    linkUrl: PROPERTY_AREA + target,
    componentDescription,
  });

interface CardClick extends Described {
  cardText: string;
  cardUrl: string;
}

export const createPropertyOverviewCardClickDataEvent = (card: CardClick): AnalyticsEvent =>
  createEvent('cardClick', { ...card });

export const createPropertyOverviewAlertDataEvent = (value: string): AnalyticsEvent =>
  createNamedEvent('alert', { type: 'Property', value });

export const createPropertyOverviewScrollDepthDataEvent = (percentage: number, property: string): AnalyticsEvent =>
  createEvent('scroll', { percentage, property });

export const createPropertyOverviewOfferImpressionDataEvent = createOfferImpressionEvent;

/**
 * Fills in "Offer" as the component and leaves the other three in the order that the shared
 * builder expects.
 */
export const createPropertyOverviewOfferClickDataEvent = (
  offerId: string,
  offerType: string,
  offerUrl: string,
): AnalyticsEvent => createOfferClickEvent(offerId, offerType, offerUrl, 'Offer');
