/*
 * Shows the title, description and picture of the active group as layers: the picture at the back,
 * a dark shade over it for contrast, and the texts on top. The texts alone follow the shared
 * opacity, so the picture stays in full view while they fade.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { theme } from '@/components/theme/theme';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import { ZANDText } from '@/components/ZANDText/ZANDText';

import { useHeroContent } from './useHeroContent';

/**
 * Height as a part of the width: a window 375 wide gives 201.
 */
const HEIGHT_TO_WIDTH = 67 / 125;

interface BrandsHeroProps {
  /** The group that it names and pictures. */
  tab: string;
  /** Of the texts. */
  opacity: SharedValue<number>;
}

export function BrandsHero({ tab, opacity }: BrandsHeroProps) {
  // The lower of two heights wins. At 375 by 812 that is 201 rather than 324.8; at 812 by 375 it
  // is 150 rather than about 435. It is a minimum, so longer texts can still stretch the hero.
  const { width, height } = useWindowDimensions();
  const { title, description, picture } = useHeroContent(tab);
  // Reads the shared value inside the animated style, so a fade needs no new render.
  const textStyle = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  // On a wide, low screen the brands need their place too.
  const minHeight = Math.min(width * HEIGHT_TO_WIDTH, height * 0.4);
  return (
    <View style={[styles.hero, { minHeight }]}>
      <ZANDImage contentFit="cover" source={picture} style={StyleSheet.absoluteFill} />
      <View style={[StyleSheet.absoluteFill, styles.shade]} />
      <Animated.View style={[styles.texts, textStyle]}>
        <ZANDText accessibilityRole="header" style={[styles.text, styles.title]}>
          {title}
        </ZANDText>
        {description !== '' && <ZANDText style={styles.text}>{description}</ZANDText>}
      </Animated.View>
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  hero: { backgroundColor: color.background.brand.primary, justifyContent: 'center' },
  shade: { backgroundColor: theme.global.black['40%'] },
  texts: { gap: spacing.sm, paddingHorizontal: spacing.xl, paddingVertical: spacing.sm },
  text: {
    color: color.foreground.default.primaryInverted,
    ...typography.text.body,
    textAlign: 'center',
  },
  title: { ...typography.fonts.semiBold.normal, fontSize: typography.fontSizes.xxl, lineHeight: spacing.xl },
});
