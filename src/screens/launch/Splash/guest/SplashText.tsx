/*
 * Stacks a centred title and subtitle, and turns one opacity value for each into both a fade and a
 * downward slide. The caller decides when the values run; position and fade can't get out of step,
 * as they share a value.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

interface SplashTextProps {
  titleOpacity: SharedValue<number>;
  subtitleOpacity: SharedValue<number>;
}

/** What the picture promises, and where it was taken. */
export function SplashText({ titleOpacity, subtitleOpacity }: SplashTextProps) {
  const { t } = useLocale();
  // Starts 60 points above its place; at opacity 0.75 it is 60 * -0.25 = -15, at 1 it is 0. The
  // dip to 0.9999 in reapplyValue shifts it by just 0.006 points, too little to see.
  const title = useAnimatedStyle(() => ({
    opacity: titleOpacity.get(),
    transform: [{ translateY: 60 * (titleOpacity.get() - 1) }],
  }));
  // A shorter way than the title's, on a value of its own, so that it can start later.
  const subtitle = useAnimatedStyle(() => ({
    opacity: subtitleOpacity.get(),
    transform: [{ translateY: 40 * (subtitleOpacity.get() - 1) }],
  }));
  return (
    <View style={styles.texts}>
      <Animated.View style={title}>
        <ZANDText accessibilityRole="header" style={[styles.text, styles.title]}>
          {t('splash.unauthenticated.title')}
        </ZANDText>
      </Animated.View>
      <Animated.View style={subtitle}>
        <ZANDText style={[styles.text, styles.subtitle]}>{t('splash.unauthenticated.subtitle')}</ZANDText>
      </Animated.View>
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  texts: { gap: spacing.sm, paddingBottom: spacing['3xl'], paddingHorizontal: spacing['2xl'] },
  text: { color: color.foreground.default.primaryInverted, textAlign: 'center' },
  title: { ...typography.fonts.semiBold.normal, fontSize: typography.fontSizes['2xxl'], lineHeight: 30 },
  subtitle: typography.text.body,
});
