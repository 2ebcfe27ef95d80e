import type { AnalyticsEvent } from '@/analytics/types';

import { createEvent } from './createEvent';
import { createOfferClickEvent, createOfferImpressionEvent } from './offerEvents';

/** Offers of the payment cards that carry the company's name. */

export const createBarclaysCreditCardImpressionEvent = (
  offerId: string,
  offerType: string,
  impressionType: string,
): AnalyticsEvent => createEvent('creditCardImpression', { offerId, offerType, impressionType });

export const createBarclaysCreditCardClickEvent = (
  offerId: string,
  offerType: string,
  offerUrl: string,
): AnalyticsEvent =>
  createEvent('creditCardClick', {
    offerId,
    offerType,
    offerUrl,
    componentDescription: 'Booking Page Partnership Banner',
  });

export const createBarclaysApplyInstantlyButtonClickEvent = (buttonUrl: string, variant: string): AnalyticsEvent =>
  createEvent('buttonClick', {
    buttonText: 'Apply Instantly',
    buttonUrl,
    componentDescription: `Barclays Offer - ${variant}`,
  });

export const createCanadaCCOfferImpressionDataEvent = createOfferImpressionEvent;
export const createCanadaCCOfferClickDataEvent = createOfferClickEvent;
