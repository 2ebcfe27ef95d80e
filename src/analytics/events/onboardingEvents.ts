/*
 * Builds the button, link and sign-in events of onboarding, with "Onboarding" as the usual
 * component.
 */
import type { AnalyticsEvent } from '@/analytics/types';

import { type ButtonClick, type Described, describeLinkClicks } from './clickEvents';
import { createEvent } from './createEvent';

/**
 * A caller may name another component; leaving it out gives "Onboarding".
 */
export const createOnboardingButtonClickEvent = ({
  componentDescription = 'Onboarding',
  ...button
}: ButtonClick & Partial<Described>): AnalyticsEvent => createEvent('buttonClick', { ...button, componentDescription });

export const createOnboardingLinkClickEvent = describeLinkClicks('Onboarding');
/**
 * Differs from the link click above only in the event's name.
 */
export const createOnboardingSignInClickEvent = describeLinkClicks('Onboarding', 'signInClick');
