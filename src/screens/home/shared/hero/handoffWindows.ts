import {
  getHomeCardLeft,
  getHomeHeroHeight,
  getHomeMemberCardTop,
  HOME_MEMBER_CARD_RADIUS as RADIUS,
} from './heroGeometry';

/** A part of the hero that shows its picture, in the window's own points. */
export interface HandoffPart {
  name: string;
  left: number;
  top: number;
  width: number;
  height: number;
  /** The card's corner that lies in it. */
  corner?: 'left' | 'right';
}

/** The hero around the member's card. */
export function listHandoffWindows(width: number, windowHeight: number): HandoffPart[] {
  const top = getHomeMemberCardTop(windowHeight);
  const inset = getHomeCardLeft(width);
  const beside = { top, width: inset, height: getHomeHeroHeight(windowHeight) - top };
  const corner = { top, width: RADIUS, height: RADIUS };
  return [
    { name: 'above', left: 0, top: 0, width, height: top },
    { name: 'left', left: 0, ...beside },
    { name: 'right', left: width - inset, ...beside },
    { name: 'leftCorner', left: inset, ...corner, corner: 'left' },
    { name: 'rightCorner', left: width - inset - RADIUS, ...corner, corner: 'right' },
  ];
}
