export const ErrorBoundaryIds = {
  errorBoundaryContainer: 'error-boundary-container',
  errorBoundaryTitle: 'error-boundary-title',
  errorBoundaryMessage: 'error-boundary-message',
  errorBoundaryTryAgainCta: 'error-boundary-try-again-cta',
  errorBoundaryGoHomeLink: 'error-boundary-go-home-link',
} as const;
