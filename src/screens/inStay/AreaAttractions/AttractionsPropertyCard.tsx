import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { localeUtils } from '@/content/localeUtils';
import { type Translate, useLocale } from '@/content/useLocale';

import type { PlaceCarouselItem } from '../shared/places/placeItems';

interface AttractionsPropertyCardProps {
  place: PlaceCarouselItem;
  /** Shown before the title. */
  index: number;
  onPress: () => void;
  size?: 'small' | 'medium';
  testID?: string;
}

const METERS_PER_MILE = 1609.34;

/** "1.2 miles away", elsewhere "850m away" or "2.0 km away"; nothing for the very place. */
function getDistanceText(meters: number | undefined, isInMiles: boolean, t: Translate): string | undefined {
  if (!meters) return undefined;
  if (isInMiles) {
    const distance = Math.max(meters / METERS_PER_MILE, 0.1).toFixed(1);
    return t('stays.inStays.areaAttractions.milesAway', { distance });
  }
  return meters < 1000
    ? t('stays.inStays.areaAttractions.metersAway', { distance: Math.round(meters) })
    : t('stays.inStays.areaAttractions.kilometersAway', { distance: (meters / 1000).toFixed(1) });
}

/** One place: a row of the list, or the larger preview of a pin. */
export function AttractionsPropertyCard({
  place,
  index,
  onPress,
  size = 'small',
  testID,
}: AttractionsPropertyCardProps) {
  const { t } = useLocale();
  const [isInMiles] = useState(localeUtils.getIsUSLocale); // the device's unit, as in the list of hotels
  const title = `${index}. ${place.title}`;
  const subtitle = [place.category, place.priceLevel].filter(Boolean).join(' | ');
  const distance = getDistanceText(place.distance, isInMiles, t);
  const look = looks[size];
  return (
    <Pressable
      accessibilityLabel={`${title}, ${subtitle}`}
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.card, look.card, pressed && look.pressed]}
      testID={testID}
    >
      <ZANDImage aria-hidden contentFit="cover" source={place.imageUrl} style={look.photo} />
      <View style={[styles.texts, look.texts]}>
        <ZANDText numberOfLines={2} style={[styles.title, look.title]}>
          {title}
        </ZANDText>
        {subtitle ? (
          <ZANDText numberOfLines={1} style={[styles.detail, look.detail]}>
            {subtitle}
          </ZANDText>
        ) : null}
        {distance && (
          <ZANDText numberOfLines={1} style={[styles.detail, look.detail]}>
            {distance}
          </ZANDText>
        )}
        {place.rating ? (
          <View style={styles.badge}>
            <ZANDIcons fill={INK} height={14} icon="star" stroke={INK} width={14} />
            <ZANDText style={styles.rating}>{place.rating}</ZANDText>
          </View>
        ) : null}
      </View>
    </Pressable>
  );
}

const { color, cornerRadius, shadows, spacing, typography } = theme;
const { fontSizes } = typography;
const INK = color.foreground.default.primaryInverted;
const SMALL_PHOTO = 110;

const looks = {
  small: StyleSheet.create({
    card: { flexDirection: 'row', minHeight: SMALL_PHOTO },
    pressed: { opacity: 0.9 },
    photo: { alignSelf: 'stretch', minHeight: SMALL_PHOTO, width: SMALL_PHOTO },
    texts: { flex: 1 },
    title: { fontSize: fontSizes.base },
    detail: { fontSize: fontSizes.md },
  }),
  medium: StyleSheet.create({
    card: {},
    pressed: { opacity: 0.95 },
    photo: { height: 180, width: '100%' },
    texts: {},
    title: { fontSize: fontSizes.lg },
    detail: { fontSize: fontSizes.base },
  }),
};

const styles = StyleSheet.create({
  card: {
    ...shadows.md,
    backgroundColor: color.container.default.lightest,
    borderRadius: cornerRadius.md,
    overflow: 'hidden',
  },
  texts: { gap: spacing.xs, justifyContent: 'center', padding: spacing.md },
  title: { ...typography.fonts.semiBold.normal, color: color.foreground.default.primary },
  detail: { color: color.foreground.default.secondary },
  badge: {
    alignItems: 'center',
    alignSelf: 'flex-start',
    backgroundColor: color.container.brand.primary,
    borderRadius: cornerRadius.sm,
    flexDirection: 'row',
    gap: spacing.xs,
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.xxs,
  },
  rating: { ...typography.fonts.semiBold.normal, color: INK, fontSize: fontSizes.md },
});
