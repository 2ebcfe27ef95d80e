/*
 * Lays out the onboarding: a pager with the welcome and benefits pages, and below it a footer with
 * the dots and the Continue button. The screen keeps no state of its own. useOnboardingScreen
 * supplies the current page, the dots and the press handler, so a press changes what the hook
 * returns and the pager and dots follow.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { useLocale } from '@/content/useLocale';

import { OnboardingStackStep } from './benefits/OnboardingStackStep';
import { CarrouselDots } from './dots/CarrouselDots';
import { OnboardingIds, OnboardingScreenIds } from './OnboardingIds';
import { Pager } from './Pager';
import { useOnboardingScreen } from './useOnboardingScreen';
import { OnboardingWelcomeStep } from './welcome/OnboardingWelcomeStep';

/** Two pages for who opens the app for the first time. The questions for position and notifications come between them. */
export function OnboardingScreen() {
  const { t } = useLocale();
  const { bottom } = useSafeAreaInsets();
  // Pages count from 0, so page === 1 tells the benefits step that it is in view. isContinuing
  // disables the button, beside its own guard against double taps.
  const { page, dots, isContinuing, handleContinue } = useOnboardingScreen();
  return (
    <View style={[styles.screen, { paddingBottom: bottom }]} testID={OnboardingIds.safeAreaContainer}>
      <Pager page={page} style={styles.pages} testID={OnboardingScreenIds.pagerView}>
        <OnboardingWelcomeStep key="welcome" />
        <OnboardingStackStep isFocused={page === 1} key="benefits" />
      </Pager>
      <View style={styles.footer}>
        <CarrouselDots dots={dots} />
        <ZANDButton
          accessibilityLabel={t('common.continue')}
          disableDoubleTap
          disabled={isContinuing}
          disabledCustomStyle={styles.busy}
          label={t('common.continue')}
          onPress={handleContinue}
          testID={OnboardingScreenIds.continueButton}
        />
      </View>
    </View>
  );
}

const { color, spacing } = theme;

/**
 * The pages and the footer share the free height 4 to 1: of 800 points the footer gets 160, or its
 * minHeight if that is more. formColumn is spread first, so the footer's own values win.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: color.background.default.lightest, flex: 1 },
  pages: { flex: 4, marginTop: spacing['4xl'] },
  // Mostly for a moment only: a grey one would flash.
  busy: {},
  footer: {
    ...formColumn,
    flex: 1,
    justifyContent: 'space-between',
    minHeight: spacing['14xl'],
    paddingBottom: spacing.xl,
    paddingHorizontal: spacing.xl,
  },
});
