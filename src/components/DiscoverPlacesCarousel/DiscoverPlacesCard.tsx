import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { getPictureAddress } from '@/components/carousel/getPictureAddress';
import type { HeroCarouselItem } from '@/components/carousel/types';
import { theme } from '@/components/theme/theme';
import { fallbackImageSources } from '@/components/ZANDImage/staticImages';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { clampToWindowWidth } from '@/content/images/clampImageWidth';

import { CAROUSEL_PEEK_GAP, CAROUSEL_PEEK_OFFSET, DiscoverPlacesIds } from './discoverPlaces';

/** A picture with its name on it. The free space beside it belongs to its page of the carousel. */
export function DiscoverPlacesCard({ item }: { item: HeroCarouselItem }) {
  const window = useWindowDimensions();
  const width = window.width * CAROUSEL_PEEK_OFFSET + CAROUSEL_PEEK_GAP - spacing.base - spacing.xs;
  return (
    <View style={[styles.card, { width }]} testID={DiscoverPlacesIds.card}>
      <ZANDImage
        contentFit="cover"
        fallbackSource={fallbackImageSources.property}
        source={clampToWindowWidth(getPictureAddress(item.asset._dmS7Url || item.videoKeyFrameImage?._dmS7Url))}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.veil}>
        <ZANDText numberOfLines={3} style={styles.title}>
          {item.title}
        </ZANDText>
      </View>
    </View>
  );
}

const { color, cornerRadius, global, spacing, typography } = theme;

const styles = StyleSheet.create({
  card: {
    backgroundColor: color.container.brand.primary, // until the picture is there, the name can be read on it
    borderRadius: cornerRadius.md,
    flex: 1,
    marginLeft: spacing.base,
    overflow: 'hidden',
  },
  veil: { backgroundColor: global.black['30%'], flex: 1, justifyContent: 'flex-end', padding: spacing.base },
  title: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.default.primaryInverted,
    fontSize: typography.fontSizes.lg,
    lineHeight: spacing.lg,
    textAlign: 'center',
  },
});
