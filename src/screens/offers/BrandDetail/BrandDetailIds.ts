/**
 * Test IDs for the brand page's photos and its loading hotels.
 */
export const BrandDetailIds = {
  brandPhotoGridImage: 'brand-photo-grid-image',
  brandPhotoGridPlaceholder: 'brand-photo-grid-placeholder',
  featuredHotelsLoading: 'featured-hotels-loading',
};
