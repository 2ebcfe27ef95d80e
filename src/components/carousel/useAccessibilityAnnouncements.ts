/*
 * Builds the sentence for a slide's position in the carousel and passes it to the screen reader.
 * The caller supplies the index, counted from 0, and the list in the order shown.
 */
import { AssetType } from '@/content/constants';
import { useLocale } from '@/content/useLocale';
import { announce } from '@/platform/screenReader/announce';

import type { HeroCarouselItem } from './types';

/** Reads out which slide has come up. */
export function useAccessibilityAnnouncements() {
  const { t } = useLocale();

  const announcePositionChange = (index: number, items: readonly HeroCarouselItem[]) => {
    const item = items[index];
    // Only spoken when the slide has neither title nor alternative text. A missing item counts as
    // an image.
    const kind = item?.asset?.type === AssetType.MULTIMEDIA ? 'video' : 'image';
    announce(
      t('components.heroCarousel.carousel.position', {
        currentItem: index + 1,
        totalItems: items.length,
        description: item?.title || item?.altText || t(`components.heroCarousel.carousel.kind.${kind}`),
      }),
    );
  };

  return { announcePositionChange };
}
