import { Pressable, StyleSheet, View } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { staticImages } from '@/components/ZANDImage/staticImages';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { resolveOffersDealsDamUri } from '@/content/contentServiceWrapper';
import { useLocale } from '@/content/useLocale';

import type { OffersDealsItem } from '../shared/offersDeals';
import { DealsOffersIds } from './DealsOffersIds';

interface SpecialOfferCardProps {
  offer: OffersDealsItem;
  onPress: () => void;
  testID: string;
}

/** An offer with its picture, its last days and what it multiplies. */
export function SpecialOfferCard({ offer, onPress, testID }: SpecialOfferCardProps) {
  const { t } = useLocale();
  const { title, description, daysLeft } = offer;
  const icon = resolveOffersDealsDamUri(offer.multiplierIconPath);
  const remaining =
    daysLeft && t(`dealsOffers.${daysLeft === 1 ? 'daysLeftSingular' : 'daysLeftPlural'}`, { days: String(daysLeft) });
  return (
    <Pressable
      accessibilityLabel={[title, description, remaining].filter(Boolean).join('. ')}
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
      testID={testID}
    >
      <View style={styles.picture}>
        <ZANDImage
          contentFit="cover"
          fallbackSource={staticImages.secondaryHero}
          source={resolveOffersDealsDamUri(offer.shortImagePath)}
          style={styles.image}
        />
        {remaining && (
          <View style={styles.days}>
            <ZANDIcons height={12} icon="clock" width={12} />
            <ZANDText style={styles.daysText}>{remaining}</ZANDText>
          </View>
        )}
        {icon && (
          <View style={styles.badge} testID={DealsOffersIds.multiplierBadge}>
            <ZANDImage contentFit="contain" source={icon} style={styles.icon} />
          </View>
        )}
      </View>
      <View style={styles.texts}>
        <ZANDText numberOfLines={2} style={styles.title}>
          {title}
        </ZANDText>
        {description !== '' && (
          <ZANDText numberOfLines={2} style={styles.description}>
            {description}
          </ZANDText>
        )}
      </View>
    </Pressable>
  );
}

const { color, cornerRadius, spacing, typography } = theme;
const BADGE = 32;

const styles = StyleSheet.create({
  card: {
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.md,
    flex: 1,
    overflow: 'hidden',
  },
  pressed: { opacity: 0.85 },
  picture: { aspectRatio: 1.5 },
  image: { flex: 1 },
  days: {
    alignItems: 'center',
    backgroundColor: color.background.default.lightest,
    borderBottomRightRadius: cornerRadius.md,
    flexDirection: 'row',
    gap: spacing.xs,
    left: 0,
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.xs,
    position: 'absolute',
    top: 0,
  },
  daysText: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.subtitle,
  },
  badge: {
    alignItems: 'center',
    backgroundColor: color.background.default.lightest,
    borderColor: color.border.default.subtle,
    borderRadius: BADGE / 2,
    borderWidth: 1,
    bottom: -BADGE / 2,
    height: BADGE,
    justifyContent: 'center',
    left: spacing.md,
    position: 'absolute',
    width: BADGE,
  },
  icon: { height: 20, width: 20 },
  texts: { gap: spacing.xs, padding: spacing.md, paddingTop: spacing.lg },
  title: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.base,
    lineHeight: 18,
  },
  description: { color: color.foreground.default.secondary, fontSize: typography.fontSizes.md, lineHeight: 16 },
});
