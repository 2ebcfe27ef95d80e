import { theme } from '@/components/theme/theme';

export const DiscoverPlacesIds = {
  carousel: 'discover-places-carousel',
  heroCarousel: 'discover-places-hero-carousel',
  card: 'discover-places-card',
} as const;

/** A page takes this share of the window's width and the gap, so that the next card shows at the edge. */
export const CAROUSEL_PEEK_OFFSET = 0.7;
export const CAROUSEL_PEEK_GAP = theme.spacing['5xl'];
