import type { AnalyticsEvent } from '@/analytics/types';

import { createEvent } from './createEvent';
import { createOfferClickEvent, createOfferImpressionEvent } from './offerEvents';

/** Offers of the payment cards that carry the company's name. */

/** How reports name the card partner's cards. */
export const BarclaysAnalyticsOfferTypes = { creditCard: 'Barclays CC', debitCard: 'Barclays DC' } as const;

/** In which form the booking screen offers them. */
export const PartnershipBannerVariants = {
  BAU: 'BAU',
  PRE_APPROVED: 'PRE_APPROVED',
  UPSELL: 'UPSELL',
  DEBIT: 'DEBIT',
} as const;

/** An offer without an id of its own is reported as `null`. */
type OfferId = string | null;

export const createBarclaysCreditCardImpressionEvent = (
  offerId: OfferId,
  offerType: string,
  impressionType: string,
): AnalyticsEvent => createEvent('creditCardImpression', { offerId, offerType, impressionType });

export const createBarclaysCreditCardClickEvent = (
  offerId: OfferId,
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

/** Names the Canadian card wherever it is offered. */
export const CanadaCCOffer = { offerId: 'canada_cc_apply', offerType: 'Canada CC' } as const;

/** Where its offer was pressed. */
export const CanadaCCOfferComponentDescriptions = {
  home: 'Home',
  booking: 'Property Details Page',
  roomsAndRates: 'Rooms & Rates',
} as const;

export const createCanadaCCOfferImpressionDataEvent = createOfferImpressionEvent;
export const createCanadaCCOfferClickDataEvent = createOfferClickEvent;
