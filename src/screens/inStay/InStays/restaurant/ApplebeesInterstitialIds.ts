/**
 * Gives the views of the restaurant offer and of its terms fixed testID strings, which the two
 * components read from here. The const assertion makes the keys readonly and keeps each value a
 * literal type.
 */
export const ApplebeesInterstitialIds = {
  applebeesInterstitial: 'applebees-interstitial',
  applebeesInterstitialTitle: 'applebees-interstitial-title',
  applebeesInterstitialSubtitle: 'applebees-interstitial-subtitle',
  applebeesInterstitialBody: 'applebees-interstitial-body',
  applebeesInterstitialContinueButton: 'applebees-interstitial-continue-button',
  applebeesInterstitialGoBackLink: 'applebees-interstitial-go-back-link',
  applebeesInterstitialTermsLink: 'applebees-interstitial-terms-link',
  applebeesInterstitialTermsWebview: 'applebees-interstitial-terms-webview',
  applebeesInterstitialTermsCloseButton: 'applebees-interstitial-terms-close-button',
} as const;
