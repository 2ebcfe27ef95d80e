export const OuterErrorBoundaryIds = {
  container: 'outer-error-boundary-container',
  title: 'outer-error-boundary-title',
  message: 'outer-error-boundary-message',
  restartGuidance: 'outer-error-boundary-restart-guidance',
  tryAgainCta: 'outer-error-boundary-try-again-cta',
} as const;
