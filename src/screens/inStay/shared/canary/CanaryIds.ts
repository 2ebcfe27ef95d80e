/**
 * Gives the vendor's screens fixed testID strings; the screen tests spell several out, so both
 * must change together.
 */
export const CanaryIds = {
  checkInScreen: 'canary-check-in-screen',
  mobileKeyScreen: 'canary-mobile-key-screen',
  mobileKeyBack: 'canary-mobile-key-back',
  chatScreen: 'canary-chat-screen',
  tippingScreen: 'canary-tipping-screen',
  upsellsScreen: 'canary-upsells-screen',
  checkOutScreen: 'canary-check-out-screen',
} as const;
