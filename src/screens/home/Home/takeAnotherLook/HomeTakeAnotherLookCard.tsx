/*
 * Draws one page of a hotel carousel: a photo with a heart and a rating badge over it, and the
 * title and place below. It holds no state of its own. The content comes from item, and
 * isCurrentItem is only passed on to the heart, where it decides whether the keyboard can reach
 * it. The sizes come from cardSizes, where the touch area of the heart is computed from the same
 * numbers, so a change there moves both.
 */
import { StyleSheet, View } from 'react-native';

import { getPictureAddress } from '@/components/carousel/getPictureAddress';
import type { PeekPageProps } from '@/components/carousel/HeroCarouselProps';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { normalizeRatingForDisplay } from '@/components/StarRating/ratings';
import { StarRating } from '@/components/StarRating/StarRating';
import { theme } from '@/components/theme/theme';
import { fallbackImageSources } from '@/components/ZANDImage/staticImages';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { clampToWindowWidth } from '@/content/images/clampImageWidth';

import { CARD_MARGIN, CARD_TOTAL_HEIGHT, CARD_WIDTH, PHOTO_HEIGHT } from './cardSizes';
import { TakeAnotherLookHeart } from './TakeAnotherLookHeart';
import type { TakeAnotherLookProperty } from './useHomeTakeAnotherLook';

/** A recommended hotel. The carousel around it takes the presses, but for those on the heart. */
export function HomeTakeAnotherLookCard({ item, isCurrentItem }: PeekPageProps<TakeAnotherLookProperty>) {
  // starRating can be NaN, when an offer gives a text such as "new". The test for more than 0
  // below fails for NaN as it does for 0, so both leave out the badge, while 4.5 shows it. A plain
  // "starRating &&" would hand the number 0 to the view, and React Native can't draw a bare number
  // outside a text.
  const { title, location, starRating, asset } = item;
  // The heart and the badge follow the photo because later siblings are painted over earlier ones.
  return (
    <View style={styles.card}>
      <ZANDImage
        contentFit="cover"
        fallbackSource={fallbackImageSources.property}
        source={clampToWindowWidth(getPictureAddress(asset._dmS7Url))}
        style={styles.photo}
      />
      <TakeAnotherLookHeart isCurrent={isCurrentItem} property={item} />
      {starRating > 0 && (
        <View style={styles.rating}>
          <ZANDText style={styles.ratingValue}>{normalizeRatingForDisplay(starRating)}</ZANDText>
          <StarRating rating={starRating} size={9} />
        </View>
      )}
      <View style={styles.texts}>
        <ZANDText numberOfLines={2} style={styles.title}>
          {title}
        </ZANDText>
        {location !== '' && (
          <View style={styles.place}>
            <ZANDIcons height={12} icon="pin" width={12} />
            <ZANDText numberOfLines={1} style={styles.location}>
              {location}
            </ZANDText>
          </View>
        )}
      </View>
    </View>
  );
}

const { color, cornerRadius, spacing, typography } = theme;

/**
 * The photo takes 193 of the card's 273 points in height, and the texts fill the other 80 through
 * their flex. The badge is placed absolutely, so it takes no room from them. The card's hidden
 * overflow also rounds the corners of the photo.
 */
const styles = StyleSheet.create({
  card: {
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.md,
    height: CARD_TOTAL_HEIGHT,
    marginLeft: CARD_MARGIN,
    overflow: 'hidden',
    width: CARD_WIDTH,
  },
  photo: { height: PHOTO_HEIGHT, width: CARD_WIDTH },
  rating: {
    alignItems: 'center',
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.sm,
    flexDirection: 'row',
    gap: spacing.xs,
    left: spacing.sm,
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.xs,
    position: 'absolute',
    top: PHOTO_HEIGHT - spacing['2xl'],
  },
  ratingValue: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.brand.primary,
    fontSize: typography.fontSizes.sm,
  },
  texts: { flex: 1, gap: spacing.xs, justifyContent: 'center', paddingHorizontal: spacing.md },
  title: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.base,
    lineHeight: 18,
  },
  place: { alignItems: 'center', flexDirection: 'row', gap: spacing.xs },
  location: { color: color.foreground.default.secondary, flexShrink: 1, fontSize: typography.fontSizes.md },
});
