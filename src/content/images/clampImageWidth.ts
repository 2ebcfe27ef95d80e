/*
 * Rewrites image addresses so that the server sends no more pixels than the layout shows, lowering
 * a width parameter that is there or, for dynamic media, adding one. Other addresses come back
 * unchanged.
 */
import { Dimensions, PixelRatio } from 'react-native';

const DYNAMIC_MEDIA = '/adobe/dynamicmedia/deliver/';
const IMAGE_SERVER = '/is/image/';

const hasParameter = (address: string, name: string) => new RegExp(`[?&]${name}=\\d`).test(address);

/** Widths are only ever lowered. */
const lower = (address: string, name: string, width: number): string =>
  address.replace(new RegExp(`([?&]${name}=)(\\d+)`), (parameter, start: string, digits: string) =>
    Number.isFinite(Number(digits)) && Number(digits) > width ? start + width : parameter,
  );

/** Asks for a picture no wider than the pixels that it fills. */
export const clampImageRenditionWidth = (address: string, layoutWidth: number): string => {
  if (!address || layoutWidth <= 0) return address;
  // A layout width of 400 at pixel ratio 3 gives 1200: `width=2000` then becomes `width=1200`, and
  // `width=800` stays.
  const width = PixelRatio.getPixelSizeForLayoutSize(layoutWidth);
  if (hasParameter(address, 'width')) return lower(address, 'width', width);
  // Reached only without a numeric `width`, so none is doubled.
  if (address.includes(DYNAMIC_MEDIA)) return `${address}${address.includes('?') ? '&' : '?'}width=${width}`;
  if (hasParameter(address, 'downsize')) return lower(address, 'downsize', width);
  return address.includes(IMAGE_SERVER) ? lower(address, 'wid', width) : address;
};

export const clampToWindowWidth = (address: string): string =>
  clampImageRenditionWidth(address, Dimensions.get('window').width);
