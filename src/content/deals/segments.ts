/** Deals differ for signed-in members; the words are the content platform's. */
export const AUTHENTICATED_DEALS_USER_SEGMENT = 'userauthenticated';
export const UNAUTHENTICATED_DEALS_USER_SEGMENT = 'userunauthenticated';

export type DealsUserSegment = typeof AUTHENTICATED_DEALS_USER_SEGMENT | typeof UNAUTHENTICATED_DEALS_USER_SEGMENT;

export const getDealsUserSegment = (isMember: boolean): DealsUserSegment =>
  isMember ? AUTHENTICATED_DEALS_USER_SEGMENT : UNAUTHENTICATED_DEALS_USER_SEGMENT;
