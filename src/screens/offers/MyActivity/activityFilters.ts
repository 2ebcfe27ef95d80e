/*
 * Defines the choices of the two activity filters: their values, their texts and how far back each
 * date choice reaches. listActivity compares the type values with the service's entries and looks
 * up the window of the date values. The option lists feed the dropdowns, and transformActivity
 * also uses typeOptions to translate titles, so a type taken out there loses its translated title.
 */
import type { Duration } from 'date-fns';

/** What the service calls the types of activities: only these exact texts count. */
export const ActivityTypeFilter = {
  ALL: 'All',
  ADJUSTMENT: 'Adjustment',
  PARTNER: 'Partner',
  REDEMPTION: 'Redemption',
  STAY: 'Stay',
} as const;
export type ActivityTypeFilter = (typeof ActivityTypeFilter)[keyof typeof ActivityTypeFilter];

/**
 * These texts are also the keys of dateWindows, whose Record type makes the compiler ask for a
 * window for each new choice.
 */
export const ActivityDateFilter = {
  ALL: 'All',
  DAYS_30: '30 days',
  DAYS_90: '90 days',
  YEAR_1: '1 year',
  MONTHS_18: '18 months',
} as const;
export type ActivityDateFilter = (typeof ActivityDateFilter)[keyof typeof ActivityDateFilter];

/** How far back each one looks. */
export const dateWindows: Record<ActivityDateFilter, Duration | null> = {
  All: null,
  '30 days': { days: 30 },
  '90 days': { days: 90 },
  '1 year': { years: 1 },
  '18 months': { months: 18 },
};

const types = 'account.activityFilters.activityType';
const dates = 'account.activityFilters.activityDate';

/** The choices in their order, with the keys of their texts. */
export const typeOptions = [
  [ActivityTypeFilter.ALL, `${types}.seeAll`],
  [ActivityTypeFilter.ADJUSTMENT, `${types}.adjustment`],
  [ActivityTypeFilter.PARTNER, `${types}.partner`],
  [ActivityTypeFilter.REDEMPTION, `${types}.redemption`],
  [ActivityTypeFilter.STAY, `${types}.stay`],
] as const;

export const dateOptions = [
  [ActivityDateFilter.ALL, `${dates}.seeAll`],
  [ActivityDateFilter.DAYS_30, `${dates}.showLast30Days`],
  [ActivityDateFilter.DAYS_90, `${dates}.showLast90Days`],
  [ActivityDateFilter.YEAR_1, `${dates}.showLastYear`],
  [ActivityDateFilter.MONTHS_18, `${dates}.showLast18Months`],
] as const;
