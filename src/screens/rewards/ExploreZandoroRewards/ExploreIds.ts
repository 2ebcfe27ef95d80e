/**
 * Test ids of the rewards page, kept as literal types by as const; the screen's test looks up the
 * first one by its text, so changing a value here means changing it there.
 */
export const ExploreIds = {
  exploreZandoroRewardsScreen: 'explore-zandoro-rewards-screen',
  exploreZrMemberPerksCarousel: 'explore-zr-member-perks-carousel',
  exploreZrSeeAllLevelPerks: 'explore-zr-see-all-level-perks',
  exploreZrPrimaryCta: 'explore-zr-primary-cta',
  exploreZrEarnPointsCarousel: 'explore-zr-earn-points-carousel',
  exploreZrRedeemPointsCarousel: 'explore-zr-redeem-points-carousel',
  exploreZrCorviaPromoBanner: 'explore-zr-corvia-promo-banner',
  exploreZrOurBrandsCarousel: 'explore-zr-our-brands-carousel',
  exploreZrDiscoverMore: 'explore-zr-discover-more',
  exploreZrRewardsFooter: 'explore-zr-rewards-footer',
} as const;
