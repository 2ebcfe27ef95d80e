export const AuthenticatedSplashIds = {
  // Misspelt where the automation looks for it too.
  imageBackground: 'authenticaded-splash-screen-image-background',
} as const;
