import { isImageOnDisk, prefetchImageToDisk } from '@/platform/imageCache/imageCache';

import { AssetType } from '../constants';
import type { ContentAsset, ContentImage } from '../types';
import { clampToWindowWidth } from './clampImageWidth';
import { getImageSource, type RemoteImage } from './getImageSource';

export interface CarouselPicture {
  asset: ContentAsset;
  videoKeyFrameImage?: ContentImage | null;
}

/** Set `cancelled` to end a run: it changes nothing after that. */
export interface CancelToken {
  cancelled: boolean;
}

type UpdateProcessed = (update: (processed: ReadonlySet<string>) => Set<string>) => void;

const getPicture = ({ asset, videoKeyFrameImage }: CarouselPicture): RemoteImage => {
  const image = asset.type === AssetType.IMAGE ? asset : videoKeyFrameImage;
  const source = getImageSource(image?._dmS7Url);
  return typeof source === 'string' ? { uri: source } : source;
};

const prefetch = async (address: string, headers?: Record<string, string>): Promise<void> => {
  try {
    if (!(await prefetchImageToDisk(address, headers))) console.warn('Error prefetching image');
  } catch {
    console.warn('Error prefetching image');
  }
};

/** Gives the address of a picture that the disk cache holds. */
export const getCachedImage = async (address: string): Promise<string | undefined> =>
  (await isImageOnDisk(address)) ? address : undefined;

/**
 * Fetches a carousel's pictures one after another, so that the first is there first. Each that has been dealt with,
 * also in vain, is added to the caller's set.
 */
export const recursivePrefetch = async (
  items: readonly CarouselPicture[],
  updateProcessed: UpdateProcessed,
  start = 0,
  seen: Set<string> = new Set(),
  token: CancelToken = { cancelled: false },
): Promise<void> => {
  for (const item of items.slice(start)) {
    if (token.cancelled) return;
    const { uri, headers } = getPicture(item);
    const address = uri && clampToWindowWidth(uri);
    // oxlint-disable-next-line no-await-in-loop
    const isCached = await isImageOnDisk(address);
    if (token.cancelled) return;
    if (!isCached) {
      if (!uri || seen.has(uri)) continue;
      // oxlint-disable-next-line no-await-in-loop
      await prefetch(address, headers);
      if (token.cancelled) return;
    }
    seen.add(uri);
    updateProcessed((processed) => new Set([...processed, uri]));
  }
};
