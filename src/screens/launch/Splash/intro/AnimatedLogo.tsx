/*
 * Draws the logo over the hill at the lower edge and moves both as one block. Opacity is followed
 * directly, while translateY is a target that a spring runs after.
 */
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, useDerivedValue, withSpring } from 'react-native-reanimated';

import { ZANDImage } from '@/components/ZANDImage/ZANDImage';

import logo from '../../../../../assets/logo/zandoro-logo.png';
import { ArchBackground } from './ArchBackground';
import { SplashTextAnimationIds } from './SplashTextAnimationIds';

interface AnimatedLogoProps {
  translateY: SharedValue<number>;
  opacity: SharedValue<number>;
}

/**
 * Slightly under the critical damping of 2 * sqrt(100 * 4) = 40, so the logo may pass its target a
 * little before it rests.
 */
const GLIDE = { stiffness: 100, damping: 30, mass: 4 };

/** The logo on its hill. It glides after the value that moves it. */
export function AnimatedLogo({ translateY, opacity }: AnimatedLogoProps) {
  // Each change of translateY aims the spring anew, so the logo trails behind and still moves when
  // the caller's own timing has ended.
  const gliding = useDerivedValue(() => withSpring(translateY.get(), GLIDE));
  const motion = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: gliding.get() }],
  }));
  return (
    <Animated.View style={[styles.block, motion]}>
      <ArchBackground />
      <ZANDImage contentFit="contain" source={logo} style={styles.logo} testID={SplashTextAnimationIds.logoImage} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    bottom: 0,
    height: 165,
    justifyContent: 'center',
    left: 0,
    position: 'absolute',
    right: 0,
  },
  logo: { height: 150, width: 200 },
});
