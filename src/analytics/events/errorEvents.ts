import type { AnalyticsEvent } from '@/analytics/types';

import { createEvent } from './createEvent';

/** The message reaches the experience platform: no address with its parameters, no personal data. */
export const createDeepLinkErrorEvent = (errorMessages: string, errorDeepLinkStep: string): AnalyticsEvent =>
  createEvent('error', { errorGenerated: 'Deep Link Pipeline', errorMessages, errorDeepLinkStep });

export const createFluentSdkErrorEvent = ({ errorMessage }: { errorMessage: string }): AnalyticsEvent =>
  createEvent('fluentSdkError', { errorGenerated: 'Fluent SDK', errorMessages: errorMessage }, 'error');
