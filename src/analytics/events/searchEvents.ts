/*
 * Builds the events of a search, from typing and choosing a suggestion to submitting and seeing
 * the results. It also makes the web address of the same search, which callers can pass along as
 * `pageUrl`. That address is taken out of the fields and put in the event's page block instead.
 * Hotel searches and their results also get the travel fields, all null, while bundle searches
 * keep the form's fields as they are.
 */
import type { AnalyticsEvent } from '@/analytics/types';
import type { DateValue } from '@/content/dates/parseDate';
import { formatDate } from '@/content/dates/writeDates';
import { selectEnvironmentConfig } from '@/store/slices/appSlice';
import { store } from '@/store/store';

import { createEvent, createNamedEvent } from './createEvent';

/** Fields of flights and cruises. The receiver wants them with every search for hotels. */
const travelFields = {
  from: null,
  to: null,
  depart: null,
  return: null,
  class: null,
  stops: null,
  date: null,
  duration: null,
  guests: null,
  needHotel: null,
  needFlights: null,
};

interface SearchPage {
  destinationDescription: string;
  latitude?: number | null;
  longitude?: number | null;
  checkIn: DateValue;
  checkOut: DateValue;
  rooms: number;
  adults: number;
  children: number;
  pets: boolean;
  rateType?: string | null;
}

/** "St. Louis, MO, USA" is found under "st-louis-mo-usa". */
const makeSlug = (description: string): string =>
  description.replace(/[.,]/g, '').trim().replace(/\s+/g, '-').toLowerCase();

/** The page of the company's web site that shows the same search. */
export function buildSearchPageUrl(search: SearchPage): string {
  // Read at each call, so the address follows the environment that is set at that moment.
  const { endpoint } = selectEnvironmentConfig(store.getState());
  const { destinationDescription, latitude, longitude } = search;
  // Comparing with null keeps a coordinate of 0, which a plain truth test would drop. An empty
  // `rateType` counts as missing and becomes "standard".
  const query = new URLSearchParams({
    location: destinationDescription,
    normalizedLocation: destinationDescription,
    ...(latitude != null && { lat: String(latitude) }),
    ...(longitude != null && { lng: String(longitude) }),
    checkInDate: formatDate(search.checkIn, 'M/d/yyyy'),
    checkOutDate: formatDate(search.checkOut, 'M/d/yyyy'),
    rooms: String(search.rooms),
    adults: String(search.adults),
    children: String(search.children),
    pets: String(search.pets),
    rateType: search.rateType || 'standard',
  });
  // For "St. Louis, MO, USA" this gives "/hotels/st-louis-mo-usa?location=St.+Louis%2C+MO%2C+USA"
  // and so on after the endpoint.
  return `${endpoint}/hotels/${makeSlug(destinationDescription)}?${query.toString()}`;
}

/** Puts the page of the web site in place of the screen's own. */
const addPage = (event: AnalyticsEvent, pageUrl: string | undefined): AnalyticsEvent =>
  pageUrl ? { ...event, xdmData: { page: { Alldata: { pageUrl } }, ...event.xdmData } } : event;

export interface SearchFields {
  pageUrl?: string;
  [field: string]: unknown;
}

/**
 * The travel fields come last, so their nulls replace fields of the same name, such as `guests`,
 * that a caller passes.
 */
export const createSearchSubmitData = ({ pageUrl, ...fields }: SearchFields): AnalyticsEvent =>
  addPage(createNamedEvent('searchSubmit', { ...fields, ...travelFields }), pageUrl);

/** A search for flights, cars or cruises, as the partner's form tells it. */
export const createBundleSearchSubmitData = (fields: Readonly<Record<string, unknown>>): AnalyticsEvent =>
  createNamedEvent('searchSubmit', { ...fields });

export const createSearchQueryInitiationData = (searchInput: string): AnalyticsEvent => ({
  event: 'searchQueryInitiation',
  xdmData: { searchQueryInitiation: { searchInput } },
});

/**
 * Three strings in a row: the suggestion chosen, its kind, then what was typed.
 */
export const createSearchQuerySelectionData = (
  selection: string,
  searchType: string,
  searchInput: string,
): AnalyticsEvent =>
  createNamedEvent('searchQuerySelection', { selection, searchType, searchInput }, 'searchSelection');

interface SearchResults {
  searchResultsCount: number;
  usedCurrentLocation: boolean;
  searchWindowDays: number;
  originalCheckIn: string;
  originalCheckout: string;
  city: string;
  state: string;
  country: string;
  searchSubmit: SearchFields;
  pageUrl?: string;
}

/**
 * Joins what was found with the search that led to it in one flat object.
 */
export function createSearchResultsEvent({ searchSubmit, pageUrl, ...results }: SearchResults): AnalyticsEvent {
  // The submitted search may carry its own page address; it is dropped so that it doesn't land
  // among the fields.
  const { pageUrl: _, ...search } = searchSubmit;
  // Later spreads win: a `city` in the search replaces the one in the results, and the travel
  // nulls replace both.
  return addPage(createEvent('searchResults', { ...results, ...search, ...travelFields }), pageUrl);
}
