/*
 * Chooses what a page shows: a full slide, the caller's own component or a peek card. The props of
 * the carousel pass through, and for a full slide the ones with another name or no value are
 * filled in on the way.
 */
import { CarouselItem } from './CarouselItem';
import type { HeroCarouselProps } from './HeroCarouselProps';
import { PeekCard } from './PeekCard';
import type { HeroCarouselItem } from './types';
import type { ExclusionRect } from './useCarouselTap';

type CarouselPageProps<Item extends HeroCarouselItem> = HeroCarouselProps<Item> & {
  item: Item;
  index: number;
  isCurrentItem: boolean;
  canLoadAhead: boolean;
  isSingle: boolean;
  height: number;
  width: number;
  pageWidth: number;
  peekOffset: number;
  offerRect: ExclusionRect;
  testID: string;
  processedImages: ReadonlySet<string>;
  onImageLoad: (hasFailed: boolean) => void;
};

/** A slide over the whole carousel, or a card when the carousel peeks at the next one. */
export function CarouselPage<Item extends HeroCarouselItem>(props: CarouselPageProps<Item>) {
  // usePeek alone decides here, so a lone slide in a peeking carousel is still a card.
  const { item, index, usePeek, renderComponent: PeekPage, thumbnailsToDisplay = 2 } = props;
  if (!usePeek) {
    // The named props follow the spread and so override it.
    return (
      <CarouselItem
        {...props}
        accessibilityKeys={props}
        enablePropertyCardImageLoadingState={props.enablePropertyCardImageLoadingState ?? false}
        isScreenFocused={props.isScreenFocused ?? true}
        onImageLoadError={props.onSlideLoadError}
        prefetchEnabled={props.prefetchImages ?? true}
      />
    );
  }
  // The caller's component gets neither sizes nor onImageLoad, so such a page never reports its
  // picture.
  return PeekPage ? (
    <PeekPage index={index} isCurrentItem={props.isCurrentItem} item={item} />
  ) : (
    <PeekCard {...props} isCompact={thumbnailsToDisplay > 2} />
  );
}
