/*
 * Wraps changed preferences in a "myAccount" event. One function does the work for each kind of
 * preference, and the exported names differ only in the type they accept. Nothing is checked or
 * converted at run time, so the types alone keep the fields right.
 */
import type { AnalyticsEvent } from '@/analytics/types';

/**
 * A function that takes any object also fits a narrower parameter, which lets the exports below
 * share it without a cast.
 */
type Builder<Preferences extends object> = (preferences: Preferences) => AnalyticsEvent;

/** What a member has changed in the preferences. */
const createPreferencesEvent = (preferences: object): AnalyticsEvent => ({
  eventType: 'myAccount',
  xdmData: { myAccount: { preferences } },
});

export const createLanguageSelectionEvent: Builder<{ preferredLanguage: string }> = createPreferencesEvent;

export const createSearchResultPreferencesApplyEvent: Builder<{
  searchResultPreferences: string;
  /** Codes with commas between them. */
  amenities: string;
  brands: string;
}> = createPreferencesEvent;

export const createRoomPreferencesApplyEvent: Builder<{
  numberOfBeds: string;
  nonSmokingRoom: boolean;
  corporateCode: string;
}> = createPreferencesEvent;

export const createMarketingPreferencesApplyEvent: Builder<{
  /**
   * A `Record` over these names requires all six answers, so a missing one fails to compile.
   */
  optIn: Record<'email' | 'aboutMyStay' | 'brandOffers' | 'zandoroOffers' | 'zandoroRewards' | 'sms', boolean>;
}> = createPreferencesEvent;

export const createBusinessTravelPreferencesApplyEvent: Builder<{
  travelForBusiness: boolean;
  travelForBusinessType: string;
}> = createPreferencesEvent;

export const createEarningPreferencesApplyEvent: Builder<{ earningPreferences: 'points' | 'miles' }> =
  createPreferencesEvent;
