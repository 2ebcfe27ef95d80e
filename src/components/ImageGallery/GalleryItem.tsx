import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { TEST_IDS } from '@/components/testIds';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { AssetType } from '@/content/constants';
import type { CarouselImage } from '@/content/images/types';
import { useLocale } from '@/content/useLocale';

import { GalleryImageItem } from './GalleryImageItem';
import { GalleryVideoItem } from './GalleryVideoItem';

export interface GalleryItemProps {
  item: CarouselImage;
  index: number;
  style: StyleProp<ViewStyle>;
  onImagePress?: (index: number) => void;
  onVideoPress?: (item: CarouselImage) => void;
  onImageLoadError?: (item: CarouselImage, index: number) => void;
}

/** A photo, or the still of a film. */
export function GalleryItem({ item, index, style, onImagePress, onVideoPress, onImageLoadError }: GalleryItemProps) {
  const { t } = useLocale();
  const isVideo = item.asset.type === AssetType.MULTIMEDIA;
  const testID = isVideo ? TEST_IDS.property_gallery_video : TEST_IDS.property_gallery_image;
  const texts = isVideo
    ? {
        accessibilityLabel: t('book.propertyOverview.imageGallery.videoItem.accessibilityLabel', {
          altText: item.altText || 'Property video',
        }),
        accessibilityHint: t('book.propertyOverview.imageGallery.videoItem.accessibilityHint'),
      }
    : { accessibilityLabel: item.altText || `Property image ${index + 1}` };
  return (
    <ZANDButton
      {...texts}
      hitSlop={theme.spacing.sm}
      onPress={() => (isVideo ? onVideoPress?.(item) : onImagePress?.(index))}
      style={[styles.box, style]}
      testID={`${testID}-container-${index}`}
      variant="icon"
    >
      {isVideo ? (
        <GalleryVideoItem item={item} testID={`${testID}-${index}`} />
      ) : (
        <GalleryImageItem
          item={item}
          onLoadError={() => onImageLoadError?.(item, index)}
          testID={`${testID}-${index}`}
        />
      )}
    </ZANDButton>
  );
}

const styles = StyleSheet.create({ box: { backgroundColor: theme.color.background.default.subtle } });
