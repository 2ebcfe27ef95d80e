import { theme } from '@/components/theme/theme';

export const EXPLORE_REWARDS_CAROUSEL_CARD_WIDTH = 290;
/** A card and the space before it: the next card always shows at the edge. */
export const EXPLORE_REWARDS_CAROUSEL_SLIDE_WIDTH = EXPLORE_REWARDS_CAROUSEL_CARD_WIDTH + theme.spacing.base;
export const EXPLORE_REWARDS_CAROUSEL_CARD_IMAGE_HEIGHT = 193;
export const EXPLORE_REWARDS_CAROUSEL_COMPACT_IMAGE_HEIGHT = 163;
