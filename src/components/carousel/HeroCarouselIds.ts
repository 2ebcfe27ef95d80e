/**
 * Holds the ids for parts of the carousel and builds numbered ones for pagination.
 */
export const HeroCarouselIds = {
  container: 'hero-carousel-container',
  pagination: 'hero-carousel-pagination',
  paginationContainer: 'hero-carousel-pagination-container',
  caption: 'hero-carousel-caption',
} as const;

/**
 * Index 0 gives hero-carousel-pagination-pagination-0.
 */
export const getPaginationImageId = (index: number) => `${HeroCarouselIds.pagination}-pagination-${index}`;
export const getPaginationDotId = (index: number) => `${HeroCarouselIds.pagination}-pagination-dot-${index}`;
