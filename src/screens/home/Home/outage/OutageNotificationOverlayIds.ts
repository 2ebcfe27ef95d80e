export const OutageNotificationOverlayIds = {
  outageNotificationOverlay: 'outage-notification-overlay',
  outageBackgroundImage: 'outage-background-image',
  outageCloseButton: 'outage-close-button',
  outageTitle: 'outage-title',
  outageMessageContainer: 'outage-message-container',
  outageMessageWebview: 'outage-message-webview',
  outageCtaButton: 'outage-cta-button',
  outageSecondaryLink: 'outage-secondary-link',
} as const;
