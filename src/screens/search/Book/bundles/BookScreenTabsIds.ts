export const BookScreenTabsIds = {
  travelBundleWidget: 'travel-bundle-widget',
  loading: 'travel-bundle-widget-loading',
  error: 'travel-bundle-widget-error',
} as const;
