/*
 * Draws a centred headline and a line of text over a picture. Picture and tint fill the box and
 * come first, so the texts are painted over them. The box has its own background colour, which
 * shows through the picture and stands in for it until it loads.
 */
import { StyleSheet, View } from 'react-native';

import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { staticImages } from '@/components/ZANDImage/staticImages';
import { ZANDImage, type ZANDImageProps } from '@/components/ZANDImage/ZANDImage';
import { ZANDText } from '@/components/ZANDText/ZANDText';

/**
 * A minimum: texts that need more room stretch the hero, and the picture stretches with it.
 */
const HERO_HEIGHT = 210;

interface RewardsHeroProps {
  headline: string;
  subtext: string;
  backgroundImageSource?: ZANDImageProps['source'];
  testID: string;
}

/** Opens a page about the programme. */
export const RewardsHero = ({
  headline,
  subtext,
  backgroundImageSource = staticImages.secondaryHero,
  testID,
}: RewardsHeroProps) => (
  <View style={styles.hero} testID={testID}>
    <ZANDImage contentFit="cover" source={backgroundImageSource} style={[StyleSheet.absoluteFill, styles.picture]} />
    <View style={[StyleSheet.absoluteFill, styles.tint]} />
    <ZANDText accessibilityRole="header" style={[styles.text, styles.headline]}>
      {headline}
    </ZANDText>
    <ZANDText style={[styles.text, styles.subtext]}>{subtext}</ZANDText>
  </View>
);

const { color, spacing, typography } = theme;

/**
 * The shared text style is listed first in both arrays, so the headline's larger size and line
 * height win over it. Because the content is centred vertically, a change in the subtext's height
 * would move the headline. Three lines are reserved, and a fourth still shifts it.
 */
const styles = StyleSheet.create({
  hero: {
    backgroundColor: color.background.brand.primary,
    gap: spacing.sm,
    justifyContent: 'center',
    minHeight: HERO_HEIGHT,
    overflow: 'hidden',
    padding: spacing.xl,
  },
  // With the colour behind it, even a white picture leaves the small text readable.
  picture: { opacity: 0.8 },
  tint: { backgroundColor: color.container.brand.primaryOnImage },
  text: {
    ...formColumn,
    color: color.foreground.default.primaryInverted,
    fontSize: typography.fontSizes.base,
    lineHeight: spacing.lg,
    textAlign: 'center',
  },
  subtext: { minHeight: 3 * spacing.lg }, // editors' texts come late, and may be shorter: the headline stays in its place
  headline: { ...typography.fonts.semiBold.normal, fontSize: typography.fontSizes['2xxl'], lineHeight: spacing['2xl'] },
});
