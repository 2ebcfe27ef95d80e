/*
 * Lays a title, a description and a thin divider over a picture, and puts whatever the caller
 * passes as children below them in the same box. The picture and its tint fill the whole box, so
 * they grow with the children. Each text falls back to a translation on its own when the card
 * lacks it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { staticImages } from '@/components/ZANDImage/staticImages';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import type { ScreenCard } from '@/content/types';

interface ExploreHeroProps {
  /**
   * Null is fine and gives the app's own picture and words. An empty string isn't replaced,
   * because ?? steps in for null and undefined alone.
   */
  card: ScreenCard | null;
  /** What stands below the words. */
  children: ReactNode;
}

/** The programme in two sentences, over a picture that reaches down behind all that follows. */
export function ExploreHero({ card, children }: ExploreHeroProps) {
  const { t } = useLocale();
  // The two absolute layers come first so that the words and children are painted on top. They
  // take no part in the column's gap.
  return (
    <View style={styles.hero}>
      <ZANDImage
        contentFit="cover"
        fallbackSource={staticImages.exploreZandoroRewardsHero}
        source={card?.image?._dynamicUrl}
        style={StyleSheet.absoluteFill}
      />
      <View style={[StyleSheet.absoluteFill, styles.overlay]} />
      <View style={styles.words}>
        <ZANDText accessibilityRole="header" style={styles.title}>
          {card?.title?.plaintext ?? t('exploreZandoroRewards.heroTitle')}
        </ZANDText>
        <ZANDText style={styles.description}>
          {card?.subtitle?.plaintext ?? t('exploreZandoroRewards.heroDescription')}
        </ZANDText>
        <View style={styles.divider} />
      </View>
      {children}
    </View>
  );
}

const { color, spacing, typography } = theme;

/**
 * The overlay is 80 percent opaque, so about a fifth of the picture shows through behind the light
 * text. Side padding sits on the words, not on the hero, which leaves the children the full width.
 */
const styles = StyleSheet.create({
  hero: {
    backgroundColor: color.container.brand.primary, // for a picture that doesn't come
    gap: spacing.xl,
    overflow: 'hidden',
    paddingBottom: spacing['2xl'],
    paddingTop: spacing['3xl'],
  },
  overlay: { backgroundColor: color.container.brand.primary, opacity: 0.8 },
  words: { ...formColumn, alignItems: 'center', gap: spacing.md, paddingHorizontal: spacing.xl },
  title: {
    ...typography.fonts.light.normal,
    color: color.foreground.default.primaryInverted,
    fontSize: typography.fontSizes['8xxl'],
    lineHeight: 44,
    textAlign: 'center',
  },
  description: {
    color: color.foreground.default.primaryInverted,
    fontSize: typography.fontSizes.lg,
    lineHeight: spacing.xl,
    textAlign: 'center',
  },
  divider: { backgroundColor: color.border.default.lightest, height: 1, marginTop: spacing.sm, width: 108 },
});
