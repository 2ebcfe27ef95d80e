import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, View } from 'react-native';

import { BrandIcon } from '@/components/icons/BrandIcon';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { useGutter } from '@/components/PropertyCard/useGutter';
import { theme } from '@/components/theme/theme';
import { fallbackImageSources } from '@/components/ZANDImage/staticImages';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import { useLocale } from '@/content/useLocale';

import { StaysIds } from '../StaysIds';

interface StayDetailsHeroProps {
  /** Empty texts for what the hotel lacks. */
  propertyImageUrl: string;
  brandIconUrl: string;
  isFavorite: boolean;
  handleWishlistPress: () => void;
  onHeroImagePressAnalytics?: () => void;
}

/** The hotel's picture with its heart and the brand's logo. Leaves room for the summary, which lies over its edge. */
export function StayDetailsHero({
  propertyImageUrl,
  brandIconUrl,
  isFavorite,
  handleWishlistPress,
  onHeroImagePressAnalytics,
}: StayDetailsHeroProps) {
  const { t } = useLocale();
  const gutter = useGutter();
  return (
    <View style={[styles.hero, { marginHorizontal: -gutter }]}>
      {/* The press only counts how many expect more of the picture: screen readers needn't offer it. */}
      <Pressable
        accessible={false}
        disabled={!onHeroImagePressAnalytics}
        onPress={onHeroImagePressAnalytics}
        style={StyleSheet.absoluteFill}
        tabIndex={-1}
      >
        {/* The hotel's entrance stays above the summary, also where a wide picture loses its sky. */}
        <ZANDImage
          contentFit="cover"
          contentPosition={{ left: '50%', top: gutter > 0 ? '80%' : '65%' }}
          fallbackSource={fallbackImageSources.property}
          source={propertyImageUrl}
          style={StyleSheet.absoluteFill}
          testID={StaysIds.stayDetailsHeroImage}
        />
      </Pressable>
      <LinearGradient colors={SCRIM} style={styles.scrim} />
      <Pressable
        accessibilityLabel={t('stays.inStays.past.toggleWishlist')}
        accessibilityRole="button"
        accessibilityState={{ selected: isFavorite }}
        hitSlop={spacing.sm}
        onPress={handleWishlistPress}
        style={({ pressed }) => [styles.heart, pressed && styles.pressed]}
        testID={StaysIds.stayDetailsWishlistButton}
      >
        <ZANDIcons
          fill={isFavorite ? color.container.default.lightest : color.container.default.tone20}
          height={20}
          icon="heart"
          stroke={color.foreground.default.primaryInverted}
          width={20}
        />
      </Pressable>
      <BrandIcon
        style={[styles.logo, { left: spacing.base + gutter }]}
        testID={StaysIds.stayDetailsFavicon}
        uri={brandIconUrl}
      />
    </View>
  );
}

/** How far the summary lies over the picture. */
export const SUMMARY_OVERLAP = 40;

const { color, spacing } = theme;
const SCRIM = ['transparent', color.container.default.tone50] as const;

const styles = StyleSheet.create({
  hero: { height: 210 },
  scrim: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  heart: {
    alignItems: 'center',
    height: 24,
    justifyContent: 'center',
    position: 'absolute',
    right: spacing.base,
    top: spacing.base,
    width: 24,
  },
  pressed: { opacity: 0.7 },
  logo: { bottom: SUMMARY_OVERLAP + spacing.md, position: 'absolute' },
});
