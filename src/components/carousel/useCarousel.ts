/*
 * Holds what a carousel and its dots share: the sorted slides, the moving position and the index
 * of the centred slide. The position is a shared value read off the script thread; only a change
 * of the rounded index comes back as React state. That state drives onIndexChange and the screen
 * reader props, while a finished snap goes through handleSnapToItem, which also announces the
 * slide and calls onImageChange. The caller must attach carouselRef to the carousel, since
 * scrolling and the ready report depend on it.
 */
import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import type { CarouselRef } from 'react-native-reanimated-carousel';
import { scheduleOnRN } from 'react-native-worklets';

import { useLocale } from '@/content/useLocale';
import { getAdjustableProps } from '@/platform/adjustable/getAdjustableProps';

import { getCenteredIndex, normalizeProgress } from './pagination/dots';
import type { CarouselAccessibilityKeys, HeroCarouselItem } from './types';
import { useAccessibilityAnnouncements } from './useAccessibilityAnnouncements';
import { useHeroDirection } from './useHeroDirection';
import { useSlidePrefetch } from './useSlidePrefetch';

export type CarouselOptions<Item extends HeroCarouselItem> = {
  items: readonly Item[];
  /** Called with the slide's number, counted from 1, and the count of slides. */
  onImageChange?: (slideNumber: number, count: number) => void;
  accessibilityKeys: CarouselAccessibilityKeys;
  onCarouselReady?: (carousel: CarouselRef, snapToItem: (index: number) => void, currentIndex: number) => void;
  onIndexChange?: (index: number) => void;
  trackHeroDirection?: boolean;
  prefetchImages?: boolean;
  onActivate?: () => void;
};

/** The state of one carousel: order of the slides, the current one, and what screen readers get. */
export function useCarousel<Item extends HeroCarouselItem>({
  items,
  onImageChange,
  accessibilityKeys,
  onCarouselReady,
  onIndexChange,
  trackHeroDirection = false,
  prefetchImages = true,
  onActivate,
}: CarouselOptions<Item>) {
  // Prefetching starts again with each new list, so the list must stay the same one until then.
  const carouselItems = useMemo(() => [...items].sort((a, b) => Number(a.position) - Number(b.position)), [items]);
  const count = carouselItems.length;
  const carouselRef = useRef<CarouselRef>(null);
  // Only read in this hook; whoever renders the carousel has to write the position into it.
  const paginationProgress = useSharedValue(0);
  const [centeredIndex, setCenteredIndex] = useState(0);
  // A list that gets shorter can leave centeredIndex past its end, so it is clamped on each
  // render. An empty list gives 0, not -1.
  const currentIndex = Math.max(0, Math.min(centeredIndex, count - 1));
  const { announcePositionChange } = useAccessibilityAnnouncements();
  const reportDirection = useHeroDirection(trackHeroDirection);

  // Follows the slide in the middle while a swipe is still under way. Rounding comes first: half-way past the last slide
  // of a loop the first one is nearest.
  useAnimatedReaction(
    () => getCenteredIndex(normalizeProgress(Math.round(paginationProgress.get()), count), count),
    (index, previous) => {
      // The reaction runs on the UI thread, where React state can't be set, so the call is handed
      // to the script thread. In a loop of five, position 4.6 rounds to 5, folds to 0 and selects
      // the first slide.
      if (index !== previous) scheduleOnRN(setCenteredIndex, index);
    },
    [count],
  );

  // An effect event reads the latest callback without being a dependency, so a caller's new
  // function alone doesn't cause another report.
  const reportIndex = useEffectEvent((index: number) => onIndexChange?.(index));
  // Also reports the starting index after the first render, even when there are no slides.
  useEffect(() => reportIndex(currentIndex), [currentIndex]);

  // Takes an index into the sorted list, not the caller's order. It is also given to
  // onCarouselReady, so a caller can run the same steps itself.
  const handleSnapToItem = (index: number) => {
    setCenteredIndex(index);
    reportDirection(index);
    announcePositionChange(index, carouselItems);
    onImageChange?.(index + 1, count);
  };

  // Keeps the ready report to one per mount, even if the list empties and fills again.
  const isReported = useRef(false);
  const reportReady = useEffectEvent(() => {
    // Without a mounted carousel the flag stays unset, so a later change of count can still
    // report.
    if (isReported.current || !carouselRef.current) return;
    isReported.current = true;
    onCarouselReady?.(carouselRef.current, handleSnapToItem, currentIndex);
  });
  useEffect(() => {
    if (count > 0) reportReady();
  }, [count]);

  // Serves the screen reader's actions. It announces the target as the scroll starts and leaves
  // onImageChange alone; the state follows through the position.
  const moveTo = (index: number) => {
    if (!count) return;
    carouselRef.current?.scrollTo({ index, animated: true });
    announcePositionChange(index, carouselItems);
    reportDirection(index);
  };

  return {
    accessibilityProps: useAdjustable({
      item: carouselItems[currentIndex],
      currentIndex,
      count,
      keys: accessibilityKeys,
      moveTo,
      onActivate,
    }),
    handleSnapToItem,
    carouselRef,
    currentIndex,
    processedImages: useSlidePrefetch(carouselItems, prefetchImages),
    paginationProgress,
    carouselItems,
  };
}

type AdjustableOptions = {
  item?: HeroCarouselItem;
  currentIndex: number;
  count: number;
  keys: CarouselAccessibilityKeys;
  moveTo: (index: number) => void;
  onActivate?: () => void;
};

/** Makes the carousel one element that goes to the next and the previous slide. */
function useAdjustable({ item, currentIndex, count, keys, moveTo, onActivate }: AdjustableOptions) {
  const { t } = useLocale();
  // The caller's interpolationParams are spread last into the label, so they replace a built-in
  // value of the same name, such as slideTitle.
  const { containerAccessibilityLabelKey, containerAccessibilityHintKey, interpolationParams } = keys;
  return getAdjustableProps({
    label: t(containerAccessibilityLabelKey ?? '', {
      currentItem: currentIndex + 1,
      totalItems: count,
      slideTitle: item?.title ? `, ${item.title}` : '',
      ...interpolationParams,
    }),
    hint: containerAccessibilityHintKey && t(containerAccessibilityHintKey, interpolationParams),
    value: currentIndex + 1,
    count,
    incrementLabel: t('components.heroCarousel.carousel.next'),
    decrementLabel: t('components.heroCarousel.carousel.previous'),
    // Wraps past the end: from index 4 of five, 5 % 5 leads to 0. An empty list would give NaN,
    // but moveTo returns before using it.
    onIncrement: () => moveTo((currentIndex + 1) % count),
    // At index 0 the count takes its place, so five slides lead to 5 - 1 = 4, the last one.
    onDecrement: () => moveTo((currentIndex || count) - 1),
    onActivate,
  });
}
