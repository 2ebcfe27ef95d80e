/*
 * Builds the analytics events for presses on the activity screen, so that its components pass only
 * what differs. Links and buttons get a default heading and address, which a caller may replace.
 * Dropdown events have to bring their own heading, as there are two filters to tell apart.
 */
import type { ButtonClick, LinkClick } from '@/analytics/events/clickEvents';
import { createEvent } from '@/analytics/events/createEvent';
import type { AnalyticsEvent } from '@/analytics/types';

/** What the member's activity tells of its presses. */

export const MY_ACTIVITY_BASE_URL = 'app://account-activity';
const defaultUrl = `${MY_ACTIVITY_BASE_URL}/screenName`;
const headerText = 'Activity';
/**
 * Clicks and dropdowns spell their description differently, with and without blanks. The screen's
 * test expects the dropdown's spelling.
 */
const componentDescription = 'Account - Activity';
const dropdownDescription = 'Account-Activity';

type Optional<Click extends { headerText: string }> = Omit<Click, 'headerText'> & { headerText?: string };

/**
 * The order of the spread sets the rule: the caller's fields override the heading and address,
 * while the description comes last and can't be replaced.
 */
export const createMyActivityLinkClickDataEvent = (link: Optional<LinkClick>): AnalyticsEvent =>
  createEvent('linkClick', { headerText, linkUrl: defaultUrl, ...link, componentDescription });

export const createMyActivityButtonClickDataEvent = (button: Optional<ButtonClick>): AnalyticsEvent =>
  createEvent('buttonClick', { headerText, buttonUrl: defaultUrl, ...button, componentDescription });

/**
 * The third argument names the key that holds the data: the event carries it under "dropdown".
 */
export const createMyActivityDropdownOpenDataEvent = (dropdown: { headerText: string }): AnalyticsEvent =>
  createEvent('dropdownOpen', { ...dropdown, componentDescription: dropdownDescription }, 'dropdown');

export const createMyActivityDropdownSelectDataEvent = (dropdown: {
  headerText: string;
  selectedValue: string;
}): AnalyticsEvent =>
  createEvent('dropdownSelect', { ...dropdown, componentDescription: dropdownDescription }, 'dropdown');
