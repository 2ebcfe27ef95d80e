/*
 * Turns the container named "discoverPlaces" into carousel items. One function finds it among the
 * screen's parts, and the other keeps its CTA items and numbers them from 0, filling in empty
 * strings for a missing title or picture.
 */
import { AssetType } from '@/content/constants';
import { resolveAssetUrl } from '@/content/images/imageAddresses';
import { asRecords } from '@/content/records';
import type { HeroCarouselContentItem, ScreenContainer, ScreenItem } from '@/content/types';

import { findContainer, isCta } from './screenItems';

/**
 * Null when no container has that name; the mapper accepts that and returns an empty list.
 */
export const findDiscoverPlacesContainer = (items: readonly ScreenItem[]): ScreenContainer | null =>
  findContainer(items, 'discoverPlaces');

/** The places to discover, as their carousel shows them. */
export const mapDiscoverPlacesToCarouselItems = (
  container: ScreenContainer | null,
  contentHost: string,
): HeroCarouselContentItem[] =>
  asRecords<ScreenItem>(container?.items)
    .filter(isCta)
    .map(({ title, url, image }, position) => ({
      title: title?.plaintext ?? '',
      position: String(position),
      linkUrl: url || undefined,
      videoKeyFrameImage: null,
      asset: {
        path: image?._path ?? '',
        type: AssetType.IMAGE,
        _dmS7Url: resolveAssetUrl(image?._dynamicUrl || image?._dmS7Url || image?._path, contentHost) ?? '',
      },
    }));
