/*
 * Draws the guest picture full-size inside a rounded arch, with a shade over its lower part that
 * carries the children. The motion comes from useHeroEntrance: onAnimationComplete tells the
 * parent that the picture is in, and the parent answers with startParallaxAnimation, which starts
 * the last bit of growth.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated from 'react-native-reanimated';

import { theme } from '@/components/theme/theme';
import { staticImages } from '@/components/ZANDImage/staticImages';
import { ZANDImageBackground } from '@/components/ZANDImage/ZANDImageBackground';
import { BUILT_IN_GUEST_PICTURE } from '@/content/splashPictures';

import { useHeroEntrance } from './useHeroEntrance';

interface AnimatedHeroImageProps {
  imageUrl?: string;
  onAnimationComplete: () => void;
  startParallaxAnimation: boolean;
  /** Laid over the shade at the lower edge. */
  children: ReactNode;
}

/** The picture in its arch. */
export function AnimatedHeroImage({
  imageUrl,
  onAnimationComplete,
  startParallaxAnimation,
  children,
}: AnimatedHeroImageProps) {
  const { width } = useWindowDimensions();
  const motion = useHeroEntrance(startParallaxAnimation, onAnimationComplete);
  // Half the arch's own width, provided the parent leaves spacing.lg free on both sides, as
  // GuestSplashScreen does. With a width of 390 and an lg of 24, say, it is 171, and the two upper
  // corners meet in a half circle.
  const archRadius = width / 2 - theme.spacing.lg;
  return (
    <Animated.View style={[styles.arch, { borderTopLeftRadius: archRadius, borderTopRightRadius: archRadius }, motion]}>
      <ZANDImageBackground
        contentFit="cover"
        fallbackSource={staticImages.unAuthSplashImage}
        source={imageUrl === BUILT_IN_GUEST_PICTURE ? undefined : imageUrl}
        style={StyleSheet.absoluteFill}
      >
        <LinearGradient colors={SHADE} style={styles.shade}>
          {children}
        </LinearGradient>
      </ZANDImageBackground>
    </Animated.View>
  );
}

/**
 * Spread evenly from top to bottom: clear, 0.4 after a third, 0.8 at the lower edge.
 */
const SHADE = ['transparent', 'rgba(0, 0, 0, 0.4)', 'rgba(0, 0, 0, 0.6)', 'rgba(0, 0, 0, 0.8)'] as const;

const styles = StyleSheet.create({
  arch: {
    ...StyleSheet.absoluteFill,
    borderBottomLeftRadius: 60,
    borderBottomRightRadius: 60,
    overflow: 'hidden',
  },
  shade: { bottom: 0, height: '40%', justifyContent: 'flex-end', left: 0, position: 'absolute', right: 0 },
});
