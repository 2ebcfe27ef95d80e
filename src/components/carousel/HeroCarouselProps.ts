import type { ComponentType, RefObject } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { CarouselRef } from 'react-native-reanimated-carousel';

import type { BottomRowProps } from './CarouselBottomRow';
import type { OfferProps } from './CarouselItem';
import type { CarouselAccessibilityKeys, HeroCarouselItem, VideoState } from './types';
import type { ExclusionRect } from './useCarouselTap';

export interface PeekPageProps<Item extends HeroCarouselItem> {
  item: Item;
  index: number;
  isCurrentItem: boolean;
}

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
    /** Once for each list of slides, when the first picture is there or has been given up. */
    onFirstImageLoad?: (hasFailed: boolean) => void;
    /** Touches that begin there on a page are no taps: something else lies there. The offer is left out anyway. */
    imageTapExclusionRect?: ExclusionRect;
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
    renderComponent?: ComponentType<PeekPageProps<Item>>;
    isScreenFocused?: boolean;
    videoStateRef?: RefObject<VideoState | null>;
    enablePropertyCardImageLoadingState?: boolean;
    prefetchImages?: boolean;
    slideFallback?: 'splash' | 'placeholder';
    onSlideLoadError?: (item: HeroCarouselItem, index: number) => void;
  };
