/*
 * Fills the place of the carousel when there are no slides, with a placeholder in a box of the
 * same height that screen readers meet as one image.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ImageNotAvailablePlaceholder } from '@/components/ZANDImage/ImageNotAvailablePlaceholder';
import { useLocale } from '@/content/useLocale';

import type { CarouselAccessibilityKeys } from './types';

type EmptyCarouselProps = { height: number; testID: string; accessibilityKeys: CarouselAccessibilityKeys };

export function EmptyCarousel({ height, testID, accessibilityKeys }: EmptyCarouselProps) {
  const { t } = useLocale();
  const { noImagesAvailableKey, interpolationParams } = accessibilityKeys;
  // Being accessible, the box is read as a whole instead of icon and text one by one. Without a
  // noImagesAvailableKey no translation is asked for and the label stays unset.
  return (
    <View
      accessibilityLabel={noImagesAvailableKey && t(noImagesAvailableKey, interpolationParams)}
      accessibilityRole="image"
      accessible
      style={[styles.box, { height }]}
      testID={`${testID}-empty`}
    >
      <ImageNotAvailablePlaceholder
        iconTestID="property-card-carousel-no-images-available-icon"
        style={styles.placeholder}
        textTestID="property-card-carousel-no-images-available-text"
      />
    </View>
  );
}

/**
 * The placeholder is positioned absolutely, so it never stretches the box: the height comes from
 * the prop alone.
 */
const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    backgroundColor: theme.color.background.default.subtle,
    justifyContent: 'center',
  },
  placeholder: {
    ...StyleSheet.absoluteFill,
    backgroundColor: theme.color.container.default.tone20,
    borderRadius: theme.cornerRadius.sm,
  },
});
