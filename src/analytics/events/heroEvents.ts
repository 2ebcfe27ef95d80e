/*
 * Builds the events for a guest's use of a hero image: a change of its direction and a click on
 * it.
 */
import type { AnalyticsEvent } from '@/analytics/types';

import type { CardDirection } from './clickEvents';
import { createNamedEvent } from './createEvent';

/**
 * The description falls back to "Hero Image" only when it is left out or undefined.
 */
export const createHeroDirectionData = (
  direction: CardDirection,
  componentDescription = 'Hero Image',
): AnalyticsEvent => createNamedEvent('heroDirection', { direction, componentDescription });

/** `type` tells the kind of carousel, or the picture's alternative text. */
export const createPropertyOverviewHeroImageClickDataEvent = (type?: string | null): AnalyticsEvent =>
  createNamedEvent('heroImageClick', { type: type ?? null, componentDescription: 'Hero Image' });
