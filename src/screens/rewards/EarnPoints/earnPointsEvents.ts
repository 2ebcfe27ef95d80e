/*
 * Builds the page's analytics events, tying the shared event makers to one component description
 * so that callers pass just what was pressed.
 */
import {
  type CardDirection,
  createCardDirectionDataEvent,
  describeButtonClicks,
  describeLinkClicks,
} from '@/analytics/events/clickEvents';
import { createEvent } from '@/analytics/events/createEvent';
import type { AnalyticsEvent } from '@/analytics/types';

const componentDescription = 'Earn Points';

export const createEarnPointsLinkClickEvent = describeLinkClicks(componentDescription);
/**
 * The second argument files the press under signInClick instead of the default kind of link event.
 */
export const createEarnPointsSignInClickEvent = describeLinkClicks(componentDescription, 'signInClick');
export const createEarnPointsButtonClickEvent = describeButtonClicks(componentDescription);

/**
 * The description is set after the card's fields are spread, so it can't be overwritten by them.
 */
export const createEarnPointsCardClickEvent = (card: { cardText: string; cardUrl: string }): AnalyticsEvent =>
  createEvent('cardClick', { ...card, componentDescription });

export const createEarnPointsCardDirectionEvent = (direction: CardDirection): AnalyticsEvent =>
  createCardDirectionDataEvent(direction, componentDescription);
