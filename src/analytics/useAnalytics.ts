import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';

import { getAnalyticsMember } from './analyticsMember';
import { enrichEventData } from './enrichEventData';
import { getTrackingParamsFromStorage, type StoredTrackingParams } from './storedTrackingParams';
import type { AnalyticsEvent } from './types';

export type { AnalyticsEvent } from './types';

function readStoredParams(): StoredTrackingParams {
  try {
    return getTrackingParamsFromStorage();
  } catch (failure) {
    console.error('Analytics: Failed to read tracking params from MMKV:', failure);
    return {};
  }
}

function enrich(event: AnalyticsEvent, stored: StoredTrackingParams) {
  try {
    return enrichEventData(event, stored, getAnalyticsMember());
  } catch (failure) {
    console.error('Analytics: enrichEventData failed:', failure);
    return undefined;
  }
}

async function send(event: AnalyticsEvent, stored: StoredTrackingParams): Promise<void> {
  // Page, member and campaign are read once the caller has done all that it does in this step.
  await Promise.resolve();
  const enriched = enrich(event, stored);
  if (!enriched) return;
  try {
    await experiencePlatform.sendEvent(enriched.xdmData);
    console.info(`[useAnalytics] Edge.sendEvent resolved for ${event.eventType || event.event}`);
  } catch (failure) {
    console.error('Analytics: Edge.sendEvent failed:', failure);
  }
}

/** Sends an event to the experience platform. Never fails: an event that can't be sent is lost. */
export const dispatchEvent = (event: AnalyticsEvent): void => void send(event, readStoredParams());

const analytics = { dispatchEvent };

/** `dispatchEvent` is always the same function, so effects may depend on it. */
export const useAnalytics = () => analytics;
