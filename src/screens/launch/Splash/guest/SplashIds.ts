/**
 * Test ids for the buttons of the guests' splash.
 */
export const SplashIds = {
  skipButton: 'splash-screen-skip-button',
  signInButton: 'splash-screen-sign-in-button',
  joinButton: 'splash-screen-join-button',
} as const;
