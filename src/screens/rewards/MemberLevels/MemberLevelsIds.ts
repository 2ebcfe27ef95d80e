/**
 * Names the test IDs for one screen; as const keeps each a literal type.
 */
export const MemberLevelsIds = {
  memberLevelsScreen: 'member-levels-screen',
  memberLevelsHero: 'member-levels-screen-hero',
  callConciergeCard: 'call-concierge-card',
  earnAndRedeemSection: 'earnAndRedeem-section',
  memberLevelsPromoFooter: 'member-levels-screen-promo-footer',
  statusMatchCard: 'status-match-card',
} as const;
