import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import type { CarouselImage } from '@/content/images/types';
import { useHandedBack } from '@/navigation/handBack';
import { Screens } from '@/navigation/screens';

import type { ImageGalleryBottomSheetRef } from './ImageGalleryBottomSheet';

const SHEET_MS = 300;

/**
 * Opens a screen's gallery, and from it each picture at full size. Give `galleryProps` to the sheet. The gallery comes
 * back at the picture that was opened last, unless the guest has closed it with its button.
 */
export function useImageGallery(images: readonly CarouselImage[]) {
  const navigation = useNavigation();
  const sheet = useRef<ImageGalleryBottomSheetRef>(null);
  const lastIndex = useRef(0);
  const isLeaving = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const presentGallery = () => sheet.current?.present();
  const openGallery = () => {
    if (images.length === 0) return;
    presentGallery();
    // It opens at its top, where a guest may already be scrolling.
    if (lastIndex.current > 0) sheet.current?.scrollToIndex(lastIndex.current);
  };
  /** Closes the sheet for a screen above it. */
  const leaveGallery = () => {
    isLeaving.current = true;
    sheet.current?.dismiss();
  };

  useHandedBack(Screens.FocusedImageView, ({ currentIndex }) => {
    lastIndex.current = currentIndex;
    openGallery();
  });

  return {
    openGallery,
    presentGallery,
    leaveGallery,
    galleryProps: {
      ref: sheet,
      images,
      onClose: () => {
        isLeaving.current = false;
      },
      onCloseButtonPress: () => {
        if (!isLeaving.current) lastIndex.current = 0;
      },
      onImagePress: (index: number) => {
        if (isLeaving.current) return; // a second press on the way out
        lastIndex.current = index;
        leaveGallery();
        timer.current = setTimeout(
          () => navigation.navigate(Screens.FocusedImageView, { images: [...images], currentIndex: index }),
          SHEET_MS,
        );
      },
    },
  };
}
