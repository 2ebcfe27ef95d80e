import { HOME_MEMBER_CARD_INSET } from '../../shared/hero/heroGeometry';

export const CARD_WIDTH = 288;
export const PHOTO_HEIGHT = 193;
export const CARD_TOTAL_HEIGHT = 273;

/** Each card begins at the page's margin. */
export const CARD_MARGIN = HOME_MEMBER_CARD_INSET;

export const HEART = { width: 20, height: 18, padding: 16 };

const [width, height] = [HEART.width + 2 * HEART.padding, HEART.height + 2 * HEART.padding];

/** Where a touch means the heart, on each page of the carousel. */
export const HEART_AREA = { x: CARD_MARGIN + CARD_WIDTH - width, y: 0, width, height };
