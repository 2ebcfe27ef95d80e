import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { css, type CSSAnimationKeyframes } from 'react-native-reanimated';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { LoadingSpinner } from '@/components/LoadingSpinner/LoadingSpinner';
import { theme } from '@/components/theme/theme';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { useLiveRegion } from '@/navigation/useLiveRegion';

import background from '../../../../../assets/images/reservation-processing-background.jpg';
import { ConfirmationIds } from '../ConfirmationIds';

/** Fills the time in which the hotel answers. */
export function ReservationProcessingSplashContent() {
  const { t } = useLocale();
  const title = t('book.booking.reservationProcessing.title');
  const subtitle = t('book.booking.reservationProcessing.subtitle');
  return (
    <View style={styles.splash} testID={ConfirmationIds.reservationProcessingSplashContent}>
      <ZANDImage blurRadius={10} contentFit="cover" source={background} style={styles.picture} />
      <View style={[StyleSheet.absoluteFill, styles.scrim]} />
      <View>
        <LoadingSpinner style={styles.spinner} variant="dark" />
        <View style={[StyleSheet.absoluteFill, styles.hotel]}>
          <ZANDIcons height={32} icon="hotelOutlineStars" stroke={theme.global.white['100%']} width={32} />
        </View>
      </View>
      <Animated.View {...useLiveRegion(title, subtitle)} style={motion.rising}>
        <ZANDText style={styles.title}>{title}</ZANDText>
        <ZANDText style={styles.subtitle}>{subtitle}</ZANDText>
      </Animated.View>
    </View>
  );
}

const { color, spacing, typography } = theme;
const BLUR_MARGIN = 30;

const text = { color: color.foreground.default.primaryInverted, textAlign: 'center' } as const;

const styles = StyleSheet.create({
  splash: {
    alignItems: 'center',
    flex: 1,
    gap: spacing.md,
    justifyContent: 'center',
    overflow: 'hidden',
    padding: spacing.xl,
  },
  // Blurred, the picture fades towards its edges: these lie outside.
  picture: {
    ...StyleSheet.absoluteFill,
    bottom: -BLUR_MARGIN,
    left: -BLUR_MARGIN,
    right: -BLUR_MARGIN,
    top: -BLUR_MARGIN,
  },
  scrim: { backgroundColor: color.container.brand.primaryOnImage },
  spinner: { height: 72, width: 72 },
  hotel: { alignItems: 'center', justifyContent: 'center' },
  title: { ...typography.fonts.light.normal, ...text, fontSize: typography.fontSizes['4xxl'], lineHeight: 36 },
  subtitle: { ...typography.fonts.regular.normal, ...text, fontSize: typography.fontSizes.base, lineHeight: 20 },
});

const rise: CSSAnimationKeyframes<ViewStyle> = {
  from: { transform: [{ translateY: 60 }] },
  to: { transform: [{ translateY: 0 }] },
};

const motion = css.create({
  rising: { animationName: rise, animationDuration: '600ms', animationTimingFunction: 'ease-in-out' },
});
