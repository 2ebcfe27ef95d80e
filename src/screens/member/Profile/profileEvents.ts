import { createEvent } from '@/analytics/events/createEvent';
import type { AnalyticsEvent } from '@/analytics/types';

/** What the profile tells of its use. Its texts stay English. */

const formName = 'Account Profile';
const headerText = 'My Profile';
const PROFILE_URL = 'app://account-profile/screenName';

export const createProfileFormStartEvent = (): AnalyticsEvent => createEvent('formFill', { formStart: true, formName });

/** The field's name, never what was typed. */
export const createProfileFormFieldEvent = (formField: string): AnalyticsEvent =>
  createEvent('formFill', { formField, formName });

export const createProfileLinkClickEvent = (linkText: string): AnalyticsEvent =>
  createEvent('linkClick', { headerText, linkText, linkUrl: PROFILE_URL, componentDescription: formName });

export const createProfileButtonClickEvent = (buttonText: string): AnalyticsEvent =>
  createEvent('buttonClick', { headerText, buttonText, buttonUrl: PROFILE_URL, componentDescription: 'Account Home' });
