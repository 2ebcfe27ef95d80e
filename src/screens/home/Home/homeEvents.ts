import { type CardDirection, type Described, type LinkClick, IconClickType } from '@/analytics/events/clickEvents';
import { createEvent } from '@/analytics/events/createEvent';
import type { AnalyticsEvent } from '@/analytics/types';

/** What the home page's presses, swipes and notices tell. */

export const HOME_BASE_URL = 'app://home';

interface CardClick {
  cardText: string;
  cardUrl: string;
}

interface ButtonClick {
  buttonText: string;
  buttonUrl: string;
}

const describeCardClicks =
  (componentDescription: string) =>
  (card: CardClick): AnalyticsEvent =>
    createEvent('cardClick', { ...card, componentDescription });

export const createHomeHelpSectionButtonClickEvent = (button: ButtonClick & { headerText: string }): AnalyticsEvent =>
  createEvent('buttonClick', { ...button });

export const createHomeTopOfferButtonClickEvent = (button: ButtonClick & Described): AnalyticsEvent =>
  createEvent('buttonClick', { ...button });

export const createHomeUpcomingStayCardClickEvent = (card: CardClick & { headerText: string }): AnalyticsEvent =>
  createEvent('cardClick', { ...card });

export const createHomeTakeAnotherLookCardClickEvent = describeCardClicks('Take Another Look');
export const createHomeExploreMoreCardClickEvent = describeCardClicks('Explore More');
export const createHomeOurBrandsCardClickEvent = describeCardClicks('Our Brands Homepage');

export const createHomeCardSwipeDirectionEvent = (direction: CardDirection): AnalyticsEvent =>
  createEvent('cardDirection', { direction, componentDescription: 'Take Another Look' });

export function createHomeTakeAnotherLookFavoriteToggleEvent(property: string, isAdding: boolean): AnalyticsEvent {
  const eventType = isAdding ? 'iconClick' : 'removeIcon';
  const iconClick = { type: IconClickType.Heart, property, componentDescription: 'Take Another Look' };
  return { eventType, xdmData: { eventType, iconClick } };
}

export const createHomeUnauthActionButtonClickEvent = ({
  buttonUrl = HOME_BASE_URL,
  ...button
}: Partial<ButtonClick> & Pick<ButtonClick, 'buttonText'>): AnalyticsEvent =>
  createEvent('buttonClick', {
    ...button,
    buttonUrl,
    componentDescription: 'Unauthenticated Home Screen Selection',
  });

export const createHomeJoinForFreeLinkClickEvent = ({
  linkUrl = HOME_BASE_URL,
  ...link
}: Pick<LinkClick, 'linkText' | 'linkUrl'>): AnalyticsEvent =>
  createEvent('linkClick', { ...link, linkUrl, componentDescription: 'Unauthenticated Home Screen link click' });

export const createHomeHeroImageLinkClickEvent = (link: LinkClick): AnalyticsEvent =>
  createEvent('linkClick', { ...link, componentDescription: 'Hero Image' });

export const createHomeAlertEvent = (value: string): AnalyticsEvent => ({
  eventType: 'alert',
  xdmData: { eventType: 'alert', alert: { type: 'Homepage Alert', value } },
});
