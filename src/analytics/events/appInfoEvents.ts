/*
 * Builds the event for a choice in the app info section. The table gives both the strings sent,
 * such as 'App Info / Settings', and the type of the argument, so a new choice must be added there
 * first.
 */
import type { AnalyticsEvent } from '@/analytics/types';

const APP_INFO_SECTION = 'App Info';

export const AppInfoSelectionVariant = {
  RATE_THE_APP: `${APP_INFO_SECTION} / Rate the App`,
  LEAVE_FEEDBACK: `${APP_INFO_SECTION} / Leave Feedback`,
  TERMS_OF_USE: `${APP_INFO_SECTION} / Terms of Use`,
  PRIVACY_NOTICE: `${APP_INFO_SECTION} / Privacy Notice`,
  PROGRAM_TERMS: `${APP_INFO_SECTION} / Program Terms & Conditions`,
  SETTINGS: `${APP_INFO_SECTION} / Settings`,
  DELETE_SETTINGS: `${APP_INFO_SECTION} / Delete Settings`,
} as const;
export type AppInfoSelectionVariant = (typeof AppInfoSelectionVariant)[keyof typeof AppInfoSelectionVariant];

export const createAppInfoSubNavigationSelectionDataEvent = (
  selectionVariant: AppInfoSelectionVariant,
): AnalyticsEvent => ({
  eventType: 'subNavigationSelection',
  xdmData: { subNavigationSelection: { selectionVariant } },
});
