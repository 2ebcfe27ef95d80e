import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { ImageNotAvailablePlaceholder } from '@/components/ZANDImage/ImageNotAvailablePlaceholder';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import type { CarouselImage } from '@/content/images/types';

interface GalleryImageItemProps {
  item: CarouselImage;
  testID: string;
  onLoadError: () => void;
}

export function GalleryImageItem({ item, testID, onLoadError }: GalleryImageItemProps) {
  const [hasFailed, setHasFailed] = useState(false);
  const reportError = () => {
    setHasFailed(true);
    onLoadError();
  };
  return (
    <>
      <ZANDImage
        allowDownscaling
        contentFit="cover"
        onImageError={reportError}
        onLoad={() => setHasFailed(false)}
        source={item.asset._dmS7Url}
        style={StyleSheet.absoluteFill}
        testID={testID}
      />
      {hasFailed && (
        <ImageNotAvailablePlaceholder centerLabel style={StyleSheet.absoluteFill} testID={`${testID}-fallback`} />
      )}
    </>
  );
}
