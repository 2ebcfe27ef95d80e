import { Pressable, StyleSheet, View } from 'react-native';

import { BrandIcon } from '@/components/icons/BrandIcon';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { fallbackImageSources } from '@/components/ZANDImage/staticImages';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';

import type { PropertyCardSmallProps } from './types';

type PropertyCardPictureProps = Pick<
  PropertyCardSmallProps,
  | 'imageUrl'
  | 'brandIconUrl'
  | 'isFavorite'
  | 'onPress'
  | 'onWishlistPress'
  | 'onImagePressAnalytics'
  | 'wishlistAccessibilityLabel'
  | 'wishlistDisabled'
  | 'testID'
>;

const { color, spacing } = theme;
const WHITE = color.foreground.default.primaryInverted;

/** The picture with the brand's logo and the wishlist heart over it. */
export function PropertyCardPicture({
  imageUrl,
  brandIconUrl,
  isFavorite,
  onPress,
  onWishlistPress,
  onImagePressAnalytics,
  wishlistAccessibilityLabel,
  wishlistDisabled,
  testID,
}: PropertyCardPictureProps) {
  const pressPicture = () => {
    onImagePressAnalytics?.();
    onPress?.();
  };
  return (
    <View style={styles.area}>
      {/* Screen readers and the keyboard use the card's own button. */}
      <Pressable
        aria-hidden
        disabled={!onImagePressAnalytics && !onPress}
        onPress={pressPicture}
        style={({ pressed }) => [StyleSheet.absoluteFill, pressed && styles.pressed]}
        tabIndex={-1}
        testID={testID && `${testID}-picture`}
      >
        <ZANDImage
          allowDownscaling
          contentFit="cover"
          fallbackSource={fallbackImageSources.property}
          source={imageUrl}
          style={StyleSheet.absoluteFill}
        />
      </Pressable>
      {brandIconUrl ? (
        <View style={styles.brand}>
          <BrandIcon uri={brandIconUrl} />
        </View>
      ) : null}
      <Pressable
        accessibilityLabel={wishlistAccessibilityLabel}
        accessibilityRole="button"
        accessibilityState={{ selected: isFavorite }}
        disabled={wishlistDisabled}
        hitSlop={spacing.sm}
        onPress={onWishlistPress}
        style={({ pressed }) => [styles.heart, pressed && styles.pressed]}
      >
        <ZANDIcons
          fill={isFavorite ? WHITE : color.container.default.tone20}
          height={20}
          icon="heart"
          stroke={isFavorite ? 'none' : WHITE}
          strokeWidth={2}
          width={20}
        />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { width: 140 },
  brand: { left: spacing.sm, pointerEvents: 'none', position: 'absolute', top: 10.3 },
  heart: {
    alignItems: 'center',
    height: 24,
    justifyContent: 'center',
    pointerEvents: 'auto', // while it is disabled, browsers would press the picture below it
    position: 'absolute',
    right: spacing.sm,
    top: 7.8,
    width: 24,
  },
  pressed: { opacity: 0.7 },
});
