/*
 * Builds the events for a video being played or paused, and for how much of it was played.
 */
import type { AnalyticsEvent } from '@/analytics/types';

import type { Described } from './clickEvents';
import { createEvent } from './createEvent';

interface Video extends Described {
  name: string;
  /** The part played, as in "40%". */
  duration: string;
}

/**
 * `type` comes after the spread, so it is "video" whatever the caller's object holds.
 */
export const createPropertyOverviewVideoMediaEvent = (video: Video & { action: 'play' | 'pause' }): AnalyticsEvent =>
  createEvent('media', { ...video, type: 'video' });

export const createPropertyOverviewVideoMediaDurationEvent = (video: Video): AnalyticsEvent =>
  createEvent('mediaDuration', { ...video, type: 'video' });
