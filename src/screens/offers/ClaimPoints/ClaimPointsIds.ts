/**
 * Test IDs by which the loading view and the web page are told apart.
 */
export const ClaimPointsIds = {
  claimPointsScreen: 'claim-points-screen',
  claimPointsLoading: 'claim-points-loading',
} as const;
