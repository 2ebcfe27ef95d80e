/*
 * Holds the page number, the shared values of the dots and the handler of the button that leads
 * on. On page 0 a press reports the click, asks for permissions, then moves the dots and turns the
 * page. On a later page it reports, stores that the onboarding is done and replaces the screen
 * with the splash in its authGate flow.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';

import { createOnboardingButtonClickEvent } from '@/analytics/events/onboardingEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { useAnim } from '@/components/animation/useAnim';
import { useSafePressHandler } from '@/components/ZANDButton/useSafePressHandler';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';

import { askPermissions } from './askPermissions';
import { activeDot, dotsNavigationAnimation, type DotsState, inactiveDot } from './dots/dotsNavigationAnimation';
import { setHasCompletedOnboarding } from '../shared/onboardingFlags';

/** Which page is seen, and what leads to the next. */
export function useOnboardingScreen() {
  const { t } = useLocale();
  const navigation = useNavigation();
  const { dispatchEvent } = useAnalytics();
  const { isDisabled, toggleAndDispatch } = useSafePressHandler();
  const [page, setPage] = useState(0);
  // These have to match step 0, since the dots are not animated until the first page is left.
  const dots = {
    welcomeSize: useSharedValue(activeDot.size),
    welcomeColor: useSharedValue(activeDot.color),
    benefitsSize: useSharedValue(inactiveDot.size),
    benefitsColor: useSharedValue(inactiveDot.color),
  };
  const initialState: DotsState = { step: 0 };
  const { run: runDots } = useAnim(dots, dotsNavigationAnimation, { initialState });

  const report = (buttonText: string, buttonUrl: string, componentDescription?: string) => {
    const headerText = t('onboarding.welcomeHeading');
    dispatchEvent(createOnboardingButtonClickEvent({ headerText, buttonText, buttonUrl, componentDescription }));
  };

  const showBenefits = async () => {
    const buttonUrl = 'app://onboarding/page-2';
    report(t('common.continue'), buttonUrl);
    // The wait ends after 15 seconds at the latest, so an open question does not hold the page
    // back. An answer about the location that comes later is still reported.
    await askPermissions((isAllowed) => report(isAllowed ? 'Allow' : "Don't Allow", buttonUrl, 'Location Request'));
    // Not awaited, so the dots change while the page slides.
    void runDots({ step: 1 });
    setPage(1);
  };
  const complete = async () => {
    report(t('common.continue'), 'app://onboarding/complete');
    // Stored before the screen is left. The screen is replaced rather than covered, so going back
    // does not lead here.
    await setHasCompletedOnboarding(true);
    navigation.dispatch(StackActions.replace(Screens.Splash, { flow: 'authGate' }));
  };

  return {
    page,
    dots,
    isContinuing: isDisabled,
    handleContinue: () => toggleAndDispatch(page === 0 ? showBenefits : complete),
  };
}
