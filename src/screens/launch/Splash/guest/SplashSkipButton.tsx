/*
 * Puts the skip button in the upper right corner of its parent and fades it in with a short slide.
 * A press is reported to analytics and then passed to onSkipPress; the exit itself is the caller's
 * work, and so is the timing of the opacity.
 */
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { createOnboardingButtonClickEvent } from '@/analytics/events/onboardingEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';

import { SplashButton } from './SplashButton';
import { SplashIds } from './SplashIds';

interface SplashSkipButtonProps {
  skipButtonOpacity: SharedValue<number>;
  buttonsEnabled: boolean;
  onSkipPress: () => void;
}

export function SplashSkipButton({ skipButtonOpacity, buttonsEnabled, onSkipPress }: SplashSkipButtonProps) {
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  // Comes down from 30 points above its place as it fades in: opacity 0.5 gives 30 * -0.5 = -15,
  // opacity 1 gives 0.
  const motion = useAnimatedStyle(() => ({
    opacity: skipButtonOpacity.get(),
    transform: [{ translateY: 30 * (skipButtonOpacity.get() - 1) }],
  }));
  const label = t('splash.unauthenticated.skipButton');
  const press = () => {
    // Taken from the onboarding texts, under another key than the title that SplashText shows.
    const headerText = t('onboarding.welcomeHeading');
    dispatchEvent(createOnboardingButtonClickEvent({ headerText, buttonText: label, buttonUrl: 'app://home' }));
    onSkipPress();
  };
  return (
    <Animated.View style={[styles.corner, motion]}>
      <SplashButton
        disabled={!buttonsEnabled}
        hitSlop={theme.spacing.sm}
        label={label}
        onPress={press}
        style={styles.button}
        testID={SplashIds.skipButton}
        textStyle={styles.label}
      />
    </Animated.View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  corner: { position: 'absolute', right: 0, top: 0 },
  button: { paddingVertical: spacing.md },
  label: {
    ...typography.text.bodyStrong,
    color: color.foreground.brand.link,
  },
});
