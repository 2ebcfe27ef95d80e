import { getHomeHeroHeight } from '@/screens/home/shared/hero/heroGeometry';

export interface ArchFrame {
  left: number;
  top: number;
  width: number;
  height: number;
}

export const getStartArchFrame = (width: number, height: number): ArchFrame => ({
  left: 10,
  top: 0.06 * height,
  width: width - 20,
  height: 0.84 * height,
});

const getWideSides = (width: number) => ({ left: -0.04 * width, width: 1.08 * width });

/** Past the screen's edges on all sides but the lowest. */
export function getOversizedArchFrame(width: number, height: number): ArchFrame {
  const top = -0.052 * height;
  return { ...getWideSides(width), top, height: 0.94 * height - top };
}

/** The arch's half circle goes through the screen's upper corners: what is seen is the home page's hero. */
export function getLandedArchFrame(width: number, height: number): ArchFrame {
  const radius = 0.54 * width;
  const top = Math.sqrt(radius ** 2 - (width / 2) ** 2) - radius;
  return { ...getWideSides(width), top, height: getHomeHeroHeight(height) - top };
}
