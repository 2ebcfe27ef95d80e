/*
 * Builds the events of the pricing calendar: dates applied, and a link clicked.
 */
import type { AnalyticsEvent } from '@/analytics/types';

import { createEvent } from './createEvent';

/**
 * Dates travel as text already written out for the reports. The place and hotel fields are
 * optional.
 */
interface AppliedDates {
  /** "May 4th, 2026". */
  checkIn: string;
  checkOut: string;
  specialRate: boolean;
  specialRateType: string;
  specialRateCode: string | null;
  city?: string;
  state?: string;
  zip?: string;
  country?: string;
  propertyId?: string;
  siteId?: string;
  brandId?: string;
  tierBrandId?: string;
  propertyTierNumber?: string;
}

/**
 * Sends a shallow copy, so later changes to the caller's object don't reach it.
 */
export const createPricingCalendarApplyEvent = (dates: AppliedDates): AnalyticsEvent =>
  createEvent('pricingCalendarApply', { ...dates });

export const createPricingCalendarLinkClickEvent = (
  linkText: string,
  linkUrl: string,
  componentDescription: string,
): AnalyticsEvent => createEvent('linkClick', { linkText, linkUrl, componentDescription });
