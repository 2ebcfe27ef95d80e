/**
 * Test ids that the screen and its tests share, so that both find a view by the same spelling.
 */
export const BrandsExploreIds = {
  brandsPageContainer: 'brands-explore-page-container',
  tabsContainer: 'brands-explore-tabs-container',
  tabHotel: 'brands-explore-tab-hotel',
  tabDestination: 'brands-explore-tab-destination',
  tabPartner: 'brands-explore-tab-partner',
  brandDetailContainer: 'brands-explore-brand-detail-container',
};

export const OurBrandsIds = {
  hotelsTabLoading: 'hotels-tab-loading',
  // One id for each brand: 'sp' gives 'condo-resorts-tile-sp'.
  condoResortsTabTile: (brandCode: string) => `condo-resorts-tile-${brandCode}`,
};
