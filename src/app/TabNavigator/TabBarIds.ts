export const TabBarIds = {
  exploreButton: 'tab-bar-explore-button',
  bookButton: 'tab-bar-book-button',
  accountButton: 'tab-bar-account-button',
  staysButton: 'tab-bar-stays-button',
  wishlistButton: 'tab-bar-wishlist-button',
} as const;
