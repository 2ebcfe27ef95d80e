/*
 * Builds the analytics events of the points page without sending them. Callers pass the result to
 * dispatchEvent. The creators share one component description, so the events can be grouped by
 * page.
 */
import { describeButtonClicks, describeLinkClicks } from '@/analytics/events/clickEvents';
import { createEvent } from '@/analytics/events/createEvent';
import type { AnalyticsEvent } from '@/analytics/types';

/** What the page about redeeming points tells of its presses. */

interface CardPress {
  cardText: string;
  cardUrl: string | null;
}

const componentDescription = 'Redeem Points';

export const createRedeemPointsLinkClickEvent = describeLinkClicks(componentDescription);
export const createRedeemPointsSignInClickEvent = describeLinkClicks(componentDescription, 'signInClick');
export const createRedeemPointsButtonClickEvent = describeButtonClicks(componentDescription);

export const createRedeemPointsCardClickEvent = (card: CardPress): AnalyticsEvent =>
  createEvent('cardClick', { ...card, componentDescription });

/**
 * A sheet that opens is reported as a card click. It leads to no address, so cardUrl is null.
 */
export const createRedeemPointsOverlayViewEvent = (cardText: string): AnalyticsEvent =>
  createRedeemPointsCardClickEvent({ cardText, cardUrl: null });

export const createRedeemPointsOverlayCtaEvent = createRedeemPointsButtonClickEvent;
