/*
 * Draws an offer as a button over a slide and tells the slide's tap handling where that button
 * lies. The offer is picked out of the data on each render, and without an eyebrow nothing is
 * drawn. Layout of the button fills the local state, and an effect copies that state into
 * placeRect, which the caller owns.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { TEST_IDS } from '@/components/testIds';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { getOffer, getOfferTitle, type AJOData } from '@/content/offers/journeyOffer';

import type { ExclusionRect, Rectangle } from './useCarouselTap';

export type OfferBannerProps = {
  offerData?: AJOData | null;
  onPress: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** Holds the banner's place on the slide while it is there. */
  placeRect?: ExclusionRect;
};

/** An offer at the slide's left edge. One without an eyebrow isn't meant for it. */
export function OfferBanner({ offerData, onPress, containerStyle, placeRect }: OfferBannerProps) {
  const offer = getOffer(offerData);
  // Null until the first layout. The numbers are relative to the button's parent, as layout events
  // give them.
  const [place, setPlace] = useState<Rectangle | null>(null);
  useEffect(() => {
    placeRect?.set(place);
    // Runs before each new place is written as well as on unmount, so a rectangle doesn't outlive
    // the banner in the caller's object.
    return () => placeRect?.set(null);
  }, [placeRect, place]);
  // Stands after the hooks, because React needs the same hooks in the same order on every render.
  // An empty eyebrow counts as a missing one.
  if (!offer?.eyebrow) return null;
  return (
    <ZANDButton
      fullWidth={false}
      onLayout={({ nativeEvent }) => setPlace(nativeEvent.layout)}
      onPress={onPress}
      style={[styles.banner, containerStyle]}
      testID={TEST_IDS.hero_offer_button}
    >
      <View style={styles.texts}>
        <ZANDText style={styles.eyebrow}>{offer.eyebrow}</ZANDText>
        <ZANDText style={styles.title}>{getOfferTitle(offer)}</ZANDText>
      </View>
    </ZANDButton>
  );
}

const { brand, color, cornerRadius, global, spacing, typography } = theme;

/**
 * The banner's background appends two hex digits of opacity to the brand colour, aa being 170 of
 * 255 or about two thirds. This works only with a colour written as six hex digits.
 */
const styles = StyleSheet.create({
  banner: {
    alignItems: 'baseline',
    backgroundColor: `${brand.zan.brand1}aa`,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: cornerRadius.md,
    borderTopLeftRadius: 0,
    borderTopRightRadius: cornerRadius.md,
    height: 'auto',
    left: 0,
    maxWidth: '55%',
    minHeight: 104,
    paddingVertical: spacing.md,
    position: 'absolute',
    top: 100,
  },
  texts: { flexShrink: 1, paddingHorizontal: spacing.md },
  eyebrow: {
    ...typography.text.labelSmall,
    color: global.grey1,
    marginBottom: spacing.xs,
    marginTop: spacing.sm,
    textTransform: 'uppercase',
  },
  title: {
    color: color.container.default.lightest,
    fontSize: typography.fontSizes['1xxl'],
    marginBottom: spacing.sm,
  },
});
