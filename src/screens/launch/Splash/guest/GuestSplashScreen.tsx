/*
 * Lays out the guests' screen: the picture with its texts and the skip button above, sign-in and
 * join below. State and shared values live in useSplashAnimations and are handed to the children
 * from here. The picture reports its arrival to handleHeroAnimationComplete, which starts the
 * texts and buttons; a skip fades the whole content and ends in onFinish.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FocusAwareStatusBar } from '@/components/FocusAwareStatusBar/FocusAwareStatusBar';
import { theme } from '@/components/theme/theme';

import { AnimatedHeroImage } from './AnimatedHeroImage';
import { SplashContent } from './SplashContent';
import { SplashSkipButton } from './SplashSkipButton';
import { SplashText } from './SplashText';
import { useSplashAnimations } from './useSplashAnimations';

interface GuestSplashScreenProps {
  /** Called when the guest has skipped it and it has faded away. */
  onFinish: () => void;
  /**
   * Left out, it counts as false, and the buttons stay disabled however far the entrance has come.
   */
  isReady?: boolean;
  /**
   * Without it AnimatedHeroImage passes no source, just its fallback picture.
   */
  imageUrl?: string;
}

/** Asks who isn't signed in to do so, or to join; both can wait. */
export function GuestSplashScreen({ onFinish, isReady = false, imageUrl }: GuestSplashScreenProps) {
  const insets = useSafeAreaInsets();
  const splash = useSplashAnimations(onFinish);
  // Both must hold: the entrance enables the buttons 1700 ms after the picture has arrived, and
  // the parent says when it is ready. Whichever comes last decides. A late isReady doesn't hold
  // back the animation, so the buttons can be in full view before they respond.
  const areButtonsUsable = splash.buttonsEnabled && isReady;
  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar style="light" />
      <Animated.View
        style={[
          styles.content,
          { paddingBottom: insets.bottom + theme.spacing.lg, paddingTop: insets.top },
          splash.containerStyle,
        ]}
      >
        <View style={styles.hero}>
          <AnimatedHeroImage
            imageUrl={imageUrl}
            onAnimationComplete={splash.handleHeroAnimationComplete}
            startParallaxAnimation={splash.startGuestAnimations}
          >
            <SplashText subtitleOpacity={splash.subtitleOpacity} titleOpacity={splash.titleOpacity} />
          </AnimatedHeroImage>
          <SplashSkipButton
            buttonsEnabled={areButtonsUsable}
            onSkipPress={splash.handleSkipPress}
            skipButtonOpacity={splash.skipButtonOpacity}
          />
        </View>
        <SplashContent
          buttonPulse={splash.buttonPulse}
          buttonsEnabled={areButtonsUsable}
          exitProgress={splash.exitProgress}
          isSigningIn={splash.isSigningIn}
          joinButtonOpacity={splash.joinButtonOpacity}
          onSignInPress={splash.handleSignInPress}
          signInButtonOpacity={splash.signInButtonOpacity}
          signInButtonScale={splash.signInButtonScale}
        />
      </Animated.View>
    </View>
  );
}

const { color, spacing } = theme;

const styles = StyleSheet.create({
  screen: { backgroundColor: color.container.default.lightest, flex: 1, overflow: 'hidden' },
  content: { flex: 1, gap: spacing.lg, paddingHorizontal: spacing.lg },
  hero: { flex: 1 },
});
