/**
 * Holds the testID strings of the dining page's container, list and empty notice.
 */
export const DiningsIds = {
  container: 'dinings-screen',
  list: 'dinings-screen-list',
  empty: 'dinings-screen-empty',
} as const;
