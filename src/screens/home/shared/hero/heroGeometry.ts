import { getGutter } from '@/components/PropertyCard/useGutter';
import { theme } from '@/components/theme/theme';

/* Where the home page's hero and the card over its lower edge lie. The splash lands its picture on these very places. */

export const HOME_HERO_HEIGHT_RATIO = 0.55;
/** Shows until the first picture is there. */
export const HOME_HERO_GROUND = theme.color.border.default.subtle;
export const HOME_MEMBER_CARD_INSET = theme.spacing.base;
/** Between the window's edge and the card, which stands in the page's column. */
export const getHomeCardLeft = (windowWidth: number) => HOME_MEMBER_CARD_INSET + getGutter(windowWidth);
export const HOME_MEMBER_CARD_RADIUS = theme.cornerRadius.md;

/** How far a card of that height reaches up into the hero above it. */
export const userInfoCardDynamicMargins = (height: number) => height * 0.43;

export const getHomeMemberCardOverlap = () => userInfoCardDynamicMargins(110);
export const getHomeHeroHeight = (windowHeight: number) => windowHeight * HOME_HERO_HEIGHT_RATIO;
export const getHomeMemberCardTop = (windowHeight: number) =>
  getHomeHeroHeight(windowHeight) - getHomeMemberCardOverlap();
