/*
 * Builds the analytics events for presses on the offer page, under one shared component
 * description. Signing in has an event of its own, without an address.
 */
import { describeButtonClicks } from '@/analytics/events/clickEvents';
import { createEvent } from '@/analytics/events/createEvent';
import type { AnalyticsEvent } from '@/analytics/types';

const componentDescription = 'Offer Detail';

export const createOfferDetailSignInClickEvent = (headerText: string, linkText: string): AnalyticsEvent =>
  createEvent('signInClick', { headerText, linkText, linkUrl: null, componentDescription });

export const createOfferDetailButtonClickEvent = describeButtonClicks(componentDescription);
