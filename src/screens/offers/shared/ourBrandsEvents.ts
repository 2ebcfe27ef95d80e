/*
 * Builds the analytics events of the brands' screens: page views, card clicks and button clicks.
 * The functions only create an event through `createEvent`; the caller has to dispatch it. The
 * landing page's view and the button clicks carry the same base address.
 */
import { createEvent } from '@/analytics/events/createEvent';
import type { AnalyticsEvent } from '@/analytics/types';

/** What the brands' screens tell of their visits and presses. */

export const OUR_BRANDS_BASE_URL = 'app://our-brands';
export const OUR_BRANDS_COMPONENT_DESCRIPTION = 'Our Brands';
export const OUR_BRANDS_FEATURED_HOTELS_SECTION = 'Featured Hotels';

export const getBrandDetailCardUrl = (brandCode: string): string => `${OUR_BRANDS_BASE_URL}/${brandCode}`;
export const getFeaturedHotelCardUrl = (propertyId: string): string => `app://property-overview/${propertyId}`;

/**
 * A local name that lets the events below use the property shorthand.
 */
const componentDescription = OUR_BRANDS_COMPONENT_DESCRIPTION;

const createPageViewEvent = (pageName: string, pageURL: string): AnalyticsEvent =>
  createEvent('pageView', { pageURL, pageName, pageType: 'explore', componentDescription });

export const createOurBrandsLandingPageViewEvent = (): AnalyticsEvent =>
  createPageViewEvent('Our Brands', OUR_BRANDS_BASE_URL);

export const createBrandDetailPageViewEvent = (pageName: string, brandCode: string): AnalyticsEvent =>
  createPageViewEvent(pageName, getBrandDetailCardUrl(brandCode));

interface CardClick {
  cardText: string;
  cardUrl: string;
}

/**
 * Here the caller gives the description, so tiles can be told apart by their group.
 */
export const createOurBrandsBrandTileCardClickEvent = (
  card: CardClick & { componentDescription: string },
): AnalyticsEvent => createEvent('cardClick', card);

/**
 * The description comes after the spread, so the section's name holds even if `card` brings one of
 * its own.
 */
export const createOurBrandsFeaturedHotelCardClickEvent = (card: CardClick): AnalyticsEvent =>
  createEvent('cardClick', { ...card, componentDescription: OUR_BRANDS_FEATURED_HOTELS_SECTION });

export const createOurBrandsTabButtonClickEvent = (buttonText: string): AnalyticsEvent =>
  createEvent('buttonClick', { buttonText, buttonUrl: OUR_BRANDS_BASE_URL, componentDescription });

/**
 * The state is told in the description, as the label is the same both ways: true gives 'Our Brands
 * - Expand', false 'Our Brands - Collapse'.
 */
export const createOurBrandsAccordionButtonClickEvent = (buttonText: string, isExpanded: boolean): AnalyticsEvent =>
  createEvent('buttonClick', {
    buttonText,
    buttonUrl: OUR_BRANDS_BASE_URL,
    componentDescription: `${componentDescription} - ${isExpanded ? 'Expand' : 'Collapse'}`,
  });
