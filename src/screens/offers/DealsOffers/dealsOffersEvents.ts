import { describeLinkClicks } from '@/analytics/events/clickEvents';
import { createEvent } from '@/analytics/events/createEvent';
import type { AnalyticsEvent } from '@/analytics/types';

import type { OffersDealsItem } from '../shared/offersDeals';

type Offer = Pick<OffersDealsItem, 'offerId' | 'offerType'>;

const identify = ({ offerId, offerType }: Offer): Offer => ({ offerId, offerType });

export const createDealsOffersSignInClickEvent = describeLinkClicks('Offers', 'signInClick');

export const createDealsOffersOfferImpressionEvent = (offers: readonly Offer[]): AnalyticsEvent =>
  createEvent('offerImpression', offers.map(identify));

export const createDealsOffersOfferClickEvent = (offer: Offer): AnalyticsEvent =>
  createEvent('offerClick', { ...identify(offer), componentDescription: 'Offer' });
