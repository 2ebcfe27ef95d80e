/*
 * Builds the analytics events for the page's links, buttons, sign-in and sub-navigation; callers
 * hand the result to dispatchEvent.
 */
import { describeButtonClicks, describeLinkClicks } from '@/analytics/events/clickEvents';
import { createEvent } from '@/analytics/events/createEvent';
import type { AnalyticsEvent } from '@/analytics/types';

/** Stands for targets inside the app. */
export const ABOUT_ZR_BASE_URL = 'app://explore-zandoro-rewards/about-zr';
export const ABOUT_ZR_LINK_HEADER_EARN_1000_QUALIFIED_STAY = 'Earn 1,000 Points for Every Qualified Stay';
export const ABOUT_ZR_LINK_HEADER_EXCLUSIONS = 'Exclusions';

const componentDescription = 'About ZR';

/**
 * Called once at load with the description, this returns the function that callers then give the
 * header, text and address of each click.
 */
export const createAboutZrLinkClickDataEvent = describeLinkClicks(componentDescription);
export const createAboutZrButtonClickDataEvent = describeButtonClicks(componentDescription);

export const createAboutZrSignInClickDataEvent = (headerText: string, linkUrl: string): AnalyticsEvent =>
  createEvent('signInClick', { headerText, linkText: 'Sign In', linkUrl, componentDescription });

/**
 * Names the event twice, as its type and as the key under xdmData.
 */
export const createAboutZrSubNavigationClickDataEvent = (selectionVariant: string): AnalyticsEvent => ({
  eventType: 'subNavigationClick',
  xdmData: { subNavigationClick: { selectionVariant, componentDescription } },
});

/**
 * Unlike the click above, this one carries no component description.
 */
export const createAboutZrSubNavigationSelectionDataEvent = (selectionVariant: string): AnalyticsEvent =>
  createEvent('subNavigationSelection', { selectionVariant });
