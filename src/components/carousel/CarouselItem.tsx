/*
 * Draws one page of the carousel: a picture or a film, covered by a loading overlay or a gradient,
 * with an offer on the first slide. Slide asks useSlideLoading how far its content has come, then
 * decides whether the content may be mounted yet; until then it returns an empty box of the same
 * size. Once mounted, the picture or film reports back through the settle callback, which lets the
 * overlay go and informs the carousel.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState, type ComponentProps, type RefObject } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { AssetType } from '@/content/constants';
import { getOffer, type BaseOffer, type AJOData } from '@/content/offers/journeyOffer';
import { useLocale } from '@/content/useLocale';

import { getPictureAddress } from './getPictureAddress';
import { HERO_GRADIENT_COLORS, HERO_GRADIENT_HEIGHT, HERO_GRADIENT_LOCATIONS } from './heroGradient';
import { HeroCarouselVideo } from './HeroCarouselVideo';
import { ImageContent } from './ImageContent';
import { LoadingOverlay } from './LoadingOverlay';
import { OfferBanner } from './OfferBanner';
import type { CarouselAccessibilityKeys, HeroCarouselItem, VideoState } from './types';
import type { ExclusionRect } from './useCarouselTap';
import { useSlideLoading } from './useSlideLoading';

export type OfferProps = {
  /** Shown on the first slide. */
  offer?: AJOData | null;
  offerContainerStyle?: StyleProp<ViewStyle>;
  offerEntering?: ComponentProps<typeof Animated.View>['entering'];
  onOfferPress?: (offer: BaseOffer) => void;
};

export type CarouselItemProps = OfferProps & {
  /** Gets the place of the offer while the slide is the current one. */
  offerRect?: ExclusionRect;
  testID: string;
  /**
   * Counted from 0; test ids use it as it is, while spoken labels add 1.
   */
  index: number;
  isCurrentItem: boolean;
  /** The carousel has time for slides that aren't the current one. */
  canLoadAhead: boolean;
  item: HeroCarouselItem;
  width: number;
  height: number;
  /** Pictures that the carousel has fetched ahead. */
  processedImages: ReadonlySet<string>;
  /**
   * Makes processedImages decide when an unseen picture may load. It has no effect on films or
   * when the loading state is on; for those canLoadAhead decides.
   */
  prefetchEnabled: boolean;
  enablePropertyCardImageLoadingState: boolean;
  accessibilityKeys: CarouselAccessibilityKeys;
  isScreenFocused: boolean;
  videoStateRef?: RefObject<VideoState | null>;
  /** Called once, when the slide's picture or film is there or has been given up. */
  onImageLoad?: (hasFailed: boolean) => void;
  slideFallback?: 'splash' | 'placeholder';
  /**
   * Called when the last attempt at a picture has failed. Only pictures get it; a film doesn't
   * report here.
   */
  onImageLoadError?: (item: HeroCarouselItem, index: number) => void;
};

/** One page of the hero carousel. Another picture makes it a new one. */
export function CarouselItem(props: CarouselItemProps) {
  // The key drops all state of the former picture with it: whether it was seen, its loading
  // progress and its retries.
  return <Slide {...props} key={props.item.asset._dmS7Url ?? ''} />;
}

/**
 * All hooks run before the early return for an empty slide, since React needs the same hooks in
 * each render. Keep new ones above it.
 */
function Slide({
  testID,
  index,
  isCurrentItem,
  canLoadAhead,
  item,
  width,
  height,
  processedImages,
  prefetchEnabled,
  enablePropertyCardImageLoadingState: hasLoadingState,
  accessibilityKeys,
  isScreenFocused,
  videoStateRef,
  onImageLoad,
  slideFallback,
  onImageLoadError,
  offer,
  offerContainerStyle,
  offerEntering,
  onOfferPress,
  offerRect,
}: CarouselItemProps) {
  const address = item.asset._dmS7Url ?? '';
  const isVideo = item.asset.type === AssetType.MULTIMEDIA;
  const loading = useSlideLoading({ address, isCurrentItem, hasLoadingState, onImageLoad });
  const label = useSlideLabel(item, index, isVideo, loading.isTimedOut, accessibilityKeys);

  // Slides that nobody has seen leave the network to the one that is seen and to those fetched ahead.
  const [hasBeenCurrent, setHasBeenCurrent] = useState(isCurrentItem);
  // Setting state while rendering makes React render again at once, before the children. The check
  // keeps this from looping, and as nothing sets it back, a slide that was seen once stays
  // mounted.
  if (isCurrentItem && !hasBeenCurrent) setHasBeenCurrent(true);
  const isFetchedAhead = prefetchEnabled && !hasLoadingState && !isVideo;
  // The set is keyed by what getPictureAddress returns, so the raw address might miss. With
  // prefetching on, a picture slide that isn't in the set stays empty even when canLoadAhead is
  // true.
  const isNext = isFetchedAhead ? processedImages.has(getPictureAddress(address)) : canLoadAhead;
  // A settled slide stays even if canLoadAhead turns false again, so its picture doesn't vanish
  // when the carousel starts to wait for another one.
  if (!hasBeenCurrent && !loading.isSettled && !isNext) {
    return (
      <View style={{ height, width }} testID={`${testID}-image-container-empty-${index}`}>
        {hasLoadingState && <LoadingOverlay index={index} testID={testID} />}
      </View>
    );
  }

  const pressOffer = () => {
    // Does nothing when no single offer can be drawn from the data.
    const pressed = getOffer(offer);
    if (pressed) onOfferPress?.(pressed);
  };

  // Only the current slide is exposed to screen readers as an image. On result cards a picture
  // stays at opacity 0 until it settles, because it has to be mounted in order to load; a film
  // isn't hidden, as its poster shows meanwhile.
  return (
    <View style={[styles.slide, { height, width }]} testID={`${testID}-image-container-${index}`}>
      <View
        {...(isCurrentItem && { accessible: true, accessibilityRole: 'image', ...label })}
        style={hasLoadingState && !loading.isSettled && !isVideo && styles.hidden}
      >
        {isVideo ? (
          <HeroCarouselVideo
            hasBeenCurrent={hasBeenCurrent}
            height={height}
            index={index}
            isCurrentItem={isCurrentItem}
            isScreenFocused={isScreenFocused}
            item={item}
            onImageLoad={loading.settle}
            style={{ width }}
            testID={testID}
            videoStateRef={videoStateRef}
          />
        ) : (
          <ImageContent
            address={address}
            centerFallbackLabel={hasLoadingState}
            fallback={slideFallback}
            forceFallback={loading.isTimedOut}
            height={height}
            index={index}
            onImageLoad={loading.settle}
            onLoadError={() => onImageLoadError?.(item, index)}
            style={{ width }}
            testID={testID}
          />
        )}
      </View>
      {loading.isOverlayShown ? (
        <LoadingOverlay index={index} testID={testID} />
      ) : (
        <LinearGradient colors={HERO_GRADIENT_COLORS} locations={HERO_GRADIENT_LOCATIONS} style={styles.gradient} />
      )}
      {offer && index === 0 ? (
        <Animated.View entering={offerEntering} style={styles.offer}>
          <OfferBanner
            containerStyle={offerContainerStyle}
            offerData={offer}
            onPress={pressOffer}
            placeRect={isCurrentItem ? offerRect : undefined}
          />
        </Animated.View>
      ) : null}
    </View>
  );
}

/**
 * Picks the spoken label in a fixed order: the missing-image text after a timeout, then the item's
 * alt text, then a translated phrase with the slide's number. Index 0 gives currentItem 1, unless
 * interpolationParams brings its own currentItem, which wins because it is spread last.
 */
function useSlideLabel(
  item: HeroCarouselItem,
  index: number,
  isVideo: boolean,
  isMissing: boolean,
  keys: CarouselAccessibilityKeys,
) {
  const { t } = useLocale();
  const { accessibilityLabelKey = '', accessibilityHintKey, videoAccessibilityLabelKey, interpolationParams } = keys;
  // A film without a key of its own uses the general one.
  const key = (isVideo && videoAccessibilityLabelKey) || accessibilityLabelKey;
  return {
    accessibilityHint: accessibilityHintKey && t(accessibilityHintKey, interpolationParams),
    accessibilityLabel: isMissing
      ? t('common.imageNotAvailable')
      : item.altText || t(key, { currentItem: index + 1, ...interpolationParams }),
  };
}

/**
 * The gradient lets touches through to the slide. The offer's layer covers the whole slide, but
 * with box-none only the banner in it takes touches, so the rest can still be tapped.
 */
const styles = StyleSheet.create({
  slide: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  hidden: { opacity: 0 },
  gradient: { bottom: 0, height: HERO_GRADIENT_HEIGHT, left: 0, pointerEvents: 'none', position: 'absolute', right: 0 },
  offer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
