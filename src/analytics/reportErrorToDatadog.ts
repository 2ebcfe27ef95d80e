import type { ErrorInfo } from 'react';

/** Reports a failure to draw. The monitoring service is told as well once its adapter exists. */
export function reportErrorToDatadog(error: Error, info: ErrorInfo): void {
  console.error('ErrorBoundary caught an error:', error, info);
}
