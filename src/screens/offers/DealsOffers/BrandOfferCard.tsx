/*
 * Draws one brand offer as a pressable row, with the picture on the left and the title beside it.
 * What a press does is left to the parent.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { staticImages } from '@/components/ZANDImage/staticImages';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { resolveOffersDealsDamUri } from '@/content/contentServiceWrapper';

import type { OffersDealsItem } from '../shared/offersDeals';

interface BrandOfferCardProps {
  offer: OffersDealsItem;
  onPress: () => void;
  testID: string;
}

export const BrandOfferCard = ({ offer, onPress, testID }: BrandOfferCardProps) => (
  <Pressable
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
        style={StyleSheet.absoluteFill}
      />
    </View>
    <ZANDText style={styles.title}>{offer.title}</ZANDText>
  </Pressable>
);

const { color, cornerRadius, spacing, typography } = theme;

/**
 * The picture fills its box absolutely and so gives it no size; the box takes a third of the row's
 * width and, by stretching, its full height. A long title makes the row grow beyond 100, and the
 * picture with it. `overflow` cuts the picture off at the card's rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.md,
    flexDirection: 'row',
    minHeight: 100,
    overflow: 'hidden',
  },
  pressed: { opacity: 0.85 },
  picture: { alignSelf: 'stretch', width: '33.33%' },
  title: {
    ...typography.text.headingTight,
    color: color.foreground.default.primary,
    flex: 1,
    padding: spacing.base,
  },
});
