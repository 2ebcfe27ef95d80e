import { getAssetAddress } from '@/platform/assets/getAssetAddress';

import type { ImageSource } from './getImageSource';

/** The address of any picture, for places that take nothing but an address. Offered, not called yet. */
export const resolveAssetUri = (source: ImageSource): string => {
  if (typeof source === 'string') return source;
  return getAssetAddress(source) || (typeof source === 'number' ? `asset://${source}` : source.uri);
};
