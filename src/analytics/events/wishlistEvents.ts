/*
 * Builds the button click event of the wishlist, whose component the caller names.
 */
import type { AnalyticsEvent } from '@/analytics/types';

import type { ButtonClick, Described } from './clickEvents';
import { createEvent } from './createEvent';

export const createButtonClickWishlistEvent = (button: ButtonClick & Described): AnalyticsEvent =>
  createEvent('buttonClick', { ...button });
