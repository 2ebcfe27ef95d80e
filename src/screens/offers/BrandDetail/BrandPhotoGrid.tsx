/*
 * Lays out a brand's pictures as equally sized tiles, or four placeholders when there are none.
 * Both cases run through the same mapping: an empty placeholder has no `src`, and the tile gets a
 * fallback picture and a test ID of its own.
 */
import { StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';
import { fallbackImageSources } from '@/components/ZANDImage/staticImages';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import type { BrandPicture } from '@/content/types';

import { PictureGrid, useTileWidth } from '../shared/PictureGrid';
import { BrandDetailIds } from './BrandDetailIds';

/**
 * Keeps the tiles' proportions at any width: a tile 160 wide becomes 160 × 208 / 335 = 99.3,
 * rounded to 99 high.
 */
const HEIGHT_TO_WIDTH = 208 / 335;
const placeholders: Partial<BrandPicture>[] = [{}, {}, {}, {}];

export function BrandPhotoGrid({ images }: { images: readonly BrandPicture[] }) {
  const width = useTileWidth();
  const size = { height: Math.round(width * HEIGHT_TO_WIDTH), width };
  const hasImages = images.length > 0;
  return (
    <PictureGrid>
      {(hasImages ? images : placeholders).map(({ src, altText = '' }, index) => (
        <ZANDImage
          accessibilityLabel={altText}
          allowDownscaling
          contentFit="cover"
          fallbackSource={fallbackImageSources.property}
          key={index}
          source={src}
          style={[styles.photo, size]}
          testID={hasImages ? BrandDetailIds.brandPhotoGridImage : BrandDetailIds.brandPhotoGridPlaceholder}
        />
      ))}
    </PictureGrid>
  );
}

const { color, cornerRadius } = theme;

const styles = StyleSheet.create({
  photo: { backgroundColor: color.background.default.subtle, borderRadius: cornerRadius.md },
});
