/*
 * Shows the sign-in and join buttons, moves them by the shared values it is given, and reports a
 * press to analytics before acting on it. Sign-in is left to the parent through onSignInPress,
 * while join navigates from here. On the way in, each button's opacity also sets its position; on
 * a skip, exitProgress lifts both buttons together.
 */
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { createOnboardingLinkClickEvent, createOnboardingSignInClickEvent } from '@/analytics/events/onboardingEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { theme } from '@/components/theme/theme';
import { PRIMARY_BUTTON_HEIGHT } from '@/components/ZANDButton/ZANDButton';
import { useLocale } from '@/content/useLocale';
import { useNavigateToEnrollment } from '@/screens/member/shared/useNavigateToEnrollment';

import { SplashButton } from './SplashButton';
import { SplashIds } from './SplashIds';

interface SplashContentProps {
  signInButtonOpacity: SharedValue<number>;
  signInButtonScale: SharedValue<number>;
  joinButtonOpacity: SharedValue<number>;
  buttonPulse: SharedValue<number>;
  /**
   * 0 while the screen is in use, 1 when the skip animation has ended.
   */
  exitProgress: SharedValue<number>;
  buttonsEnabled: boolean;
  /**
   * Blocks the sign-in button alone, so that a second press can't start another attempt; join
   * stays usable.
   */
  isSigningIn: boolean;
  onSignInPress: () => void;
}

/** How far the buttons slide up under the picture when the guest goes on without them. */
const EXIT_WAY = 144;

/** The two ways to become somebody whom the company knows. */
export function SplashContent(props: SplashContentProps) {
  const { signInButtonOpacity, signInButtonScale, joinButtonOpacity, buttonPulse, exitProgress } = props;
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const navigateToEnrollment = useNavigateToEnrollment();

  // The layer changes as soon as the exit begins. From then on the buttons lie below the picture's
  // view and slide under it instead of over it.
  const layer = useAnimatedStyle(() => ({ zIndex: exitProgress.get() > 0 ? -1 : 1 }));
  // At opacity 0 the button sits 40 points above its place, at 0.5 it is 20 above, at 1 it has
  // arrived. Halfway through an exit at full opacity the offset is 0 - 144 * 0.5 = -72. The
  // translation stands before the scale, so the distance isn't scaled too. Multiplying the two
  // scales lets spring and pulse overlap without overwriting each other.
  const signInMotion = useAnimatedStyle(() => ({
    opacity: signInButtonOpacity.get(),
    transform: [
      { translateY: 40 * (signInButtonOpacity.get() - 1) - EXIT_WAY * exitProgress.get() },
      { scale: signInButtonScale.get() * buttonPulse.get() },
    ],
  }));
  // Half the way of the sign-in button, and no scale. The exit distance is the same for both, so
  // they keep their spacing as they leave.
  const joinMotion = useAnimatedStyle(() => ({
    opacity: joinButtonOpacity.get(),
    transform: [{ translateY: 20 * (joinButtonOpacity.get() - 1) - EXIT_WAY * exitProgress.get() }],
  }));

  const signInText = t('splash.unauthenticated.signInButton');
  // The event goes out before the sign-in starts, for that may lead away from this screen. linkUrl
  // is only reported, not opened.
  const pressSignIn = () => {
    const linkUrl = 'app://signin';
    dispatchEvent(createOnboardingSignInClickEvent({ headerText: signInText, linkText: signInText, linkUrl }));
    props.onSignInPress();
  };
  const joinText = t('splash.unauthenticated.joinButton');
  // Here too linkUrl is just for the event; the hook does the navigating and learns that the guest
  // came from the splash.
  const pressJoin = () => {
    const linkUrl = 'app://join/enrollment';
    dispatchEvent(createOnboardingLinkClickEvent({ headerText: joinText, linkText: joinText, linkUrl }));
    navigateToEnrollment({ fromSplash: true });
  };

  return (
    <Animated.View style={layer}>
      <Animated.View style={signInMotion}>
        <SplashButton
          activeOpacity={0.8}
          disabled={!props.buttonsEnabled || props.isSigningIn}
          label={signInText}
          onPress={pressSignIn}
          style={styles.signIn}
          testID={SplashIds.signInButton}
          textStyle={[styles.label, styles.signInLabel]}
        />
      </Animated.View>
      <Animated.View style={joinMotion}>
        <SplashButton
          disabled={!props.buttonsEnabled}
          label={joinText}
          onPress={pressJoin}
          style={styles.join}
          testID={SplashIds.joinButton}
          textStyle={[styles.label, styles.joinLabel]}
        />
      </Animated.View>
    </Animated.View>
  );
}

const { brand, color, cornerRadius, spacing, typography } = theme;

const styles = StyleSheet.create({
  signIn: {
    alignItems: 'center',
    backgroundColor: brand.zan.brand1,
    borderRadius: cornerRadius.full,
    height: PRIMARY_BUTTON_HEIGHT,
    justifyContent: 'center',
  },
  // Its own space begins four points below the button above: a finger needs more than a line of text.
  join: { alignSelf: 'center', marginTop: spacing.xs, paddingHorizontal: spacing.base, paddingVertical: spacing.md },
  label: typography.text.bodyStrong,
  signInLabel: { color: color.foreground.default.primaryInverted },
  joinLabel: { color: brand.zan.brand1 },
});
