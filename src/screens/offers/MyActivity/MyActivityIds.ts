/**
 * Test ids that the activity screen's parts set and its tests look up. Sharing the constants keeps
 * both sides in step when one changes.
 */
export const MyActivityIds = {
  activityFiltersCardContainer: 'activity-filters-card-container',
  activityFiltersCardPointsLabel: 'activity-filters-card-points-label',
  activityFiltersCardPointsValue: 'activity-filters-card-points-value',
  activityFiltersCardActivityDate: 'activity-filters-card-activity-date',
  activityFiltersCardActivityType: 'activity-filters-card-activity-type',
  missingPointsLink: 'missing-points-link',
  planYourTripButton: 'plan-your-trip-button',
} as const;
