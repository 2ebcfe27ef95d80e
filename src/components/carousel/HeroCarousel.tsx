import { BlurTargetView } from 'expo-blur';
import { useRef, type ComponentType, type RefObject } from 'react';
import { StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import type { SharedValue } from 'react-native-reanimated';
import { Carousel, type CarouselRef } from 'react-native-reanimated-carousel';

import { createPropertyOverviewHeroImageClickDataEvent } from '@/analytics/events/heroEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { theme } from '@/components/theme/theme';

import { CarouselBottomRow, type BottomRowProps } from './CarouselBottomRow';
import { CarouselItem, type OfferProps } from './CarouselItem';
import { EmptyCarousel } from './EmptyCarousel';
import { PeekCard } from './PeekCard';
import type { CarouselAccessibilityKeys, HeroCarouselItem, VideoState } from './types';
import { useCarousel } from './useCarousel';
import { useCarouselTap, type Rectangle } from './useCarouselTap';
import { useFirstImageLoad } from './useFirstImageLoad';

export const DEFAULT_PROPERTY_CAROUSEL_HEIGHT = 490;
const PEEK_LAYOUT = { type: 'parallax', scale: 1, offset: 0.3, adjacentScale: 1 } as const;
const MOUNTED_PAGES = 3;

export type HeroCarouselProps<Item extends HeroCarouselItem> = CarouselAccessibilityKeys &
  BottomRowProps &
  OfferProps & {
    items?: readonly Item[];
    height?: number;
    /** The window's unless given. */
    width?: number;
    /** Stem of the test ids. */
    testID?: string;
    /** Shows caption, dots and counter. */
    showPagination?: boolean;
    style?: StyleProp<ViewStyle>;
    /** A press on a slide, unless `onItemPress` takes it. */
    onPress?: () => void;
    onItemPress?: (index: number, item: Item) => void;
    /** After each change: the slide's number, counted from 1, and the count of slides. */
    onImageChange?: (slideNumber: number, count: number) => void;
    onIndexChange?: (index: number) => void;
    /** Once, as soon as there are slides. */
    onCarouselReady?: (carousel: CarouselRef, snapToItem: (index: number) => void, currentIndex: number) => void;
    /** Once for each list of slides, when the first picture is there. */
    onFirstImageLoad?: () => void;
    /** Touches that begin in it are no taps: something else lies there. */
    imageTapExclusionRect?: SharedValue<Rectangle | null>;
    trackHeroDirection?: boolean;
    heroImageClickType?: string;
    /** Replaces the event that a press on a picture sends. */
    onImageTapAnalytics?: () => void;
    /** Pages narrower than the carousel, so that the next one shows at the edge. */
    usePeek?: boolean;
    /** Width of a page as a fraction of the window's. */
    peekOffset?: number;
    peekGap?: number;
    peekCardContainerWidth?: number;
    thumbnailsToDisplay?: number;
    /** Draws the pages of a peeking carousel. */
    renderComponent?: ComponentType<{ item: Item; index: number }>;
    isScreenFocused?: boolean;
    videoStateRef?: RefObject<VideoState | null>;
    enablePropertyCardImageLoadingState?: boolean;
    prefetchImages?: boolean;
    slideFallback?: 'splash' | 'placeholder';
    onSlideLoadError?: (item: HeroCarouselItem, index: number) => void;
  };

/** Pictures and films that loop under a finger, with dots, a counter and a caption over them. */
export function HeroCarousel<Item extends HeroCarouselItem>(props: HeroCarouselProps<Item>) {
  const window = useWindowDimensions();
  const { dispatchEvent } = useAnalytics();
  const blurTarget = useRef<View>(null);
  const {
    items = NO_ITEMS as readonly Item[],
    height = DEFAULT_PROPERTY_CAROUSEL_HEIGHT,
    width = window.width,
    testID = 'image-carousel-hero',
    usePeek = false,
    peekOffset = 0.7,
    peekGap = theme.spacing['4xl'],
    thumbnailsToDisplay = 2,
    renderComponent: PeekPage,
    prefetchImages = true,
  } = props;

  const press = () => {
    const item = carouselItems[currentIndex];
    if (props.onImageTapAnalytics) props.onImageTapAnalytics();
    else dispatchEvent(createPropertyOverviewHeroImageClickDataEvent(props.heroImageClickType ?? item?.altText));
    if (!props.onItemPress) props.onPress?.();
    else if (item) props.onItemPress(currentIndex, item);
  };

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
    prefetchImages,
    onActivate: props.onItemPress || props.onPress ? press : undefined,
  });
  const tap = useCarouselTap(press, `${testID}-tap-gesture`, props.imageTapExclusionRect);
  const handleFirstImage = useFirstImageLoad(items, props.onFirstImageLoad);

  const count = carouselItems.length;
  if (!count) {
    return (
      <View style={[{ width }, props.style, { height }]}>
        <EmptyCarousel accessibilityKeys={props} height={height} testID={testID} />
      </View>
    );
  }

  const isPeeking = usePeek && count > 1;
  const renderItem = ({ item, index }: { item: Item; index: number }) => {
    if (usePeek && PeekPage) return <PeekPage index={index} item={item} />;
    if (usePeek) {
      return (
        <PeekCard
          height={height}
          isCompact={thumbnailsToDisplay > 2}
          isSingle={!isPeeking}
          item={item}
          peekCardContainerWidth={props.peekCardContainerWidth}
          peekOffset={peekOffset}
          width={width}
        />
      );
    }
    return (
      <CarouselItem
        accessibilityKeys={props}
        enablePropertyCardImageLoadingState={props.enablePropertyCardImageLoadingState ?? false}
        height={height}
        index={index}
        isCurrentItem={index === currentIndex}
        isScreenFocused={props.isScreenFocused ?? true}
        item={item}
        offer={props.offer}
        offerContainerStyle={props.offerContainerStyle}
        offerEntering={props.offerEntering}
        onImageLoad={handleFirstImage}
        onImageLoadError={props.onSlideLoadError}
        onOfferPress={props.onOfferPress}
        prefetchEnabled={prefetchImages}
        processedImages={processedImages}
        slideFallback={props.slideFallback}
        testID={testID}
        videoStateRef={props.videoStateRef}
        width={width}
      />
    );
  };

  return (
    <View style={[{ width }, props.style, { height }]}>
      <GestureDetector gesture={tap} touchAction="pan-y">
        <View testID={testID}>
          <BlurTargetView ref={blurTarget}>
            <Carousel
              data={carouselItems}
              itemSize={isPeeking ? window.width * peekOffset + peekGap : width}
              layout={usePeek ? PEEK_LAYOUT : undefined}
              loop={count > 1}
              onConfigurePanGesture={(pan) => {
                // Beyond these, the touch is a swipe, or leaves the page to scroll.
                pan.activeOffsetX([-10, 10]).failOffsetY([-5, 5]).simultaneousWithExternalGesture(tap);
                pan.config.touchAction = 'pan-y';
              }}
              onSnapToItem={handleSnapToItem}
              progress={paginationProgress}
              ref={carouselRef}
              renderItem={renderItem}
              renderWindowSize={MOUNTED_PAGES}
              scrollEnabled={count > 1}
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

const NO_ITEMS: readonly HeroCarouselItem[] = [];

const styles = StyleSheet.create({ adjustable: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
