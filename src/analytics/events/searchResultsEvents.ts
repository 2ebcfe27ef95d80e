/*
 * Builds the events of the results page: refining, switching the display, choosing a hotel,
 * scrolling and finding nothing. Refinements are stripped of empty values first, while the other
 * builders send their fields as given. A hotel chosen from the wishlist has the same fields as one
 * chosen from the results.
 */
import type { AnalyticsEvent } from '@/analytics/types';

import { describeLinkClicks } from './clickEvents';
import { createEvent } from './createEvent';

/**
 * Values are text made ready for the reports; a filter that isn't set may be absent or empty.
 */
export interface SearchRefinement {
  guestRatings?: string;
  price?: { minimum?: string; maximum?: string };
  amenities?: string;
  brands?: string;
  hotelTypes?: string;
  searchRadius?: string;
  sortBy?: string;
  points?: string;
}

/**
 * Drops falsy values: undefined, null, false, 0 and empty strings. The text "0" stays.
 */
const dropEmpty = (fields: object): object => Object.fromEntries(Object.entries(fields).filter(([, value]) => value));

/** Only what the guest has chosen is sent. */
export function createSearchRefinementEvent(refinement: SearchRefinement): AnalyticsEvent {
  const { guestRatings, price, amenities, brands, hotelTypes, searchRadius, sortBy, points } = refinement;
  // The price is cleaned on its own, because the outer pass looks only at the top level. A minimum
  // of "50" without a maximum leaves `{ minimum: '50' }`.
  const chosenPrice = dropEmpty({ minimum: price?.minimum, maximum: price?.maximum });
  // An empty object is truthy and would survive the outer pass, so a price without limits is
  // turned into `false` there, which is dropped.
  const hasPrice = Object.keys(chosenPrice).length > 0;
  return createEvent(
    'searchRefinement',
    dropEmpty({
      guestRatings,
      price: hasPrice && chosenPrice,
      amenities,
      brands,
      hotelTypes,
      searchRadius,
      sortBy,
      points,
    }),
  );
}

export const createSearchDisplayDataEvent = (view: 'List' | 'Map', selection: 'Points' | 'Price'): AnalyticsEvent =>
  createEvent('searchDisplay', { view, selection });

/**
 * Passed as one object, unlike the search's builder below, which takes the same ten values by
 * position.
 */
interface ChosenProperty {
  propertyId: string;
  siteId: string;
  tierBrandId: string;
  propertyName: string;
  propertyCity: string;
  propertyState: string;
  propertyCountry: string;
  propertyPostal: string;
  propertyTierNumber: string;
  guestReviewRating: string | number;
}

/** A hotel chosen from the results of a search. */
export const createSearchSelectionDataEvent = (
  propertyId: string,
  siteId: string,
  tierBrandId: string,
  propertyName: string,
  propertyCity: string,
  propertyState: string,
  propertyPostal: string,
  propertyCountry: string,
  propertyTierNumber: string,
  guestReviewRating: string | number,
): AnalyticsEvent =>
  createEvent('searchSelection', {
    propertyId,
    siteId,
    tierBrandId,
    propertyName,
    propertyCity,
    propertyState,
    propertyCountry,
    propertyPostal,
    propertyTierNumber,
    guestReviewRating,
  });

/** A hotel chosen from the wishlist. */
export const createPropertySelectionEvent = (property: ChosenProperty): AnalyticsEvent =>
  createEvent('propertySelection', { ...property }, 'searchSelection');

export const createAvailabilityCalendarDataEvent = (used: boolean): AnalyticsEvent =>
  createEvent('availabilityCalendar', { used });

export const createScrollDataEvent = (scrollDepth: number): AnalyticsEvent => createEvent('scroll', { scrollDepth });

/**
 * Has no details to tell; the event itself is the message.
 */
export const createNoResultsEvent = (): AnalyticsEvent => createEvent('noResults', {});

export const createSRPCorviaBannerLinkClickEvent = describeLinkClicks('Search Results Page');
