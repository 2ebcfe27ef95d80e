/** Names by which tests find what the screen shows. */
export const AppInfoIds = {
  deleteAccountButton: 'app-info-delete-account',
  devMenuPasswordCancel: 'app-info-dev-menu-password-cancel',
  devMenuPasswordInput: 'app-info-dev-menu-password-input',
  devMenuPasswordSubmit: 'app-info-dev-menu-password-submit',
  languageSettingsButton: 'app-info-language-settings-button',
  leaveFeedbackButton: 'app-info-leave-feedback',
  privacyNoticeButton: 'app-info-privacy-notice-button',
  programTermsButton: 'app-info-program-terms-button',
  rateTheAppButton: 'app-info-rate-the-app',
  termsOfUseButton: 'app-info-terms-of-use-button',
  versionText: 'app-info-version-text',
} as const;
