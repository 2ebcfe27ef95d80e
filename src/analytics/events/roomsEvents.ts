import type { AnalyticsEvent } from '@/analytics/types';

import { describeButtonClicks, describeLinkClicks } from './clickEvents';
import { createEvent } from './createEvent';
import type { AnalyticsPriceDisplayType } from './toAnalyticsPriceDisplayType';

/** Stands in every field of a chosen rate that can't be filled. */
export const ROOM_RATES_SELECTION_FALLBACK = '****';

interface RoomFilters {
  /** Labels joined by "; ", or "**" without any filter. */
  roomsRatesRefinementType: string;
  ratesDisplayed: 'Points' | 'Price';
  totalPriceDisplay: AnalyticsPriceDisplayType;
}

interface ChosenRate {
  propertyId: string;
  siteId: string;
  tierBrandId: string;
  propertyName: string;
  propertyCity: string;
  propertyState: string;
  propertyCountry: string;
  propertyPostal: string;
  propertyTierNumber: string;
  /** Null for a rate that is paid in points, as `points` is for the others. */
  price: string | null;
  points: string | null;
  roomName: string;
  rateName: string;
  ratePlan: string;
}

export const createRoomsAndRatesRoomRatesEvent = (filters: RoomFilters): AnalyticsEvent =>
  createEvent('roomRatesRefinement', filters);

/** The same while a reservation is being changed. */
export const createRoomRatesRefinementTypeEvent = (filters: RoomFilters): AnalyticsEvent =>
  createEvent('roomRatesRefinementType', filters, 'roomRates');

export const createRoomsAndRatesRoomRatesSelectionEvent = (rate: ChosenRate): AnalyticsEvent =>
  createEvent('roomRatesSelection', rate);

export const createRoomsAndRatesLinkClickEvent = describeLinkClicks('Rooms & Rates Page');

// Reports know the page's buttons and its links by these two spellings.
export const createRoomsAndRatesButtonClickEvent = describeButtonClicks('Rooms and Rates Page');

export const createRoomsAndRatesAlertEvent = (value: string): AnalyticsEvent =>
  createEvent('alert', { type: 'Rooms & Rates', value });
