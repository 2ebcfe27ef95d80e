/*
 * Draws one slide as a rounded card: a head in the level's colour with title and subtitle, and
 * below it a blurred area with a row of icon and text for each perk. It keeps no state and takes
 * its texts ready translated from the slide. The head is as high as its words, and the blurred
 * part fills the rest.
 */
import { StyleSheet, View } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { MovingBlur } from '@/platform/blur/MovingBlur';

import { getTierColor } from '../../shared/memberTier';
import type { PerksSlide } from './usePerksSlides';

const ICON_SIZE = 20;
/**
 * Reads the theme directly, because the shorter names are declared further down and can't be used
 * yet while the module loads.
 */
const ICON_STROKE = theme.color.foreground.default.primaryInverted;

interface PerksSlideCardProps {
  /**
   * Perk titles serve as React keys, so they must differ within a slide.
   */
  slide: PerksSlide;
  testID: string;
}

/** A level in its own colour, and what it brings. */
export const PerksSlideCard = ({ slide, testID }: PerksSlideCardProps) => (
  <View style={styles.slide} testID={testID}>
    <View style={styles.card}>
      <View style={[styles.head, { backgroundColor: getTierColor(slide.tierCode) }]}>
        <ZANDText style={[styles.text, styles.title]}>{slide.title}</ZANDText>
        <ZANDText style={[styles.text, styles.centered]}>{slide.subtitle}</ZANDText>
      </View>
      <MovingBlur style={styles.rest}>
        <View style={styles.perks}>
          {slide.perks.map(({ icon, title }, index) => (
            <View key={title} style={[styles.perk, index > 0 && styles.line]}>
              <View style={styles.icon}>
                <ZANDIcons height={ICON_SIZE} icon={icon} stroke={ICON_STROKE} strokeWidth={1.4} width={ICON_SIZE} />
              </View>
              <ZANDText style={[styles.text, styles.perkTitle]}>{title}</ZANDText>
            </View>
          ))}
        </View>
      </MovingBlur>
    </View>
  </View>
);

const { color, cornerRadius, global, spacing, typography } = theme;

/**
 * The card's hidden overflow cuts the head and the blur to the rounded corners. In the style
 * arrays the later entry wins, so title must follow text to replace its font size and line height.
 * A row grows to 60 at most; with few perks the spare height is left above and below, as the list
 * is centred.
 */
const styles = StyleSheet.create({
  slide: { flex: 1, paddingHorizontal: spacing.base },
  card: { borderRadius: cornerRadius.lg, flex: 1, overflow: 'hidden' },
  head: { gap: spacing.xxs, paddingHorizontal: spacing.base, paddingVertical: spacing.base },
  rest: { flex: 1 },
  perks: {
    backgroundColor: global.white['20%'], // any lighter, and the words would be hard to read
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.xs,
  },
  // The rows share the height, as far as they still read as one list.
  perk: {
    alignItems: 'center',
    alignSelf: 'center',
    flex: 1,
    flexDirection: 'row',
    gap: spacing.base,
    maxHeight: 60,
    maxWidth: 420,
    width: '100%',
  },
  line: { borderColor: global.white['35%'], borderTopWidth: StyleSheet.hairlineWidth },
  icon: { height: ICON_SIZE, width: ICON_SIZE },
  text: {
    color: color.foreground.default.primaryInverted,
    ...typography.text.body,
  },
  title: {
    ...typography.fonts.semiBold.normal,
    fontSize: typography.fontSizes.xxl,
    lineHeight: 26,
    textAlign: 'center',
  },
  centered: { textAlign: 'center' },
  perkTitle: { ...typography.fonts.medium.normal, flex: 1 },
});
