import type { ButtonClick, LinkClick } from '@/analytics/events/clickEvents';
import { createEvent } from '@/analytics/events/createEvent';
import type { AnalyticsEvent } from '@/analytics/types';

/** What the account's first page tells of its presses. The texts stay English where a builder brings its own. */

export const ACCOUNT_HOME_BASE_URL = 'app://account-home/account-summary';
const componentDescription = 'Account Home';

export const createAccountHomeSignInClickDataEvent = (linkUrl: string): AnalyticsEvent =>
  createEvent('signInClick', {
    headerText: 'Get Rewarded Your Way',
    linkText: 'Sign In',
    linkUrl,
    componentDescription,
  });

export const createAccountHomeSignOutClickDataEvent = (linkUrl: string): AnalyticsEvent =>
  createEvent('signOutClick', { linkText: 'Sign Out', linkUrl, componentDescription });

export const createAccountHomeLinkClickDataEvent = ({
  linkUrl = ACCOUNT_HOME_BASE_URL,
  ...link
}: LinkClick): AnalyticsEvent => createEvent('linkClick', { ...link, linkUrl, componentDescription });

export const createAccountHomeButtonClickDataEvent = ({
  buttonUrl = ACCOUNT_HOME_BASE_URL,
  ...button
}: ButtonClick): AnalyticsEvent => createEvent('buttonClick', { ...button, buttonUrl, componentDescription });

export const createAccountHomeSubNavigationSelectionDataEvent = (selectionVariant: string): AnalyticsEvent =>
  createEvent('subNavigationSelection', { selectionVariant });
