/*
 * Lays out the swipeable pages and joins the hooks behind them. useCarousel turns the given items
 * into the slides that are drawn and holds the current index, which a finished swipe moves through
 * handleSnapToItem. A tap goes to press, which works out the touched slide from that index. When a
 * page settles, it tells useLoadingAhead, which decides when slides that aren't current may load.
 * An invisible element for screen readers and the bottom row lie over the pages and follow the
 * same index.
 */
import { BlurTargetView } from 'expo-blur';
import { useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { Carousel } from 'react-native-reanimated-carousel';

import { createPropertyOverviewHeroImageClickDataEvent } from '@/analytics/events/heroEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { theme } from '@/components/theme/theme';
import { countSlowSwipes } from '@/platform/swipe/countSlowSwipes';
import { ownSwipes } from '@/platform/swipe/ownSwipes';
import { swipeTouchAction } from '@/platform/swipe/swipeTouchAction';

import { CarouselBottomRow } from './CarouselBottomRow';
import { CarouselPage } from './CarouselPage';
import { EmptyCarousel } from './EmptyCarousel';
import type { HeroCarouselProps } from './HeroCarouselProps';
import type { HeroCarouselItem } from './types';
import { useCarousel } from './useCarousel';
import { useCarouselTap, type Rectangle } from './useCarouselTap';
import { useFirstImageLoad } from './useFirstImageLoad';
import { useLoadingAhead } from './useLoadingAhead';

export type { HeroCarouselProps } from './HeroCarouselProps';

export const DEFAULT_PROPERTY_CAROUSEL_HEIGHT = 490;
const PEEK_LAYOUT = { type: 'parallax', scale: 1, offset: 0.3, adjacentScale: 1 } as const;
const PEEK_GAP = theme.spacing['4xl'];
/**
 * The least number of pages kept mounted: the current one and a neighbour on each side. Wider
 * carousels mount as many as are in sight.
 */
const MOUNTED_PAGES = 3;

/** Pictures and films that loop under a finger, with dots, a counter and a caption over them. */
export function HeroCarousel<Item extends HeroCarouselItem>(props: HeroCarouselProps<Item>) {
  const window = useWindowDimensions();
  const { dispatchEvent } = useAnalytics();
  const blurTarget = useRef<View>(null);
  // Shared between the pages and the tap gesture: the current slide's offer puts its place here,
  // and the gesture leaves touches there alone.
  const offerRect = useSharedValue<Rectangle | null>(null);
  const {
    items = NO_ITEMS as readonly Item[],
    height = DEFAULT_PROPERTY_CAROUSEL_HEIGHT,
    testID = 'image-carousel-hero',
    usePeek = false,
    peekOffset = 0.7,
    peekGap = PEEK_GAP,
  } = props;
  const width = props.width ?? window.width;
  // A lone slide has nothing to peek at, so it gets the full width.
  const isPeeking = usePeek && items.length > 1;
  // With a window of 400, a peekOffset of 0.7 and a peekGap of 20, a page is 300 wide. A carousel
  // of 400 then has 2 pages in sight and may loop; one of 700 has 3 and doesn't.
  const pageWidth = isPeeking ? window.width * peekOffset + peekGap : width;
  const pagesInSight = Math.ceil(width / pageWidth);
  // A loop keeps half of its pages to the left, where wide screens would miss them.
  const isLoop = items.length > 1 && pagesInSight <= 2;

  /** The slide that is touched, which needn't be the current one. */
  const press = (pagesAhead: number) => {
    // In a loop of 3 slides, a touch one page ahead of index 2 gives 3 % 3, the first slide.
    // Without a loop the index may lie past the end, where there is no item and the press is
    // ignored. Both currentIndex and count are declared further down, so press must not be called
    // before this render has passed them.
    const index = isLoop ? (currentIndex + pagesAhead) % count : currentIndex + pagesAhead;
    const item = carouselItems[index];
    if (!item) return;
    // The press is counted before the handler runs, and also when there is no handler. The
    // caller's own function replaces the standard event.
    if (props.onImageTapAnalytics) props.onImageTapAnalytics();
    else dispatchEvent(createPropertyOverviewHeroImageClickDataEvent(props.heroImageClickType ?? item.altText));
    // onItemPress takes precedence; onPress isn't called as well.
    if (props.onItemPress) props.onItemPress(index, item);
    else props.onPress?.();
  };

  // Screen readers can activate the current slide only if a press has a handler; otherwise
  // onActivate stays undefined.
  const {
    accessibilityProps,
    handleSnapToItem,
    carouselRef,
    currentIndex,
    processedImages,
    paginationProgress,
    carouselItems,
  } = useCarousel({
    items,
    onImageChange: props.onImageChange,
    accessibilityKeys: props,
    onCarouselReady: props.onCarouselReady,
    onIndexChange: props.onIndexChange,
    trackHeroDirection: props.trackHeroDirection,
    prefetchImages: props.prefetchImages,
    onActivate: props.onItemPress || props.onPress ? () => press(0) : undefined,
  });
  const count = carouselItems.length;
  const tap = useCarouselTap(press, `${testID}-tap-gesture`, pageWidth, [props.imageTapExclusionRect, offerRect]);
  const handleFirstImage = useFirstImageLoad(items, props.onFirstImageLoad);
  // Follows the picture of the current slide. The optional steps are needed because this also runs
  // while the list is empty.
  const { canLoadAhead, markAsArrived, beginToMove } = useLoadingAhead(
    carouselItems[currentIndex]?.asset?._dmS7Url,
    props.enablePropertyCardImageLoadingState ?? false,
  );

  // Stands after all the hooks, so that their order stays the same when slides arrive later.
  if (!count) {
    return (
      <View style={[{ width }, props.style, { height }]}>
        <EmptyCarousel accessibilityKeys={props} height={height} testID={testID} />
      </View>
    );
  }

  // The caller's style may override the width but not the height, which comes last because the
  // pages are drawn with the same value.
  return (
    <View style={[{ width }, props.style, { height }]}>
      <GestureDetector gesture={tap} touchAction={swipeTouchAction}>
        <View {...ownSwipes} testID={testID}>
          <BlurTargetView ref={blurTarget}>
            <Carousel
              data={carouselItems}
              itemSize={pageWidth}
              layout={usePeek ? PEEK_LAYOUT : undefined}
              loop={isLoop}
              onConfigurePanGesture={(pan) => {
                // Beyond these, the touch is a swipe, or leaves the page to scroll.
                pan.activeOffsetX([-10, 10]).failOffsetY([-5, 5]).simultaneousWithExternalGesture(tap);
                // The same value as on the detector, so that both gestures leave the same touches
                // to the browser.
                pan.config.touchAction = swipeTouchAction;
                countSlowSwipes(pan);
              }}
              onScrollStart={beginToMove}
              onSnapToItem={handleSnapToItem}
              progress={paginationProgress}
              ref={carouselRef}
              renderItem={({ item, index }) => (
                <CarouselPage
                  {...props}
                  canLoadAhead={canLoadAhead}
                  height={height}
                  index={index}
                  isCurrentItem={index === currentIndex}
                  isSingle={!isPeeking}
                  item={item}
                  offerRect={offerRect}
                  onImageLoad={(hasFailed) => {
                    // Runs for whichever page settles, not just the current one, so the address
                    // says which picture it was.
                    markAsArrived(item.asset._dmS7Url);
                    handleFirstImage(hasFailed);
                  }}
                  pageWidth={pageWidth}
                  peekOffset={peekOffset}
                  processedImages={processedImages}
                  testID={testID}
                  width={width}
                />
              )}
              renderWindowSize={Math.max(MOUNTED_PAGES, pagesInSight)}
              scrollEnabled={count * pageWidth > width}
              style={{ height, width }}
              testID={`${testID}-carousel`}
            />
          </BlurTargetView>
        </View>
      </GestureDetector>
      {/* For screen readers and the keyboard: over the slides, not around them, so that an offer stays in reach. */}
      <View {...accessibilityProps} style={styles.adjustable} />
      {(props.showPagination ?? true) && (
        <CarouselBottomRow
          {...props}
          accessibilityKeys={props}
          blurTarget={blurTarget}
          count={count}
          currentIndex={currentIndex}
          item={carouselItems[currentIndex]}
          progress={paginationProgress}
          testID={testID}
          width={width}
        />
      )}
    </View>
  );
}

/**
 * One shared array, so that a carousel without items gets the same list in each render. A fresh
 * array each time would look like a changed list to hooks that compare it.
 */
const NO_ITEMS: readonly HeroCarouselItem[] = [];

/**
 * Covers the slides for screen readers and the keyboard, yet lets touches fall through to the
 * gestures below.
 */
const styles = StyleSheet.create({ adjustable: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
