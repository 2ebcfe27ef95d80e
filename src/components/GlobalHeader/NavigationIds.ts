export const NavigationIds = {
  accountButton: 'account-button',
  backButton: 'go-back-button',
  closeButton: 'close-button',
  editButton: 'edit-button',
  shareLinkButton: 'share-link-button',
  tabNavigator: 'tab-navigator',
  textLinkButton: 'text-link-button',
} as const;
