/** Which sections the developer menu shows. Fixed for every build. */
export const environmentScreenSections = {
  environmentSwitcher: true,
  countryOverrideQa: true,
  adobeAssurance: true,
  ssoTest: true,
  notificationDebug: true,
  pushTokenInfo: true,
  deviceBuildInfo: true,
  onboardingQa: true,
  forceUpdateDebug: true,
  featureFlagsDebug: true,
};
