/*
 * Builds the events for an offer that was shown and one that was clicked.
 */
import type { AnalyticsEvent } from '@/analytics/types';

import { createEvent } from './createEvent';

/**
 * The impression is a list, here with one offer; a click holds a plain object.
 */
export const createOfferImpressionEvent = (offerId: string, offerType: string): AnalyticsEvent =>
  createEvent('offerImpression', [{ offerId, offerType }]);

export const createOfferClickEvent = (
  offerId: string,
  offerType: string,
  offerUrl: string,
  componentDescription: string,
): AnalyticsEvent => createEvent('offerClick', { offerId, offerType, offerUrl, componentDescription });
