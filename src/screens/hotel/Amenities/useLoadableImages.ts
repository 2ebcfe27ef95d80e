/*
 * Tries each picture once in the background and filters out those that fail. Pictures are shown
 * until proven unloadable: the effect checks new keys, failures go into a set, and the returned
 * list leaves that set out. Callers can add failures of their own.
 */
import { useEffect, useReducer, useRef } from 'react';

import { AssetType } from '@/content/constants';
import { clampToWindowWidth } from '@/content/images/clampImageWidth';
import { getImageSource } from '@/content/images/getImageSource';
import type { ContentAsset } from '@/content/types';
import { isImageOnDisk, prefetchImageToDisk } from '@/platform/imageCache/imageCache';

type Picture = { asset: ContentAsset };

/**
 * An empty string means that the picture has no address. Such a picture is neither tried nor
 * marked as failed.
 */
const getImageItemKey = ({ asset }: Picture): string => asset._dmS7Url || asset.path || '';

async function canLoad(key: string): Promise<boolean> {
  const source = getImageSource(key);
  const { uri, headers } = typeof source === 'string' ? { uri: source, headers: undefined } : source;
  const address = clampToWindowWidth(uri);
  // Without an address there is nothing to try, so the picture stays.
  if (!address) return true;
  // A cache that can't be asked says nothing about the picture.
  const isCached = await isImageOnDisk(address).catch(() => false);
  return isCached || prefetchImageToDisk(address, headers).catch(() => false);
}

const noKeys: ReadonlySet<string> = new Set();
/**
 * Returning the same set for a known or empty key spares a needless render.
 */
const addKey = (known: ReadonlySet<string>, key: string): ReadonlySet<string> =>
  key === '' || known.has(key) ? known : new Set([...known, key]);

/** Leaves out the pictures that can't be loaded: each is tried once, before the guest comes to it. */
export function useLoadableImages<Image extends Picture>(images: readonly Image[]) {
  const [failed, markFailed] = useReducer(addKey, noKeys);
  // A ref, because remembering what was tried needn't render anything.
  const checked = useRef(new Set<string>());

  useEffect(() => {
    const keys = images
      .filter(({ asset }) => asset.type !== AssetType.MULTIMEDIA)
      .map(getImageItemKey)
      .filter((key) => key !== '' && !checked.current.has(key));
    for (const key of keys) {
      // Noted before the answer comes, so a rerun of the effect meanwhile doesn't try the picture
      // again.
      checked.current.add(key);
      void canLoad(key).then((isLoadable) => isLoadable || markFailed(key));
    }
  }, [images]);

  // Until something fails, the caller gets its own array back, with its identity unchanged.
  return {
    images: failed.size === 0 ? images : images.filter((image) => !failed.has(getImageItemKey(image))),
    markImageFailed: (image: Picture) => markFailed(getImageItemKey(image)),
  };
}
