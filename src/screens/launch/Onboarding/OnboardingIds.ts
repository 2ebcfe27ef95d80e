/**
 * Holds the testID values that OnboardingScreen gives its parts.
 */
export const OnboardingIds = { safeAreaContainer: 'onboarding-safe-area-container' } as const;

export const OnboardingScreenIds = {
  pagerView: 'onboarding-pager-view',
  continueButton: 'onboarding-continue-button',
} as const;
