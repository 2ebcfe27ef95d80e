import type { AnalyticsEvent } from '@/analytics/types';

import { createEvent } from './createEvent';

/** What the clicks of all screens tell. Targets inside the app are written "app://", area, "/", target. */

export interface LinkClick {
  headerText: string;
  linkText: string;
  linkUrl?: string | null;
}

export interface ButtonClick {
  headerText: string;
  buttonText: string;
  buttonUrl?: string | null;
}

/** Which part of the screen was pressed. */
export interface Described {
  componentDescription: string;
}

export const IconClickType = { Heart: 'Heart', Share: 'Share' } as const;
export const CardDirectionType = { Right: 'right', Left: 'left' } as const;
export type CardDirection = (typeof CardDirectionType)[keyof typeof CardDirectionType];

/** The builders of one component's clicks. */
export const describeLinkClicks =
  (componentDescription: string, type: 'linkClick' | 'signInClick' = 'linkClick') =>
  (link: LinkClick): AnalyticsEvent =>
    createEvent(type, { ...link, componentDescription });

export const describeButtonClicks =
  (componentDescription: string) =>
  (button: ButtonClick): AnalyticsEvent =>
    createEvent('buttonClick', { ...button, componentDescription });

export const createSignInClickEvent = (fields: LinkClick & Described): AnalyticsEvent =>
  createEvent('signInClick', fields);

interface IconClick {
  /** An `IconClickType`, or another icon's name. */
  type: string;
  /** The hotel's name, or the screen's. */
  property: string | null;
  eventType?: 'iconClick' | 'removeIcon';
}

export const createIconClickEvent = ({ type, property, eventType = 'iconClick' }: IconClick): AnalyticsEvent =>
  createEvent(eventType, { type, property }, 'iconClick');

export const createIconClickDataEvent = (type: string, property: string | null): AnalyticsEvent =>
  createIconClickEvent({ type, property });

export const createCardDirectionEvent = (fields: Described & { direction: CardDirection }): AnalyticsEvent =>
  createEvent('cardDirection', fields);

export const createCardDirectionDataEvent = (direction: CardDirection, componentDescription: string): AnalyticsEvent =>
  createCardDirectionEvent({ direction, componentDescription });
