import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import Animated, { css, type CSSAnimationKeyframes } from 'react-native-reanimated';

import { theme } from '@/components/theme/theme';

import { ConfirmationIds } from '../ConfirmationIds';
import { ReservationProcessingSplashContent } from './ReservationProcessingSplashContent';

const STEP_MS = 600;

interface ConfirmationFullscreenOverlayProps {
  visible: boolean;
  /** The hotel has not answered yet. */
  isLoading: boolean;
  /** Read once. Without the intro there is neither sliding nor splash. */
  playIntroAnimation?: boolean;
  /** Told once nothing is to be seen of the screen any more. */
  onCovered?: () => void;
  /** What is shown when the answer is there. */
  children?: ReactNode;
}

/** Slides over the whole screen while a stay is booked or changed, and stays there with the confirmation. */
export function ConfirmationFullscreenOverlay({
  visible,
  isLoading,
  playIntroAnimation = true,
  onCovered,
  children,
}: ConfirmationFullscreenOverlayProps) {
  const { height, width } = useWindowDimensions();
  const isRevealing = !isLoading && Boolean(children);
  const stage = useStage(visible, isRevealing, playIntroAnimation);
  const isCovering = visible && stage !== 'intro';
  const tellCovered = useEffectEvent(() => onCovered?.());
  useEffect(() => {
    if (isCovering) tellCovered();
  }, [isCovering]);
  if (!visible) return null;

  const slide: CSSAnimationKeyframes<ViewStyle> = {
    from: { borderRadius: width / 2, transform: [{ translateY: height }] },
    to: { borderRadius: 0, transform: [{ translateY: 0 }] },
  };
  return (
    <Animated.View
      accessibilityViewIsModal
      style={[styles.panel, stage === 'intro' && [motion.sliding, { animationName: slide }]]}
    >
      {stage !== 'intro' && (
        <View style={styles.root} testID={ConfirmationIds.confirmationFullscreenOverlay}>
          {stage === 'splash' && (
            <Animated.View style={[StyleSheet.absoluteFill, isRevealing && motion.fading]}>
              <ReservationProcessingSplashContent />
            </Animated.View>
          )}
          {stage === 'content' && !isLoading && <View style={StyleSheet.absoluteFill}>{children}</View>}
        </View>
      )}
    </Animated.View>
  );
}

/**
 * The panel slides in and rests, the splash shows until there is an answer, then it fades. Hidden on the way, the overlay
 * begins the step anew when it comes back.
 */
function useStage(visible: boolean, isRevealing: boolean, playIntroAnimation: boolean) {
  const [stage, setStage] = useState<'intro' | 'splash' | 'content'>(playIntroAnimation ? 'intro' : 'content');
  const isResting = !visible || stage === 'content' || (stage === 'splash' && !isRevealing);
  useEffect(() => {
    if (isResting) return;
    const timer =
      stage === 'intro'
        ? setTimeout(() => setStage('splash'), 2 * STEP_MS)
        : setTimeout(() => setStage('content'), STEP_MS);
    return () => clearTimeout(timer);
  }, [isResting, stage]);
  return stage;
}

const { color } = theme;

const styles = StyleSheet.create({
  panel: {
    ...StyleSheet.absoluteFill,
    backgroundColor: color.background.brand.primary,
    elevation: 48,
    overflow: 'hidden',
    zIndex: 100_000,
  },
  root: { backgroundColor: color.background.default.subtle, flex: 1 },
});

const motion = css.create({
  sliding: { animationDuration: `${STEP_MS}ms`, animationTimingFunction: 'ease-in-out' },
  // Not a transition: the answer may be there before the splash is, which then only fades.
  fading: {
    animationDuration: `${STEP_MS}ms`,
    animationFillMode: 'forwards',
    animationName: { from: { opacity: 1 }, to: { opacity: 0 } },
  },
});
