/*
 * Draws one brand as a pressable picture with its title centred beneath. The caller decides the
 * width and the picture's height follows from it, so tiles of one width have pictures of one
 * height. What a press does is left to the caller.
 */
import { Pressable, StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';
import { fallbackImageSources } from '@/components/ZANDImage/staticImages';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import type { HotelBrand } from '@/navigation/offerParams';

interface BrandTileProps {
  brand: HotelBrand;
  width: number;
  onPress: () => void;
  testID?: string;
}

export function BrandTile({ brand: { title, images }, width, onPress, testID }: BrandTileProps) {
  // Undefined for a brand without pictures: the image then gets no source and an empty label, and
  // has its fallback source to show. The height is two thirds of the width, rounded: 170 gives
  // 113.
  const picture = images[0];
  return (
    <Pressable
      accessibilityLabel={title}
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.tile, { width }, pressed && styles.pressed]}
      testID={testID}
    >
      <ZANDImage
        accessibilityLabel={picture?.altText ?? ''}
        allowDownscaling
        contentFit="cover"
        fallbackSource={fallbackImageSources.property}
        source={picture?.src}
        style={[styles.picture, { height: Math.round((width * 2) / 3), width }]}
      />
      <ZANDText style={styles.title}>{title}</ZANDText>
    </Pressable>
  );
}

/**
 * Has to stand above `styles`, which reads these values while the module loads.
 */
const { color, cornerRadius, spacing, typography } = theme;

const styles = StyleSheet.create({
  tile: { gap: spacing.sm },
  pressed: { opacity: 0.7 },
  picture: { backgroundColor: color.background.default.subtle, borderRadius: cornerRadius.md },
  title: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.md,
    lineHeight: spacing.lg,
    textAlign: 'center',
  },
});
