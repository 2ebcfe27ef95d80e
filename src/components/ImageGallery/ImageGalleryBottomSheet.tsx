import type { BottomSheetFlatListMethods, BottomSheetModal } from '@gorhom/bottom-sheet';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { TEST_IDS } from '@/components/testIds';
import { theme } from '@/components/theme/theme';
import { ZANDBottomSheet } from '@/components/ZANDBottomSheet/ZANDBottomSheet';
import type { CarouselImage } from '@/content/images/types';
import { useLocale } from '@/content/useLocale';

import { GalleryItem, type GalleryItemProps } from './GalleryItem';

/** The sheet comes up first. */
const OPENING_MS = 300;
const GAP = theme.spacing.xs;

export interface ImageGalleryBottomSheetRef {
  present: () => void;
  dismiss: () => void;
  /** Scrolls in a moment, and not at all to a picture that isn't there. */
  scrollToIndex: (index: number) => void;
}

interface ImageGalleryBottomSheetProps extends Pick<
  GalleryItemProps,
  'onImagePress' | 'onVideoPress' | 'onImageLoadError'
> {
  ref?: Ref<ImageGalleryBottomSheetRef>;
  images: readonly CarouselImage[];
  /** Called once the sheet has gone, whatever closed it. */
  onClose: () => void;
  onCloseButtonPress?: () => void;
}

function scrollTo(list: BottomSheetFlatListMethods, index: number, length: number) {
  try {
    list.scrollToIndex({ index, animated: true });
  } catch (error) {
    console.warn('Failed to scroll to index:', error);
    list.scrollToOffset({ offset: index * length, animated: true });
  }
}

/** All pictures of a hotel or a room, one below the other. `useImageGallery` opens it and what lies behind it. */
export function ImageGalleryBottomSheet({
  ref,
  images,
  onClose,
  onCloseButtonPress,
  ...itemProps
}: ImageGalleryBottomSheetProps) {
  const { t } = useLocale();
  const { width } = useWindowDimensions();
  const height = (width * 2) / 3;
  const length = height + GAP;
  const sheet = useRef<BottomSheetModal>(null);
  const list = useRef<BottomSheetFlatListMethods>(null);
  const [target, setTarget] = useState<{ index: number }>();
  const [isLaidOut, setIsLaidOut] = useState(false);

  const scroll = useEffectEvent((index: number) => {
    setTarget(undefined);
    if (images[index] && list.current) scrollTo(list.current, index, length);
  });
  useEffect(() => {
    if (!target || !isLaidOut) return undefined;
    const timer = setTimeout(() => scroll(target.index), OPENING_MS);
    return () => clearTimeout(timer);
  }, [target, isLaidOut]);

  useImperativeHandle(ref, () => ({
    present: () => sheet.current?.present(),
    dismiss: () => sheet.current?.dismiss(),
    scrollToIndex: (index) => setTarget({ index }),
  }));

  return (
    <ZANDBottomSheet.Modal
      bottomSheetAccessibilityTitle={t('book.propertyOverview.imageGallery.accessibilityLabel')}
      closeButtonAccessibilityLabel={t('book.propertyOverview.imageGallery.closeButtonAccessibilityLabel')}
      closeButtonTestID={TEST_IDS.property_gallery_dismiss}
      onClose={() => {
        onCloseButtonPress?.();
        sheet.current?.dismiss();
      }}
      onDismiss={() => {
        setIsLaidOut(false);
        setTarget(undefined);
        onClose();
      }}
      ref={sheet}
    >
      <ZANDBottomSheet.FlatList
        contentContainerStyle={{ paddingBottom: theme.spacing['4xl'] }}
        data={images}
        getItemLayout={(_items, index) => ({ index, length, offset: length * index })}
        initialNumToRender={3}
        key={images.length}
        keyExtractor={({ asset }, index) => `${asset._dmS7Url}-${index}`}
        maxToRenderPerBatch={3}
        onLayout={() => setIsLaidOut(true)}
        ref={list}
        renderItem={({ item, index }) => (
          <GalleryItem {...itemProps} index={index} item={item} style={{ height, marginBottom: GAP, width }} />
        )}
        testID={TEST_IDS.property_gallery_scroll}
        windowSize={5}
      />
    </ZANDBottomSheet.Modal>
  );
}
